using UIFramework;

namespace MatchGame;

/// <summary>What is on disk while a level is played, for a program that ends in the middle of it.</summary>
public sealed partial class EliminateServices
{
    /// <summary>At a start, before anything of the last level is shown.</summary>
    public void TakeUp()
    {
        using var together = DataMgr.Together();
        ReturnBoosters();
        CompleteWin();
    }

    /// <summary>From here on not even a power cut takes the level away.</summary>
    private static void KeepWin()
    {
        using var together = DataMgr.Together();
        NothingAtStake();
        Board.Score(out _, out int score, out _);
        DataMgr.SaveObjectData(ProConst.LEVEL_WON, new WonLevel(Now.InLevel, Now.LevelEnum, score, Board.CoinsAsItLies, Now.DepositLife));
        ServiceMgr.Get<ThirdOrderActivityServices>().KeepStreak();
        MessageCenter.Tell(ProConst.MESSAGE_GOALS_MET);
        MessageCenter.Tell(ProConst.MESSAGE_LEVEL_SAFE);
    }

    private void CompleteWin()
    {
        if (DataMgr.GetObjectData<WonLevel>(ProConst.LEVEL_WON) is not { } won) return;
        (Now.InLevel, Now.LevelEnum, Now.DepositLife) = (won.Level, won.Type, won.Life);
        Settle(won.Level, won.Score);
        GiveCoins(won.Coins, nameof(CompleteWin));
    }

    /// <summary>Whoever closes the game from now on loses nothing by it.</summary>
    private static void NothingAtStake()
    {
        DataMgr.SaveObjectData(ProConst.LEVEL_STAKE, LevelStake.None);
        DataMgr.SaveObjectData<WonLevel>(ProConst.LEVEL_WON, null);
        KeepBoosters([]);
    }

    private static LevelQuitUIForm? Question => UIMgr.GetInstance().GetCurrentShowUIForm(nameof(LevelQuitUIForm)) as LevelQuitUIForm;

    private static bool LosesByClosing =>
        Now.IsInLevel && !Board.IsAsGoodAsWon && (DataMgr.GetObjectData<LevelStake>(ProConst.LEVEL_STAKE) != LevelStake.None || ServiceMgr.Get<MagmaActivityServices>().CanFall);

    /// <summary>
    /// Whoever closes the window is told first what that costs, whatever lies over the level. It closes at once when that is nothing, or when
    /// the player has had time to read the question.
    /// </summary>
    private static bool AsksBeforeClosing()
    {
        if (!LosesByClosing) return false;
        if (Question is { } asked) return asked.JustOpened;
        if (UIMgr.GetInstance().ShowUIForms<LevelQuitUIForm>() is not { } question) return false;
        question.Init(Now.InLevel);
        question.ClosesGame = true;
        TestCard.MakeWay(question);
        return true;
    }

    /// <summary>Whoever has seen the question needn't be told of the loss at the next start.</summary>
    private static void ForgetWhatWasTold()
    {
        if (Question is not null) DataMgr.SaveObjectData(ProConst.LEVEL_STAKE, LevelStake.None);
    }

    private static LevelStake Stake =>
        (Now.TookLife ? LevelStake.Life : 0)
        | (ServiceMgr.Get<ThirdOrderActivityServices>().GetFail() is { Stage: not 0 } ? LevelStake.Streak : 0)
        | (ServiceMgr.Get<HotAirBalloonScervices>().HasRisen ? LevelStake.Balloon : 0);
}
