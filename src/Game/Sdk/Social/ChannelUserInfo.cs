namespace MatchGame;

/// <summary>A player's account with a social network.</summary>
public sealed record ChannelUserInfo
{
    /// <summary>Why a login failed; empty when it didn't.</summary>
    public string? error { get; set; }

    public string? name { get; set; }

    public string? id { get; set; }

    public string? pictureUri { get; set; }

    /// <summary>The network's name, such as <see cref="Account.Channel.Facebook"/>.</summary>
    public string? channel { get; set; }
}
