using Engine;

namespace EliminateModule;

/// <summary>
/// Sits on animated objects and passes on what their clips announce. The clips call these methods by name; one whose receiver
/// is not bound does nothing.
/// </summary>
public sealed class EliminateMessager : Component
{
    // Set by the template.
    public EliminateCoverUI? coverUI;
    public EliminateParticle? particle;
    public EliminateLiquidAnimation? virusAnimation;

    private Animator? animator;
    private EliminateItem? item;
    private EliminateGamingUI? gameUI;

    public EliminateManager? manager;
    public Action? OnAnimationDoneEvent;
    public Action? OnAnimationDoneEvent2;

    public void SetItem(EliminateItem item) => this.item = item;

    public void SetGameUI(EliminateGamingUI gameUI)
    {
        this.gameUI = gameUI;
        animator = Get<Animator>();
    }

    /// <summary>Takes the place of the callback before.</summary>
    public void AddOnAnimationDoneEvent(Action callback) => OnAnimationDoneEvent = callback;

    /// <inheritdoc cref="AddOnAnimationDoneEvent"/>
    public void AddOnAnimationDoneEvent2(Action callback) => OnAnimationDoneEvent2 = callback;

    // Of a piece
    public void OnItemDestroyAnimaDone() => item?.OnDestroyAnimaDone();
    public void OnItemBornLockAnimaDone() => item?.OnBornLockDone();
    public void OnItemBornAnimaDone() => item?.OnBornAnimaDone();
    public void OnItemFallFinishAnimaDone() => item?.OnFallFinishAnimaDone();
    public void OnItemSwitchToIdle() => item?.DisableAnimator();
    public void OnLifeChangeDestroyAnimationDone() => item?.OnLifeChangeDestroyAnimationDone();
    public void OnLifeChangeIdleAnimationDone() => item?.OnLifeChangeIdleAnimationDone();
    public void OnSlotTargetScrollDone() => item?.OnSlotTargetScrollDone();
    public void OnSlotScrollToOriginDone() => item?.OnSlotScrollToOriginDone();
    public void OnBubbleChangeShowDone() => item?.OnBubbleChangeShowAnimateDone();
    public void OnGingerBreadShow() => item?.OnGingerBreadShow();
    public void OnGingerBreadHide() => item?.OnGingerBreadHide();

    // Of the interface
    public void OnHeartBeatAnimaDone()
    {
        if (animator is not null) gameUI?.OnAnimationDone(animator);
    }

    public void OnLevelCompletePromptStartToHide() => coverUI?.OnLevelCompletePromptStartToHide();
    public void OnLevelCompleteAnimaDone() => coverUI?.OnLevelCompleteAnimaDone();
    public void OnBasketShowDone() => coverUI?.OnBasketShowDone();

    // Of effects and backgrounds
    public void OnParticleAnimationDone() => particle?.ReleaseParticle();
    public void OnBGCoverAnimationDone() => Object.SetActive(false);
    public void OnBGCoverAnimationHideDone() => manager?.CloseAdvance();
    public void OnVirusSpreadAnimationDone() => virusAnimation?.OnAnimationDone();
    public void OnAnimationDone() => OnAnimationDoneEvent?.Invoke();
    public void OnAnimationDone2() => OnAnimationDoneEvent2?.Invoke();

    public void SetAnimatorToDisable()
    {
        if (Get<Animator>() is { } own) own.Enabled = false;
    }
}
