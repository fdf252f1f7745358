namespace MatchGame;

/// <summary>The best players, as the server last told.</summary>
public sealed class LeaderboardInterfaceService
{
    public void Init() { }
}
