namespace MatchGame;

public sealed record FacebookFriendsDataResp(string? error, List<FacebookFriendData>? data);
