namespace MatchGame;

/// <summary>Somebody in the race.</summary>
public sealed class PersonHotAirBalloonData
{
    /// <summary>Wins in a row.</summary>
    public int HotAirBalloonLevel { get; set; }
}
