namespace MatchGame;

/// <summary>A social network with which players can log in.</summary>
public interface IChannelAccount
{
    bool IsLogin();

    /// <summary>The outcome comes as an event.</summary>
    void Login();

    void Logout();

    /// <summary>Null while nobody is logged in.</summary>
    ChannelUserInfo? GetUserInfo();
}
