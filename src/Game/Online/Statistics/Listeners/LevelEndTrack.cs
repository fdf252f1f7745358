using EliminateModule;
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

        var context = TemporaryData.Current;
        Tracker.This.TrackEvent(
            ProConst.TRACK_DUNGEON_FAIL,
            PlayedLevel.Number, PlayedLevel.Difficulty, "", "", PlayedLevel.Strategy, "", "", "", "",
            $"{context.IsUsePrePro(PrePropType.Bomb)}", $"{context.IsUsePrePro(PrePropType.Missle)}", $"{context.IsUsePrePro(PrePropType.Exchange)}",
            $"{context.GetUseInProCount(PropType.Hammer)}", $"{context.GetUseInProCount(PropType.Horizon)}",
            $"{context.GetUseInProCount(PropType.Vertical)}", $"{context.GetUseInProCount(PropType.Shuffle)}",
            $"{Eliminate.instance.GetCurrentTargetCount()}",
            PlayedLevel.FailTimes,
            $"{context.CoinResurrec + context.ADResurrec}",
            PlayedLevel.RetryTimes,
            $"{Eliminate.instance.GetTargetTotalCount()}");
    }

    private static void EndWon()
    {
        if (ShowInterstitial(ProConst.AD_PAGE_SUCCESS)) ServiceMgr.Get<RemoveAdsServices>().AddNum();
    }

    private static void EndLost()
    {
        ReportLost();
        Log.Info("游戏失败");
        ShowInterstitial(ProConst.AD_PAGE_FAIL);
    }

    private static bool ShowInterstitial(string page)
    {
        var adverts = ServiceMgr.Get<AdvertisingServices>();
        adverts.AddFrequency(page);
        if (!adverts.HasInterstitial(page)) return false;
        adverts.ShowInterstitial(page);
        return true;
    }
}
