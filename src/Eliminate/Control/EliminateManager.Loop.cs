/*
 * Drives the board once a step. Update first lets a change of page, the start delay or a win cut
 * the step short, and otherwise PlayBoard sets off matches, waits for movement or does the idle
 * work, after which the player's input is taken. Other code rarely acts directly: it raises flags
 * such as shouldCheckFall, shouldCheckGridReaction and shouldHint, which a later step takes and
 * clears. lastStateIsBusy and lastStateIsIdle carry the outcome of one step into the next. The
 * same code measures the picture rate and lowers the device level when it stays poor.
 */
using Engine;

namespace EliminateModule;

/// <summary>
/// What the board does in each step. The order of the steps and of the questions is the game: moved, it wins before flights
/// have landed or hints during cascades.
/// </summary>
public sealed partial class EliminateManager : IUpdate, ILateUpdate
{
    private const float FPStimeInterval = 0.5f;

    private int FPSframeCount;
    private float FPStimeCount;
    /// <summary>
    /// Slow windows still allowed. It is not refilled between levels.
    /// </summary>
    private int lowFPSTimes = 5;
    /// <summary>
    /// Ten pictures or fewer in a window of just over half a second, so about 20 a second, count as
    /// slow.
    /// </summary>
    private readonly int lowFPSCount = 10;
    /// <summary>
    /// The totals at the last look; FPS works with the differences.
    /// </summary>
    private (long Count, double Seconds) seenPictures;
    private bool isMissleLockChanged;
    private bool isMissleLockChangedLast;

    void IUpdate.Update()
    {
        float step = Scene.Clock.StepTime;
        // Holds back everything, the start delay and the skeletons included.
        if (isPageMove) return;
        SkeletonUpdate?.Invoke(step);
        RedrawCovers();
        if (!isShowing || startForbidCountDown > 0)
        {
            startForbidCountDown -= step;
            // During the delay touches go to Listen, not to Interaction.
            if (isShowing && enableInteraction && !ShouldTutoral() && !IsUIPropSelected()) interaction!.Listen();
            return;
        }
        FPS();
        // Asked before CheckFalling, so the request is already up when the mover looks.
        if (currentPage!.WindWave()) CheckFall();
        if (!reactions!.IsRefreshing()) mover!.CheckFalling();
        // Falling goes on after a win, but PlayBoard and the player's input are left out.
        if (isWin)
        {
            WinStep(step);
            return;
        }
        // Kept for comparison, since PlayBoard can also move on to another page, and this step's
        // input must not reach that one.
        var page = currentPage;
        if (!PlayBoard() || currentPage != page) return; // the host may have closed the level
        // Input comes last, after cascades and the verdict on the level. With 0 moves left nothing
        // is taken any more.
        if (State.Moves >= 1 && !State.IsAsGoodAsWon && !isLose && enableInteraction
            && tutoral.Exists() && !tutoral.ShouldForbidInteraction() && !reactions.IsRefreshing())
            interaction!.Interaction();
        // Lasts for one step: IdleWork sets it and puts off the hint while it holds.
        isSetPreProps = false;
    }

    /// <summary>Nothing moves and nothing is about to: the player's turn.</summary>
    public bool IsPlayersTurn() =>
        isShowing && !isPageMove && startForbidCountDown <= 0 && !isStartShow && !isWin && !isLose && waitToGenerateCount == 0
        && lastStateIsIdle && !lastStateIsBusy && !interactSucceed && !shouldCheckFall && !shouldCheckGridReaction && !isSetPreProps
        && reactions is { somethingFlying: false, switching: false } && !IsHammerUp && !IsRefreshing() && (!shouldHint || ShouldTutoral());

    void ILateUpdate.LateUpdate()
    {
        SkeletonLateUpdate?.Invoke();
        DynamicStrategyRehearsal();
    }

    /// <summary>
    /// Several requests within a step cost one redraw. Without a page they stay up.
    /// </summary>
    private void RedrawCovers()
    {
        if (currentPage is null) return;
        if (shouldRefreshGrassShow.Take()) currentPage.RefreshGrassShow();
        if (shouldRefreshVirusShow.Take()) currentPage.RefreshVirusShow();
        if (shouldRefreshPlasticineShow.Take()) currentPage.RefreshPlasticineShow();
    }

    /// <summary>Cascades, waits or does the idle work. False when the level was won or lost: the step ends there.</summary>
    private bool PlayBoard()
    {
        // The first look takes the flag, so the copy is needed to ask again for the second, less
        // strict look.
        bool asked = shouldCheckGridReaction;
        if (IsReactionsLooping(true)) return true;
        // Pieces are still busy. Remembering it makes the next look with false check for matches
        // once they rest.
        if (IsPageBusyWithNoFlyingInfo())
        {
            (lastStateIsBusy, lastStateIsIdle) = (true, false);
            return true;
        }
        shouldCheckGridReaction |= asked; // a piece may have changed on a board at rest, where no match has to wait for the next one to land
        if (IsReactionsLooping(false))
        {
            lastStateIsBusy = false;
            return true;
        }
        // Only flights or a late swap can hold the board here; matches have been looked for
        // already.
        if (IsPageBusy())
        {
            (lastStateIsBusy, lastStateIsIdle) = (false, false);
            return true;
        }
        if (!IdleWork()) return false;
        // Only on the step in which rest begins: one final fall check. Until it is taken,
        // IsPlayersTurn stays false.
        if (!lastStateIsIdle) CheckFall(isLastCheckFall: true);
        (lastStateIsIdle, lastStateIsBusy) = (true, false);
        return true;
    }

    private bool IdleWork()
    {
        // The first idle step after a page starts is used up here, so nothing is judged in it.
        if (isStartShow.Take()) return true;
        if (interactSucceed.Take())
        {
            // False when a listener has closed the level; nothing of the board may be touched
            // then.
            if (!OnOneInteractionDone()) return false;
        }
        else if (shouldGridStableTutoral.Take()) ShowTutoral(true, 0);

        if (!mover!.IsSomethingFalling(false) && !reactions!.IsRefreshing() && waitToGenerateCount == 0 && !IsGridsFallLocked())
        {
            // Winning is asked before losing, so a last move that reaches the target wins.
            if (isGivenUp || IsWin() || IsLose()) return false;
            // Reached only when the level as a whole isn't won, so there is a further page to
            // play.
            if (currentPage!.IsPageTargetFinished()) ViewPageMoveToNext();
        }
        bool refreshing = reactions!.IsRefreshing();
        if (!refreshing && !isWin && !isLose && !gamingUI!.IsPropReacting()) isSetPreProps = SetPreProps(true);
        if (refreshing) gamingUI!.ClearFunctionButtonState();
        if (shouldHint && enableInteraction && !isSetPreProps && !refreshing && !isConveyBeltMoving
            && !mover.IsSomethingFalling(true) && !shouldCheckFall)
            FindHintOrRefresh(shouldRefresh);
        mover.ResetSortingOrderCount();
        isConveyBeltMoving = false;
        return true;
    }

    /// <summary>Looks for matches that falling pieces made, and sets them off.</summary>
    private bool IsReactionsLooping(bool forbidEmptyAndFalling)
    {
        // Pieces that have just come to rest, or flights that have just ended, may have made a
        // match without anyone asking.
        if (!forbidEmptyAndFalling && (lastStateIsBusy || reactions!.IsLastSomethingFlyingAndCurrentNoFly())) shouldCheckGridReaction = true;
        if (!shouldCheckGridReaction.Take()) return false;
        var matches = rules!.MatchSynthetic(forbidEmptyAndFalling);
        if (matches.Count == 0) return false;
        // Counts cascades within a move: two in a row give 2, and OnOneInteractionDone sets it
        // back to 0.
        comboCount++;
        PlayComboSound();
        // No completion callback, because a cascade isn't a move of the player's.
        SyntheticReactions(matches, true, null);
        return true;
    }

    public bool IsPageBusy()
    {
        // A missing board counts as busy, so nothing is judged on it.
        if (GetCurrentGrids() is not { } grids || reactions is null) return true;
        bool moving = reactions.IsSomethingFlying() | reactions.IsSwitching(); // both flags are cleared by reading
        if (moving || currentPage!.IsSomethingFlying()) return true;
        foreach (var grid in grids)
            if (grid is not null && grid.IsGridBusy()) return true;
        return false;
    }

    /// <summary>The same without what flies. It clears the flag of a swap, too.</summary>
    public bool IsPageBusyWithNoFlyingInfo()
    {
        // Reading clears the swap, so a later IsPageBusy doesn't report the same one.
        if (GetCurrentGrids() is not { } grids || reactions is null || reactions.IsSwitching() || miniGame?.IsBusy() == true) return true;
        foreach (var grid in grids)
            if (grid is not null && grid.IsGridBusyWithNoMissleInfo()) return true;
        return false;
    }

    /// <summary>
    /// Here a missing board gives false, unlike in the busy checks.
    /// </summary>
    public bool IsGridsFallLocked()
    {
        if (GetCurrentGrids() is not { } grids) return false;
        foreach (var grid in grids)
            if (grid is not null && grid.IsFallLocked()) return true;
        return false;
    }

    public bool IsLastStateIdle() => lastStateIsIdle;

    private void FindHintOrRefresh(bool mayRefresh)
    {
        // Returns with shouldHint still up, so the search is repeated in a later idle step.
        if (IsGridsFallLocked() || ShouldTutoral()) return;
        // Held pieces are considered only when the ordinary search finds nothing.
        var hint = rules!.FindMostHint() ?? rules.FindHintWithHeldPieces();
        // Without permission to shuffle, the mover is given null when no hint was found.
        if (hint is not null || !mayRefresh) mover!.ShowHint(hint, EliminateMove.HintDelay);
        else if (isWin) return;
        else if (rules.RefreshGrids(out var moves))
        {
            reactions!.RefreshGrids(moves);
            PlaySound(EliminateSoundType.Refresh, default);
            ShowBaseParticle(EliminateConstant.PARTICLE_DICE_DROP, default, rightNowPlay: true);
            uiCover!.Get<EliminateCoverUI>()!.TellOfShuffle();
            // Shuffles since the last finished move; OnOneInteractionDone sets it back to 0.
            refreshCount++;
        }
        else refreshCount = MaxRefreshCount + 1; // no room for a move: for the player the same as a board that never comes to one
        (shouldHint, shouldRefresh) = (false, false);
    }

    /// <summary>
    /// The shuffled board is treated like one that was busy: matches are looked for first, then a
    /// hint, and with no move it may be shuffled again.
    /// </summary>
    public void OnRefreshComplete() => (shouldCheckGridReaction, shouldHint, shouldRefresh, lastStateIsBusy) = (true, true, true, true);

    /// <summary>
    /// The latest call decides the mark: an ordinary request after a last one makes it ordinary
    /// again.
    /// </summary>
    public void CheckFall(bool isLastCheckFall = false) => (shouldCheckFall, this.isLastCheckFall) = (true, isLastCheckFall);

    /// <summary>Clears the request.</summary>
    public bool ShouldCheckFall() => shouldCheckFall.Take();

    /// <summary>Clears the flag.</summary>
    public bool IsLastCheckFall() => isLastCheckFall.Take();

    public void OnOneFallChanged() => CheckFall();

    /// <summary>
    /// A landed piece can complete a match and makes the old hint doubtful.
    /// </summary>
    public void OnOneItemFallFinish() => CheckReactionsAndHint();

    private void CheckReactionsAndHint() => (shouldCheckGridReaction, shouldHint, shouldRefresh) = (true, true, true);

    /// <summary>
    /// Allows a shuffle but doesn't start the search; that needs shouldHint as well.
    /// </summary>
    public void CheckFresh() => shouldRefresh = true;

    public void MissleLockChanged() => isMissleLockChanged = true;

    /// <summary>Clears the flag.</summary>
    public bool IsMissleLockChanged() => isMissleLockChangedLast = isMissleLockChanged.Take();

    /// <summary>Five slow half-seconds, not necessarily in a row, lower the device level for the rest of the run.</summary>
    private void FPS()
    {
        if (devicePerformanceLevel == DevicePerformanceLevel.Low) return;
        var pictures = Scene.Pictures;
        // Going from 1200 to 1209 pictures in 0.55 seconds adds 9, so lowFPSTimes drops from 5 to
        // 4. Pictures shown while FPS wasn't called fall into the next window.
        FPSframeCount += (int)(pictures.Count - seenPictures.Count);
        FPStimeCount += (float)(pictures.Seconds - seenPictures.Seconds);
        seenPictures = pictures;
        if (FPStimeCount <= FPStimeInterval) return;
        if (FPSframeCount <= lowFPSCount && --lowFPSTimes <= 0) SetDevicePerformanceLevel(DevicePerformanceLevel.Low);
        (FPSframeCount, FPStimeCount) = (0, 0);
    }

    public void SetDevicePerformanceLevel(DevicePerformanceLevel level)
    {
        // Low is final: no later call raises the level again.
        if (devicePerformanceLevel == DevicePerformanceLevel.Low) return;
        devicePerformanceLevel = level;
        // Needs the pool, so InitialManager has to come first.
        if (level == DevicePerformanceLevel.Low) pool.OnLowMemory();
    }

    public DevicePerformanceLevel GetDevicePerformanceLevel() => devicePerformanceLevel;
}
