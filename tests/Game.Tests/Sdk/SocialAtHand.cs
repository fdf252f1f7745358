namespace MatchGame.Tests;

/// <summary>A social network with one player, who logs in whenever the game asks.</summary>
internal sealed class SocialAtHand(string account) : ISocialLoginAgent
{
    public event Action<string>? OnLoginCompletedEvent;

    public event Action<string>? OnProfileChangedEvent;

    public event Action<string>? OnFetchFriendsDataCompletedEvent;

    public bool LoggedIn { get; set; }

    public bool isLogin() => LoggedIn;

    public void login()
    {
        LoggedIn = true;
        OnLoginCompletedEvent!(Profile("facebook"));
    }

    public void logout() => LoggedIn = false;

    public void fetchFriendsData() => OnFetchFriendsDataCompletedEvent!("""{"data":[{"id":"friend1"},{"id":"friend2"}]}""");

    public string getProfileJson() => LoggedIn ? Profile("facebook") : "";

    public void ChangeProfile(string name) => OnProfileChangedEvent!(Profile("", name));

    private string Profile(string channel, string name = "Zoë") => Json.Write(new { error = "", name, id = account, pictureUri = "", channel });
}
