using Engine;
using Nimbrel;
using Nimbrel.response;
using UIFramework;

namespace MatchGame;

/// <summary>
/// The game's only way to its server: logs users in, saves their records and fetches what the game starts with. Everything returns at
/// once and reports once, in a later step; a missing callback is passed over.
/// </summary>
public sealed partial class ServerService
{
    public const string UseTestServerTKey = "[Server]UseTestServer";

    // Local codes, beside those of the server.
    private const int MissingArgument = -1;
    private const int NoReply = -2;
    private const int BindNoReply = -3;

    private UserInfo? userInfo;
    private Connection connection = null!;
    private SdkConfig config = new();

    /// <summary>1 for the test server.</summary>
    public int UseTestServer
    {
        get => Device.Current.Preferences.GetInt(UseTestServerTKey);
        set
        {
            Device.Current.Preferences.Set(UseTestServerTKey, value);
            Device.Current.Preferences.Flush();
        }
    }

    /// <summary>Once a run: a soft restart leaves it as it is.</summary>
    public void Init()
    {
        var settings = Json.Read<NBSdkSettings>(Scene.Current.Assets.Load<string>(NBSdkSettings.Path)!)!;
        bool testers = TemporaryData.Current.IsDebugMode;
        if (!testers) UseTestServer = 0;
        else if (!Device.Current.Preferences.Has(UseTestServerTKey)) UseTestServer = 1;
        var address = testers ? settings.TestAddresses : settings.Addresses;
        Log.Info($"后台服务器地址：{address.Host}:{address.Port}");

        config = new SdkConfig
        {
            hostName = address.Host,
            port = address.Port,
            version = Scene.Current.Application.Version,
            projectId = settings.ProjectId,
            country = SdkUtils.This.GetGeo(),
            platformId = GetPlatformId(),
            channelId = GetChannelId(),
            userCategory = $"{ServiceMgr.Get<ABCDTagServices>().GetTagEnum()}",
        };
        config.InitHttpsProtocol(address.UseHttpsProtocol);
        userInfo = Account.GetLastLoggedInUserInfo();
        connection = new Connection(config);
        Log.Info($"后台服务器初始化Init -> {Json.Write(config)}");
    }

    /// <summary>Whoever played last on this device, or plays now; null before the first registration.</summary>
    public UserInfo? GetUserInfo() => Account.GetLastLoggedInUserInfo();

    public int GetPlatformId() => Constants.platform_android;

    public int GetChannelId() => Constants.channel_google;

    /// <summary>By this the server tells players from each other without their ids.</summary>
    public string GetMd5FromString(string text) => Utility.GetMD5Hash(text);

    /// <summary>Forgets for whom saves are.</summary>
    public void Logout() => userInfo = null;

    public void LoginWithUserId(string userId, Action<int, UserInfo?>? callback)
    {
        if (string.IsNullOrEmpty(userId)) callback?.Invoke(MissingArgument, null);
        else Ask(() => NimbrelSdk.UserLogin(userId), reply => TakeUser(reply, config.country, callback));
    }

    /// <param name="uid">The player's id with another service.</param>
    /// <param name="uidCategory">That service.</param>
    public void LoginWithUid(string? uid, string? uidCategory, Action<int, UserInfo?>? callback)
    {
        if (string.IsNullOrEmpty(uid)) callback?.Invoke(MissingArgument, null);
        else Ask(() => NimbrelSdk.UserUidLogin(uid, uidCategory), reply => TakeUser(reply, config.country, callback));
    }

    public void UserUidRegister(Action<int, UserInfo?>? callback) =>
        Ask(NimbrelSdk.UserUidRegister, reply => TakeUser(reply, SdkUtils.This.GetGeo(), callback));

    /// <summary>Reports the user whom the social account belongs to, when that is another one.</summary>
    public void UserUidBind(string? userId, string? uidCategory, string? uid, Action<int, string?>? callback)
    {
        if (string.IsNullOrEmpty(uidCategory) || string.IsNullOrEmpty(uid))
        {
            Log.Error("参数有误，第三方渠道绑定失败");
            callback?.Invoke(MissingArgument, null);
            return;
        }
        Ask(() => NimbrelSdk.UserUidBind(userId, uidCategory, uid), reply =>
        {
            if (reply is null) Log.Warning("服务器未连接，第三方渠道绑定失败");
            else LogBinding(reply.code);
            callback?.Invoke(reply?.code ?? BindNoReply, reply?.serverUserInfo?.userId);
        });
    }

    public void DeleteUser(string userId, Action<int, string?>? callback) => Ask(() => NimbrelSdk.DeleteUser(userId), reply =>
        callback?.Invoke(reply?.code ?? NoReply, reply?.code == Constants.code_200 ? userId : null));

    /// <summary>For the services beside this one, whose questions need nothing else from it.</summary>
    internal void Ask<T>(Func<Task<T?>> question, Action<T?> then) where T : class => connection.Ask(question, then);

    private void TakeUser(UserReply? reply, string? country, Action<int, UserInfo?>? callback)
    {
        if (reply is { code: Constants.code_200, serverUserInfo: { } user })
        {
            userInfo = new UserInfo { Userid = user.userId, UserData = user.data, Country = country };
            callback?.Invoke(Constants.code_200, userInfo);
        }
        else
        {
            callback?.Invoke(reply?.code ?? NoReply, null);
        }
    }

    private static void LogBinding(int code)
    {
        switch (code)
        {
            case 100: Log.Info("此第三方账号已关联其他账号A（此时返回账号A的服务器用户信息），第三方渠道绑定失败"); break;
            case 200: Log.Info("首次绑定成功"); break;
            case 1001: Log.Error("参数错误，第三方渠道绑定失败"); break;
            case 1002: Log.Error("用户不存在，第三方渠道绑定失败"); break;
            case 1003: Log.Info("已绑定uid，无需重复绑定，第三方渠道绑定失败"); break;
            case 1004: Log.Error("项目不存在，第三方渠道绑定失败"); break;
        }
    }
}
