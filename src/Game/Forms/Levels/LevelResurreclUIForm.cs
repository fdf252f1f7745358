using UIFramework;

/// <summary>Out of moves: go on for coins, for an advert, or give up.</summary>
public sealed class LevelResurreclUIForm : BaseUIForm
{
    public void ResurreclInit() { }
}
