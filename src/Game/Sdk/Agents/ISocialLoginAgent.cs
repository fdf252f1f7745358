namespace MatchGame;

/// <summary>Logs in with an account of a social network. All answers are JSON objects.</summary>
public interface ISocialLoginAgent
{
    /// <summary>error, name, id, pictureUri, channel.</summary>
    event Action<string>? OnLoginCompletedEvent;

    /// <summary>As after a login.</summary>
    event Action<string>? OnProfileChangedEvent;

    /// <summary>error, and data: a list of objects with the friends' id.</summary>
    event Action<string>? OnFetchFriendsDataCompletedEvent;

    bool isLogin();

    void login();

    void logout();

    void fetchFriendsData();

    /// <summary>The account as after a login; empty when there is none.</summary>
    string getProfileJson();
}
