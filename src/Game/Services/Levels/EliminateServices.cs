namespace MatchGame;

/// <summary>Leads from the game into a level and out again.</summary>
public sealed class EliminateServices
{
    public void Init() { }
}
