namespace Engine;

/// <summary>The masks and fading groups around a renderer in the interface.</summary>
internal sealed class Surroundings(Renderer renderer)
{
    private readonly List<CanvasGroup> groups = [];
    private RectMask? mask;
    private int known = -1;

    public RectMask? Mask
    {
        get
        {
            LookAround();
            return mask;
        }
    }

    /// <summary>What the groups leave of its alpha.</summary>
    public float Fade
    {
        get
        {
            LookAround();
            float alpha = 1;
            foreach (var group in groups)
            {
                alpha *= group.Alpha;
                if (group.StandsOut) break;
            }
            return alpha;
        }
    }

    private void LookAround()
    {
        int order = renderer.Scene.OrderVersion;
        if (known == order) return;
        known = order;
        mask = null;
        groups.Clear();
        for (var item = renderer.Object; item is not null; item = item.Parent)
            for (int i = 0; i < item.Components.Count; i++) // all look whenever a piece comes or goes: no enumerators
            {
                var component = item.Components[i];
                if (!component.Running) continue;
                if (component is RectMask found) mask ??= found;
                else if (component is CanvasGroup group) groups.Add(group);
            }
    }
}
