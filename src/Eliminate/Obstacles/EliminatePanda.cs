using Engine;

namespace EliminateModule;

/// <summary>A panda claps from time to time, but not under a cover.</summary>
public sealed class EliminatePanda : Component, IUpdate
{
    private const string animateNameIdle = "idle";
    private const string animateNameClap = "clap";
    private const float animateTimeClap = 1.733f;
    private const float FirstWait = 5;
    private const float Pause = 20;

    /// <summary>Set by the template.</summary>
    public Skeleton? animator;

    private EliminateItem? item;
    private float clapTime = FirstWait;

    private bool IsFree => item?.GetContainGrid() is { } cell && cell.GetTopCoverItem() is null;

    public void Initialize(EliminateItem item) => (this.item, clapTime) = (item, FirstWait);

    /// <summary>It has come into another cell.</summary>
    public void StateChanged() => clapTime = FirstWait;

    /// <summary>Something has left its cell.</summary>
    public void OnBelongedGridItemMoved()
    {
        if (IsFree) clapTime = FirstWait;
    }

    void IUpdate.Update()
    {
        clapTime -= Scene.Clock.StepTime;
        if (clapTime > 0) return;
        clapTime = Pause;
        if (animator is null || !IsFree) return;
        animator.Set(0, animateNameClap, false);
        animator.Queue(1, animateNameIdle, true, animateTimeClap);
    }
}
