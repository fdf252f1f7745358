namespace UIFramework;

/// <summary>
/// Moments are in UTC wherever they are kept, compared or waited for, and days are dates alone: summer time begins and ends, and players travel.
/// Local time is for what one sees, and says when a day begins. Weeks begin on Monday.
/// </summary>
public sealed partial class TimeMgr
{
    /// <summary>What the calendar shows where the player is.</summary>
    public DateOnly Today => DateOnly.FromDateTime(GetDateTime());

    /// <param name="time">Seconds since 1970.</param>
    public static DateTime ConvertUtcTime(long time) => DateTime.UnixEpoch.AddSeconds(time);

    /// <summary>The time left: never negative.</summary>
    /// <param name="startTimer">The end.</param>
    /// <param name="endTimer">Now.</param>
    public TimeSpan GetSubSeconds(DateTime startTimer, DateTime endTimer) => startTimer > endTimer ? startTimer - endTimer : TimeSpan.Zero;

    /// <summary>From now on: never negative.</summary>
    public TimeSpan GetTimeLeft(DateTime end) => Limit(end, Distance(end));

    /// <summary>The moment at which clocks here show that time; the first one in the night in which they show it twice.</summary>
    public DateTime ToUtc(DateTime local)
    {
        var (zone, shown) = (device.LocalTimeZone, DateTime.SpecifyKind(local, DateTimeKind.Unspecified));
        var ahead = zone.IsAmbiguousTime(shown) ? zone.GetAmbiguousTimeOffsets(shown).Max() : zone.GetUtcOffset(shown);
        return DateTime.SpecifyKind(shown - ahead, DateTimeKind.Utc);
    }

    /// <param name="startTimer">Now.</param>
    /// <param name="endTimer">The earlier moment.</param>
    public static bool IsNextDay(DateTime startTimer, DateTime endTimer) => startTimer.Date > endTimer.Date;

    /// <summary>Midnight of Monday that many weeks ago.</summary>
    public DateTime GetUtcDateTimeWeekFirstDayMon(int week = 0) => FirstDayWeek(_UtcDateTime).AddDays(-7 * week);

    public static DateTime FirstDayWeek(DateTime baseTime) => baseTime.Date.AddDays(-((int)baseTime.DayOfWeek + 6) % 7);

    public static bool InSameWeek(DateTime baseTime, DateTime targetTime) => FirstDayWeek(baseTime) == FirstDayWeek(targetTime);

    private TimeSpan Distance(DateTime end) => GetSubSeconds(end, _UtcDateTime);
}
