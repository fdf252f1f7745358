using UIFramework;

namespace MatchGame;

/// <summary>What is counted of a player's doings, for statistics. Times are those of the device.</summary>
public static partial class GameTrackData
{
    private const double FirstDays = 24;

    /// <summary>In ticks of local time; 0 before the first start.</summary>
    public static long FirstLaunchDate
    {
        get => Get<long>(ProConst.DATA_APP_FIRST_LAUNCH_DATE);
        set => Save(ProConst.DATA_APP_FIRST_LAUNCH_DATE, value);
    }

    /// <summary>In ticks of local time.</summary>
    public static long LastLaunchDate
    {
        get => Get<long>(ProConst.DATA_APP_LAST_LAUNCH_DATE);
        set => Save(ProConst.DATA_APP_LAST_LAUNCH_DATE, value);
    }

    public static int LaunchTimes
    {
        get => Get<int>(ProConst.DATA_APP_LAUNCH_TIMES);
        set => Save(ProConst.DATA_APP_LAUNCH_TIMES, value);
    }

    public static int LaunchTimesDaily
    {
        get => Get<int>(ProConst.DATA_APP_LAUNCH_TIMES_DAILY);
        set => Save(ProConst.DATA_APP_LAUNCH_TIMES_DAILY, value);
    }

    public static int PassLevelTimes
    {
        get => Get<int>(ProConst.DATA_PASS_LEVEL_TIMES);
        set => Save(ProConst.DATA_PASS_LEVEL_TIMES, value);
    }

    public static int PassLevelTimesDaily
    {
        get => Get<int>(ProConst.DATA_PASS_LEVEL_TIMES_DAILY);
        set => Save(ProConst.DATA_PASS_LEVEL_TIMES_DAILY, value);
    }

    public static int LoseLevelTimes
    {
        get => Get<int>(ProConst.DATA_LOSE_LEVEL_TIMES);
        set => Save(ProConst.DATA_LOSE_LEVEL_TIMES, value);
    }

    public static int LoseLevelTimesDaily
    {
        get => Get<int>(ProConst.DATA_LOSE_LEVEL_TIMES_DAILY);
        set => Save(ProConst.DATA_LOSE_LEVEL_TIMES_DAILY, value);
    }

    /// <summary>In a row.</summary>
    public static int ContinueWinTimes
    {
        get => Get<int>(ProConst.DATA_CONTINUE_WIN_TIMES);
        set => Save(ProConst.DATA_CONTINUE_WIN_TIMES, value);
    }

    /// <summary>In a row.</summary>
    public static int ContinueFailTimes
    {
        get => Get<int>(ProConst.DATA_CONTINUE_FAIL_TIMES);
        set => Save(ProConst.DATA_CONTINUE_FAIL_TIMES, value);
    }

    /// <summary>Continues of a lost level, for coins or an advert.</summary>
    public static int ResurrecTimes
    {
        get => Get<int>(ProConst.DATA_RESURREC_TIMES);
        set => Save(ProConst.DATA_RESURREC_TIMES, value);
    }

    /// <summary>Minutes.</summary>
    public static int OnlineTime
    {
        get => Get<int>(ProConst.DATA_ONLINE_TIME);
        set => Save(ProConst.DATA_ONLINE_TIME, value);
    }

    /// <summary>Minutes.</summary>
    public static int OnlineTimeDaily
    {
        get => Get<int>(ProConst.DATA_ONLINE_TIME_DAILY);
        set => Save(ProConst.DATA_ONLINE_TIME_DAILY, value);
    }

    public static int GoldConsumptionSum
    {
        get => Get<int>(ProConst.DATA_GOLD_CONSUMPTION_SUM);
        set => Save(ProConst.DATA_GOLD_CONSUMPTION_SUM, value);
    }

    public static int GoldConsumptionSumDaily
    {
        get => Get<int>(ProConst.DATA_GOLD_CONSUMPTION_SUM_DAILY);
        set => Save(ProConst.DATA_GOLD_CONSUMPTION_SUM_DAILY, value);
    }

    public static int FrontPropConsumptionSum
    {
        get => Get<int>(ProConst.DATA_FRONT_PROP_CONSUMPTION_SUM);
        set => Save(ProConst.DATA_FRONT_PROP_CONSUMPTION_SUM, value);
    }

    public static int LevelPropConsumptionSum
    {
        get => Get<int>(ProConst.DATA_LEVEL_PROP_CONSUMPTION_SUM);
        set => Save(ProConst.DATA_LEVEL_PROP_CONSUMPTION_SUM, value);
    }

    /// <summary>Of all adverts seen, as the agent values them.</summary>
    public static double WatchAdvertisingValueSum
    {
        get => Get<double>(ProConst.DATA_WATCH_ADVERTISING_VALUE_SUM);
        set => Save(ProConst.DATA_WATCH_ADVERTISING_VALUE_SUM, value);
    }

    public static int PayTimes
    {
        get => Get<int>(ProConst.DATA_PAY_TIMES);
        set => Save(ProConst.DATA_PAY_TIMES, value);
    }

    public static float PayAmount
    {
        get => Get<float>(ProConst.DATA_PAY_AMOUNT);
        set => Save(ProConst.DATA_PAY_AMOUNT, value);
    }

    /// <summary>Of a single purchase.</summary>
    public static float MaxPayAmount
    {
        get => Get<float>(ProConst.DATA_MAX_PAY_AMOUNT);
        set => Save(ProConst.DATA_MAX_PAY_AMOUNT, value);
    }

    /// <summary>The player is new. The name is older than the rule: it is 24 days.</summary>
    public static bool InstallWithin24Hours
    {
        get
        {
            long first = FirstLaunchDate, now = Now.Ticks;
            return first < now && TimeSpan.FromTicks(now - first).TotalDays < FirstDays;
        }
    }

    internal static DateTime Now => Device.Current.Time.GetLocalNow().DateTime;

    /// <summary>A new day begins for all that is counted by the day.</summary>
    public static void ResetDailyDatas()
    {
        using var together = DataMgr.Together();
        LaunchTimesDaily = OnlineTimeDaily = LoseLevelTimesDaily = PassLevelTimesDaily = GoldConsumptionSumDaily = 0;
        foreach (string name in adTrackEventNames.Keys)
        {
            var adverts = GetAdTrackData(name)!;
            adverts.ShowVideoTimesDaily = adverts.ShowInterstitialTimesDaily = 0;
            SaveAdTrackData(name, adverts);
        }
        foreach (var sent in Cache.Sent.Values) sent.trackToday = 0;
        Save(ProConst.DATA_ADJUST_TRACK_FLAG, Cache.Sent);
    }

    private static T Get<T>(string key) where T : struct => DataMgr.GetObjectData<T>(key);

    private static void Save<T>(string key, T value) => DataMgr.SaveObjectData(key, value);
}
