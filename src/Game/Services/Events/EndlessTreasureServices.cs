namespace MatchGame;

/// <summary>The treasure without an end.</summary>
public sealed class EndlessTreasureServices
{
    public void Init() { }
}
