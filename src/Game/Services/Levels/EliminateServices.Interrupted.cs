using UIFramework;

namespace MatchGame;

/// <summary>What is on disk while a level is played, for a program that ends in the middle of it.</summary>
public sealed partial class EliminateServices
{
    /// <summary>At a start, before anything of the last level is shown.</summary>
    public static void TakeUp()
    {
        using var together = DataMgr.Together();
        ReturnBoosters();
        CompleteWin();
    }

    /// <summary>Boosters taken along are the player's own until a move is made with them.</summary>
    public static void KeepBoosters(List<GameDataEnum> spent) => DataMgr.SaveObjectData(ProConst.LEVEL_BOOSTERS, spent);

    private static void ForgetBoosters()
    {
        if (!Board.HasPresents && DataMgr.GetObjectData<List<GameDataEnum>>(ProConst.LEVEL_BOOSTERS) is { Count: > 0 }) KeepBoosters([]);
    }

    private static void ReturnBoosters()
    {
        foreach (var kind in DataMgr.GetObjectData<List<GameDataEnum>>(ProConst.LEVEL_BOOSTERS) ?? []) GameData.GetInstance().AddData(kind, 1, nameof(ReturnBoosters));
        KeepBoosters([]);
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
    }

    private static void CompleteWin()
    {
        if (DataMgr.GetObjectData<WonLevel>(ProConst.LEVEL_WON) is not { } won) return;
        (Now.InLevel, Now.LevelEnum, Now.DepositLife) = (won.Level, won.Type, won.Life);
        Settle(won.Level, won.Score);
        GameData.GetInstance().AddData(GameDataEnum.CION, won.Coins, nameof(CompleteWin));
    }

    /// <summary>Whoever closes the game from now on loses nothing by it.</summary>
    private static void NothingAtStake()
    {
        DataMgr.SaveObjectData(ProConst.LEVEL_STAKE, LevelStake.None);
        DataMgr.SaveObjectData<WonLevel>(ProConst.LEVEL_WON, null);
        KeepBoosters([]);
    }

    private static LevelStake Stake =>
        (Now.DepositLife > 0 ? LevelStake.Life : 0)
        | (ServiceMgr.Get<ThirdOrderActivityServices>().GetFail() is { Stage: not 0 } ? LevelStake.Streak : 0)
        | (ServiceMgr.Get<HotAirBalloonScervices>().HasRisen ? LevelStake.Balloon : 0);
}
