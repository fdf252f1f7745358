using UIFramework;

namespace MatchGame;

/// <summary>Counts and reports adverts.</summary>
internal static class AdvertTrack
{
    private static string TopLevel => $"{ServiceMgr.Get<AllLevelData>().CurrentMaxLevel}";

    public static void ReportShown(AdSdkData adData)
    {
        using var together = DataMgr.Together();
        GameTrackData.WatchAdvertisingValueSum += adData.score;
        Count(GameTrackData.AllAdverts, adData);
        Count(adData.name?.ToLowerInvariant(), adData);

        if (adData.IsInterstitial())
        {
            Tracker.This.TrackEvent(ProConst.TRACK_AD_CLICK_BUTTON, LevelReport.Number, adData.page);
        }
        else if (adData.IsVideo())
        {
            ServiceMgr.Get<ServerService>().UserSaveData(
                new Dictionary<string, object>
                {
                    ["sumWatchAd"] = GameTrackData.GetAdTrackData(GameTrackData.AllAdverts)!.ShowVideoTimes,
                    ["lastWatchAdTime"] = Utility.GetTimeStamp(GameTrackData.Now),
                },
                isUserData: false, SaveObjectData: true);
        }
        Tracker.This.TrackShowAdvertising(adData);
        Tracker.This.TrackEvent(ProConst.TRACK_AD_START, TopLevel, adData.page);
    }

    public static void ReportClosed(AdSdkData adData) =>
        Tracker.This.TrackEvent(ProConst.TRACK_AD_END, TopLevel, adData.page, adData.IsInterstitial() ? $"{true}" : "");

    public static void ReportClicked(AdSdkData adData) => Tracker.This.TrackEvent(ProConst.TRACK_AD_TAP, TopLevel, adData.page);

    private static void Count(string? name, AdSdkData adData)
    {
        if (GameTrackData.GetAdTrackData(name) is not { } counts) return;
        if (adData.IsInterstitial())
        {
            counts.ShowInterstitialTimes++;
            counts.ShowInterstitialTimesDaily++;
        }
        else if (adData.IsVideo())
        {
            counts.ShowVideoTimes++;
            counts.ShowVideoTimesDaily++;
        }
        GameTrackData.SaveAdTrackData(name, counts);
    }
}
