namespace MatchGame;

/// <summary>Somebody in the race, as the group knows them.</summary>
public sealed record PersonHotAirBalloonData
{
    /// <summary>Wins in a row.</summary>
    public int HotAirBalloonLevel { get; set; }

    /// <summary>When that changed last: among equals the earlier one leads.</summary>
    public DateTime HotAirBalloonDateTime { get; set; }

    /// <summary>In Base64.</summary>
    public string? UserNickName { get; set; }

    public string? HeadName { get; set; }

    /// <summary>The end of their paid season pass.</summary>
    public DateTime PassCheckVip { get; set; }
}
