/*
 * Lends pooled copies of pieces and effects, takes them back, and passes particles, flights and
 * shakes on to the classes that carry them out. A piece is counted on the current page when it is
 * taken and discounted when it is released, so the two calls must come in pairs with the same
 * type; effects and other copies are not counted. Flights go to the mover, which must exist by
 * then, and report their end through a callback. A shake swaps the still background for the
 * separate ones until the camera's animation is done.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Pooled copies, effects, flights and shakes for every class of the board.</summary>
public sealed partial class EliminateManager
{
    /// <summary>
    /// Null while nobody listens; listeners join and leave through the Add and Remove methods
    /// below.
    /// </summary>
    private Action<float>? SkeletonUpdate;
    private Action? SkeletonLateUpdate;

    /// <summary>A piece for the board, counted on the current page.</summary>
    public SceneObject? GetItemInstance(string itemName, EliminateItemType itemType)
    {
        // Counted before the copy is known to exist, so the count stands even when null comes
        // back. A caller that gets nothing must take it back, as TakeItem does.
        AddItemCount(itemType);
        return GetInstance(itemName, shouldCache: true);
    }

    /// <summary>The same by its type alone. A type without a template is logged, and not counted.</summary>
    internal EliminateItem? TakeItem(EliminateItemType type)
    {
        string assetName = EliminateConstant.GetItemAssetName(type, IsBabyItemType(type));
        if (GetItemInstance(assetName, type)?.Get<EliminateItem>() is { } item) return item;
        // Undoes the count that GetItemInstance has already made.
        MinusItemCount(type);
        Log.Error($"type=<color=orange>{type}</color> assetName={assetName}");
        return null;
    }

    /// <summary>What all items of a type have in common; none when it has no template.</summary>
    public EliminateItem? GetItemTemplate(EliminateItemType itemType) =>
        resources.GetResource(EliminateConstant.GetItemAssetName(itemType, IsBabyItemType(itemType)), "")?.Get<EliminateItem>();

    /// <summary>
    /// Without a current page nothing is counted.
    /// </summary>
    public void AddItemCount(EliminateItemType itemType) => currentPage?.AddItemCount(itemType);

    public void MinusItemCount(EliminateItemType itemType) => currentPage?.MinusItemCount(itemType);

    /// <summary>
    /// The page's count goes down by the itemType handed in, while pop and destroy count go by the
    /// item's own type. With no item, the object is only discounted, hidden and returned to the
    /// pool.
    /// </summary>
    public void ReleaseItemInstance(SceneObject itemGO, EliminateItem? item, EliminateItemType itemType)
    {
        MinusItemCount(itemType);
        itemGO.SetActive(false);
        if (item is not null)
        {
            // Only an ordinary piece that has not popped yet and still lies in a cell gets a
            // particle here. Type and cell are read before OnRelease, while the item surely still
            // has them.
            var type = item.GetItemType();
            if (!type.IsSpecial() && !item.IsPoped() && EnableSyntheticPop(type) && item.GetContainGrid() is { } grid)
                ShowBaseParticle(EliminateConstant.PARTICLE_MATCH_POP, grid.Object.Position, syntheticCount: 1, syntheticType: type);
            item.OnRelease();
            syntheticCounter.AddItemDestroyCount(item.itemType, 1);
        }
        pool.ReleaseInstance(itemGO);
    }

    /// <summary>
    /// Touches no count, so board pieces go through ReleaseItemInstance instead. Without
    /// hangOnPollRoot the copy keeps its present parent while it waits in the pool.
    /// </summary>
    public void ReleaseInstance(SceneObject go, bool hangOnPollRoot)
    {
        if (hangOnPollRoot) go.SetParent(poolRoot);
        go.SetActive(false);
        pool.ReleaseInstance(go);
    }

    /// <summary>
    /// The root is checked first, so no copy is taken that could not be hung anywhere. Unless
    /// shouldActive is set the effect comes switched off, and the caller must switch it on.
    /// </summary>
    public SceneObject? GetEffect(string effectName, bool shouldActive = false)
    {
        if (!effectRoot.Exists() || GetInstance(effectName, shouldCache: true) is not { } effect) return null;
        effect.SetParent(effectRoot);
        effect.Get<EliminateParticle>()?.ResetRandomSeed();
        effect.SetActive(shouldActive);
        return effect;
    }

    /// <summary>
    /// Null or an effect that no longer exists is ignored, so callers need not check. It stays
    /// under its parent; GetEffect hangs it anew.
    /// </summary>
    public void ReleaseEffect(SceneObject? effect)
    {
        if (!effect.Exists()) return;
        effect.SetActive(false);
        pool.ReleaseInstance(effect);
    }

    public SceneObject? GetEffectRoot() => effectRoot;

    public EliminateParticle? ShowBaseParticle(string effectResName, Vector3 pos, SceneObject? hook = null, float distance = -1, float oppositeDistance = -1,
        int syntheticCount = -1, EliminateItemType syntheticType = EliminateItemType.None, bool rightNowPlay = false, bool showAdditional = false, int lifeIndex = 0) =>
        reactions!.ShowBaseParticle(effectResName, pos, hook, distance, oppositeDistance, syntheticCount, syntheticType, rightNowPlay, showAdditional, lifeIndex);

    /// <summary>Praise for a move with a long cascade.</summary>
    private void ShowPraise()
    {
        // A comboCount of 4 gets nothing, 5 to 7 get WOW; from 8 on a draw decides, 3 giving SUPER
        // and 4 giving GOOD.
        if (comboCount < 5) return;
        if (comboCount < 8) Praise(EliminateSoundType.PraiseWOW, pop!.WOW);
        else if (Scene.Random.Below(10) % 2 == 1) Praise(EliminateSoundType.PraiseSuper, pop!.SUPER);
        else Praise(EliminateSoundType.PraiseGood, pop!.GOOD);

        void Praise(EliminateSoundType sound, Action show)
        {
            PlaySound(sound, default);
            show();
        }
    }

    public void ShakeScreen(ScreenShakeArea area)
    {
        string state = baseCamera!.Get<EliminateScreenShake>()?.ShakeName(area) ?? "";
        // A shake that is already playing is not started over. All checks come before the
        // backgrounds are swapped, because only the end of an animation swaps them back: without
        // one they would stay that way.
        if (state.Length == 0 || baseCamera.Get<Animator>() is not { } animator || animator.CurrentState == state) return;
        ShowShakingBackground(true);
        animator.Play(state);
    }

    public void Vibrate(VibrationKind kind)
    {
        // A kind not listed gives 0 and so no vibration.
        int milliseconds = kind switch { VibrationKind.Short => 7, VibrationKind.Normal => 50, VibrationKind.Long => 100, _ => 0 };
        if (enableVibration && milliseconds > 0) Scene.Application.Vibrate(milliseconds);
    }

    /// <summary>The camera's relay calls it at the end of every shake.</summary>
    public void ShakeScreenComplete() => ShowShakingBackground(false);

    // The still picture lies before the camera and would shake with it; the page's own cells and the moving background stand.
    private void ShowShakingBackground(bool shaking)
    {
        // While pages slide, neither the start nor the end of a shake changes the backgrounds.
        if (backgroundMoves) return;
        currentPage?.ShowPageGridBackground(shaking);
        backgroundStaticGO?.SetActive(!shaking);
        backgroundGO?.SetActive(shaking);
    }

    public EliminateMove? GetMover() => mover;

    /// <summary>
    /// Starts the flight and returns nothing, so a caller learns of its end only through
    /// onComplete. The bare null and true are settings of the mover that callers can't choose here.
    /// </summary>
    public void BesierMove(SceneObject go, Vector3 start, Vector3 corner, Vector3 end, float timeCost, float delay, bool shouldRotate = false, float cornerScale = 1, float cornerAngle = 0,
        Action<bool, float, float>? onComplete = null, bool shouldPlayTargetFlySound = false, float speedScale = 4, float speedAccelerate = -1.2f, bool needCurve = true) =>
        StartRoutine(mover!.BezierMove(go, start, corner, end, timeCost, delay, shouldRotate, null, cornerScale, cornerAngle, onComplete, true,
            shouldPlayTargetFlySound, speedScale, speedAccelerate, needCurve));

    public void SegmentMove(SceneObject go, Vector3[] path, EliminateMove.SegmentMoveType moveType, float[] angles, float[] scales, Vector3[] shadowOffsets, float delay,
        Action<bool, float, float>? onComplete, bool shouldResetSortingOrder, bool shouldPlayTargetCollectSound) =>
        StartRoutine(mover!.SegmentMove(go, path, moveType, angles, scales, shadowOffsets, delay, onComplete, shouldResetSortingOrder, shouldPlayTargetCollectSound));

    /// <summary>
    /// The mover reports a flag and two numbers; callers here get the flag alone, and may pass
    /// null. PopFly does the same.
    /// </summary>
    public void ShakeFly(SceneObject go, float delay, float shakeTimeCost, Vector3 originAngle, Vector3 originScale, float moveTimeCost, Vector3 start, Vector3 corner, Vector3 end, Action<bool>? onComplete) =>
        StartRoutine(mover!.ShakeFly(go, delay, shakeTimeCost, originAngle, originScale, moveTimeCost, start, corner, end, (isComplete, _, _) => onComplete?.Invoke(isComplete)));

    public void PopFly(SceneObject go, float delay, float popTimeCost, Vector3 originAngle, Vector3 originScale, float moveTimeCost, Vector3 start, Vector3 corner, Vector3 end, Action<bool>? onComplete) =>
        StartRoutine(mover!.PopFly(go, delay, popTimeCost, originAngle, originScale, moveTimeCost, start, corner, end, (isComplete, _, _) => onComplete?.Invoke(isComplete)));

    public void StepAddFly(SceneObject go, Vector3 start, Vector3 corner, Vector3 end, float timeCost, float delay, Action<bool>? onComplete) =>
        StartRoutine(mover!.StepAddFly(go, start, corner, end, timeCost, delay, onComplete));

    /// <summary>
    /// Unlike the flights above, this one hands its Routine back, so the caller can keep hold of
    /// it.
    /// </summary>
    public Routine MissleFly(EliminateGrid missleGrid, Vector3 targetPosition, SceneObject go, float delay, EliminateItemType combineType, Action<bool, float, float>? onComplete) =>
        mover!.MissleFly(missleGrid, targetPosition, go, delay, combineType, onComplete);

    public void PropToBonusFly(Vector2 startP, SceneObject flyGO, float delay, Action<bool, float, float>? onComplete) => mover!.PropToBonusFly(startP, flyGO, delay, onComplete);

    public void InteractionToPropFly(Vector2 startP, Vector2 cornerP, Vector2 endP, SceneObject flyGO, float delay, Action<bool, float, float>? onComplete) =>
        mover!.InteractionToPropFly(startP, cornerP, endP, flyGO, delay, onComplete);

    /// <summary>
    /// A listener added twice is called twice, and each removal takes off one.
    /// </summary>
    public void AddSkeletonUpdate(Action<float> listener) => SkeletonUpdate += listener;

    public void RemoveSkeletonUpdate(Action<float> listener) => SkeletonUpdate -= listener;

    public void AddSkeletonLateUpdate(Action listener) => SkeletonLateUpdate += listener;

    /// <summary>
    /// Removal needs the same method on the same object as was added; a lambda written out again
    /// does not match, and removing what isn't there does nothing.
    /// </summary>
    public void RemoveSkeletonLateUpdate(Action listener) => SkeletonLateUpdate -= listener;
}
