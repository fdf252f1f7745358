using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What a won or lost level means for the player.</summary>
public sealed partial class EliminateServices
{
    /// <summary>A won level is worth one star, whatever the board's own bar shows.</summary>
    private const int Star = 1;

    /// <param name="bonusCount">Coins.</param>
    /// <param name="receiveStar">The board's own rating.</param>
    public void GameWinned(int bonusCount, int receiveStar = 0)
    {
        Log.Info("成功通过");
        // The record, the life, the coins and what events make of it: all of it or nothing.
        using var together = DataMgr.Together();
        int coins = GameData.GetInstance().GetData(GameDataEnum.CION);
        string continues = LevelReport.Continues;
        int level = Now.InLevel;
        Board.Score(out _, out int score, out _);
        var (type, unlocked) = Settle(level, score);
        paid = false;
        Guard.Run(() =>
        {
            if (type == LevelBtnEnum.GoldLevels) UIMgr.GetInstance().ShowUIForms<LevelCoinWinUIForm>()?.Init(Star, score, bonusCount);
            else UIMgr.GetInstance().ShowUIForms<LevelWinUIForm>()?.Init(Star, score, unlocked, bonusCount);
        });
        bool opened = paid;
        if (!opened) GiveCoins(bonusCount, nameof(GameWinned));
        Now.IsInLevel = false;
        ReportWin(bonusCount, coins, continues);
        MessageCenter.Tell(ProConst.MESSAGE_FINISH_ELIMINATE_GAME, new EliminateGameFinishData(level, true, false));
        if (!opened) ServiceMgr.Get<HomeScreenProcessServices>().GoHome(bonusCount);
    }

    /// <summary>The record, the life, and what events make of the win.</summary>
    private static (LevelBtnEnum Type, bool Unlocked) Settle(int level, int score)
    {
        GameTrackData.ContinueFailTimes = 0;
        GameTrackData.ContinueWinTimes++;
        GameTrackData.PassLevelTimesDaily++;
        GameTrackData.PassLevelTimes++;
        Tracker.This.TrackFinishLevelEvent();

        var record = Levels.GetLevelDic(level) ?? new LevelData { Type = LevelBtnType.Unlock };
        var type = (LevelBtnEnum?)ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(level)?.Type ?? LevelBtnEnum.Normal;
        bool isNew = level == Levels.CurrentMaxLevel;
        // Events compare with the record as it was before.
        MessageCenter.Tell(ProConst.MESSAGE_UPDATE_VICTORY, new EliminateData
        {
            Level = level, Score = score, AddScore = Math.Max(0, score - record.Score), Star = Star, AddStar = Math.Max(0, Star - record.Star),
            ClearanceNewLevel = isNew, Type = type,
        });
        if (isNew) MessageCenter.Tell(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.passThrough);

        bool unlocked = Store(level, record, score, brings: type == LevelBtnEnum.GoldLevels ? 0 : Star);
        Guard.Run(Upload);
        ResetContinues();
        ReturnLife(nameof(GameWinned));
        NothingAtStake();
        return (type, unlocked);
    }

    /// <summary>Out of moves.</summary>
    public void GameLosed(SceneObject?[] targetIcons, int[] targetCounts)
    {
        Log.Info("失败后的回调");
        EndQuestion();
        UIMgr.GetInstance().ShowUIForms<LevelResurreclUIForm>()?.ResurreclInit();
    }

    /// <summary>No mixing helps the board any more.</summary>
    public void RefreshTooMany()
    {
        Log.Info("刷新超过五次失败");
        EndQuestion();
        PlayLostMusic();
        using var together = DataMgr.Together();
        NothingAtStake();
        MessageCenter.Tell(ProConst.MESSAGE_UPDATE_FAIL, Now.InLevel == Levels.CurrentMaxLevel);
        MessageCenter.Tell(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.fail);
        MessageCenter.Tell(ProConst.MESSAGE_FINISH_ELIMINATE_GAME, new EliminateGameFinishData(Now.InLevel, false, true));
        ServiceMgr.Get<AdvertisingServices>().OfferInterstitial(ProConst.AD_PAGE_FAIL);
        ServiceMgr.Get<HomeScreenProcessServices>().ShowLevelRestart();
    }

    /// <summary>Until the level goes on or the player leaves it, also beside the offer to try again.</summary>
    public static void PlayLostMusic()
    {
        Board.SetMusicAndSound(SoundMgr.GetInstance().GetVoice(), false);
        SoundMgr.GetInstance().PlayBGAudio("music_lost");
    }

    /// <summary>The player gives the level up: after the last move, or on the way out. The life that it took is gone.</summary>
    public void GiveUp(bool isQuit)
    {
        if (Board.IsAsGoodAsWon) return; // the last pieces win it behind the question
        Board.GiveUp();
        using var together = DataMgr.Together();
        if (isQuit) ReturnBoosters();
        NothingAtStake();
        int level = Now.InLevel;
        MessageCenter.Tell(ProConst.MESSAGE_UPDATE_FAIL, new EliminateFailData { Level = level, FailureType = isQuit ? 1 : 0, ClearanceNewLevel = level == Levels.CurrentMaxLevel });
        MessageCenter.Tell(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.fail);
        ServiceMgr.Get<HomeScreenProcessServices>().FailProcess(Now.InNewLevel);
        if (isQuit) ReportQuit();
        else MessageCenter.Tell(ProConst.MESSAGE_FINISH_ELIMINATE_GAME, new EliminateGameFinishData(level, false, false));
        Now.IsInLevel = false;
    }

    /// <param name="brings">Stars for the chest.</param>
    /// <returns>Whether the next level has opened.</returns>
    private static bool Store(int level, LevelData record, int score, int brings)
    {
        record.Score = Math.Max(record.Score, score);
        Guard.Run(() => ServiceMgr.Get<StarChestServices>().AddLevelChestNum(brings == 0 ? 0 : record.Star, brings));
        record.Star = Math.Max(record.Star, Star);
        record.Type = LevelBtnType.Pass;
        record.WinNum++;
        Levels.SetLevel(level, record);

        bool unlocks = Levels.GetLevelDic(level + 1) is null;
        if (unlocks)
        {
            Levels.SetLevel(level + 1, new LevelData { Type = LevelBtnType.Unlock });
            ServiceMgr.Get<AdvertisingServices>().SetLevel(level + 1);
        }
        Guard.Run(() => ServiceMgr.Get<ThirdOrderActivityServices>().Victory(unlocks));
        if (unlocks) Guard.Run(ServiceMgr.Get<LevelChestServices>().AddLevelChestNum);
        return unlocks;
    }

    private static void Upload() => ServiceMgr.Get<ServerService>().UserSaveData(
        new Dictionary<string, object> { ["PlayerLevel"] = Levels.CurrentMaxLevel, ["PlayerStars"] = Levels.GetTotalStars() }, isUserData: true, SaveObjectData: true);

    private static void ReportWin(int bonusCount, int coins, string continues) => Tracker.This.TrackEvent(ProConst.TRACK_DUNGEON_COMPLETED,
    [
        .. LevelReport.Head, "", $"{Board.GetInteractionUsedCount()}", $"{Board.GetInteractionLeftCount()}", "", $"{bonusCount}",
        .. LevelReport.TakenBoosters, .. LevelReport.UsedBoosters, $"{coins}", "", "", "",
        continues, LevelReport.FailTimes, LevelReport.RetryTimes, $"{Star}", $"{Now.IsWatchPreProVideo}",
    ]);

    private static void ReportQuit() => Tracker.This.TrackEvent(ProConst.TRACK_DUNGEON_QUIT,
    [
        .. LevelReport.Head, "", .. LevelReport.TakenBoosters, .. LevelReport.UsedBoosters,
        $"{Board.GetCurrentTargetCount()}", LevelReport.FailTimes, LevelReport.Continues, LevelReport.RetryTimes, $"{Board.GetTargetTotalCount()}",
        $"{GameData.GetInstance().GetData(GameDataEnum.CION)}", "",
    ]);
}
