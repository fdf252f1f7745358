using Engine;

namespace EliminateModule;

/// <summary>Plays a clip of a piggy bank's skeleton every ten seconds, unless it plays already.</summary>
public sealed class EliminatePiggyBankAnimation : Component, IUpdate
{
    private const float idleThreshold = 10;

    /// <summary>The clip's place in the skeleton's file.</summary>
    public int idleIndex;

    private float idleCD = idleThreshold;

    void IUpdate.Update()
    {
        idleCD -= Scene.Clock.StepTime;
        if (idleCD < 0) PlayIdle();
    }

    public void PlayIdle()
    {
        RefreshCD();
        if (Get<EliminateSkeleton>() is not { shouldPlaySkeleton: false } skeleton) return;
        skeleton.Play(idleIndex, false);
        skeleton.ActiveAnimator(true);
    }

    public void RefreshCD() => idleCD = idleThreshold;
}
