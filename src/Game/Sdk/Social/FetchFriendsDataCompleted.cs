namespace MatchGame;

/// <param name="error">Empty when the list came.</param>
public delegate void FetchFriendsDataCompleted(string error, FacebookFriendsDataResp? resp);
