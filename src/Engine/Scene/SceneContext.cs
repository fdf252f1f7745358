namespace Engine;

/// <summary>Lets awaiting code go on in a step of the scene, on its thread.</summary>
public sealed class SceneContext(Scene scene) : SynchronizationContext
{
    public override void Post(SendOrPostCallback call, object? state) => scene.Post(() => call(state));

    public override SynchronizationContext CreateCopy() => this;
}
