namespace MatchGame;

/// <summary>What the leaderboard shows.</summary>
public sealed class LeaderboardServices
{
    public void Init() { }
}
