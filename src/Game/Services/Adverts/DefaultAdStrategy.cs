using System.Globalization;
using Engine;
using UIFramework;
using AdStrategyRow = MatchGame.Tables.AdStartegy.Local;

namespace MatchGame;

/// <summary>
/// Keeps adverts apart. Videos wait from the placement's own last advert, interstitials from the last one anywhere. Times and days are
/// those of the device; a day ends at the first start on a later date.
/// </summary>
public sealed class DefaultAdStrategy
{
    private const string StatisticsKey = "AD_STATISTICS_DATA_";
    private const string LaunchDateKey = "GAME_LAUNCH_DATE";

    private readonly Dictionary<string, AdStrategyData> _adStrategyDatas = [];
    private readonly Dictionary<string, AdStatisticsData> adStatisticsDatas = [];
    private long globalAdFrequency = 99999999;
    private long globalLastShowAdTicks;
    private bool newDay;

    /// <summary>The highest open level.</summary>
    public int playerLevel { get; set; }

    private static long Now => Device.Current.Time.GetUtcNow().Ticks;

    /// <summary>After the first rules, before later ones.</summary>
    public void BeginDay()
    {
        using var together = DataMgr.Together();
        var today = Device.Current.Time.GetLocalNow().Date;
        newDay = today.Ticks - DataMgr.GetObjectData<long>(LaunchDateKey) >= TimeSpan.TicksPerDay;
        DataMgr.SaveObjectData(LaunchDateKey, today.Ticks);
        if (newDay)
            foreach (var (page, statistics) in adStatisticsDatas) Reset(page, statistics);
    }

    /// <summary>These rules take the place of all earlier ones.</summary>
    public void Apply(IEnumerable<AdStrategyRow> rows)
    {
        using var together = DataMgr.Together();
        _adStrategyDatas.Clear();
        foreach (var row in rows)
        {
            _adStrategyDatas[row.page] = new AdStrategyData(row.openLevel, ParseTimes(row.CDs), row.frequency, row.TheDailyLimit);
            var statistics = adStatisticsDatas[row.page] = DataMgr.GetObjectData<AdStatisticsData>(StatisticsKey + row.page) ?? new AdStatisticsData();
            if (newDay) Reset(row.page, statistics);
        }
    }

    public bool HasVideo(string page)
    {
        if (!MayShow(page, out var rules, out var statistics)) return false;
        if (rules is null) return true;
        long now = Now;
        if (statistics!.LastShowTicks > now)
        {
            // The device's clock was ahead: nobody waits a year for a video.
            statistics.LastShowTicks = now;
            DataMgr.SaveObjectData(StatisticsKey + page, statistics);
        }
        long next = statistics.LastShowTicks + Wait(rules, statistics);
        if (next <= now) return true;
        Log.Info($"广告cd中， 下次观看时间{new DateTime(next):s}");
        return false;
    }

    /// <summary>Until the next video; zero also where none is to come today.</summary>
    public TimeSpan Pause(string page) => MayShow(page, out var rules, out var statistics) && rules is not null
        ? TimeSpan.FromTicks(Math.Max(statistics!.LastShowTicks + Wait(rules, statistics) - Now, 0)) : TimeSpan.Zero;

    public bool HasInterstitial(string page)
    {
        if (!MayShow(page, out var rules, out var statistics)) return false;
        if (rules is null) return true;
        if (Now < globalLastShowAdTicks + Wait(rules, statistics!) && globalAdFrequency < rules.Frequency)
        {
            Log.Info($"频率不对，当前频率{globalAdFrequency}， 配置频率{rules.Frequency}");
            return false;
        }
        Log.Info($"page[{page}]可观看广告。");
        return true;
    }

    /// <summary>There was a chance for an interstitial.</summary>
    public void AddFrequency() => globalAdFrequency++;

    /// <summary>An advert was seen to its end.</summary>
    public void Count(AdSdkData? adData)
    {
        if (adData?.page is not { } page) return;
        long now = Now;
        if (adData.IsInterstitial()) globalLastShowAdTicks = now;
        var statistics = GetStatistics(page);
        statistics.LastShowTicks = now;
        statistics.ShowTimesToday++;
        globalAdFrequency = 0;
        DataMgr.SaveObjectData(StatisticsKey + page, statistics);
    }

    private static void Reset(string page, AdStatisticsData statistics)
    {
        statistics.ShowTimesToday = 0;
        DataMgr.SaveObjectData(StatisticsKey + page, statistics);
    }

    private static int[] ParseTimes(string? text)
    {
        var times = new List<int>();
        foreach (string piece in (text ?? "").Split(';'))
        {
            if (int.TryParse(piece, NumberStyles.Integer, CultureInfo.InvariantCulture, out int seconds))
            {
                times.Add(seconds);
                continue;
            }
            Log.Warning($"广告策略时间cd格式配置有误，请检查->{text}");
            return [0];
        }
        return [.. times];
    }

    private static long Wait(AdStrategyData rules, AdStatisticsData statistics) =>
        rules.CDs is [] ? 0 : rules.CDs[Math.Min(statistics.ShowTimesToday, rules.CDs.Length - 1)] * TimeSpan.TicksPerSecond;

    private AdStatisticsData GetStatistics(string page) =>
        adStatisticsDatas.TryGetValue(page, out var known) ? known : adStatisticsDatas[page] = new AdStatisticsData();

    /// <summary>What videos and interstitials have in common. A placement without rules is always allowed.</summary>
    private bool MayShow(string page, out AdStrategyData? rules, out AdStatisticsData? statistics)
    {
        statistics = null;
        if (!_adStrategyDatas.TryGetValue(page, out rules))
        {
            Log.Info($"没找到{page}广告策略，默认不控制");
            return true;
        }
        statistics = GetStatistics(page);
        if (playerLevel < rules.OpenLevel)
        {
            Log.Info($"玩家未到达page开启等级， 玩家等级{playerLevel}， 广告开启等级{rules.OpenLevel}");
            return false;
        }
        if (rules.TheDailyLimit < 0 || statistics.ShowTimesToday < rules.TheDailyLimit) return true;
        Log.Info($"广告今日观看上限已看完， 已观看{statistics.ShowTimesToday}， 今日上限{rules.TheDailyLimit}");
        return false;
    }
}
