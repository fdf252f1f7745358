namespace MatchGame;

/// <summary>Somebody in the race for trophies, as the group sees them.</summary>
public sealed class IndividualCompetitionPlayer
{
    /// <summary>The key among the members. Not sent.</summary>
    public string? id { get; set; }

    public string? name { get; set; }

    /// <summary>Trophies.</summary>
    public int crown { get; set; }

    /// <summary>The end of their paid season pass.</summary>
    public DateTime PassCheckVip { get; set; }

    public string? HeadName { get; set; }
}
