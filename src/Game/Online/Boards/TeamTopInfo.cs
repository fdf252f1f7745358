namespace MatchGame;

/// <summary>A team on a leaderboard.</summary>
public sealed record TeamTopInfo(string? id, string? name, string? logo, int curMemberCount, int maxMemberCount, int score);
