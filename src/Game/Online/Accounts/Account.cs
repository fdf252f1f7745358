using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// Who plays: the user whom the server knows, the social account bound to that user, and the name that others see. Callbacks get 200
/// and the user, or the code of a failure.
/// </summary>
public static partial class Account
{
    private const int DigitsInName = 4;

    private static State Now => Scene.Current.Singleton<State>();

    public static event ServerAccountChanged? OnServerAccountChanged
    {
        add => Now.AccountChanged += value;
        remove => Now.AccountChanged -= value;
    }

    /// <summary>After the account has taken note of a social login itself.</summary>
    public static event LoginCompleted? OnChannelLoginCompleted
    {
        add => Now.ChannelLoginCompleted += value;
        remove => Now.ChannelLoginCompleted -= value;
    }

    /// <summary>Kept across runs. Changes to the object itself are saved by setting it again.</summary>
    public static UserInfo? LastLoggedInUserInfo
    {
        get => DataMgr.GetGlobalObjectData<UserInfo>(ProConst.DATA_LAST_LOGIN_USER);
        set
        {
            Now.m_user = value;
            DataMgr.SaveGlobalObjectData(ProConst.DATA_LAST_LOGIN_USER, value);
        }
    }

    /// <summary>The user with whom the server has answered in this run; null until then.</summary>
    public static UserInfo? LoggedInUserInfo
    {
        get => Now._loggedInUserInfo;
        private set => Now._loggedInUserInfo = value;
    }

    /// <summary>At the start: the user of the last run, until the server has answered.</summary>
    public static void SetLastLoggedInUserInfo() => Now.m_user = LastLoggedInUserInfo;

    public static UserInfo? GetLastLoggedInUserInfo() => Now.m_user;

    public static bool IsServerLogin() => LoggedInUserInfo is not null;

    public static bool IsUserRegistered() => Now.m_user is { Userid.Length: > 0 };

    /// <summary>Whether a social account is logged in.</summary>
    public static bool IsLogin() => GetChannelAccount(Channel.Facebook)?.IsLogin() ?? false;

    /// <param name="base64DeCode">False for the form in which it is saved and sent.</param>
    public static string GetUserNickName(bool base64DeCode)
    {
        string saved = DataMgr.GetObjectData(ProConst.DATA_USER_NICK_NAME, "") ?? "";
        return base64DeCode ? Base64Helper.Base64Decode(saved) : saved;
    }

    /// <summary>An empty name changes nothing.</summary>
    public static void SetUserNickName(string? name)
    {
        if (string.IsNullOrEmpty(name)) return;
        DataMgr.SaveObjectData(ProConst.DATA_USER_NICK_NAME, Base64Helper.Base64Encode(name));
        MessageCenter.SendMessage(ProConst.MESSAGE_NAME_UPDATE);
    }

    public static IChannelAccount? GetChannelAccount(string channel) => Now._channelAccounts.GetValueOrDefault(channel);

    /// <summary>The social network that the logged-in user is bound to.</summary>
    public static IChannelAccount? GetCurrentChannelAccount() =>
        LoggedInUserInfo?.ChannelUserInfo?.channel is { Length: > 0 } channel ? GetChannelAccount(channel) : null;

    /// <summary>At the end of the start, when the services run.</summary>
    public static void Init()
    {
        Now._channelAccounts.Clear();
        CreateChannelAccount(Channel.Facebook);
        if (GetUserNickName(base64DeCode: true).Length > 0) return;
        string id = Now.m_user?.Userid ?? "";
        if (id.Length == 0) id = SdkUtils.This.GetDeviceUniqueID();
        if (id.Length == 0) id = $"{Scene.Current.Random.Between(1000, 9999)}";
        SetUserNickName($"Player-{(id.Length > DigitsInName ? id[^DigitsInName..] : id)}");
    }

    public static void CreateChannelAccount(string channel)
    {
        var login = FacebookLogin.This;
        Now._channelAccounts[channel] = login;
        login.OnLoginCompleted += static (error, info) =>
        {
            OnChannelLoginCompletedEvent(error, info);
            Now.ChannelLoginCompleted?.Invoke(error, info);
        };
        login.OnChannelUserInfoChanged += TakeProfile;
        login.OnFetchFriendsDataCompleted += SaveFriends;
    }

    /// <summary>The device's first user goes on with what was played here before there was any.</summary>
    public static void SaveUserIdIfFirstLogin(UserInfo userInfo)
    {
        if (DataMgr.ContainsGlobalKey(ProConst.DATA_FIRST_LOGIN_USER_ID)) return;
        Log.Info("保存DATA_FIRST_LOGIN_USER_ID");
        DataMgr.SaveGlobalObjectData(ProConst.DATA_FIRST_LOGIN_USER_ID, userInfo.Userid);
    }

    /// <summary>Adds what the source knows.</summary>
    public static void CopyUserInfo(UserInfo? source, UserInfo? destination)
    {
        if (source is null || destination is null) return;
        if (!string.IsNullOrEmpty(source.Country)) destination.Country = source.Country;
        if (source.ChannelUserInfo is not { } known) return;
        var channel = destination.ChannelUserInfo ??= new ChannelUserInfo();
        (channel.id, channel.channel) = (known.id, known.channel);
        CopyProfile(known, channel);
    }

    private static void CopyProfile(ChannelUserInfo source, ChannelUserInfo destination)
    {
        if (!string.IsNullOrEmpty(source.name)) destination.name = source.name;
        if (!string.IsNullOrEmpty(source.pictureUri)) destination.pictureUri = source.pictureUri;
    }

    /// <summary>The social networks.</summary>
    public static class Channel
    {
        public const string Facebook = "facebook";
    }

    private sealed class State
    {
        public UserInfo? m_user { get; set; }

        public UserInfo? _loggedInUserInfo { get; set; }

        public Dictionary<string, IChannelAccount> _channelAccounts { get; } = [];

        /// <summary>Waits for a social login.</summary>
        public Action<int, UserInfo?>? onThirdAccountLoginCompletedAction { get; set; }

        /// <summary>Waits for the device's first user, who is on the way.</summary>
        public Action<int, UserInfo?>? onRegisterCompleted { get; set; }

        public ServerAccountChanged? AccountChanged { get; set; }

        public LoginCompleted? ChannelLoginCompleted { get; set; }
    }
}
