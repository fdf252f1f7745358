using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Win, bonus time and loss.</summary>
public sealed partial class EliminateManager
{
    private const int MaxRefreshCount = 4;
    private const float LoseEventDelay = 0.8f;
    private const int LongestBonusTime = 120;

    private bool toldRefreshToMany;
    private bool isWinLoop;
    private bool isGivenUp;
    private float winDelayBonusTime = 1.8f;
    private float winDelayCallBackTime = 1.2f;
    private float winForbidInteractionCountDown = 2.2f;

    /// <summary>Batches of specials that the moves left have become.</summary>
    private int bonusSalvos;

    /// <summary>Specials that fire in bonus time add theirs.</summary>
    private int CoinsForWinning => levelDifficulty switch { LevelDifficulty.Normal => 10, LevelDifficulty.Hard => 100, LevelDifficulty.SuperHard => 150, _ => 0 };

    /// <summary>Starts bonus time in the step in which the targets are first found met. Only the loop asks, when all has landed.</summary>
    private bool IsWin()
    {
        if (isWin) return true;
        if (!State.IsWon) return false;
        gamingUI!.ShowWinState();
        isWin = isWinLoop = true;
        (winDelayBonusTime, winDelayCallBackTime, comboCount, bonusSalvos) = (2.2f, -1, 0, 0);
        winForbidInteractionCountDown = EliminateMoveConfig.Instance.bonusTimeInteractionDelay;
        mover!.HideHint();
        if (dynamicStrategyGeneratePropInfor.ClearAllDynamicPath(GetCurrentGrids()!)) CheckFall(); // new pieces follow no plan any more
        var cover = uiCover!.Get<EliminateCoverUI>()!;
        cover.PlayLevelCompleteAnimation(levelDifficulty);
        cover.PlayTapToContinue();
        PlaySound(EliminateSoundType.BonusTime, default);
        score.ResetCounter();
        score.CountBonusTimeStepScore(State.Moves);
        MuteBackgroundMusic();
        OnBonusTime?.Invoke();
        return true;
    }

    public bool IsWinBonusEnd() => isWinBonusTimeEnd;

    public bool IsInWinState() => isWin;

    /// <summary>All goals are met, though the last pieces may still be on their way.</summary>
    public bool IsAsGoodAsWon => isWin || State.IsAsGoodAsWon;

    /// <summary>Nothing more can be played. What still falls and flies decides how it ends.</summary>
    internal bool IsOver => IsAsGoodAsWon || State.IsLost || refreshCount > MaxRefreshCount;

    /// <summary>The win is announced, over the whole screen.</summary>
    internal bool AnnouncesWin => isWin && winDelayBonusTime > 0;

    /// <summary>The player has left the level. What still falls may fall, but it ends neither way any more.</summary>
    public void GiveUp() => isGivenUp = true;

    /// <summary>For a program that ends when the goals are met, in bonus time or right before it: whatever is left counts as it lies, and the level is won.</summary>
    public void EndBonusTime()
    {
        if (!isShowing || isGivenUp || isWinBonusTimeEnd || !IsAsGoodAsWon) return;
        (isWinLoop, isWinBonusTimeEnd) = (false, true);
        CountWhatIsLeft();
        TellWin();
    }

    /// <summary>What the win brings when nothing more is played out.</summary>
    internal int CoinsAsItLies => State.CollectsCoins ? CoinsTaken : State.Bonus + BonusLeft;

    private int CoinsTaken => State.Left(EliminateItemType.Coin) + reactions!.PropCoveredCoinCount();

    private int BonusLeft => rules!.CountGridsPropBonus() + State.Moves;

    private void CountWhatIsLeft() => State.Bonus += BonusLeft;

    private void WinStep(float step)
    {
        winForbidInteractionCountDown -= step;
        if (!isWinLoop) return;
        isWinLoop = IsWinLooping(step);
        if (isWinLoop) return;
        gamingUI!.HideUIOnBonusEnd();
        uiCover!.Get<EliminateCoverUI>()!.OnBonusTimeDone();
        if (!Tell(() => StartRoutine(DelayCallBonusDone(winDelayCallBackTime)))) return;
        isWinBonusTimeEnd = true;
        AddCurrentRoundDynamicStrategyPropExecuteInfor();
    }

    /// <summary>One step of bonus time: cascades end, moves become specials, specials fire, until all is still.</summary>
    private bool IsWinLooping(float step)
    {
        winDelayBonusTime -= step;
        if (reactions!.IsRefreshing()) return true;
        if (tapToContinueEnable && winForbidInteractionCountDown <= 0 && interaction!.WinInteraction())
        {
            // What is left is played out unseen, so that nobody pays for being in a hurry.
            SetMusicAndSound(false, false);
            Scene.Skip(LongestBonusTime * 60, () => isWinLoop);
        }
        if (winDelayBonusTime < -LongestBonusTime) // no room for the moves that are left
        {
            CountWhatIsLeft();
            return false;
        }
        bool placing = reactions.IsWinPropReact();
        if (placing || winDelayBonusTime > 0 || IsPageBusyWithNoFlyingInfo()) return true;

        var matches = rules!.MatchSynthetic(false);
        if (matches.Count > 0)
        {
            if (State.Moves == 0)
            {
                reactions.Finale(matches);
                OfferToSkip();
            }
            SyntheticReactions(matches, true, null);
            PlayComboSound();
            comboCount++;
            return true;
        }
        if (State.Moves > 0 && rules.GetCanGenerateGrids() is { } places)
        {
            score.ResetCounter();
            if (bonusSalvos++ > 0) OfferToSkip();
            reactions.SetInteractionToProps(places);
            return true;
        }

        var specials = new List<EliminateReactInfo>();
        bool fallLocked = false;
        foreach (var grid in Cells)
        {
            fallLocked |= grid.IsFallLocked();
            if (Combine(grid.GetMatchItem(), null) is { reactType: not EliminateReactType.none } special) specials.Add(special);
        }
        if (specials.Count > 0)
        {
            reactions.PropReactions(specials, 0.5f * specials.Count, null);
            OfferToSkip();
            return true;
        }
        if (IsPageBusy()) return true;
        return mover!.IsSomethingFalling(true) || fallLocked;
    }

    /// <summary>After the first great salvo the player has seen what is to come.</summary>
    private void OfferToSkip()
    {
        if (tapToContinueEnable) uiCover!.Get<EliminateCoverUI>()!.AskForTap();
    }

    private IEnumerator<Wait> DelayCallBonusDone(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        SetMusicAndSound(false, false);
        TellWin();
    }

    private void TellWin() => OnGameWinned?.Invoke(State.CollectsCoins ? CoinsTaken : State.Bonus);

    /// <summary>Tells the host of a loss. Also true after too many reshuffles in a row, of which it hears once. Only the loop asks, after <see cref="IsWin"/>.</summary>
    private bool IsLose()
    {
        if (refreshCount > MaxRefreshCount)
        {
            if (toldRefreshToMany) return true;
            toldRefreshToMany = true;
            RefreshToMany?.Invoke();
            return true;
        }
        toldRefreshToMany = false;
        bool lost = State.IsLost;
        if (lost && !isLose)
        {
            mover!.ShowMissing();
            gamingUI!.ShowMissing();
            StartRoutine(DelayCallLoseEvent(LoseEventDelay));
        }
        return isLose = lost;
    }

    /// <summary>Where on the screen the obstacles are that would have been needed.</summary>
    public IEnumerable<Vector2> MissingPlaces() =>
        mover!.Missing(Cells).Where(item => !item.itemType.IsColour()).Select(item => baseCamera!.WorldToScreen(item.Object.Position));

    private IEnumerator<Wait> DelayCallLoseEvent(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        if (isGivenUp) yield break;
        GetTargetCurrentInfo(out var icons, out int[] counts);
        OnGameLosed?.Invoke(icons, counts);
    }

    /// <summary>Adding moves when none are left counts as a continue. Also takes moves away.</summary>
    public bool AddInteractionCount(int count)
    {
        if (count == 0 || !gamingUI.Exists()) return false;
        if (count > 0 && State.Moves <= 0) currentLevelRetryTimes++;
        State.Moves += count;
        interactionLeftCount = State.Moves;
        interactionTotalCount = Math.Max(interactionTotalCount + count, 1);
        return true;
    }

    public int GetInteractionCountDown() => State.Moves;

    public void MinusOneInteractionShow()
    {
        if (State.Moves > 0) State.Moves--;
    }

    public Vector3 GetInteractionShowPosition() => gamingUI?.GetInteractionShowPosition() ?? default;

    public void AddBonusCount(int count)
    {
        PlaySound(EliminateSoundType.Bonus, default, timeControl: false);
        State.Bonus += count;
    }

    public Vector3 GetBonusUIPosition() => gamingUI?.GetBonusShowPosition() ?? default;

    public bool ExistCoinTarget() => State.CollectsCoins;

    public void SetTapToContinue(bool enable, bool show) => (tapToContinueEnable, tapToContinueShow) = (enable, show);

    public bool IsTapToContinueEnable() => tapToContinueEnable;

    public bool IsTapToContinueShow() => tapToContinueShow;
}
