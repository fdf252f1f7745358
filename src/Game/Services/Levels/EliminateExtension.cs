using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Starts levels on the board, and keeps and reports with what.</summary>
public static class EliminateExtension
{
    private const int WatchedLevels = 5;

    private static TemporaryData Now => TemporaryData.Current;

    public static LoadingState ShowMatchGame(this Eliminate eliminate, int level, int times, LevelDifficulty levelDifficulty)
    {
        Now.ResetUseInProCount();
        var state = eliminate.Show(level, times, levelDifficulty);
        if (state != LoadingState.OK) return state;
        // The board forgets these at every start.
        eliminate.AddOnOneInteractionDoneListener(OneInteractionDone);
        Now.IsInLevel = true;
        if (level == 1) Tracker.This.TrackEvent(ProConst.TRACK_FIRST_LOADINGTIME_MORE_N_SECONDS, $"{Scene.Current.Clock.Elapsed:0}");
        Tracker.This.TrackEvent(ProConst.TRACK_ENTER_LEVEL, $"{level}");
        eliminate.GetLevelBasicInfor(out _, out _, out int retries, out _);
        Tracker.This.TrackEvent(ProConst.TRACK_ENTER_DUNGEON,
            [$"{level}", $"{levelDifficulty}", "", "", eliminate.StrategyTag(), "", "", "", .. TakenBoosters(), $"{times}", $"{retries}", $"{Now.IsWatchPreProVideo}"]);
        return state;
    }

    public static void SetMatchGamePreProps(this Eliminate eliminate, PrePropType[] preProps, bool watched, ActivityPropSendShowStyle activityPropSendStyle, PrePropType[] activityProps)
    {
        eliminate.SetPreProps(preProps, watched, activityPropSendStyle, activityProps);
        Now.IsWatchPreProVideo = watched;
        Now.UpdatePreProState(preProps);
    }

    /// <summary>How the board leans, as the statistics write it: s or j for harder or easier, and the level of it.</summary>
    internal static string StrategyTag(this Eliminate eliminate)
    {
        eliminate.GetDynamicStratrgyInfo(out var strategy, out int level);
        return strategy switch { DynamicStrategy.Hard => "s", DynamicStrategy.Easy => "j", _ => "" } + level;
    }

    /// <summary>For the statistics: bomb, missile and colour ball.</summary>
    internal static string[] TakenBoosters() => [$"{Now.IsUsePrePro(PrePropType.Bomb)}", $"{Now.IsUsePrePro(PrePropType.Missle)}", $"{Now.IsUsePrePro(PrePropType.Exchange)}"];

    /// <summary>For the statistics: hammer, row, column and dice.</summary>
    internal static string[] UsedBoosters() =>
        [.. new[] { PropType.Hammer, PropType.Horizon, PropType.Vertical, PropType.Shuffle }.Select(prop => $"{Now.GetUseInProCount(prop)}")];

    /// <param name="cost">In coins.</param>
    /// <param name="way">How it was paid.</param>
    internal static void ReportContinue(string cost, string way)
    {
        Tracker.This.TrackEvent(ProConst.TRACK_RESURRECT_GAME, $"{GameTrackData.ResurrecTimes}");
        var board = Eliminate.instance;
        board.GetLevelBasicInfor(out _, out _, out int retries, out var difficulty);
        Tracker.This.TrackEvent(ProConst.TRACK_DUNGEON_REVIVE,
        [
            $"{Now.InLevel}", $"{difficulty}", "", "", board.StrategyTag(), "", "", "", "", .. TakenBoosters(), .. UsedBoosters(),
            $"{Now.CoinResurrec + Now.ADResurrec}", cost, $"{retries}", way, $"{GameData.GetInstance().GetData(GameDataEnum.CION)}", "",
        ]);
    }

    private static void OneInteractionDone()
    {
        if (Now.InLevel <= WatchedLevels) Tracker.This.TrackEvent(ProConst.TRACK_ELIMINATE_USE_STEPS, $"{Now.InLevel}", $"{Eliminate.instance.GetInteractionUsedCount()}");
    }
}
