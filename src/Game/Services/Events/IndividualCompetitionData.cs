namespace MatchGame;

/// <summary>The race for trophies as the player stands in it. It is saved as it is.</summary>
public sealed class IndividualCompetitionData
{
    public IndividualCompetitionEnum individualCompetitionEnum { get; set; }

    /// <summary>UTC, like the other times.</summary>
    public DateTime endDateTime { get; set; }

    /// <summary>The standings: whoever has most trophies first.</summary>
    public List<IndividualCompetitionPlayer> fakePlayer { get; set; } = [];

    /// <summary>When the race was offered.</summary>
    public DateTime refreshDateTime { get; set; }

    public DateTime startDateTime { get; set; }

    /// <summary>Wins that counted.</summary>
    public int numberTimes { get; set; }

    public string? groupId { get; set; }

    /// <summary>The standings are those from after the end.</summary>
    public bool LastUpdate { get; set; }

    /// <summary>The player's trophies.</summary>
    public int crown { get; set; }
}
