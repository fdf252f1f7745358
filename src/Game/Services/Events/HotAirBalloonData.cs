namespace MatchGame;

/// <summary>The balloon race, as the player stands in it.</summary>
public sealed class HotAirBalloonData
{
    public HotAirBalloonEnum hotAirBalloonEnum { get; set; }

    /// <summary>0, 1 or 2: how far the race goes.</summary>
    public int Stage { get; set; }

    public HotAirBalloonResultEnum hotAirBalloonResultEnum { get; set; }

    /// <summary>By the digest of their user id.</summary>
    public OrderedDictionary<string, PersonHotAirBalloonData> PersonHotAirBalloonData { get; set; } = [];
}
