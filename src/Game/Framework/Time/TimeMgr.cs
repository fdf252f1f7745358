using Engine;

namespace UIFramework;

/// <summary>The game's clock. Real time moves it on, a second at a time, whatever happens to the clock of the device.</summary>
public sealed partial class TimeMgr
{
    /// <summary>The back end tells the time of its own zone.</summary>
    private static readonly TimeSpan serverZone = TimeSpan.FromHours(8);

    private readonly TimeProvider device = Device.Current.Time;
    private readonly long start;
    private TimeSpan running;
    private DateTime _UtcDateTime;
    private bool serverTimeKnown;
    private Holder? holder;

    public TimeMgr()
    {
        start = device.GetTimestamp();
        CalibratedClock.Instance.Init();
        _UtcDateTime = CalibratedClock.Instance.UtcNow();
    }

    public static TimeMgr GetInstance() => Scene.Current.Singleton<TimeMgr>();

    /// <summary>Starts the clock. Before that its times and timers stand still.</summary>
    public void Init() => holder ??= Holder.Make("_TimeMgr", Tick);

    /// <summary>In the player's time zone, as it is at this moment: summer time begins and ends while the game runs.</summary>
    public DateTime GetDateTime() =>
        DateTime.SpecifyKind(TimeZoneInfo.ConvertTimeFromUtc(_UtcDateTime, device.LocalTimeZone), DateTimeKind.Local);

    public DateTime GetUtcDateTime() => _UtcDateTime;

    public DateTime GetUtcServerTime() => _UtcDateTime;

    /// <summary>Whether the back end has told the time in this run.</summary>
    public bool IsServerTime() => serverTimeKnown;

    /// <summary>Puts the clock right. Timers keep the time that they have left.</summary>
    public void SetServerTime(DateTime dateTime)
    {
        _UtcDateTime = DateTime.SpecifyKind(dateTime - serverZone, DateTimeKind.Utc);
        CalibratedClock.Instance.ServerCalibration(_UtcDateTime);
        serverTimeKnown = true;
        Log.Info($"本地时间 = {GetDateTime()}");
    }

    /// <summary>
    /// Whole seconds only: a countdown that is looked at a little early or late would stand still or skip a number.
    /// </summary>
    private void Tick()
    {
        var passed = TimeSpan.FromSeconds(Math.Floor((device.GetElapsedTime(start) - running).TotalSeconds));
        if (passed <= TimeSpan.Zero) return;
        running += passed;
        _UtcDateTime += passed;
        RunTimers();
    }
}
