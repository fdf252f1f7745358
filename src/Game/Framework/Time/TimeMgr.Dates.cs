namespace UIFramework;

/// <summary>Weeks begin on Monday.</summary>
public sealed partial class TimeMgr
{
    /// <param name="time">Seconds since 1970.</param>
    public static DateTime ConvertUtcTime(long time) => DateTime.UnixEpoch.AddSeconds(time);

    /// <summary>The time left: never negative.</summary>
    /// <param name="startTimer">The end.</param>
    /// <param name="endTimer">Now.</param>
    public TimeSpan GetSubSeconds(DateTime startTimer, DateTime endTimer)
    {
        // The night in which summer time begins has an hour less than its clock times say.
        var left = startTimer.Kind == DateTimeKind.Unspecified || endTimer.Kind == DateTimeKind.Unspecified
            ? startTimer - endTimer
            : ToUtc(startTimer) - ToUtc(endTimer);
        return left < TimeSpan.Zero ? TimeSpan.Zero : left;
    }

    /// <summary>From now on: never negative.</summary>
    /// <param name="end">UTC or local, as it says itself.</param>
    public TimeSpan GetTimeLeft(DateTime end) => Limit(end, Distance(end));

    /// <summary>A local time so many seconds later. Its clock may have been put forward or back meanwhile.</summary>
    public DateTime AddSeconds(DateTime time, double seconds) => ToLocal(ToUtc(time).AddSeconds(seconds));

    /// <param name="startTimer">Now.</param>
    /// <param name="endTimer">The earlier moment.</param>
    public static bool IsNextDay(DateTime startTimer, DateTime endTimer) => startTimer.Date > endTimer.Date;

    /// <summary>Midnight of Monday that many weeks ago.</summary>
    public DateTime GetUtcDateTimeWeekFirstDayMon(int week = 0) => FirstDayWeek(_UtcDateTime).AddDays(-7 * week);

    public static DateTime FirstDayWeek(DateTime baseTime) => baseTime.Date.AddDays(-((int)baseTime.DayOfWeek + 6) % 7);

    public static bool InSameWeek(DateTime baseTime, DateTime targetTime) => FirstDayWeek(baseTime) == FirstDayWeek(targetTime);

    private TimeSpan Distance(DateTime end) => GetSubSeconds(end, end.Kind == DateTimeKind.Utc ? GetUtcDateTime() : GetDateTime());

    private DateTime ToUtc(DateTime time) => time.Kind == DateTimeKind.Utc
        ? time
        : DateTime.SpecifyKind(time - device.LocalTimeZone.GetUtcOffset(DateTime.SpecifyKind(time, DateTimeKind.Unspecified)), DateTimeKind.Utc);

    private DateTime ToLocal(DateTime utc) => DateTime.SpecifyKind(TimeZoneInfo.ConvertTimeFromUtc(utc, device.LocalTimeZone), DateTimeKind.Local);
}
