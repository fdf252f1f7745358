using Engine;

namespace EliminateModule;

/// <summary>Lets a pooled effect begin without the trail and the pose of its last use.</summary>
public sealed class EliminateClear : Component, ILateUpdate
{
    private bool shouldClear;

    protected override void OnEnable()
    {
        ClearTrail();
        shouldClear = true; // once more after this step: it may still be moved to where it begins
        Get<Skeleton>()?.Initialize();
    }

    protected override void OnDisable() => ClearTrail();

    void ILateUpdate.LateUpdate()
    {
        if (!shouldClear) return;
        shouldClear = false;
        ClearTrail();
    }

    private void ClearTrail() => Get<TrailRenderer>()?.Clear();
}
