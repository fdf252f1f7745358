/*
 * Counts launches and minutes played, and connects the game's messages, purchases and adverts to
 * their reports. InitLoad calls InitTrack first, then InitTrackAddMsgListener, and InitTrack2
 * after the services have started. Only the message listeners are added again by Afresh, since the
 * other two hook into things that must be hooked once.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What the start-up counts and reports for the statistics.</summary>
public sealed partial class StartGame
{
    private const double Minute = 60;

    /// <summary>Once a run.</summary>
    public static void InitTrack()
    {
        using var together = DataMgr.Together();
        GameTrackData.Initialize();
        var tracker = Tracker.This;
        tracker.Initialize();
        var now = GameTrackData.Now;
        // Has to come before LastLaunchDate is overwritten below, because it compares now with the
        // previous launch.
        AddAppLaunchTimes(now);

        if (GameTrackData.FirstLaunchDate == 0)
        {
            GameTrackData.FirstLaunchDate = now.Ticks;
            tracker.TrackEvent(ProConst.TRACK_APP_FIRST_LAUNCH, $"{now.Ticks}");
        }
        else if (GameTrackData.FirstLaunchDate < now.Ticks)
        {
            // Whole spans of 24 hours, not calendar days: 47 hours after the first launch gives 1.
            // A clock set back before the first launch reports nothing.
            tracker.TrackEvent("Retainday", $"{(now.Ticks - GameTrackData.FirstLaunchDate) / TimeSpan.TicksPerDay}");
        }
        tracker.TrackEvent("user_active");
        GameTrackData.LastLaunchDate = now.Ticks;
        TimeMgr.GetInstance().SetInterval(Minute, CountMinute);
        tracker.TrackUserSource();
    }

    /// <summary>Again after each soft restart, when nobody listens to messages any more.</summary>
    public static void InitTrackAddMsgListener()
    {
        Listen(ProConst.MESSAGE_UPDATE_DATA_PROP, ResourceTrack.Report);
        Listen(ProConst.MESSAGE_MAIN_END_DRAG_ITEM, new ShopVisitTrack().Report);
        Listen(ProConst.MESSAGE_FINISH_ELIMINATE_GAME, LevelEndTrack.Report);

        // Whoever sends these has work of its own to finish.
        static void Listen(string message, Action<object?> report) => MessageCenter.AddMsgListener(message, value => Guard.Run(() => report(value)));
    }

    /// <summary>Purchases and adverts, once their services stand: those hear of both first.</summary>
    public static void InitTrack2()
    {
        // These are static events that no soft restart clears, so a second call would double each
        // report.
        InAppPurchase.OnBeforePurchaseCompleted += PurchaseTrack.ReportBefore;
        InAppPurchase.OnPurchaseCompleted += PurchaseTrack.ReportCompleted;
        InAppPurchase.OnPurchaseCanceled += PurchaseTrack.ReportCanceled;
        Advertising.OnAdShow += AdvertTrack.ReportShown;
        Advertising.OnAdClosed += AdvertTrack.ReportClosed;
        Advertising.OnAdClicked += AdvertTrack.ReportClicked;
    }

    /// <summary>After a lost level.</summary>
    public static void LoseGame() => LevelEndTrack.ReportLost();

    private static void AddAppLaunchTimes(DateTime now)
    {
        GameTrackData.LaunchTimes++;
        long last = GameTrackData.LastLaunchDate;
        // A new calendar day is enough: after a launch at 23:50, one at 00:10 resets. The reset
        // precedes the daily count below, so this launch is counted in the new day.
        if (last < now.Date.Ticks || now.Ticks - last >= TimeSpan.TicksPerDay)
        {
            GameTrackData.ResetDailyDatas();
            Log.Info("清理每日数据");
        }
        GameTrackData.LaunchTimesDaily++;
    }

    private static void CountMinute(int left)
    {
        using var together = DataMgr.Together();
        GameTrackData.OnlineTimeDaily++;
        GameTrackData.OnlineTime++;
        Tracker.This.TrackEvent(ProConst.TRACK_ONLINE_TIME_DAILY);
        if (GameTrackData.InstallWithin24Hours) Tracker.This.TrackEvent(ProConst.TRACK_ONLINE_TIME_24_HOURS);
    }
}
