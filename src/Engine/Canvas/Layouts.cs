namespace Engine;

/// <summary>The fitters and containers in use, oldest first: parents come before their children.</summary>
internal sealed class Layouts
{
    private readonly List<LayoutComponent> components = [];

    /// <summary>Something has changed that may have a place or a size.</summary>
    public bool Stale { get; set; } = true;

    public void Add(LayoutComponent component)
    {
        components.Add(component);
        Stale = true;
    }

    public void Remove(LayoutComponent component) => components.Remove(component);

    public void Step()
    {
        if (!Stale) return;
        Stale = false; // unless a change here brings about others
        for (int i = 0; i < components.Count; i++) Guard.Run(components[i], static component => component.Apply());
    }
}
