namespace MatchGame;

/// <summary>More moves for the continues of a level that was lost again and again.</summary>
public sealed class ResurrectionServices
{
    public void Init() { }

    public int GetExtraSteps() => 0;
}
