using System.Text.Json;
using Engine;

namespace MatchGame;

/// <summary>The way to the social network's agent.</summary>
public sealed class FacebookLogin : Component, IChannelAccount
{
    private readonly ISocialLoginAgent fbLogin = NativeAgents.Current.SocialLogin;

    public static FacebookLogin This => Scene.Current.Singleton<State>().Made ??= new SceneObject("FacebookLogin").Add<FacebookLogin>();

    public event LoginCompleted? OnLoginCompleted;

    public event ChannelUserInfoChanged? OnChannelUserInfoChanged;

    public event FetchFriendsDataCompleted? OnFetchFriendsDataCompleted;

    public bool IsLogin() => fbLogin.isLogin();

    public void Login() => fbLogin.login();

    public void Logout() => fbLogin.logout();

    /// <summary>The friends come as an event.</summary>
    public void FetchFriendsData() => fbLogin.fetchFriendsData();

    public ChannelUserInfo? GetUserInfo()
    {
        try
        {
            return fbLogin.getProfileJson() is { Length: > 0 } text ? Json.Read<ChannelUserInfo>(text) : null;
        }
        catch (Exception fault)
        {
            Log.Warning($"The social account is unreadable: {fault.Message}");
            return null;
        }
    }

    protected override void OnCreate()
    {
        fbLogin.OnLoginCompletedEvent += OnLoginCompletedEvent;
        fbLogin.OnProfileChangedEvent += OnProfileChangedEvent;
        fbLogin.OnFetchFriendsDataCompletedEvent += OnFetchFriendsDataCompletedEvent;
    }

    protected override void OnDestroy()
    {
        fbLogin.OnLoginCompletedEvent -= OnLoginCompletedEvent;
        fbLogin.OnProfileChangedEvent -= OnProfileChangedEvent;
        fbLogin.OnFetchFriendsDataCompletedEvent -= OnFetchFriendsDataCompletedEvent;
    }

    private void OnLoginCompletedEvent(string text)
    {
        Log.Info($"fb login completed ->{text}");
        if (Read<ChannelUserInfo>(text, out string fault) is { } info)
        {
            info.channel = Account.Channel.Facebook;
            OnLoginCompleted?.Invoke(info.error ?? "", info);
            return;
        }
        Log.Error($"fb login completed ->{fault}");
        OnLoginCompleted?.Invoke(fault, null);
    }

    private void OnProfileChangedEvent(string text)
    {
        Log.Info($"OnProfileChangedEvent ->{text}");
        if (Read<ChannelUserInfo>(text, out string fault) is { } info) OnChannelUserInfoChanged?.Invoke(info);
        else Log.Error($"OnProfileChangedEvent ->{fault}");
    }

    private void OnFetchFriendsDataCompletedEvent(string text)
    {
        Log.Info($"fb fetch friends dat completed ->{text}");
        if (Read<FacebookFriendsDataResp>(text, out string fault) is { } resp) OnFetchFriendsDataCompleted?.Invoke(resp.error ?? "", resp);
        else OnFetchFriendsDataCompleted?.Invoke(fault, null);
    }

    private static T? Read<T>(string text, out string fault) where T : class
    {
        fault = text.Length == 0 ? "unknown error" : text;
        try
        {
            return text.Length == 0 ? null : Json.Read<T>(text);
        }
        catch (JsonException unreadable)
        {
            fault = unreadable.Message;
            return null;
        }
    }

    private sealed class State
    {
        public FacebookLogin? Made { get; set; }
    }
}
