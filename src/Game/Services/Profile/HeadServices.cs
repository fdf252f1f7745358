namespace MatchGame;

/// <summary>The pictures that players can choose, and the one chosen.</summary>
public sealed class HeadServices
{
    public void Init() { }
}
