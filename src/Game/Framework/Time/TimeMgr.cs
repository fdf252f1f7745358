using Engine;
using MatchGame;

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
    private Holder? holder;

    public TimeMgr()
    {
        start = device.GetTimestamp();
        CalibratedClock.Instance.Init();
        _UtcDateTime = FollowsDevice ? device.GetUtcNow().UtcDateTime : CalibratedClock.Instance.UtcNow();
    }

    public static TimeMgr GetInstance() => Scene.Current.Singleton<TimeMgr>();

    /// <summary>Starts the clock. Before that its times and timers stand still.</summary>
    public void Init() => holder ??= Holder.Make("_TimeMgr", Tick);

    /// <summary>In the player's time zone, as it is at this moment: summer time begins and ends while the game runs.</summary>
    public DateTime GetDateTime() => DateTime.SpecifyKind(TimeZoneInfo.ConvertTimeFromUtc(_UtcDateTime, device.LocalTimeZone), DateTimeKind.Local);

    public DateTime GetUtcDateTime() => _UtcDateTime;

    public DateTime GetUtcServerTime() => _UtcDateTime;

    /// <summary>Whether the back end has told the time in this run.</summary>
    public bool IsServerTime() => ServerAnswers > 0;

    /// <summary>How often it has in this run.</summary>
    public int ServerAnswers { get; private set; }

    /// <summary>Puts the clock right. A timeout keeps the time that it has left; who waits for a moment of the calendar waits for the same one.</summary>
    public void SetServerTime(DateTime dateTime)
    {
        var sinceTick = device.GetElapsedTime(start) - running;
        var now = FollowsDevice ? device.GetUtcNow().UtcDateTime
            : TemporaryData.Current.IsDebugMode ? _UtcDateTime + sinceTick
            : DateTime.SpecifyKind(dateTime - serverZone, DateTimeKind.Utc);
        CalibratedClock.Instance.ServerCalibration(now);
        _UtcDateTime = now - sinceTick;
        ServerAnswers++;
        FollowClock();
        Log.Info($"本地时间 = {GetDateTime()}");
        MessageCenter.Tell(ProConst.MESSAGE_TIME_CORRECTED);
    }

    /// <summary>For testers, who try out other days by putting the device's clock to them: false makes the game believe it.</summary>
    public bool GetTimeCheating() => DataMgr.GetObjectData(ProConst.DATA_SPECIAL_TIME_CHEATING, true);

    /// <summary>Counts from the next start or word of the back end.</summary>
    public void SetTimeCheating(bool pd) => DataMgr.SaveObjectData(ProConst.DATA_SPECIAL_TIME_CHEATING, pd);

    private bool FollowsDevice => TemporaryData.Current.IsDebugMode && !GetTimeCheating();

    /// <summary>
    /// Whole seconds only: a countdown that is looked at a little early or late would stand still or skip a number.
    /// </summary>
    private void Tick()
    {
        var passed = TimeSpan.FromSeconds(Math.Floor((device.GetElapsedTime(start) - running).TotalSeconds));
        if (passed <= TimeSpan.Zero) return;
        running += passed;
        _UtcDateTime += passed;
        if (passed > TimeSpan.FromSeconds(1)) LookForZone();
        RunTimers();
    }

    /// <summary>The computer has slept, or the window was minimised: the player may be in another place by now. The runtime asks for its zone only once.</summary>
    private void LookForZone()
    {
        var before = device.LocalTimeZone;
        TimeZoneInfo.ClearCachedData();
        if (!device.LocalTimeZone.Equals(before)) MessageCenter.Tell(ProConst.MESSAGE_TIME_CORRECTED);
    }
}
