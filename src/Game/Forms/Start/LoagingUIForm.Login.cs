using System.Text.Json;
using Engine;
using MatchGame;
using Nimbrel;
using UIFramework;

/// <summary>The first login of a run. Nothing waits for it; it goes on trying after this form has closed.</summary>
public sealed partial class LoagingUIForm
{
    private const double RetryInterval = 10;

    public static void StartServerLogin(Action<UserInfo>? onLogin) => Account.MakeTheFirstLogin((code, user) =>
    {
        if (code == Constants.code_200 && user is not null)
        {
            onLogin?.Invoke(user);
            return;
        }
        Log.Info($"登录失败->{code}, 10s后尝试重新登录服务器");
        TimeMgr.GetInstance().SetTimeout(RetryInterval, () =>
        {
            if (Account.IsServerLogin()) return;
            Log.Info("尝试重新登录服务器");
            StartServerLogin(onLogin);
        });
    });

    public static void FirstStartLaunch() =>
        ServiceMgr.Get<ServerService>().FirstStartLaunch(static () => MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LEADERBOARD));

    private static void FinishFirstLogin(UserInfo user)
    {
        Log.Info("首次登录成功");
        if (string.IsNullOrEmpty(user.UserData)) return;
        if (LacksCategory(user.UserData)) ServiceMgr.Get<ServerService>().UserSaveCategory(static _ => FirstStartLaunch());
        else FirstStartLaunch();
    }

    private static bool LacksCategory(string record) =>
        Json.ReadOrNull<Dictionary<string, JsonElement>>(record, "The server's record")?.TryGetValue("userCategory", out var category) == true && category.ToString().Length == 0;
}
