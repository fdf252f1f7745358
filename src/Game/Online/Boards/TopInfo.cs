namespace MatchGame;

/// <summary>A player on a leaderboard, as it is kept on the device.</summary>
/// <param name="encryptUserId">The MD5 digest of the player's user id.</param>
/// <param name="topData">A JSON object, written by that player's game: believe nothing in it.</param>
/// <param name="teamName">Empty without a team.</param>
public sealed record TopInfo(string? encryptUserId, string? topData, string? teamName);
