namespace Engine;

/// <summary>The fitters and containers in use, oldest first: parents come before their children.</summary>
internal sealed class Layouts(Scene scene)
{
    private readonly List<LayoutComponent> components = [];

    public void Add(LayoutComponent component) => components.Add(component);

    public void Remove(LayoutComponent component) => components.Remove(component);

    public void Step()
    {
        if (!scene.NeedsDrawing) return;
        for (int i = 0; i < components.Count; i++) Guard.Run(components[i], static component => component.Apply());
    }
}
