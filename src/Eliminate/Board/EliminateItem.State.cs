/*
 * Gates what the board may do with a piece through a set of flags, which CanInterrupt and
 * IsItemBusy combine into one answer. Some flags are set by callers, others by Born, and the
 * methods that report the end of a clip lower them again. When a lock that holds a piece in place
 * ends, the manager is asked for CheckFall, since the fall may now go on. Calls that need the
 * animator, obstacle, controller or cell do nothing when the item has none.
 */
using Engine;

namespace EliminateModule;

/// <summary>What holds the item now, and what its animations report.</summary>
public sealed partial class EliminateItem
{
    public int DynamicStrategyID { get => dynamicStrategyID; set => dynamicStrategyID = value; }

    /// <summary>Whether a reaction may touch it.</summary>
    public bool CanInterrupt() => !dying && !switching && !animating && !itemLock && Object.ActiveSelf;

    private bool IsOnTheMove => obstacle?.IsOnTheMove == true;

    /// <summary>Whether its cell must wait with matches, swaps, taps and hints.</summary>
    public bool IsItemBusy() => !CanInterrupt() || exchangeShine || falling || conveying;

    public bool IsDying() => dying;

    public void Dying() => dying = true;

    public bool IsSwitching() => switching;

    public void SetSwitching(bool value) => switching = value;

    public bool IsFalling() => falling;

    public bool IsConveying() => conveying;

    public void LockItem() => itemLock = true;

    /// <summary>
    /// The flag is cleared before CheckFall, so that the check already finds the item free. An item
    /// without a cell only loses its lock.
    /// </summary>
    public void UnLockItem()
    {
        itemLock = false;
        parentGrid?.manager.CheckFall();
    }

    public bool IsItemLocked() => itemLock;

    public void SetAnimating(bool value) => animating = value;

    public void SetPop(bool value) => isPoped = value;

    public bool IsPoped() => isPoped;

    public EliminateGrid? GetContainGrid() => parentGrid;

    public void JustSetParentGrid(EliminateGrid grid) => parentGrid = grid;

    public void SetItemController(EliminateItem? controller) => itemController = controller;

    public EliminateItem? GetItemController() => itemController;

    public void GetPromptGlowRenderer(out SpriteRenderer? renderer) => renderer = promptGlowRenderer;

    public void ShowPromptGlow() => promptGlowRenderer?.Object.SetActive(true);

    public void HidePromptGlow() => promptGlowRenderer?.Object.SetActive(false);

    /// <summary>Plays its birth; with <paramref name="shouldLock"/> nothing touches it and it doesn't fall until that is over.</summary>
    public void Born(bool isPropBorn, bool shouldLock, bool isBonusTime)
    {
        // Without an animator no clip would report its end, so the flags must not be raised: the
        // item would stay locked.
        if (animator is null) return;
        // The two end apart: OnBornAnimaDone clears animating, OnBornLockDone clears bornFallLock
        // and asks for a fall.
        if (shouldLock) animating = bornFallLock = true;
        animator.Born(isPropBorn, isBonusTime);
    }

    internal void PlayClick() => animator?.PlayClick();

    internal void Fold() => animator?.Fold();

    public void Clicked()
    {
        animator?.PlayClick();
        // A tap on one cell of a large item is passed on to the controller, which plays its own
        // click and tells its own obstacle.
        itemController?.Clicked();
        // The click starts only from the idle clip, so a tap doesn't cut off a life change that is
        // still playing.
        if (lifeAnimator?.CurrentState == "item_idle") lifeAnimator.Play("click");
        obstacle?.OnClicked();
    }

    public void OnRelease()
    {
        animator?.OnRelease();
        skeletonAnimator?.OnRelease();
        StopAllRoutines();
    }

    protected override void OnDestroy()
    {
        animator?.ReleaseAnimator();
        parentGrid?.manager.RemoveTargetCollectDoneListener(OnTargetCollectDone);
    }

    public void OnDestroyAnimaDone() => DestroyItem(shouldDelay: true);

    public void OnBornAnimaDone() => animating = false;

    public void AnimationDone() => animating = false;

    public void OnBornLockDone()
    {
        bornFallLock = false;
        parentGrid?.manager.CheckFall();
    }

    /// <summary>A resting piece costs nothing: its animator sleeps.</summary>
    public void DisableAnimator()
    {
        // During a locked birth the item stays busy, as bornFallLock is still true; otherwise this
        // frees it.
        animating = bornFallLock;
        if (!bornFallLock && !falling && !dying) animator?.SetEnable(false);
    }

    public void OnFallFinishAnimaDone() => animator?.OnFallFinishAnimaDone(falling);

    public void OnLifeChangeDestroyAnimationDone() => SleepLifeAnimator();

    public void OnLifeChangeIdleAnimationDone() => SleepLifeAnimator();

    private void SleepLifeAnimator()
    {
        if (lifeAnimator is not null) lifeAnimator.Enabled = false;
    }

    public void OnBubbleChangeShowAnimateDone() => parentGrid?.manager.OnBubbleChangeItem(this);
}
