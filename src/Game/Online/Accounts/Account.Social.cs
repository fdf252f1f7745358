/*
 * Turns the answer of a social login into a server login. LoginWithFacebook stores the caller's
 * callback in the shared state, and OnChannelLoginCompletedEvent then compares the social account
 * with the last user to decide whether to log in by user, log in by social account or bind the
 * two. These paths end in Finish, which hands the result to the stored callback. The remaining
 * methods pass names, pictures and friends on to the server.
 */
using Engine;
using Nimbrel;
using UIFramework;

namespace MatchGame;

/// <summary>Social accounts, and how they are bound to users.</summary>
public static partial class Account
{
    private const int NoSocialLogin = -1111;

    /// <param name="callback">Runs once the social login and the server's have ended, unless another one is started meanwhile.</param>
    public static void LoginWithFacebook(Action<int, UserInfo?>? callback)
    {
        // Stored before the login starts, so that an answer finds it. A second call replaces it,
        // and the first caller then hears nothing.
        Now.onThirdAccountLoginCompletedAction = callback;
        GetChannelAccount(Channel.Facebook)?.Login();
    }

    public static void LogoutWithFacebook() => GetChannelAccount(Channel.Facebook)?.Logout();

    /// <summary>
    /// Picks the server request from what the last user is bound to. A missing info counts as
    /// failure even when the error text is empty.
    /// </summary>
    public static void OnChannelLoginCompletedEvent(string error, ChannelUserInfo? info)
    {
        if (error.Length > 0 || info is null)
        {
            Finish(NoSocialLogin, null);
        }
        else if (Now.m_user is not { } user)
        {
            Log.Info("该设备从未登录过其他后台账号，使用第三方渠道uid登录后台服务器");
            LoginWithChannelInfo(info, Finish);
        }
        else if (user.ChannelUserInfo is not { } bound)
        {
            Log.Info("第三方新账号需要绑定");
            Server.UserUidBind(user.Userid, info.channel, info.id, (code, owner) => FinishBinding(code, owner, info));
        }
        else if (bound.id == info.id)
        {
            Log.Info("最后登录的账号已绑定第三方渠道&&已绑定的第三方渠道信息和这次登录信息匹配");
            // With a server login already made in this run there is nothing to ask, so the caller
            // gets its answer at once.
            if (IsServerLogin()) Finish(Constants.code_200, user);
            else LoginWithUserId(user.Userid ?? "", Finish);
        }
        else
        {
            Log.Info("最后登录的账号已绑定第三方渠道但已绑定的第三方渠道信息和这次登录信息不匹配");
            // The user follows the social account: if the last user is bound to id 1 and id 2 logs
            // in, the server is asked for the user of id 2, and no binding is requested.
            LoginWithChannelInfo(info, Finish);
        }
    }

    /// <summary>Other players see the name and the picture.</summary>
    public static void UserSaveChannelUserInfo(ChannelUserInfo? info)
    {
        var values = new Dictionary<string, object>();
        if (AddChannelUserInfo(values, info)) Server.UserSaveData(values, isUserData: true, SaveObjectData: true);
    }

    /// <summary>Returns whether there is anything to save.</summary>
    public static bool AddChannelUserInfo(IDictionary<string, object>? map, ChannelUserInfo? info)
    {
        if (map is null || info is null) return false;
        if (!string.IsNullOrEmpty(info.name))
        {
            // The map takes the encoded name, but SetUserNickName the plain one, because it
            // encodes by itself; passing it the encoded form would encode twice.
            map[ProConst.DATA_USER_NICK_NAME] = Base64Helper.Base64Encode(info.name);
            SetUserNickName(info.name);
        }
        if (!string.IsNullOrEmpty(info.pictureUri)) map[ProConst.DATA_USER_PICTURE_URI] = info.pictureUri;
        // Entries that the caller put in beforehand count too.
        return map.Count > 0;
    }

    /// <param name="owner">The user whom the social account belongs to already.</param>
    private static void FinishBinding(int code, string? owner, ChannelUserInfo info)
    {
        if (code == Constants.code_200)
        {
            // The logged-in user and the last user can be separate objects, so both are given the
            // social account.
            if (LoggedInUserInfo is { } loggedIn) loggedIn.ChannelUserInfo = info;
            var user = Now.m_user!;
            user.ChannelUserInfo = info;
            LastLoggedInUserInfo = user;
            if (IsServerLogin()) Finish(Constants.code_200, user);
            else LoginWithUserId(user.Userid ?? "", FinishLogin);
        }
        else if (code == Constants.code_100 && !string.IsNullOrEmpty(owner))
        {
            // The social account already has a user, so the player becomes that user instead of
            // the one the binding was tried for.
            LoginWithUserId(owner, FinishLogin);
        }
        else
        {
            LoginWithChannelInfo(info, FinishLogin);
        }

        // Runs after OnServerLoginFinished has made the login current, so the user read from the
        // state here is the new one, not the one from before the binding.
        void FinishLogin(int loginCode, UserInfo? loggedIn)
        {
            if (loginCode != Constants.code_200 || loggedIn is null || Now.m_user is not { } user)
            {
                Finish(loginCode, loggedIn);
                return;
            }
            // Only a name or picture that isn't empty is copied, so a known name survives a login
            // that brings none.
            if (user.ChannelUserInfo is { } known) CopyProfile(info, known);
            else user.ChannelUserInfo = info;
            LastLoggedInUserInfo = user;
            Finish(Constants.code_200, user);
        }
    }

    private static void Finish(int code, UserInfo? user)
    {
        var callback = Now.onThirdAccountLoginCompletedAction;
        // Cleared before the call, so that a callback which starts another login doesn't lose the
        // one it has just stored.
        Now.onThirdAccountLoginCompletedAction = null;
        callback?.Invoke(code, user);
    }

    private static void TakeProfile(ChannelUserInfo info)
    {
        // News about a social account other than the bound one is dropped, or it would overwrite
        // the user's binding.
        if (Now.m_user is not { ChannelUserInfo: { } known } user || known.id != info.id) return;
        // Agents leave the network's name out here, and the next login needs it.
        if (string.IsNullOrEmpty(info.channel)) info.channel = known.channel;
        user.ChannelUserInfo = info;
        LastLoggedInUserInfo = user;
        UserSaveChannelUserInfo(info);
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LEADERBOARD);
    }

    private static void SaveFriends(string error, FacebookFriendsDataResp? resp)
    {
        if (error.Length > 0)
        {
            Log.Warning($"No friends came: {error}");
            return;
        }
        // Missing friends and ids fall out: a, null, b sends two ids. With no friends at all an
        // empty list is still sent, whereas an error sends nothing.
        string[] ids = [.. (resp?.data ?? []).Select(static friend => friend?.id).OfType<string>()];
        Server.UserSaveData(new Dictionary<string, object> { ["FacebookFriends"] = ids }, isUserData: true, SaveObjectData: true);
    }
}
