namespace MatchGame;

/// <param name="id">The friend's account with the social network.</param>
public sealed record FacebookFriendData(string? id);
