/*
 * Drives one use of a pooled effect. SetManager opens the use, the other setters give it an object
 * to follow, a reach for its arms or a life to show, and Update looks for an end, moves the
 * object, cuts the arms and runs two countdowns. The ends meet in ReleaseParticle, which hands the
 * object to the manager, puts back the piece that HidePropPart hid and clears the manager, so that
 * further calls do nothing until SetManager is called again.
 */
using Engine;

namespace EliminateModule;

/// <summary>
/// Runs an effect that the board shows, and gives it back to the pool at its end: when its particles have died, both its arms
/// have come to their limits, the piece that it replaces is gone, or its clip says so. Others end only when their user releases them.
/// </summary>
public sealed partial class EliminateParticle : Component, IUpdate
{
    // The order of the template's pop counters.
    private static readonly EliminateItemType[] popTypes =
    [
        EliminateItemType.Match1, EliminateItemType.Match2, EliminateItemType.Match3, EliminateItemType.Match4, EliminateItemType.Match5,
        EliminateItemType.Exchange, EliminateItemType.Bomb, EliminateItemType.Horizon, EliminateItemType.Vertical, EliminateItemType.Missle,
    ];

    // Set by the template.
    public ParticleSystem? particle;
    public ParticleSystem? oppositeParticle;
    public SceneObject? forwardTransform;
    public SceneObject? forwardOriginPosition;
    public SceneObject? oppositeTransform;
    public SceneObject? oppositeOriginPosition;
    public SceneObject?[] pops = [];
    public Skeleton? skeletonAnimator;
    public float skeletonDelay = -1;
    public int[] skeletonPlayClips = [];
    public Animator? animator;
    public string playState = "";
    public SceneObject? particleDelayGO;
    public float particleDelayTime = -1;
    public SceneObject?[] additionalGOs = [];
    public SceneObject?[] lifeShowGOs = [];
    public ParticleSystem?[] lifeMainParticles = [];
    public SceneObject? uiPropMoveHook;

    private EliminateManager? manager;
    private SceneObject? hook;
    private float distance = -1;
    private float oppositeDistance = -1;
    private float skeletonCurrentDelay = -1;
    private bool skeletonPlayed;
    private float? delayedPart;

    public void SetManager(EliminateManager manager)
    {
        this.manager = manager;
        skeletonCurrentDelay = skeletonDelay;
    }

    /// <summary>Makes a used copy look new; systems that shared a seed stay in step.</summary>
    public void ResetRandomSeed()
    {
        // Maps each old seed to its replacement: of systems seeded 7, 7 and 12, the first two get
        // the same new number and the third a draw of its own.
        var seeds = new Dictionary<int, int>();
        foreach (var system in Object.GetAll<ParticleSystem>())
        {
            system.Stop(clear: true);
            if (system.AutoSeed) continue;
            if (!seeds.TryGetValue(system.Seed, out int seed)) seeds[system.Seed] = seed = 1 + Scene.ShowRandom.Below(9999);
            system.Seed = seed;
        }
    }

    /// <summary>
    /// False hides the part and starts the countdown in Update: with a particleDelayTime of 0.25
    /// and steps of 0.1 the rest goes 0.15, 0.05, -0.05, so it appears in the third Update.
    /// </summary>
    public void SetRightNowOrDelay(bool rightNowPlay)
    {
        if (!particleDelayGO.Exists()) return;
        particleDelayGO.SetActive(rightNowPlay);
        delayedPart = rightNowPlay ? null : particleDelayTime;
    }

    public void ShowAdditional(bool shouldShow)
    {
        foreach (var item in additionalGOs) item?.SetActive(shouldShow);
    }

    /// <summary>
    /// Makes the main particles of that life the ones whose death Update waits for. An index past
    /// lifeShowGOs leaves them all hidden and keeps the former particle.
    /// </summary>
    public void SetLife(int lifeIndex)
    {
        foreach (var item in lifeShowGOs) item?.SetActive(false);
        if (lifeIndex >= lifeShowGOs.Length) return;
        lifeShowGOs[lifeIndex]?.SetActive(true);
        if (lifeIndex < lifeMainParticles.Length && lifeMainParticles[lifeIndex] is { } main) particle = main;
        else Log.Error($"There are no particles for this life.\n{Object.Name}  lifeIndex={lifeIndex}  lifeShowGOs={lifeShowGOs.Length}  lifeMainParticles={lifeMainParticles.Length}");
    }

    /// <summary>The effect follows that object.</summary>
    public void SetHook(SceneObject? hook) => this.hook = hook;

    /// <summary>How far the two arms travel, in world units; -1 is without a limit.</summary>
    public void SetDistance(float distance, float oppositeDistance) => (this.distance, this.oppositeDistance) = (distance, oppositeDistance);

    /// <summary>
    /// A type's place in popTypes is its place in pops: Bomb is at 6, so pops[6] is shown. For a
    /// type outside the list all counters stay hidden.
    /// </summary>
    public void SetPop(int count, EliminateItemType popType)
    {
        foreach (var item in pops) item?.SetActive(false);
        int index = Array.IndexOf(popTypes, popType);
        if (index < 0 || index >= pops.Length || pops[index] is not { } pop) return;
        if (pop.Find("count")?.Get<TextRenderer>() is { } text) text.Text = $"{count}";
        pop.SetActive(true);
        pop.Get<Animator>()?.Play("pop");
    }

    public void PlayAnimation()
    {
        if (playState.Length > 0) animator?.Play(playState);
    }

    /// <summary>What clears the cells that it passes.</summary>
    public SceneObject? GetPropMoveHook() => uiPropMoveHook;

    /// <summary>Called by the effect's own clips.</summary>
    public void OnAnimationDone() => ReleaseParticle();

    public void Update()
    {
        // A missing opposite system counts as finished; without a main one the effect never ends
        // here.
        if (particle is { IsPlaying: false } && oppositeParticle is not { IsPlaying: true }) ReleaseParticle();
        if (hook.Exists()) Object.Position = hook.Position;
        CutArm(forwardTransform, forwardOriginPosition, distance, oppositeTransform);
        CutArm(oppositeTransform, oppositeOriginPosition, oppositeDistance, forwardTransform);
        PlaySkeleton();
        // The flag marks an effect that stands for a piece; without it, a null propLockedItem
        // would end the others too.
        if (propLockSetted && propLockedItem?.Object is not { Destroyed: false, ActiveSelf: true }) ReleaseParticle();
        if (delayedPart is { } left && (delayedPart = left - Scene.Clock.StepTime) < 0)
        {
            particleDelayGO?.SetActive(true);
            delayedPart = null;
        }
    }

    public void ReleaseParticle()
    {
        // Several ends can fall in one Update, but the object must go back only once.
        if (manager is null) return;
        manager.ReleaseEffect(Object);
        manager = null;
        hook = null;
        distance = oppositeDistance = -1;

        // The next use starts with everything in its place.
        particle?.Object.SetActive(true);
        oppositeParticle?.Object.SetActive(true);
        // CutArm skips an arm that is off, so one left off would have no limit in the next use.
        forwardTransform?.SetActive(true);
        oppositeTransform?.SetActive(true);
        skeletonAnimator?.Object.SetActive(false);
        ShowPropPart();
        skeletonPlayed = false;
        skeletonCurrentDelay = skeletonDelay;
    }

    /// <summary>
    /// If both arms pass their limits in one Update, the first call only switches its arm off; the
    /// second finds it off and releases. Testing against -0.5 lets -1 mean no limit while 0 is a
    /// real one.
    /// </summary>
    private void CutArm(SceneObject? arm, SceneObject? origin, float limit, SceneObject? other)
    {
        if (limit <= -0.5f || arm is not { ActiveSelf: true } || origin is null) return;
        if ((arm.Position - origin.Position).Length() <= limit) return;
        arm.SetActive(false);
        if (other is not { ActiveSelf: true }) ReleaseParticle();
    }

    private void PlaySkeleton()
    {
        if (skeletonCurrentDelay > 0)
        {
            skeletonCurrentDelay -= Scene.Clock.StepTime;
            return;
        }
        if (skeletonPlayed) return;
        skeletonPlayed = true;
        if (skeletonAnimator is not { Data.Clips: { } clips } || skeletonPlayClips.Length == 0) return;
        skeletonAnimator.Object.SetActive(true);
        skeletonAnimator.Initialize();
        skeletonAnimator.ClearTracks();
        skeletonAnimator.Set(0, clips[skeletonPlayClips[0]].Name, false);
        // Starts count from now and don't add up: with clips lasting 1, 2 and 0.5, the second
        // begins at 1 and the third at 2.
        for (int i = 1; i < skeletonPlayClips.Length; i++)
            skeletonAnimator.Queue(i, clips[skeletonPlayClips[i]].Name, false, clips[skeletonPlayClips[i - 1]].Length);
    }
}
