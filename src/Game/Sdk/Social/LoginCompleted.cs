namespace MatchGame;

/// <param name="error">Empty when the login succeeded.</param>
public delegate void LoginCompleted(string error, ChannelUserInfo? info);
