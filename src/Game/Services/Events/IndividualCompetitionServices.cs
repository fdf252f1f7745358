namespace MatchGame;

/// <summary>The race for trophies.</summary>
public sealed class IndividualCompetitionServices
{
    public void Init() { }
}
