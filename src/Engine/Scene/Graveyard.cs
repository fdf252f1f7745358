namespace Engine;

/// <summary>What was destroyed in a step vanishes at its end, together.</summary>
internal sealed class Graveyard(SceneClock clock)
{
    private readonly List<(SceneObject Item, double Due)> objects = [];
    private readonly List<Component> components = [];

    public void Add(SceneObject item, float delay) => objects.Add((item, clock.Elapsed + delay));

    public void Add(Component component) => components.Add(component);

    public void Close()
    {
        // A destruction call may destroy more: that goes with the same step.
        do
        {
            for (int i = 0; i < components.Count; i++) components[i].Object.Drop(components[i]);
            components.Clear();
            for (int i = 0; i < objects.Count; i++)
                if (objects[i].Due <= clock.Elapsed) objects[i].Item.Bury();
        }
        while (components.Count > 0);
        objects.RemoveAll(static entry => entry.Item.Destroyed);
    }
}
