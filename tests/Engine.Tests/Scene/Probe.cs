/*
 * Lets tests watch the life of a component: its lifecycle methods write "what name" into a list,
 * and the hooks run a test's code in the middle of an update, start or destruction.
 */
namespace Engine.Tests;

/// <summary>Records the calls it gets, and runs what a test hangs into its update.</summary>
public sealed class Probe : Component, IUpdate, ILateUpdate
{
    /// <summary>
    /// One list per thread, so tests running side by side don't mix their calls. It is made on
    /// first use because an initialiser would run for one thread only.
    /// </summary>
    [ThreadStatic] private static List<string>? calls;

    public static List<string> Calls => calls ??= [];

    public SceneObject? Reference;
    public int[] Numbers = [];
    public Action? OnUpdate;
    public Action? OnLate;
    public Action? OnStarting;
    public Action? OnDestroying;

    protected override void OnCreate() => Calls.Add($"create {Object.Name}");
    protected override void OnEnable() => Calls.Add($"enable {Object.Name}");

    protected override void OnStart()
    {
        // Noted before the hook runs, so calls that the hook causes come after this one.
        Calls.Add($"start {Object.Name}");
        OnStarting?.Invoke();
    }

    protected override void OnDisable() => Calls.Add($"disable {Object.Name}");

    protected override void OnDestroy()
    {
        Calls.Add($"destroy {Object.Name}");
        OnDestroying?.Invoke();
    }

    public void Update() => OnUpdate?.Invoke();
    public void LateUpdate() => OnLate?.Invoke();
}
