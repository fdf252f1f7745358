using System.Buffers;

namespace Engine;

/// <summary>
/// A named node of the scene tree that carries components. An object without a scene is a template: it lies still,
/// and nothing on it is called, until it or a copy of it is hung into a scene.
/// </summary>
public sealed partial class SceneObject
{
    private readonly List<SceneObject> children = [];
    private bool active = true;

    /// <summary>A new, active object at local position 0, unturned, at scale 1. Without a parent it stands at the root of the scene.</summary>
    public SceneObject(string name, SceneObject? parent = null) : this(name)
    {
        parent ??= Scene.Current.Root;
        Parent = parent;
        parent.children.Add(this);
        Scene = parent.Scene;
        Scene?.Changed();
    }

    private SceneObject(string name) => Name = name;

    /// <summary>An object that belongs to no scene: the root of a template.</summary>
    public static SceneObject Template(string name) => new(name);

    internal static SceneObject RootOf(Scene scene) => new("") { Scene = scene };

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>Cameras and hit tests choose objects by the name of their layer. What lies below a canvas and names none is on the canvas's.</summary>
    public string Layer
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Scene?.OrderChanged();
        }
    } = "";

    public Scene? Scene { get; private set; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    /// <summary>True from the end of the step in which the object was destroyed.</summary>
    public bool Destroyed { get; private set; }

    /// <summary>The object's own switch, whatever its parents say.</summary>
    public bool ActiveSelf => active;

    /// <summary>The object's own switch was turned, and all calls that follow from it are made.</summary>
    public event Action? Switched;

    public bool ActiveInHierarchy
    {
        get
        {
            if (Scene is null) return false;
            for (var item = this; item is not null; item = item.Parent)
                if (!item.active || item.Destroyed) return false;
            return true;
        }
    }

    /// <summary>Shows or hides the object and all below it, with their calls, before this returns.</summary>
    public void SetActive(bool value)
    {
        if (active == value) return;
        active = value;
        Settle();
        Switched?.Invoke();
    }

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Scene?.OrderChanged();
        }
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    /// <summary>Hangs the object under another (null: the root of its scene). It keeps its place in the world unless <paramref name="keepWorld"/> is false.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        parent ??= (Scene ?? Scene.Current).Root;
        if (parent == Parent) return;
        for (var item = parent; item is not null; item = item.Parent)
            if (item == this) throw new InvalidOperationException($"'{Name}' cannot hang below itself.");

        var (position, angles, scale) = keepWorld ? (Position, Angles, WorldScale) : default;
        Parent?.children.Remove(this);
        Parent = parent;
        parent.children.Add(this);
        PlacementChanged();
        Area?.Rehang();
        if (keepWorld) PlaceInWorld(position, angles, scale);
        if (Scene != parent.Scene) Enter(parent.Scene);
        Settle();
    }

    /// <summary>A child by name, or by path ("wave/show/bear"); inactive ones are found too.</summary>
    public SceneObject? Find(string path)
    {
        var item = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan(part);
            SceneObject? next = null;
            foreach (var child in item.children)
                if (name.SequenceEqual(child.Name)) { next = child; break; }
            if (next is null) return null;
            item = next;
        }
        return item;
    }

    /// <summary>This object and all below it, depth first, parents before children. The tree must not change during the walk.</summary>
    public IEnumerable<SceneObject> Walk(bool includeInactive = true)
    {
        if (!includeInactive && !active) yield break;
        yield return this;
        foreach (var child in children)
            foreach (var item in child.Walk(includeInactive))
                yield return item;
    }

    /// <summary>Destroys the object and all below it at the end of the step, or that many seconds later. Twice is harmless.</summary>
    public void Destroy(float delay = 0)
    {
        if (Destroyed) return;
        if (Scene is null) Bury();
        else Scene.Graveyard.Add(this, delay);
    }

    internal void Bury()
    {
        if (Destroyed) return;
        Scene?.Pointers.Lose(this);
        Destroyed = true; // before the callbacks: what they hang below it must not come to life
        ForEachChild(static child => child.Bury());
        foreach (var component in components.ToArray()) component.Bury();
        Parent?.children.Remove(this);
        Scene?.Changed();
    }

    /// <summary>Brings the calls of everything below in line with the switches: first all creation calls, then enabling and disabling.</summary>
    private void Settle()
    {
        if (Scene is null) return;
        Scene.OrderChanged();
        if (ActiveInHierarchy) CreateBelow();
        else Scene.Pointers.Lose(this);
        ReconcileBelow();
    }

    private void CreateBelow()
    {
        if (!active) return;
        for (int i = 0; i < components.Count; i++) components[i].Create();
        ForEachChild(static child => child.CreateBelow());
    }

    private void ReconcileBelow()
    {
        for (int i = 0; i < components.Count; i++) components[i].Reconcile();
        ForEachChild(static child => child.ReconcileBelow());
    }

    private void Enter(Scene? scene)
    {
        Scene = scene;
        foreach (var child in children) child.Enter(scene);
    }

    /// <summary>Callbacks may change the list of children while it is walked, so a copy is.</summary>
    private void ForEachChild(Action<SceneObject> call)
    {
        int count = children.Count;
        if (count == 0) return;
        var copy = ArrayPool<SceneObject>.Shared.Rent(count);
        children.CopyTo(copy);
        for (int i = 0; i < count; i++) call(copy[i]);
        ArrayPool<SceneObject>.Shared.Return(copy, clearArray: true);
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";
}
