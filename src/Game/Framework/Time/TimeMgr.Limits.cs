using MatchGame;

namespace UIFramework;

/// <summary>
/// A saved end that lies further away than it ever can: the clock was ahead when it was saved, or is behind now, and nobody can tell which. So it
/// stays as it was saved, and as long as it can't be believed the longest wait counts, from the first look on.
/// </summary>
public sealed partial class TimeMgr
{
    /// <summary>The server puts a clock right at every start, and be it by a second: what has just begun must stay as it is.</summary>
    private static readonly TimeSpan usualError = TimeSpan.FromMinutes(1);

    /// <summary>A limit that passed longer ago without anybody's looking was set by another clock that was wrong: hardly anybody stays away so long.</summary>
    private static readonly TimeSpan absence = TimeSpan.FromDays(30);

    /// <summary>For the ends that somebody has told the longest wait of, by their <see cref="Key"/>.</summary>
    private readonly Dictionary<long, TimeSpan> longestWaits = [];

    /// <summary>For those that can't be believed. The clock is the device's, and so are they.</summary>
    private readonly Dictionary<long, TimeLimit> limits = DataMgr.GetGlobalObjectData(ProConst.DATA_TIME_LIMITS, new Dictionary<long, TimeLimit>())!;

    /// <param name="longest">The longest wait for such an end. From now on it counts for whoever asks for this one.</param>
    public TimeSpan GetTimeLeft(DateTime end, TimeSpan longest)
    {
        longestWaits[Key(end)] = longest;
        return GetTimeLeft(end);
    }

    /// <summary>The end is still to come, and can be believed.</summary>
    public bool LiesAhead(DateTime end, TimeSpan longest) => Distance(end) is var left && left > TimeSpan.Zero && left <= longest + usualError;

    /// <summary>So many seconds more: from the end on, or from now if it has passed. If a limit holds for the end, one that is as much later holds for the new one.</summary>
    public DateTime Extend(DateTime end, double seconds, TimeSpan longest)
    {
        if (GetTimeLeft(end, longest) == TimeSpan.Zero) return _UtcDateTime.AddSeconds(seconds);
        var later = end.AddSeconds(seconds);
        if (limits.TryGetValue(Key(end), out var limit)) SaveLimit(later, new TimeLimit(limit.Until.AddSeconds(seconds)));
        return later;
    }

    private TimeSpan Limit(DateTime end, TimeSpan left)
    {
        if (!longestWaits.TryGetValue(Key(end), out var longest)) return left;
        var limit = limits.GetValueOrDefault(Key(end));
        if (left <= longest + usualError)
        {
            if (limit is not null) SaveLimit(end, null);
            return left;
        }
        if (limit is null || limit.Until - _UtcDateTime > longest + usualError || (!limit.Seen && _UtcDateTime - limit.Until > absence))
            SaveLimit(end, limit = new TimeLimit(_UtcDateTime + longest));
        if (limit.Until > _UtcDateTime) return limit.Until - _UtcDateTime;
        if (!limit.Seen) SaveLimit(end, limit with { Seen = true });
        return TimeSpan.Zero;
    }

    private void SaveLimit(DateTime end, TimeLimit? limit)
    {
        if (limit is not null) limits[Key(end)] = limit;
        else limits.Remove(Key(end));
        foreach (long key in limits.Keys)
            if (DateTime.FromBinary(key) < _UtcDateTime) limits.Remove(key);
        DataMgr.SaveGlobalObjectData(ProConst.DATA_TIME_LIMITS, limits);
    }

    private static long Key(DateTime end) => end.ToBinary();

    /// <param name="Until">In UTC.</param>
    /// <param name="Seen">Somebody has looked since it passed: what was over then stays over.</param>
    private sealed record TimeLimit(DateTime Until, bool Seen = false);
}
