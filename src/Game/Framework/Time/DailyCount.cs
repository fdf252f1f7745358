namespace UIFramework;

/// <summary>Counts that begin anew at midnight.</summary>
internal static class DailyCount
{
    /// <summary>The next one.</summary>
    public static DateTime Midnight => EndOf(Clock.Today);

    private static TimeMgr Clock => TimeMgr.GetInstance();

    /// <summary>Another day has begun. One that lies too far ahead, because a clock was wrong, counts as the one on which that is first seen.</summary>
    public static bool IsOver(DateOnly day) => Clock.GetTimeLeft(EndOf(day), Clock.GetSubSeconds(Midnight, Clock.GetUtcDateTime())) == TimeSpan.Zero;

    /// <summary>
    /// Brings count and day up to now. A day that lies ahead, because a clock was wrong or the player has travelled west, counts as today: nothing
    /// is given twice on it, and the next one begins at midnight.
    /// </summary>
    /// <returns>Whether there is something to save.</returns>
    public static bool Follow(ref int count, ref DateOnly day)
    {
        var today = Clock.Today;
        if (day == today) return false;
        if (day < today) count = 0;
        day = today;
        return true;
    }

    private static DateTime EndOf(DateOnly day) => Clock.ToUtc(day.AddDays(1).ToDateTime(TimeOnly.MinValue));
}
