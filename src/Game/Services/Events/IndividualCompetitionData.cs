namespace MatchGame;

/// <summary>The race for trophies, as the player stands in it.</summary>
public sealed class IndividualCompetitionData
{
    public IndividualCompetitionEnum individualCompetitionEnum { get; set; }
}
