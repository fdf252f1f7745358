using Engine;

namespace EliminateModule;

/// <summary>
/// One object may draw the picture of the screen that others use. It is active only in steps in which some user asks for it.
/// </summary>
public sealed class EliminateGrabPass : Component, IUpdate, ILateUpdate
{
    /// <summary>Set by the template: it is that object, not a user.</summary>
    public bool isGrabPass;

    protected override void OnCreate()
    {
        if (!isGrabPass) return;
        Scene.Singleton<Registered>().Instance = Object;
        Object.SetActive(false);
    }

    void IUpdate.Update()
    {
        if (isGrabPass) Object.SetActive(false);
    }

    void ILateUpdate.LateUpdate()
    {
        if (!isGrabPass && Scene.Singleton<Registered>().Instance is { } instance && instance.Exists()) instance.SetActive(true);
    }

    private sealed class Registered
    {
        public SceneObject? Instance;
    }
}
