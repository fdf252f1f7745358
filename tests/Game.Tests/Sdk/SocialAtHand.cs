/*
 * Plays a social network that answers within the call. Login and profile both take their JSON from
 * Profile, which reads Owner afresh, so a test can change the account between two logins.
 */
namespace MatchGame.Tests;

/// <summary>A social network with one player, who logs in whenever the game asks.</summary>
internal sealed class SocialAtHand(string account) : ISocialLoginAgent
{
    public event Action<string>? OnLoginCompletedEvent;

    public event Action<string>? OnProfileChangedEvent
    {
        add { }
        remove { }
    }

    public event Action<string>? OnFetchFriendsDataCompletedEvent;

    public bool LoggedIn { get; set; }

    /// <summary>Whose account it is.</summary>
    public (string Id, string Name) Owner { get; set; } = (account, "Zoë");

    public bool isLogin() => LoggedIn;

    public void login()
    {
        // Set before the event, so that a listener asking isLogin or getProfileJson already finds
        // the player logged in.
        LoggedIn = true;
        OnLoginCompletedEvent!(Profile());
    }

    public void logout() => LoggedIn = false;

    public void fetchFriendsData() => OnFetchFriendsDataCompletedEvent!("""{"data":[{"id":"friend1"},{"id":"friend2"}]}""");

    public string getProfileJson() => LoggedIn ? Profile() : "";

    private string Profile() => Json.Write(new { error = "", name = Owner.Name, id = Owner.Id, pictureUri = "", channel = "facebook" });
}
