using System.Text.Json;
using Engine;
using Nimbrel;
using UIFramework;

namespace MatchGame;

/// <summary>Logins, and which copy of the player's record holds.</summary>
public static partial class Account
{
    private const int UnknownUser = 1002;
    private const int AlreadyRegistered = -1;

    private static ServerService Server => ServiceMgr.Get<ServerService>();

    /// <summary>
    /// The first login of a run; again until one succeeds. A device without a user gets one, and its player notices nothing.
    /// </summary>
    public static void MakeTheFirstLogin(Action<int, UserInfo?>? onLoginFinished)
    {
        var channel = GetChannelAccount(Channel.Facebook);
        bool social = channel?.IsLogin() ?? false;
        if (social && channel!.GetUserInfo() is { } info)
        {
            Log.Info($"使用渠道{info.channel}登录服务器->{info.id}");
            LoginWithChannelInfo(info, (code, user) =>
            {
                // The account may belong to another user than the one whose record lies open here, or have come further elsewhere.
                if (user is null || !ChangeUser(user)) onLoginFinished?.Invoke(code, user);
            });
        }
        else if (!IsUserRegistered())
        {
            if (social) channel!.Logout();
            UserUidRegister(onLoginFinished);
        }
        else
        {
            LoginWithUserId(Now.m_user!.Userid!, (code, user) =>
            {
                if (code == UnknownUser) UserUidRegister(onLoginFinished);
                else onLoginFinished?.Invoke(code, user);
            });
        }
    }

    public static void LoginWithUserId(string userId, Action<int, UserInfo?>? action)
    {
        Log.Info("使用userId登录服务器");
        Server.LoginWithUserId(userId, (code, user) =>
        {
            if (user is not null)
            {
                if (Now.m_user?.Userid == userId) user.ChannelUserInfo = Now.m_user.ChannelUserInfo;
                OnServerLoginFinished(code, user);
            }
            action?.Invoke(code, user);
        });
    }

    public static void LoginWithChannelInfo(ChannelUserInfo info, Action<int, UserInfo?>? onLoginFinished) =>
        Server.LoginWithUid(info.id, info.channel, (code, user) =>
        {
            if (user is not null)
            {
                user.ChannelUserInfo = info;
                OnServerLoginFinished(code, user);
            }
            onLoginFinished?.Invoke(code, user);
        });

    public static void UserUidRegister(Action<int, UserInfo?>? onRegisterCompleted)
    {
        if (IsUserRegistered())
        {
            Log.Info("用户已注册，无需重复注册");
            onRegisterCompleted?.Invoke(AlreadyRegistered, Now.m_user);
            return;
        }
        // A soft restart asks again while the answer is on its way. A second user would leave the player with an empty record.
        bool isAsked = Now.onRegisterCompleted is not null;
        Now.onRegisterCompleted = onRegisterCompleted ?? (static (_, _) => { });
        if (isAsked) return;
        Server.UserUidRegister((code, user) =>
        {
            var completed = Now.onRegisterCompleted;
            Now.onRegisterCompleted = null;
            if (user is not null)
            {
                Log.Info("用户注册成功");
                using var together = DataMgr.Together();
                LoggedInUserInfo = LastLoggedInUserInfo = user;
                SaveUserIdIfFirstLogin(user);
                StartUploads();
            }
            else
            {
                Log.Warning($"用户注册失败，code->{code}");
            }
            completed(code, user);
        });
    }

    /// <summary>Makes a login current, and tells the server and the statistics of it.</summary>
    public static void OnServerLoginFinished(int code, UserInfo? userInfo)
    {
        if (code != Constants.code_200 || userInfo is null)
        {
            Log.Warning($"后台服务器登录失败->{code}");
            return;
        }
        string? before = LoggedInUserInfo?.Userid;
        using (DataMgr.Together())
        {
            SaveUserIdIfFirstLogin(userInfo);
            if (before == userInfo.Userid) CopyUserInfo(LoggedInUserInfo, userInfo);
            else LoggedInUserInfo = userInfo;
            LastLoggedInUserInfo = LoggedInUserInfo;
        }
        Tracker.This.TrackUserLogin(userInfo.Userid!);
        Log.Info($"登录完成，code->{code}");
        // While another player's record lies open, nothing of this user goes there: the game begins anew with the right one and logs in again.
        if (DataMgr.StoreOf(userInfo.Userid!) == DataMgr.GetUserId())
        {
            if (FacebookLogin.This.IsLogin()) FacebookLogin.This.FetchFriendsData();
            SaveLogin(LoggedInUserInfo!);
        }
        StartUploads();
        if (before != userInfo.Userid) Now.AccountChanged?.Invoke(before, userInfo.Userid!);
    }

    /// <summary>
    /// Opens that user's record on this device, and puts the server's copy in its place if that one is further. The game starts anew then.
    /// </summary>
    public static void OverrideCloudArchive(UserInfo userInfo) => TakeBetterCopy(userInfo);

    /// <summary>Goes back to the device's first user. The caller starts the game anew.</summary>
    public static void Logout()
    {
        LogoutWithFacebook();
        if (IsServerLogin()) ServiceMgr.Get<CloudArchiveService>().UploadArchive(static saved => Log.Info($"退出前上传云存档->{saved}"));
        string first = DataMgr.GetGlobalObjectData(ProConst.DATA_FIRST_LOGIN_USER_ID, "") ?? "";
        if (first.Length == 0 || first != LoggedInUserInfo?.Userid)
        {
            Server.Logout();
            LastLoggedInUserInfo = new UserInfo { Userid = first, Country = SdkUtils.This.GetGeo() };
            LoggedInUserInfo = null;
        }
        OpenRecord(first);
    }

    /// <summary>Returns whether the game starts anew.</summary>
    private static bool ChangeUser(UserInfo user)
    {
        string record = DataMgr.GetUserId();
        if (TakeBetterCopy(user)) return true;
        if (DataMgr.GetUserId() == record) return false;
        // The services still hold the other user's values.
        StartGame.Reload();
        return true;
    }

    private static bool TakeBetterCopy(UserInfo userInfo)
    {
        OpenRecord(userInfo.Userid ?? "");
        bool taken = false;
        if (ReadGameValues(userInfo.UserData) is { } copy)
        {
            var archives = ServiceMgr.Get<CloudArchiveService>();
            if (archives.NeedOverrideLocalArchive(copy))
            {
                Log.Info("需要覆盖存档");
                taken = CloudArchiveService.OverrideLocalArchive(copy);
                if (taken) Log.Info("覆盖存档成功");
                else Log.Error("覆盖存档失败");
            }
            else
            {
                Log.Info("不需要覆盖存档");
            }
            string record = DataMgr.GetUserId();
            if (CloudArchiveService.GetUserArchiveVerifyState(record) == CloudArchiveService.ArchiveVerifyState_None)
                CloudArchiveService.SetUserArchiveVerifyState(record, CloudArchiveService.ArchiveVerifyState_Verified);
        }
        if (taken) StartGame.Reload();
        return taken;
    }

    private static void OpenRecord(string userId)
    {
        DataMgr.SetUserId(userId);
        // Comparisons are with this user's levels, not with those of the user before.
        ServiceMgr.Get<AllLevelData>().ClearAll();
    }

    private static Dictionary<string, JsonElement>? ReadGameValues(string? record) =>
        Json.ReadOrNull<Dictionary<string, JsonElement>>(record, "The server's copy of the record")?.GetValueOrDefault("userData") is { ValueKind: JsonValueKind.Object } values
            ? Json.Read<Dictionary<string, JsonElement>>(values.GetRawText())
            : null;

    /// <summary>So the server has a copy, whatever happens to this device.</summary>
    private static void StartUploads() => ServiceMgr.Get<CloudArchiveService>().StartUploadWork();

    private static void SaveLogin(UserInfo user)
    {
        SetUserNickName(user.ChannelUserInfo?.name);
        var values = new Dictionary<string, object> { [ProConst.DATA_USER_NICK_NAME] = GetUserNickName(base64DeCode: false) };
        if (user.ChannelUserInfo is { name.Length: > 0, pictureUri: { Length: > 0 } picture }) values[ProConst.DATA_USER_PICTURE_URI] = picture;
        SdkUtils.This.WhenInitialized(() => Server.UserSaveData(
            new Dictionary<string, object> { ["userData"] = values, ["country"] = SdkUtils.This.GetGeo() }, isUserData: false, SaveObjectData: true));
    }
}
