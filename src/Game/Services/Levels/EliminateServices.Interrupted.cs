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

    private static LevelStake Stake =>
        (Now.TookLife ? LevelStake.Life : 0)
        | (ServiceMgr.Get<ThirdOrderActivityServices>().GetFail() is { Stage: not 0 } ? LevelStake.Streak : 0)
        | (ServiceMgr.Get<HotAirBalloonScervices>().HasRisen ? LevelStake.Balloon : 0);
}
