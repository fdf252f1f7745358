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
        (shouldPlaySkeleton, enableLoop) = (false, false);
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

    public void Play(int index, bool loop)
    {
        if (animator is null) return;
        enableLoop = loop;
        (animator.StartingClip, animator.Loop) = (Clips[index].Name, loop);
        animator.Initialize();
    }

    public void ChangeSkin(int index)
    {
        if (animator?.Data is not { } data || index < 0 || index >= skinMap.Length) return;
        animator.Skin = data.Skins[skinMap[index]];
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

    public bool IsSkeletonPlaying() => shouldPlaySkeleton;

    public void OnRelease() => manager?.RemoveSkeletonUpdate(SkeletonUpdate);

    private void SkeletonUpdate(float step)
    {
        if (shouldPlaySkeleton && Object.Exists() && Object.ActiveInHierarchy) animator!.Pose(step);
    }

    /// <summary>The last pose stays, and costs nothing more.</summary>
    private void OnSkeletonComplete(int track, string clip)
    {
        if (!enableLoop && track == 0) shouldPlaySkeleton = false;
    }
}
