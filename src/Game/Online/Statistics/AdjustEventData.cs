namespace MatchGame;

/// <summary>Whether attribution has heard of an event.</summary>
public sealed record AdjustEventData
{
    /// <summary>1 when it has today.</summary>
    public int trackToday { get; set; }
}
