using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What follows the end of a level: maybe an interstitial, and the reports. Whatever fails here, the level is over.</summary>
internal static class LevelEndTrack
{
    public static void Report(object? value)
    {
        if (value is not EliminateGameFinishData finished) return;
        Guard.Run(finished.IsWin ? EndWon : EndLost);
        TemporaryData.Current.IsInLevel = false;
        Tracker.This.TrackUserResources();
    }

    public static void ReportLost()
    {
        using (DataMgr.Together())
        {
            GameTrackData.LoseLevelTimes++;
            GameTrackData.LoseLevelTimesDaily++;
            GameTrackData.ContinueWinTimes = 0;
            GameTrackData.ContinueFailTimes++;
        }
        Tracker.This.TrackFinishLevelEvent();
        Tracker.This.TrackEvent(ProConst.TRACK_DUNGEON_FAIL,
        [
            .. LevelReport.Head, "", .. LevelReport.TakenBoosters, .. LevelReport.UsedBoosters,
            $"{Eliminate.instance.GetCurrentTargetCount()}", LevelReport.FailTimes, LevelReport.Continues, LevelReport.RetryTimes,
            $"{Eliminate.instance.GetTargetTotalCount()}",
        ]);
    }

    private static void EndWon()
    {
        if (ServiceMgr.Get<AdvertisingServices>().OfferInterstitial(ProConst.AD_PAGE_SUCCESS)) ServiceMgr.Get<RemoveAdsServices>().AddNum();
    }

    private static void EndLost()
    {
        ReportLost();
        Log.Info("游戏失败");
        ServiceMgr.Get<AdvertisingServices>().OfferInterstitial(ProConst.AD_PAGE_FAIL);
    }
}
