using UIFramework;

/// <summary>The standings of the race for trophies.</summary>
public sealed class IndividualCompetitionUIForm : BaseUIForm
{
    public void Init() { }
}
