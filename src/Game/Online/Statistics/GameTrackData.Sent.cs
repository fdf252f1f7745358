using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What attribution has heard, and the adverts seen of each network.</summary>
public static partial class GameTrackData
{
    /// <summary>The key under which the adverts of all networks are counted.</summary>
    public const string AllAdverts = "all_ad";

    internal const int Always = 2;
    private const int OnceADay = 3;

    private static readonly OrderedDictionary<string, AdTrackEventName> adTrackEventNames = new()
    {
        [AllAdverts] = new("ad_all", "ad_video", "watch_adall_value_daily", "watch_video_value_daily", "watch_adall_value_day", "watch_video_value_day"),
        ["admob"] = new(
            "ad_admob", "ad_admob_video", "admob_watch_adall_value_daily", "admob_watch_video_value_daily", "admob_watch_adall_value_day", "admob_watch_video_value_day"),
        ["facebook"] = new("ad_fb", "ad_fb_video", "fb_watch_adall_value_daily", "fb_watch_video_value_daily", "fb_watch_adall_value_day", "fb_watch_video_value_day"),
    };

    private static Caches Cache => Scene.Current.Singleton<Caches>();

    /// <summary>Once a run.</summary>
    public static void Initialize() =>
        Cache.Sent = DataMgr.GetObjectData<Dictionary<string, AdjustEventData>>(ProConst.DATA_ADJUST_TRACK_FLAG) ?? [];

    public static bool AdjustTrackAble(string adjustID, int trackFrequency) =>
        trackFrequency == Always || !Cache.Sent.TryGetValue(adjustID, out var sent) || (trackFrequency == OnceADay && sent.trackToday == 0);

    public static void MarkAdjustTrack(string adjustID)
    {
        Cache.Sent[adjustID] = new AdjustEventData { trackToday = 1 };
        Save(ProConst.DATA_ADJUST_TRACK_FLAG, Cache.Sent);
    }

    /// <summary>Null for a network that isn't counted, here and below.</summary>
    public static AdTrackEventName? GetAdTrackEventName(string? name) => name is null ? null : adTrackEventNames.GetValueOrDefault(name);

    public static AdTrackData? GetAdTrackData(string? name)
    {
        if (GetAdTrackEventName(name) is null) return null;
        return Cache.Adverts.GetValueOrDefault(name!) ?? DataMgr.GetObjectData<AdTrackData>(AdvertKey(name!)) ?? new AdTrackData();
    }

    public static void SaveAdTrackData(string? name, AdTrackData adTrackData)
    {
        if (GetAdTrackEventName(name) is null) return;
        Cache.Adverts[name!] = adTrackData;
        Save(AdvertKey(name!), adTrackData);
    }

    private static string AdvertKey(string name) => $"[AD_TRACK_DATA]-[{name}]";

    private sealed class Caches
    {
        public Dictionary<string, AdjustEventData> Sent { get; set; } = [];

        public Dictionary<string, AdTrackData> Adverts { get; } = [];
    }
}
