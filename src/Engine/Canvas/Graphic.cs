using System.Numerics;

namespace Engine;

/// <summary>A visible part of the interface: an image or a text on a rectangle. Drawn by the nearest canvas above it.</summary>
public abstract class Graphic : Renderer
{
    private readonly List<CanvasGroup> groups = [];
    private RectMask? mask;
    private int known = -1;
    private Rect builtFor;
    private bool stale = true;

    public Color Color { get; set => Change(ref field, value); } = Color.White;

    /// <summary>Whether it catches the pointer, also when it is transparent.</summary>
    public bool CatchesPointer { get; set; } = true;

    internal RectMask? Mask
    {
        get
        {
            LookAround();
            return mask;
        }
    }

    /// <summary>What the groups around it leave of its alpha.</summary>
    internal float Fade
    {
        get
        {
            LookAround();
            float alpha = 1;
            foreach (var group in groups) alpha *= group.Alpha;
            return alpha;
        }
    }

    /// <summary>Has the picture made anew, and its mesh effects run again, before it is next drawn.</summary>
    public void Rebuild()
    {
        stale = true;
        Object?.Scene?.Changed();
    }

    internal bool Catches(Vector2 screenPoint, Camera camera) =>
        CatchesPointer && Object.Area is { } area && area.ContainsScreenPoint(screenPoint, camera);

    protected internal override void Draw(QuadBatch batch)
    {
        if (Object.Area is null || Fade is not (> 0 and var fade)) return;
        Refresh();
        Draw(batch, fade);
    }

    /// <summary>Builds it if anything has changed since.</summary>
    private protected void Refresh()
    {
        if (Object.Area is not { } area || !stale && builtFor == area.Rect) return;
        stale = false;
        builtFor = area.Rect;
        Build(area.Rect);
    }

    /// <summary>Makes whatever depends on the rectangle, the content and the mesh effects.</summary>
    protected virtual void Build(Rect rect) { }

    /// <param name="fade">What the groups around it leave of its alpha.</param>
    protected virtual void Draw(QuadBatch batch, float fade) { }

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Rebuild();
    }

    /// <summary>The mesh as the effects on this object leave it; null when there are none.</summary>
    protected GraphicMesh? Affect(Action<GraphicMesh> fill)
    {
        GraphicMesh? mesh = null;
        foreach (var component in Object.Components)
        {
            if (component is not IMeshEffect effect || !component.Running) continue;
            if (mesh is null) fill(mesh = new GraphicMesh());
            Guard.Run((effect, mesh), static pair => pair.effect.Modify(pair.mesh));
        }
        return mesh;
    }

    private void LookAround()
    {
        if (known == Scene.OrderVersion) return;
        known = Scene.OrderVersion;
        mask = null;
        groups.Clear();
        for (var item = Object; item is not null; item = item.Parent)
            for (int i = 0; i < item.Components.Count; i++) // all graphics look whenever a piece comes or goes: no enumerators
            {
                var component = item.Components[i];
                if (!component.Running) continue;
                if (component is RectMask found) mask ??= found;
                else if (component is CanvasGroup group) groups.Add(group);
            }
    }
}
