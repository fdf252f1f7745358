using UIFramework;

namespace MatchGame;

/// <summary>
/// The last event of a kind that ended because its time was up. That is only what the clock says: if it was ahead, the end lies ahead again once it is
/// right, and the event goes on as it stood. What has begun meanwhile waits here in its place.
/// </summary>
/// <param name="key">Of the saved record.</param>
/// <param name="end">Reads it from a record.</param>
/// <param name="longest">An event's length.</param>
internal sealed class EndedEvent<T>(string key, Func<T, DateTime> end, TimeSpan longest) where T : class
{
    private readonly string saved = $"{key}_Ended";

    private T? WithTimeLeft => DataMgr.GetObjectData<T>(saved) is { } ended && HasTimeLeft(ended) ? ended : null;

    /// <summary>Its time is up. One that waits already and has time left comes next.</summary>
    public void Keep(T current)
    {
        if (WithTimeLeft is null) DataMgr.SaveObjectData(saved, current);
    }

    /// <summary>Its prize was given: it is over, whatever the clock says.</summary>
    public void Forget() => DataMgr.SaveObjectData<T>(saved, null);

    /// <param name="runs">Whether there is an event in the current record. Of two that have time left, the one that ends first runs.</param>
    /// <returns>Whether the ended event has taken the place of the current one. It is saved, but nobody has heard of it yet.</returns>
    public bool GoesOn(ref T current, bool runs)
    {
        if (WithTimeLeft is not { } other || (runs && HasTimeLeft(current) && end(current) <= end(other))) return false;
        using var together = DataMgr.Together();
        DataMgr.SaveObjectData(saved, runs ? current : null);
        current = other;
        DataMgr.SaveObjectData(key, current);
        return true;
    }

    private bool HasTimeLeft(T record) => TimeMgr.GetInstance().LiesAhead(end(record), longest);
}
