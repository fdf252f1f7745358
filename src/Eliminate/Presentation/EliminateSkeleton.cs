using Engine;

namespace EliminateModule;

/// <summary>
/// A piece's skeleton. The level manager moves it on, so that it rests while the board changes page; one with a clip for
/// resting after a fall moves by itself.
/// </summary>
public sealed class EliminateSkeleton : Component
{
    // Clips by their place in the skeleton's file. A life's entry is one further than its index, the first is for dying.
    public int[] indexMap = [];
    public bool[] loopMap = [];
    public int[] skinMap = [];
    public int falling = -1;
    public int fallFinish = -1;
    public int fallIdle = -1;

    public bool shouldPlaySkeleton;

    private bool enableLoop;
    private int lastClipIndex; // the track whose end is the end of what plays
    private float originTimeScale = 1;
    private Action<int>? onAnimationComplete;
    private Skeleton? animator;
    private EliminateManager manager = null!;

    private IReadOnlyList<(string Name, float Length)> Clips => animator?.Data?.Clips ?? [];

    public void InitialSkeleton(EliminateManager manager)
    {
        animator = Get<Skeleton>();
        if (animator is null) return;
        OnRelease();
        this.manager = manager;
        animator.SelfUpdating = false;
        animator.Completed -= OnSkeletonComplete;
        animator.Completed += OnSkeletonComplete;
        (shouldPlaySkeleton, enableLoop, originTimeScale) = (false, false, animator.TimeScale);
        manager.AddSkeletonUpdate(SkeletonUpdate);
    }

    public void InitializeFall()
    {
        if (animator is null || fallIdle < 0) return;
        OnRelease();
        (animator.SelfUpdating, shouldPlaySkeleton) = (true, false);
        animator.ClearTracks();
        animator.Set(0, Clips[fallIdle].Name, true);
    }

    /// <summary>A looping clip keeps the skeleton moving whatever is asked.</summary>
    public void ActiveAnimator(bool shouldActive) => shouldPlaySkeleton = shouldActive || enableLoop;

    /// <summary>Plays the clip of a life. False when it has none.</summary>
    public bool LifeChanged(int lifeIndex, bool isDying)
    {
        int entry = isDying ? lifeIndex : lifeIndex + 1;
        if (lifeIndex < 0 || animator is null || entry >= indexMap.Length || entry >= loopMap.Length) return false;
        if (indexMap[entry] < 0 || indexMap[entry] >= Clips.Count) return false;
        Play(indexMap[entry], loopMap[entry]);
        return true;
    }

    /// <summary>Whether it loops stays as it was.</summary>
    public void Play(int index)
    {
        if (index >= 0 && index < Clips.Count) Play(index, enableLoop);
    }

    public void Play(int index, bool loop)
    {
        if (animator is null) return;
        (enableLoop, lastClipIndex) = (loop, 0);
        (animator.StartingClip, animator.Loop, animator.TimeScale) = (Clips[index].Name, loop, originTimeScale);
        animator.Initialize();
    }

    /// <summary>Each clip on a track of its own, above the one before; it begins as long after this moment as the one before it lasts.</summary>
    public void Play(int[] indexes, bool[] loops)
    {
        if (animator is null) return;
        Play(indexes[0], loops[0]);
        for (int i = 1; i < indexes.Length; i++) animator.Queue(i, Clips[indexes[i]].Name, loops[i], Clips[indexes[i - 1]].Length);
        (enableLoop, lastClipIndex) = (loops[^1], indexes.Length - 1);
    }

    /// <summary>Takes when the next clip or skin is chosen.</summary>
    public void FlipX(bool shouldFlip)
    {
        if (animator is not null) animator.FlipX = shouldFlip;
    }

    /// <inheritdoc cref="FlipX"/>
    public void FlipY(bool shouldFlip)
    {
        if (animator is not null) animator.FlipY = shouldFlip;
    }

    public void ChangeSkin(int index)
    {
        if (animator?.Data is not { } data || index < 0 || index >= skinMap.Length) return;
        (animator.Skin, lastClipIndex) = (data.Skins[skinMap[index]], 0);
        animator.Initialize();
    }

    public void Fall()
    {
        if (animator is null || falling < 0) return;
        animator.ClearTracks();
        animator.Set(0, Clips[falling].Name, false);
    }

    public void FallFinish()
    {
        if (animator is null || fallFinish < 0 || fallIdle < 0) return;
        animator.ClearTracks();
        animator.Set(0, Clips[fallFinish].Name, false);
        animator.Queue(1, Clips[fallIdle].Name, true, Clips[fallFinish].Length);
    }

    /// <summary>Hears of the end of each clip, by its track. There is one listener.</summary>
    public void AddOnCompleteEvent(Action<int>? onAnimationComplete) => this.onAnimationComplete = onAnimationComplete;

    public bool IsSkeletonPlaying() => shouldPlaySkeleton;

    public void OnRelease() => manager?.RemoveSkeletonUpdate(SkeletonUpdate);

    private void SkeletonUpdate(float step)
    {
        if (shouldPlaySkeleton && Object.Exists() && Object.ActiveInHierarchy) animator!.Pose(step);
    }

    /// <summary>The last pose stays, and costs nothing more.</summary>
    private void OnSkeletonComplete(int track, string clip)
    {
        if (!enableLoop && track == lastClipIndex) shouldPlaySkeleton = false;
        onAnimationComplete?.Invoke(track);
    }
}
