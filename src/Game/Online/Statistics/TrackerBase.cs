namespace MatchGame;

/// <summary>Receives every event that the game reports of itself.</summary>
public abstract class TrackerBase
{
    public abstract void Initialize(object? data);

    /// <summary>For details that are no texts. No tracker takes them.</summary>
    public virtual void TrackEvent<T>(string eventName, T details) { }

    public abstract void TrackEvent(string eventName, string?[]? details);
}
