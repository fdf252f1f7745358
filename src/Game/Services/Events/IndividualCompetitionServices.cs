namespace MatchGame;

/// <summary>The race for trophies.</summary>
public sealed class IndividualCompetitionServices
{
    private readonly IndividualCompetitionData data = new();

    public void Init() { }

    public bool IsOpenActivity() => false;

    public void OpenActivity() { }

    public bool IsEndOfActivity() => false;

    public IndividualCompetitionData GetIndividualCompetitionData() => data;
}
