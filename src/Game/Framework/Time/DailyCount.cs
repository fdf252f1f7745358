namespace UIFramework;

/// <summary>Counts that begin anew at midnight.</summary>
internal static class DailyCount
{
    /// <summary>The next one.</summary>
    public static DateTime Midnight => TimeMgr.GetInstance().GetDateTime().Date.AddDays(1);

    /// <summary>
    /// Brings count and day up to now. A day that lies ahead comes from a clock that was wrong, or from another time zone: it counts as today,
    /// so that nothing stays locked for years and nothing is given twice.
    /// </summary>
    /// <returns>Whether there is something to save.</returns>
    public static bool Follow(ref int count, ref DateTime day)
    {
        var now = TimeMgr.GetInstance().GetDateTime();
        if (day.Date == now.Date) return false;
        if (day < now) count = 0;
        day = now;
        return true;
    }
}
