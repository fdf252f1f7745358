/*
 * Turns counters, stock and facts about the player into tracker events and user properties. The
 * methods for levels, adverts and buttons send events through TrackEvent, with numbers as texts.
 * The TrackUser methods write properties through tracker.Veltrix and send nothing while that is
 * null. Counters are read from GameTrackData as they stand, so a level or an advert has to be
 * counted before it is reported here. Properties go out in three ways: set, set once, or added up.
 */
using System.Globalization;
using UIFramework;

namespace MatchGame;

/// <summary>Gathers what several events and properties tell of the player, and reports it.</summary>
public static class TrackerExtension
{
    /// <summary>
    /// Read anew on each use, so an event carries the level reached at that moment.
    /// </summary>
    private static int TopLevel => ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;

    /// <summary>After a level was won or lost, and counted.</summary>
    public static void TrackFinishLevelEvent(this Tracker tracker)
    {
        // Sends a running total, not an increase: 3 levels won and 2 lost today give "5".
        tracker.TrackEvent(ProConst.TRACK_FINISH_LEVELS_DAILY, $"{GameTrackData.PassLevelTimesDaily + GameTrackData.LoseLevelTimesDaily}");
        if (GameTrackData.InstallWithin24Hours)
            tracker.TrackEvent(ProConst.TRACK_FINISH_LEVELS_24_HOURS, $"{GameTrackData.PassLevelTimes + GameTrackData.LoseLevelTimes}");
    }

    /// <summary>After an advert was shown, and counted.</summary>
    public static void TrackShowAdvertising(this Tracker tracker, AdSdkData adData)
    {
        // The invariant culture keeps the decimal point, so 1.5 stays "1.5" on devices that would
        // write "1,5".
        tracker.TrackEvent(ProConst.TRACK_WATCH_ADVERTISING_VALUE_SUM, GameTrackData.WatchAdvertisingValueSum.ToString(CultureInfo.InvariantCulture));
        // Two rounds: one for the counters of all adverts together, one for the network that
        // showed this advert.
        foreach (string? name in new[] { GameTrackData.AllAdverts, adData.name })
        {
            // A round without event names or without counters is skipped alone, so a network that
            // isn't known still leaves the totals reported.
            if (GameTrackData.GetAdTrackEventName(name) is not { } events || GameTrackData.GetAdTrackData(name) is not { } counts) continue;
            // With 3 videos and 2 interstitials, ShowAdvertising gets "5" and ShowVideo gets "3".
            int all = counts.ShowVideoTimes + counts.ShowInterstitialTimes;
            tracker.TrackEvent(events.ShowAdvertising, $"{all}");
            tracker.TrackEvent(events.ShowVideo, $"{counts.ShowVideoTimes}");
            tracker.TrackEvent(events.ShowAdvertisingDaily, $"{counts.ShowVideoTimesDaily + counts.ShowInterstitialTimesDaily}");
            tracker.TrackEvent(events.ShowVideoDaily, $"{counts.ShowVideoTimesDaily}");
            // The 24-hour events repeat the undated totals, not the daily ones.
            if (!GameTrackData.InstallWithin24Hours) continue;
            tracker.TrackEvent(events.ShowAdvertising24Hours, $"{all}");
            tracker.TrackEvent(events.ShowVideo24Hours, $"{counts.ShowVideoTimes}");
        }
    }

    /// <param name="page">The placement that the button offers.</param>
    public static void TrackAdShowButton(this Tracker tracker, string page)
    {
        // The level comes before the page, the order of dungeon_id and view_reason in
        // TrackerVeltrix, which matches details to names by position. The other two events get the
        // page alone.
        tracker.TrackEvent(ProConst.TRACK_AD_SHOW_BUTTON, $"{TopLevel}", page);
        tracker.TrackEvent(ProConst.TRACK_AD_SHOW_BUTTON_USER, page);
        tracker.TrackEvent(ProConst.TRACK_AD_SHOW_BUTTON_ADJUST, page);
    }

    /// <inheritdoc cref="TrackAdShowButton"/>
    public static void TrackAdClickButton(this Tracker tracker, string page)
    {
        tracker.TrackEvent(ProConst.TRACK_AD_CLICK_BUTTON, $"{TopLevel}", page);
        tracker.TrackEvent(ProConst.TRACK_AD_CLICK_BUTTON_ADJUST, page);
        tracker.TrackEvent(ProConst.TRACK_AD_CLICK_BUTTON_USER, page);
    }

    /// <summary>
    /// Reports what the player holds right now; call it again after a change to renew the values.
    /// </summary>
    public static void TrackUserResources(this Tracker tracker)
    {
        // When Veltrix is null, the dictionary isn't even built. Otherwise it is built before
        // TrackUserSet is entered, so the catch in there doesn't cover these reads: the game's
        // data, LIFE included, must be loaded by now.
        tracker.Veltrix?.TrackUserSet(new OrderedDictionary<string, object>
        {
            [ProConst.VELTRIX_CURRENT_COIN] = Amount(GameDataEnum.CION),
            [ProConst.VELTRIX_CURRENT_ENERGY] = GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!.num,
            [ProConst.VELTRIX_CURRENT_DUNGEON] = TopLevel,
            [ProConst.VELTRIX_CURRENT_PROP_HAMMER] = Amount(GameDataEnum.HAMMER),
            [ProConst.VELTRIX_CURRENT_PROP_RANDOM] = Amount(GameDataEnum.DICE),
            [ProConst.VELTRIX_CURRENT_PROP_CROSS] = Amount(GameDataEnum.HORIZ),
            [ProConst.VELTRIX_CURRENT_PROP_VERTICAL] = Amount(GameDataEnum.VERT),
            [ProConst.VELTRIX_CURRENT_PROP_BOMB] = Amount(GameDataEnum.BOMB),
            [ProConst.VELTRIX_CURRENT_PROP_LINE] = Amount(GameDataEnum.PLANES),
            [ProConst.VELTRIX_CURRENT_PROP_SAME] = Amount(GameDataEnum.CUBE),
        });

        // For the kinds stored as a plain number. LIFE is an object of its own and is read through
        // its num instead.
        static int Amount(GameDataEnum kind) => GameData.GetInstance().GetData(kind);
    }

    /// <summary>
    /// One stamp serves both times, so the first payment gives equal first and last pay times.
    /// </summary>
    public static void TrackUserPay(this Tracker tracker, float revenue)
    {
        long now = Stamp();
        tracker.Veltrix?.TrackUserSet(new OrderedDictionary<string, object> { [ProConst.VELTRIX_LAST_PAY_TIME] = now });
        tracker.Veltrix?.TrackUserSetOnce(new OrderedDictionary<string, object> { [ProConst.VELTRIX_FIRST_PAY_TIME] = now });
        // Expects the revenue of this payment only, as the adding is left to the agent: for
        // payments of 2 and then 3, pass 2 and 3, not 2 and 5.
        tracker.Veltrix?.TrackUserAdd(new OrderedDictionary<string, object> { [ProConst.VELTRIX_TOTAL_REVENUE] = revenue, [ProConst.VELTRIX_TOTAL_TRUE_REVENUE] = revenue });
    }

    /// <summary>
    /// Call it once for each login, because every call adds 1 to the login total.
    /// </summary>
    public static void TrackUserLogin(this Tracker tracker, string userId)
    {
        long now = Stamp();
        tracker.Veltrix?.TrackUserSet(new OrderedDictionary<string, object> { [ProConst.VELTRIX_LAST_LOGIN_TIME] = now });
        // Set once, so later logins change neither the id nor the times of registration and first
        // login.
        tracker.Veltrix?.TrackUserSetOnce(new OrderedDictionary<string, object>
        {
            [ProConst.VELTRIX_ROLE_ID] = userId, [ProConst.VELTRIX_REGISTER_TIME] = now, [ProConst.VELTRIX_FIRST_LOGIN_TIME] = now,
        });
        tracker.Veltrix?.TrackUserAdd(new OrderedDictionary<string, object> { [ProConst.VELTRIX_TOTAL_LOGIN] = 1 });
    }

    /// <param name="category">The player's test group.</param>
    public static void TrackUserCategory(this Tracker tracker, string category) =>
        tracker.Veltrix?.TrackUserSetOnce(new OrderedDictionary<string, object> { [ProConst.VELTRIX_USER_CATEGORY] = category });

    /// <summary>Which advert brought the player.</summary>
    public static void TrackUserSource(this Tracker tracker)
    {
        var source = new OrderedDictionary<string, object>();
        // The pattern turns away null as well as the empty text that the agent gives when no
        // network brought the player.
        if (SdkUtils.This.GetPlayerSourceNetwork() is { Length: > 0 } network) source[ProConst.VELTRIX_NETWORK] = network;
        if (SdkUtils.This.GetPlayerSourceCampaign() is { Length: > 0 } campaign) source[ProConst.VELTRIX_CAMPAIGN] = campaign;
        // Nothing is sent while the source is unknown. An empty value sent once would be kept, and
        // would shut out the real one on a later call.
        if (source.Count > 0) tracker.Veltrix?.TrackUserSetOnce(source);
    }

    private static long Stamp() => Utility.GetTimeStamp(GameTrackData.Now);
}
