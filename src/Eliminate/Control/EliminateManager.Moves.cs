using Engine;

namespace EliminateModule;

/// <summary>Swaps and double taps: whether they are allowed, what they set off, and what is counted for a move.</summary>
public sealed partial class EliminateManager
{
    /// <summary>With no more left, the board looks whether one move could still win.</summary>
    private const int LastMoves = 2;

    // Pairs of specials. The target that each counts for, and for the last three the colour ball's.
    private static readonly Dictionary<EliminateReactType, EliminateItemType> pairTargets = new()
    {
        [EliminateReactType.trippleMissle] = EliminateItemType.CombineMissleMissle,
        [EliminateReactType.cross] = EliminateItemType.CombineLineLine,
        [EliminateReactType.horizonMissle] = EliminateItemType.CombineLineMissle,
        [EliminateReactType.verticalMissle] = EliminateItemType.CombineLineMissle,
        [EliminateReactType.bigBomb] = EliminateItemType.CombineBombBomb,
        [EliminateReactType.bombMissle] = EliminateItemType.CombineBombMissle,
        [EliminateReactType.lineBomb] = EliminateItemType.CombineBombLine,
        [EliminateReactType.ruinBall] = EliminateItemType.CombineExchangeExchange,
        [EliminateReactType.missleBall] = EliminateItemType.CombineExchangeMissle,
        [EliminateReactType.lineBall] = EliminateItemType.CombineExchangeLine,
        [EliminateReactType.bombBall] = EliminateItemType.CombineExchangeBomb,
    };

    private int interactionIndexWidth;
    private int interactionIndexHeight;
    private bool touchDismissed; // a lesson, with the touch that is still down or was the last

    public void TrySwitch(EliminateGrid fromG, EliminateGrid toG, bool isTutoralSwitch)
    {
        if (currentPage is null || isPageMove || fromG.GetParentPage() != currentPage || toG.GetParentPage() != currentPage || IsOccupied()) return;
        if (!isTutoralSwitch && (!LessonAllows(fromG, toG) || LessonWaits())) return;

        var combination = CombineSwap(fromG, toG);
        bool oneWay = pairTargets.ContainsKey(combination.reactType);
        PlaySound(EliminateSoundType.SwitchFail, fromG.Object.Position); // the sound of every swap, also of one that holds
        reactions!.Switch(fromG, toG, oneWay, -1, false, () =>
        {
            if (oneWay) OnPairSwitched(fromG, toG, combination);
            else OnSwitched(fromG, toG, combination);
        });
    }

    /// <summary>A swap has to wait, wherever it is.</summary>
    internal bool IsOccupied() => reactions!.IsRefreshing() || reactions.IsSomthetingSynthetic() || miniGame?.IsBusy() == true || IsHammerUp;

    internal bool IsHammerUp => gamingUI?.IsHammerUp ?? false;

    internal bool LessonAllows(EliminateGrid fromG, EliminateGrid toG) => !tutoral.Exists() || (tutoral.IsInteractGrid(fromG, 0, false) && tutoral.IsInteractGrid(toG, 1, false));

    /// <summary>A lesson goes on only when the board is still.</summary>
    internal bool LessonWaits() => ShouldTutoral() && IsPageBusyWithNoFlyingInfo();

    private EliminateReactInfo CombineSwap(EliminateGrid fromG, EliminateGrid toG)
    {
        var (from, to) = (fromG.GetMatchItem(), toG.GetMatchItem());
        if (from?.GetItemType() != EliminateItemType.Exchange && to?.GetItemType() != EliminateItemType.Exchange) return Combine(to, from);
        // A colour ball counts the colours as they stand after the swap.
        ExchangeItems(fromG, toG, resetFrom: false, resetTo: false);
        var combination = Combine(toG.GetMatchItem(), fromG.GetMatchItem());
        ExchangeItems(fromG, toG, resetFrom: false, resetTo: false);
        return combination;
    }

    private static void ExchangeItems(EliminateGrid fromG, EliminateGrid toG, bool resetFrom = true, bool resetTo = true)
    {
        var (from, to) = (fromG.GetMatchItem(), toG.GetMatchItem());
        fromG.items[(int)EliminateLayer.Middle] = toG.items[(int)EliminateLayer.Middle] = null;
        toG.ReplaceItem(from, false, resetTo, true);
        fromG.ReplaceItem(to, false, resetFrom, true);
        if (from is null) toG.OnItemChanged();
        if (to is null) fromG.OnItemChanged();
    }

    /// <summary>Another swap was quicker and has spent the last move.</summary>
    private bool IsOutOfMoves => State.Moves <= 0;

    private void OnPairSwitched(EliminateGrid fromG, EliminateGrid toG, EliminateReactInfo combination)
    {
        if (IsOutOfMoves)
        {
            fromG.ReplaceItem(fromG.GetMatchItem(), shouldReset: false);
            return;
        }
        if (combination.propItem?.GetContainGrid() != toG) ExchangeItems(fromG, toG, resetFrom: false);
        BeginMove(fromG, toG);
        PropReactions([combination], -1);
        if (!FinishMove(toG)) return;
        if (combination is { propItem: { } prop, mixItem: { } mix })
        {
            syntheticCounter.AddPropGroupTriggerCount(prop.itemType, mix.itemType);
            if (!Tell(() => OnPropGroupTriggered?.Invoke(prop.itemType, mix.itemType))) return;
        }
        FreshTarget(pairTargets[combination.reactType], -1);
    }

    private void OnSwitched(EliminateGrid fromG, EliminateGrid toG, EliminateReactInfo combination)
    {
        ExchangeItems(fromG, toG);
        var matches = SwapMatches(fromG, toG);
        bool combines = combination.reactType != EliminateReactType.none;
        if ((matches.Count == 0 && !combines) || IsOutOfMoves)
        {
            SwitchBack(fromG, toG);
            return;
        }

        if (matches.Count > 0
            && !Tell(() => OnPropGenerateBySwitch?.Invoke(matches[0].syntheticType, matches.Count > 1 && !combines ? matches[1].syntheticType : EliminateItemType.None)))
            return;
        BeginMove(fromG, toG);
        if (matches.Count == 0) PropReactions([combination], -1);
        else if (combines) SyntheticAndPropReactions(combination, matches[0]);
        else SyntheticReactions(matches, false, OnInteractionReactionComplete);
        if (!FinishMove(toG)) return;
        if (matches.Count == 0 || !combines)
        {
            mover!.TryExitMove(toG);
            mover.TryExitMove(fromG);
        }
        if (matches.Count > 0) PlayComboSound();
        OfferToDye(toG);
        OfferToDye(fromG);
    }

    private void SwitchBack(EliminateGrid fromG, EliminateGrid toG)
    {
        PlaySound(EliminateSoundType.SwitchFail, fromG.Object.Position);
        foreach (var held in rules!.HeldFromMatch(fromG).Union(rules.HeldFromMatch(toG))) held.Rattle();
        foreach (var alike in rules.AlikeOf(fromG).Union(rules.AlikeOf(toG))) alike.GetMatchItem()!.Hop();
        reactions!.Switch(toG, fromG, false, -1, true, () =>
        {
            ExchangeItems(fromG, toG);
            CheckFall();
            (shouldHint, shouldRefresh) = (true, true);
            mover!.ReShowHint();
            // A lesson whose own swaps all do nothing would never end.
            if (tutoral?.IsInVain(SwapsToSomething) == true) ShowTutoral(true, 0);
        });
    }

    /// <summary>Whether the swap would be more than a way there and back.</summary>
    private bool SwapsToSomething(EliminateGrid fromG, EliminateGrid toG)
    {
        if (!IsSwitch(fromG, toG)) return false;
        if (CombineSwap(fromG, toG).reactType != EliminateReactType.none) return true;
        ExchangeItems(fromG, toG, resetFrom: false, resetTo: false);
        bool matches = SwapMatches(fromG, toG).Count > 0;
        ExchangeItems(fromG, toG, resetFrom: false, resetTo: false);
        return matches;
    }

    /// <summary>What two pieces match that have just changed places.</summary>
    private List<EliminateReactInfo> SwapMatches(EliminateGrid fromG, EliminateGrid toG)
    {
        List<EliminateReactInfo> matches = [.. rules!.MatchSynthetic(fromG), .. rules.MatchSynthetic(toG)];
        // Two pieces make two matches at the most. More are lines elsewhere that fell together and wait for the board to rest: their turn comes later.
        if (matches.Count > 2) matches.RemoveAll(match => !IsSwitchEffect(fromG, toG, [match]));
        return IsSwitchEffect(fromG, toG, matches) ? matches : [];
    }

    private void BeginMove(EliminateGrid fromG, EliminateGrid toG)
    {
        InteractionDoneBeforeReaction();
        reactions!.GrassSpread([toG, fromG]);
    }

    private bool FinishMove(EliminateGrid moveGrid)
    {
        if (!InteractSucceed()) return false;
        currentPage!.SpreadOneInteractionDoneAfterReactionEvent();
        SetInteractionIndex(moveGrid.hIndex, moveGrid.wIndex);
        return true;
    }

    private void OfferToDye(EliminateGrid grid)
    {
        if (grid.DyeItem() is { } item) GridDye(item);
    }

    /// <summary>Whether one of the matches holds a piece that was swapped.</summary>
    public bool IsSwitchEffect(EliminateGrid grid1, EliminateGrid grid2, IReadOnlyList<EliminateReactInfo> matches) =>
        matches.Count is 1 or 2
        && matches.Any(match => match.matchItems!.Any(item => item.GetContainGrid() == grid1 || item.GetContainGrid() == grid2));

    /// <summary>Neighbours without a wall between them, whose pieces may both be swapped.</summary>
    public bool IsSwitch(EliminateGrid a, EliminateGrid b) => CouldSwitch(a, b) && a.CanSwitch() && b.CanSwitch();

    /// <summary>The same, though the pieces may still move.</summary>
    internal bool CouldSwitch(EliminateGrid a, EliminateGrid b)
    {
        var side = (b.hIndex - a.hIndex, b.wIndex - a.wIndex) switch
        {
            (1, 0) => EliminateDirection.Up,
            (-1, 0) => EliminateDirection.Down,
            (0, 1) => EliminateDirection.Right,
            (0, -1) => EliminateDirection.Left,
            _ => EliminateDirection.None,
        };
        return side != EliminateDirection.None && !a.ExistClapBoard(side) && a.CouldSwitch() && b.CouldSwitch();
    }

    /// <summary>Fires the special in the cell. One tap is enough, so a double click does the same.</summary>
    public void TryDoubleTap(EliminateGrid tapG)
    {
        bool refused = currentPage is null || isPageMove || touchDismissed || tapG.GetParentPage() != currentPage || reactions!.IsRefreshing() || BoosterTakesTouches
            || tutoral?.IsInteractGrid(tapG, 0, true) == false || LessonWaits();
        if (refused || Combine(tapG.GetMatchItem(), null) is not { reactType: not EliminateReactType.none } special)
        {
            InteractionFailed();
            return;
        }
        InteractionDoneBeforeReaction();
        PropReactions([special], -1);
        FinishMove(tapG);
    }

    public EliminateReactInfo Combine(EliminateItem? toItem, EliminateItem? fromItem) => rules?.Combine(toItem, fromItem) ?? new EliminateReactInfo();

    private void InteractionDoneBeforeReaction()
    {
        clearedCount = 0;
        currentPage!.SpreadOneInteractionDoneBeforeReactionEvent();
        dynamicStrategyGeneratePropInfor.RecordTargetCounts(State, false);
    }

    private void PropReactions(List<EliminateReactInfo> specials, float stagger)
    {
        score.CountInteractionScore(specials);
        reactions!.PropReactions(specials, stagger, OnInteractionReactionComplete);
    }

    private void SyntheticReactions(List<EliminateReactInfo> matches, bool isAutoFall, Action? onComplete)
    {
        if (isAutoFall) score.CountAutoScore(matches);
        else score.CountInteractionScore(matches);
        reactions!.SyntheticReactions(matches, isAutoFall, onComplete);
    }

    private void SyntheticAndPropReactions(EliminateReactInfo special, EliminateReactInfo match)
    {
        score.CountInteractionScore([special, match]);
        reactions!.SyntheticAndPropReactions(special, match);
    }

    public void OnInteractionReactionComplete()
    {
        currentPage?.SpreadOneInteractionReactionDoneEvent();
        shouldDynamicStrategyRehearsal = true;
    }

    /// <summary>Spends a move. The end of the one before it comes first when it is still due.</summary>
    private bool InteractSucceed()
    {
        if (interactSucceed && !OnOneInteractionDone()) return false;
        State.Moves--;
        interactionUsedCount++;
        interactionLeftCount = State.Moves;
        interactSucceed = true;
        CheckReactionsAndHint();
        tutoral?.HideTutoral();
        dynamicStrategyGeneratePropInfor.ResetInfor(GetOneDynamicStrategyPropSegment(false), false);
        return true;
    }

    /// <summary>The end of a move, once the board is still.</summary>
    private bool OnOneInteractionDone()
    {
        if (!destroyedTypes.ContainsKey(EliminateItemType.Virus)) currentPage!.PlayVirusSpreadAnimation(reactions!.VirusSpread());
        if (!destroyedTypes.ContainsKey(EliminateItemType.Plasticine)) currentPage!.PlayPlasticineSpreadAnimation(reactions!.PlasticineSpread());
        currentPage!.SpreadOneInteractionDoneEvent();
        destroyedTypes = [];
        (shouldHint, shouldRefresh) = (true, true);
        if (ShouldTutoral()) gamingUI!.BearCheer(1);
        ShowTutoral(true, 0);
        ShowPraise();
        (comboCount, refreshCount) = (0, 0);
        if (!Tell(OnOneInteractionDoneListener)) return false;
        isConveyBeltMoving = currentPage!.Convey();
        AddCurrentRoundDynamicStrategyPropExecuteInfor();
        if (!existSomeReactionClearAllTarget && State.Moves <= LastMoves)
            existSomeReactionClearAllTarget = reactions!.ExistSomeReactionClearAllTarget();
        return true;
    }

    public void InteractionBegin(bool isInteract)
    {
        mover!.HideHint();
        DismissInformation();
    }

    /// <summary>A lesson that only tells something goes with any touch. A tap does nothing else then, but a swap counts.</summary>
    public void DismissInformation()
    {
        touchDismissed = tutoral?.IsNoInteractTutoral() == true;
        if (!touchDismissed) return;
        tutoral!.HideTutoral();
        ShowTutoral(true, 0);
    }

    /// <summary>It only dismissed a lesson.</summary>
    public bool IsLastTouchSpent() => touchDismissed;

    public void InteractionFailed()
    {
        if (tutoral?.PointAgain() == true) mover!.ShowHint(tutoral.TutoralHintInfo(), LessonHintDelay);
        else mover!.ReShowHint();
    }

    public void ClearInteraction() => interaction?.ClearInteractInfo();

    /// <summary>All input of the running level, the buttons of the status bar included.</summary>
    public void SetWholeInteraction(bool enable)
    {
        gamingUI?.EnableInteraction(enable);
        enableInteraction = enable;
    }

    public void EnableInteraction(bool enable) => enableInteraction = enable;

    public void SetInteractionIndex(int h, int w) => (interactionIndexHeight, interactionIndexWidth) = (h, w);

    public void GetInteractionIndex(out int h, out int w) => (h, w) = (interactionIndexHeight, interactionIndexWidth);

    public bool IsRefreshing() => reactions?.IsRefreshing() ?? false;
}
