using Engine;

namespace MatchGame;

/// <summary>There is no social network on a desktop: nobody is logged in, and every login fails.</summary>
public sealed class NoSocialLogin : ISocialLoginAgent
{
    private const string Error = "not logged in";
    private readonly Scene scene = Scene.Current;

    public event Action<string>? OnLoginCompletedEvent;

    /// <summary>Never.</summary>
    public event Action<string>? OnProfileChangedEvent
    {
        add { }
        remove { }
    }

    public event Action<string>? OnFetchFriendsDataCompletedEvent;

    public bool isLogin() => false;

    public void login() => scene.Post(() => OnLoginCompletedEvent?.Invoke(Json.Write(new { error = Error })));

    public void logout() { }

    public void fetchFriendsData() =>
        scene.Post(() => OnFetchFriendsDataCompletedEvent?.Invoke(Json.Write(new { error = Error, data = Array.Empty<object>() })));

    public string getProfileJson() => "";
}
