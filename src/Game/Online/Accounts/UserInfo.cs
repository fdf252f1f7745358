namespace MatchGame;

/// <summary>A user whom the server knows.</summary>
public sealed record UserInfo
{
    /// <summary>Whoever knows it can log in with it.</summary>
    public string? Userid { get; set; }

    public string? Country { get; set; }

    /// <summary>The social account bound to this user, when known.</summary>
    public ChannelUserInfo? ChannelUserInfo { get; set; }

    /// <summary>The server's record of the player as the last login brought it: a JSON object.</summary>
    public string? UserData { get; set; }
}
