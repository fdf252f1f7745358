/*
 * Takes lives off a board item and, after the last one, takes it out of its cell and returns it to
 * the pool. The match, special and colour-ball hits check their conditions, run StartItemDestroy
 * for one life and then pass the hit to the controller through TellController. StartItemDestroy
 * lowers LifeIndex or sets dying, and TakeDown picks how the item goes: at once, after a delay or
 * at the end of its animation. Those ways meet in DestroyItem, which does nothing unless dying is
 * already set, so code that removes an item without StartItemDestroy has to set the flag first.
 */
using Engine;

namespace EliminateModule;

/// <summary>
/// How the item loses lives. Every kind of hit asks whether it may, takes one life, tells the controller of a multi-cell item,
/// and answers whether it acted.
/// </summary>
public sealed partial class EliminateItem
{
    internal const float StandardDelay = 0.1f;
    private const float SkeletonReleaseDelay = 1;

    /// <summary>It formed a special with its neighbours, and does nothing else.</summary>
    internal bool isWaterBalloonSyntheticDestroy;

    /// <summary>Whether that destroyer may take the current life.</summary>
    public bool EnableDestroy(EliminateItemType type)
    {
        // An obstacle that gives an answer overrules the restriction of the life; null leaves the
        // decision to the switch below.
        if (obstacle?.CanBeHit is { } answer) return answer;
        var restriction = OfLife(destroyRestrictType);
        // A restriction of None still lets a colour in when this life can be dyed. A life
        // restricted to one type yields to that type or to All.
        return restriction switch
        {
            EliminateItemType.All => true,
            EliminateItemType.None => IsDyeable && type.IsColour(),
            _ => type == EliminateItemType.All || type == restriction,
        };
    }

    /// <summary>
    /// Dyeing is set per life, so the answer can change as soon as LifeIndex drops. Lives beyond
    /// the end of the array cannot be dyed.
    /// </summary>
    private bool IsDyeable => enableDye is { } dyes && lifeIndex < dyes.Length && dyes[lifeIndex];

    /// <summary>
    /// A piece on the move can be hit even when CanInterrupt refuses it, but a shining one cannot;
    /// ExchangeDestroy makes its own check for that reason.
    /// </summary>
    public bool CanDestroy(EliminateItemType type) => (CanInterrupt() || IsOnTheMove) && !exchangeShine && EnableDestroy(type);

    /// <summary>Specials also reach an item that a reaction holds.</summary>
    public bool CanPropDestroyWithNoLock(EliminateItemType type) =>
        !dying && !switching && (!animating || IsOnTheMove) && !exchangeShine && Object.ActiveSelf && EnableDestroy(type);

    /// <summary>A match or a plain hit. A life that can be dyed takes the colour instead.</summary>
    public bool NormalDestroy(bool isTarget, int reactionIndex, bool destroyDirectly, EliminateItemType type, float delayTime = StandardDelay)
    {
        if (!CanDestroy(type)) return false;
        // Asked before the life is taken, because StartItemDestroy lowers lifeIndex and the
        // question concerns the life that was hit.
        if (IsDyeable)
        {
            StartItemDestroy(isTarget, false, delayTime);
            // Must follow StartItemDestroy: the colour belongs to the life now showing, and the
            // LifeIndex setter would replace the dyed picture. With lifeIndex 1, the hit lowers it
            // to 0 and the colour goes into targetType[0].
            DyeItem(type);
            Manager.PlaySound(EliminateSoundType.DyeBagDyeing, Object.Position);
        }
        else
        {
            StartItemDestroy(isTarget, destroyDirectly, delayTime);
            dyeType = EliminateItemType.None;
        }
        TellController(type, reactionIndex);
        return true;
    }

    /// <summary>A special takes one life for each reaction index, however often its area meets the item.</summary>
    public bool PropDestroy(bool isTarget, int reactionIndex, EliminateItemType propType)
    {
        // Only the latest index is remembered: hits 7, 7, 8 act, are refused, and act, and a later
        // 7 would act again. Index -1 is never refused as a repeat.
        if (!CanDestroy(propType) || (this.reactionIndex != -1 && this.reactionIndex == reactionIndex)) return false;
        this.reactionIndex = reactionIndex;
        // Direct destruction makes a last life leave at once in TakeDown, without waiting for the
        // delay or the animation.
        StartItemDestroy(isTarget, true, StandardDelay);
        TellController(propType, reactionIndex);
        return true;
    }

    /// <summary>A colour ball also hits items that shine: it made them shine itself.</summary>
    public bool ExchangeDestroy(bool isTarget, int reactionIndex)
    {
        if (!CanInterrupt() || !EnableDestroy(EliminateItemType.Exchange)) return false;
        StartItemDestroy(isTarget, false, StandardDelay);
        TellController(EliminateItemType.Exchange, reactionIndex);
        return true;
    }

    /// <summary>
    /// Tested against the life's restriction, and reported to the controller, as an Exchange hit.
    /// </summary>
    public bool RuinDestroy(bool isTarget, int reactionIndex) => ExchangeDestroy(isTarget, reactionIndex);

    public bool SyntheticAfterExchangeDestroy(bool isTarget, EliminateGrid? syntheticGrid, int reactionIndex) => ExchangeDestroy(isTarget, reactionIndex);

    /// <summary>One of the pieces that form a special: it slides into the cell where that is born.</summary>
    public bool SyntheticDestroy(bool isTarget, EliminateGrid syntheticGrid, int reactionIndex)
    {
        if (!CanDestroy(EliminateItemType.All)) return false;
        dyeType = EliminateItemType.None;
        isWaterBalloonSyntheticDestroy = true;
        if (!enableSyntheticMove) return NormalDestroy(isTarget, reactionIndex, true, EliminateItemType.None);
        // The piece goes whole, whatever lives it has left: StartItemDestroy is skipped and the
        // controller is not told. The flag also lets DestroyItem act when the slide ends.
        dying = true;
        GenerateBubbleItem();
        // The distance is the larger of the row and column differences: a piece 2 rows and 1
        // column away is drawn 2 orders lower.
        if (spriteRenderer is not null && originShowSortingOrder > 0)
            // Farther pieces pass under nearer ones.
            spriteRenderer.SortingOrder = originShowSortingOrder
                - Math.Max(Math.Abs(parentGrid!.hIndex - syntheticGrid.hIndex), Math.Abs(parentGrid.wIndex - syntheticGrid.wIndex));
        StartRoutine(SyntheticMove(syntheticGrid));
        return true;
    }

    private IEnumerator<Wait> SyntheticMove(EliminateGrid syntheticGrid)
    {
        // A piece already in the birth cell stays put but runs through the same loop, so it lasts
        // as long as the sliding ones.
        bool moves = syntheticGrid != parentGrid;
        var start = Object.Position;
        var way = syntheticGrid.Object.Position - start;
        // The slide takes about 1 / syntheticSpeed seconds whatever the distance, 0.2 at speed 5.
        // The speed must be above 0 for the loop to end.
        for (float rate = 0; rate < 1;)
        {
            if (moves) Object.Position = start + way * rate;
            rate += Scene.Clock.StepTime * EliminateMoveConfig.Instance.syntheticSpeed;
            yield return Wait.Step;
        }
        // The renderer goes back to the pool with the object, so the lowered order must not stay
        // on it.
        if (spriteRenderer is not null && originShowSortingOrder > 0) spriteRenderer.SortingOrder = originShowSortingOrder;
        DestroyItem();
    }

    public void ExitDestroy()
    {
        obstacle?.OnExit();
        // Set before the routine starts, since DelayDestroyItem gives up on an item that is not
        // dying.
        dying = true;
        StartRoutine(DelayDestroyItem(StandardDelay, false));
    }

    /// <summary>Takes all lives. A delay below 0 takes the item off the board at once.</summary>
    public bool ForceDestroy(int reactionIndex = -1, float delay = -1)
    {
        if (dying) return false;
        obstacle?.OnForced();
        // Leaves the last life for the call after the loop: from lifeIndex 2 it runs twice, and
        // the third life is taken below.
        while (lifeIndex > 0)
        {
            StartItemDestroy(false, false, -1);
            // The calls share one reaction index, so a controller whose kind does not count every
            // hit loses at most one life to them.
            TellController(EliminateItemType.All, reactionIndex);
        }
        StartItemDestroy(false, false, delay);
        // Needed for items with a life loop, whose last life StartItemDestroy refills instead of
        // setting dying.
        dying = true;
        if (!Obstacles.Of(itemType).IsRemovedAlone) TellController(EliminateItemType.All, reactionIndex);
        // With a delay of 0 or more, the removal that StartItemDestroy began finishes the work.
        if (delay < 0) DestroyItem();
        return true;
    }

    public void FromControllerDestroy()
    {
        // Lives are not counted and TellController is not called, as the controller that ordered
        // this is already being taken down.
        dying = true;
        ChangeSkeletonAnimator(0, true, true);
        DestroyItem();
    }

    private void TellController(EliminateItemType type, int reactionIndex) => itemController?.FromListenerDestroy(type, this, reactionIndex);

    /// <summary>One life. What counts for a target is taken down after the delay: its copy flies first.</summary>
    public void StartItemDestroy(bool isTarget, bool destroyDirectly, float delayTime)
    {
        if (obstacle?.DodgesHit() == true) return;
        oneInteractionRoundDestroyed = itemDestroyedOneRound = true;
        bool loops = false;
        if (lifeIndex > 0)
        {
            // With three lives the index goes 2, 1, 0 over two hits, and the third hit finds 0 and
            // reaches the branches below.
            LifeIndex--;
            ChangeSkeletonAnimator(lifeIndex, true, false);
            if (!isTarget) LifeChangeShowAnimation("life_change");
        }
        else if (enableLifeLoop)
        {
            loops = true;
            LifeIndex = totalLifeCount - 1;
            RefillLives();
        }
        else
        {
            dying = true;
            ChangeSkeletonAnimator(0, true, true);
            if (!isTarget) LifeChangeShowAnimation("destroy");
            GenerateBubbleItem();
        }
        ChangeLifeShowGO(lifeIndex, loops);
        obstacle?.OnLifeLost();
        var kind = Obstacles.Of(itemType);
        if (dying)
        {
            if (kind.LastLifeEffect.Length > 0) Manager.ShowBaseParticle(kind.LastLifeEffect, Object.Position);
            obstacle?.OnLastLifeLost();
        }
        // A kind that goes with its animation loses the target flag here, so TakeDown does not
        // choose the delayed removal meant for targets.
        TakeDown(isTarget && !kind.GoesWithItsAnimation, destroyDirectly, delayTime);
    }

    /// <summary>
    /// Without an obstacle the item may exit, since null differs from false; LeaveBehind compares
    /// with true and so answers false in that case.
    /// </summary>
    internal bool MayExit => obstacle?.MayExit != false;

    internal void OnMatchedHere(EliminateReact reactions) => obstacle?.OnMatchedHere(reactions);

    internal void OnHammer(EliminateReact reactions) => obstacle?.OnHammer(reactions);

    internal void FallApart(EliminateReact reactions) => obstacle?.FallApart(reactions);

    internal bool LeaveBehind(EliminateReact reactions) => obstacle?.LeaveBehind(reactions) == true;

    private void RefillLives()
    {
        // Runs on the manager, not on the item, so StopAllRoutines in DestroyItem does not cut it
        // short.
        Manager.StartRoutine(Manager.LoopItemDestroyOneRound(this, obstacle?.Refill() ?? -1));
        if (destroyTargetType != EliminateItemType.None) Manager.ItemGenerateTarget(this, destroyTargetType, 0);
        LifeChangeShowAnimation("life_change");
    }

    private void TakeDown(bool isTarget, bool destroyDirectly, float delayTime)
    {
        // The order of the cases matters: direct removal wins over the target's delay, and both
        // need a dying item. For one that still has lives, the routine without an animator ends at
        // once, and the animator branch only updates life and picture.
        if (destroyDirectly && dying) DestroyItem();
        else if (isTarget && dying) StartRoutine(DelayDestroyItem(delayTime, FlyType() == EliminateFlyType.None));
        else if (animator is null) StartRoutine(DelayDestroyItem(delayTime, true));
        else
        {
            animator.SetLife(lifeIndex);
            if (dying && !enableLifeLoop && Object.ActiveSelf)
            {
                // The animation's end takes the item down.
                if (enableDelayRelease) StartRoutine(animator.DelayNormalDestroy(delayTime));
                else animator.NormalDestroy();
            }
            if (spriteRenderer is not null && GetLifeSprite(oneType ? 0 : lifeIndex) is { } picture) spriteRenderer.Sprite = picture;
        }
    }

    internal IEnumerator<Wait> DelayDestroyItem(float delay, bool shouldDelay)
    {
        // Checked at the start; DestroyItem checks again after the wait, when the item may already
        // be gone.
        if (!dying || !Object.ActiveSelf) yield break;
        if (delay > 0) yield return Wait.Seconds(delay);
        DestroyItem(shouldDelay);
    }

    /// <summary>Takes the dying item out of its cell and gives it back to the pool, after its skeleton's last clip when there is one.</summary>
    public void DestroyItem(bool shouldDelay = false)
    {
        if (Object.Destroyed || !dying || !Object.ActiveSelf) return;
        // Ends a pending slide or delayed removal, and so must come before DelayReleaseItem is
        // started below.
        StopAllRoutines();
        DestroyListeners();
        // Manager is reached through parentGrid, so both are kept before the item leaves its cell.
        var (grid, manager) = (parentGrid!, Manager);
        manager.RemoveTargetCollectDoneListener(OnTargetCollectDone);
        foreach (var fill in dyeFills ?? []) fill?.SetActive(false);
        ResetSwitchShowSortingOrder();
        grid.RemoveItem(this, true);
        manager.OnOneItemDestroy(this);
        // On a hidden page the item leaves its cell but is neither released nor made to generate
        // its target.
        if (!grid.GetParentPage().Object.ActiveSelf) return;

        if (enableDelayRelease && shouldDelay && skeletonAnimator is not null) StartRoutine(DelayReleaseItem(SkeletonReleaseDelay, manager));
        else
        {
            if (destroyTargetType != EliminateItemType.None) manager.ItemGenerateTarget(this, destroyTargetType, 0);
            Release(manager);
        }
        (initialized, isPoped) = (false, true);
    }

    private IEnumerator<Wait> DelayReleaseItem(float delay, EliminateManager manager)
    {
        bool generates = destroyTargetType != EliminateItemType.None;
        // Announces before the wait that a target is still to come; the call after it passes 1,
        // where the paths without a wait pass 0.
        if (generates) manager.SomeItemWaitToGenerate();
        // Waits for the skeleton's clip, but no longer than the given delay.
        for (; delay > 0 && skeletonAnimator is { shouldPlaySkeleton: true }; delay -= Scene.Clock.StepTime) yield return Wait.Step;
        if (generates) manager.ItemGenerateTarget(this, destroyTargetType, 1);
        Release(manager);
    }

    private void Release(EliminateManager manager)
    {
        ReleaseBubbleItem(manager);
        manager.ReleaseItemInstance(Object, this, itemType);
    }

    /// <summary>Takes one of the six colours; any other type changes nothing.</summary>
    public void DyeItem(EliminateItemType type)
    {
        if (!type.IsColour()) return;
        int colour = (int)type;
        dyeType = type;
        if (lifeIndex < targetType.Length) targetType[lifeIndex] = EliminateItemType.DyeOnlyBag + colour;
        ChangeSkeletonSkin(colour, false);
        // Colours count from 1 and the arrays from 0, so colour 3 uses entry 2. Short arrays and
        // empty entries are passed over.
        if (dyeFills is { } fills && colour <= fills.Length) fills[colour - 1]?.SetActive(true);
        if (dyeSprites is { } pictures && colour <= pictures.Length && pictures[colour - 1] is { } picture)
        {
            if (lifeAnimatorShow is not null)
            {
                // Must come before the dyed picture is set, because it also puts the life's
                // ordinary sprite on the same renderer.
                LifeChangeShowAnimation("life_change");
                lifeAnimatorShow.Sprite = picture;
            }
            if (spriteRenderer is not null) spriteRenderer.Sprite = picture;
        }
        Manager.OnOneItemDyeChanged();
    }
}
