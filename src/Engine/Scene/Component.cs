namespace Engine;

/// <summary>
/// A piece of behaviour on a scene object. Its public fields and settable properties are its template values:
/// they, and nothing else, are carried over when the object is copied.
/// Components that want calls every step also implement <see cref="IUpdate"/>, <see cref="ILateUpdate"/> or <see cref="IAnimated"/>.
/// </summary>
public abstract class Component
{
    private static int made;
    private bool enabled = true;
    private bool created;
    private bool objectActive;
    private bool hasRoutines;
    internal readonly StepSlots Slots = new();

    /// <summary>Smaller is older; decides ties of the drawing order.</summary>
    internal readonly int Age = Interlocked.Increment(ref made);

    /// <summary>The object this component sits on. Set before <see cref="OnCreate"/> and never changed.</summary>
    public SceneObject Object
    {
        get;
        internal set
        {
            field = value;
            OnPlaced();
        }
    } = null!;

    public Scene Scene => Object.Scene ?? throw new InvalidOperationException($"{GetType().Name} on '{Object.Name}' is not in a scene.");

    /// <summary>True from the end of the step in which the component or its object was destroyed.</summary>
    public bool Destroyed { get; private set; }

    /// <summary>Switched on, created and active in the hierarchy: gets its calls.</summary>
    public bool Running { get; private set; }

    internal bool Started { get; private set; }

    /// <summary>Switching a component off ends its calls every step, but not its routines.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (created) Reconcile();
        }
    }

    /// <summary>The object is known; nothing else is yet. For what must hold in templates too.</summary>
    internal virtual void OnPlaced() { }

    /// <summary>Runs once, inside the call that adds the component or copies its template; on an inactive object at its first activation.</summary>
    protected virtual void OnCreate() { }

    /// <summary>Runs at once, each time the component becomes active and switched on.</summary>
    protected virtual void OnEnable() { }

    /// <summary>Runs once, before the first update, never inside the call that made the component.</summary>
    protected virtual void OnStart() { }

    /// <summary>Runs at once, each time the component stops being active and switched on; also before <see cref="OnDestroy"/>.</summary>
    protected virtual void OnDisable() { }

    /// <summary>Runs at the end of the step in which the component was destroyed.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>
    /// Runs <paramref name="body"/> at once to its first wait and then once a step. Hiding the object ends the routine, and none starts
    /// on a hidden one: what comes back has ended.
    /// </summary>
    public Routine StartRoutine(IEnumerator<Wait> body)
    {
        hasRoutines = true;
        return Scene.Routines.Start(this, body);
    }

    public void StopAllRoutines() => Object.Scene?.Routines.StopAll(this);

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Takes the component off its object at the end of the step.</summary>
    public void Destroy()
    {
        if (Object.Scene is { } scene) scene.Graveyard.Add(this);
        else Object.Drop(this);
    }

    internal void Create()
    {
        if (created) return;
        created = true;
        Guard.Run(this, static component => component.OnCreate());
    }

    /// <summary>The object has become active or inactive in the hierarchy; comes before enabling and disabling, also while this is switched off.</summary>
    internal virtual void ObjectSwitched(bool active) { }

    internal void Reconcile()
    {
        bool shown = created && !Destroyed && Object.ActiveInHierarchy;
        if (shown != objectActive)
        {
            objectActive = shown;
            ObjectSwitched(shown);
        }
        if (!shown && hasRoutines)
        {
            hasRoutines = false;
            StopAllRoutines();
        }
        bool run = shown && enabled;
        if (run == Running) return;
        Running = run;
        if (this is VisualComponent) Scene.OrderChanged();
        if (run)
        {
            Scene.Calls.Add(this);
            Guard.Run(this, static component => component.OnEnable());
        }
        else
        {
            Scene.Calls.Remove(this);
            Guard.Run(this, static component => component.OnDisable());
        }
    }

    internal void Start()
    {
        if (Started || !Running) return;
        Started = true;
        Guard.Run(this, static component => component.OnStart());
    }

    internal void Bury()
    {
        if (Destroyed) return;
        Destroyed = true;
        Reconcile();
        if (created) Guard.Run(this, static component => component.OnDestroy());
    }
}
