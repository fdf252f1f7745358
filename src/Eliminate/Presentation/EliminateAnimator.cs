using Engine;

namespace EliminateModule;

/// <summary>
/// What happens to a piece, told to its animator. The piece keeps it while it is pooled; binding it again starts from a clean state.
/// </summary>
public sealed class EliminateAnimator
{
    private static readonly string[] triggers = ["destroy", "born", "fall", "fallFinish", "synthetic", "syntheticdestroy", "propborn"];

    private EliminateManager manager = null!;
    private Animator animator = null!;

    public void InitialAnimator(EliminateManager manager, Animator animator)
    {
        (this.manager, this.animator) = (manager, animator);
        SetEnable(true);
        SetSpeed(1);
        animator.SetBool("spawn", false);
        foreach (string trigger in triggers) animator.ResetTrigger(trigger);
        animator.SetBool("shineShake", false);
    }

    public void SetEnable(bool enable) => animator.Enabled = enable;

    public void OnRelease() { }

    public void SetSpeed(float speed) => animator.Speed = speed;

    public void SetLife(int life) => animator.SetInt("life", life);

    public void Born(bool isPropBorn, bool isBonusTime) => Play(isBonusTime ? "bonus_time_prop_show" : isPropBorn ? "propshow" : "itemshow");

    public void SyntheticDestroy() => Trigger("syntheticdestroy");

    public void NormalDestroy() => Trigger("destroy");

    public IEnumerator<Wait> DelayNormalDestroy(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        NormalDestroy();
    }

    public void StartFall(bool isSpawnFall)
    {
        Trigger("fall");
        animator.SetBool("spawn", isSpawnFall);
    }

    public void FinishFall(float fallSpeed, EliminateDirection direction)
    {
        animator.SetInt("direction", (int)direction);
        Trigger("fallFinish");
        animator.SetBool("spawn", false);
        animator.ResetTrigger("fall");
    }

    public void OnFallFinishAnimaDone(bool falling)
    {
        SetSpeed(1);
        if (falling) return;
        animator.ResetTrigger("fall");
        animator.SetBool("spawn", false);
        animator.ResetTrigger("fallFinish");
    }

    public void ShineShake()
    {
        animator.SetBool("shineShake", true);
        SetEnable(true);
    }

    public void BubbleChangeShow() => Play("bubble_show");

    public void BubbleChangeHide() => Play("bubble_hide");

    /// <summary>Does not wake a sleeping animator.</summary>
    public void PlayDefaultIdle() => animator.Play("itemStart");

    public void Jump() => Play("jump");

    /// <summary>A jump of a piece that has nothing else to do.</summary>
    public void Hop()
    {
        if (IsPlayClip(animator, "item_idle")) Jump();
    }

    public void Rattle()
    {
        if (IsPlayClip(animator, "item_idle")) Play("held");
    }

    public void Press()
    {
        if (IsPlayClip(animator, "item_idle")) Play("pressed");
    }

    /// <summary>A flower that shuts.</summary>
    public void Fold()
    {
        if (IsPlayClip(animator, "item_idle")) Play("fold");
    }

    public void PlayClick()
    {
        if (IsPlayClip(animator, "item_idle")) Play("click");
    }

    /// <summary>Also true when it plays nothing.</summary>
    public bool IsPlayClip(Animator animator, string clipName) => animator.CurrentClip is not { } clip || clip.Name == clipName;

    public void PlaySwitchFail(EliminateDirection direction)
    {
        if (!IsPlayClip(animator, "item_idle")) return;
        if (direction == EliminateDirection.None) SetEnable(true);
        else Play($"switch{direction}");
    }

    public void ReleaseAnimator() => animator.Controller = null;

    private void Play(string state)
    {
        animator.Play(state);
        SetEnable(true);
    }

    private void Trigger(string trigger)
    {
        animator.SetTrigger(trigger);
        SetEnable(true);
    }
}
