namespace Engine.Tests;

/// <summary>Records the calls it gets, and runs what a test hangs into its update.</summary>
public sealed class Probe : Component, IUpdate
{
    [ThreadStatic] private static List<string>? calls;

    public static List<string> Calls => calls ??= [];

    public SceneObject? Reference;
    public int[] Numbers = [];
    public Action? OnUpdate;

    protected override void OnCreate() => Calls.Add($"create {Object.Name}");
    protected override void OnEnable() => Calls.Add($"enable {Object.Name}");
    protected override void OnStart() => Calls.Add($"start {Object.Name}");
    protected override void OnDisable() => Calls.Add($"disable {Object.Name}");
    protected override void OnDestroy() => Calls.Add($"destroy {Object.Name}");
    public void Update() => OnUpdate?.Invoke();
}
