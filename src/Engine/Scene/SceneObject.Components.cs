namespace Engine;

public sealed partial class SceneObject
{
    private readonly List<Component> components = [];

    public IReadOnlyList<Component> Components => components;

    /// <summary>Adds a component; on an active object its creation call has run when this returns.</summary>
    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        component.Object = this;
        components.Add(component);
        if (ActiveInHierarchy)
        {
            component.Create();
            component.Reconcile();
        }
        return component;
    }

    /// <summary>The first component of that kind (a class or an interface) on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.Destroyed) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>All components of that kind on this object and below it, in tree order.</summary>
    public List<T> GetAll<T>(bool includeInactive = true) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    public T? GetInParents<T>() where T : class
    {
        for (var item = this; item is not null; item = item.Parent)
            if (item.Get<T>() is { } found) return found;
        return null;
    }

    internal void Drop(Component component)
    {
        component.Bury();
        components.Remove(component);
    }

    private void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!includeInactive && !active) return;
        foreach (var component in components)
            if (component is T item && !component.Destroyed) found.Add(item);
        foreach (var child in children) child.Collect(found, includeInactive);
    }
}
