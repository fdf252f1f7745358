using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>The device's clock, corrected by what the back end's time has shown of its error.</summary>
public sealed class CalibratedClock
{
    /// <summary>More than the clock can be put right by: the result would lie outside the calendar.</summary>
    private const long Unbelievable = 1000L * 365 * 24 * 3600;

    public static CalibratedClock Instance => Scene.Current.Singleton<CalibratedClock>();

    /// <summary>Seconds that the device's clock is ahead of the back end's; kept for each player.</summary>
    public long serverTimeOffset { get; private set; }

    /// <summary>Seconds more that the platform's own clock agent knows of; a desktop has no such agent.</summary>
    public long timeOffset { get; set; }

    public void Init()
    {
        long saved = DataMgr.GetObjectData<long>(ProConst.DATA_SPECIAL_SERVER_TIME_OFFSET);
        serverTimeOffset = saved is > -Unbelievable and < Unbelievable ? saved : 0;
        Log.Info($"服务器校准时间偏移  {serverTimeOffset}");
    }

    public DateTime UtcNow()
    {
        Log.Info($"校准时间偏移  serverTimeOffset = {serverTimeOffset} timeOffset = {timeOffset}");
        return Device.Current.Time.GetUtcNow().UtcDateTime.AddSeconds(-(serverTimeOffset + timeOffset));
    }

    /// <summary>Sets the clock by the back end's, to within a second.</summary>
    public void ServerCalibration(DateTime ServerUtcDateTime)
    {
        serverTimeOffset -= (long)(ServerUtcDateTime - UtcNow()).TotalSeconds;
        DataMgr.SaveObjectData(ProConst.DATA_SPECIAL_SERVER_TIME_OFFSET, serverTimeOffset);
    }
}
