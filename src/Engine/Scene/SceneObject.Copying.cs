namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>
    /// A copy of this object and all below it, hung under <paramref name="parent"/> (null: the root of the current scene) with
    /// its local place. References inside the tree point into the copy, lists are the copy's own, handlers attached at run time
    /// are left behind. The creation and enabling calls of everything active have run when this returns.
    /// </summary>
    public SceneObject Copy(SceneObject? parent = null, string? name = null)
    {
        if (Destroyed) throw new InvalidOperationException($"'{Name}' was destroyed, so it can't be copied.");
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(copies);
        foreach (var (original, made) in copies)
            if (original is Component component) ComponentValues.Copy(component, (Component)made, copies);
        if (name is not null) copy.Name = name;
        copy.SetParent(parent, keepWorld: false);
        return copy;
    }

    private SceneObject CopyTree(Dictionary<object, object> copies)
    {
        var copy = new SceneObject(Name)
        {
            Tag = Tag,
            Layer = Layer,
            active = active,
            localPosition = localPosition,
            localAngles = localAngles,
            localScale = localScale,
        };
        copies.Add(this, copy);
        foreach (var component in components)
        {
            if (component.Destroyed) continue;
            var twin = ComponentValues.New(component.GetType());
            twin.Object = copy;
            copy.components.Add(twin);
            copies.Add(component, twin);
        }
        foreach (var child in children)
        {
            var twin = child.CopyTree(copies);
            twin.Parent = copy;
            copy.children.Add(twin);
        }
        return copy;
    }
}
