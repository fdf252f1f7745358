using UIFramework;

/// <summary>The race for trophies begins.</summary>
public sealed class IndividualCompetitionStartUIForm : BaseUIForm
{
    /// <param name="first">It has just opened; otherwise it is only explained.</param>
    public void Init(bool first, Action? action) { }
}
