using Engine;
using Nimbrel;
using Nimbrel.entry;
using Nimbrel.response;
using UIFramework;

namespace MatchGame;

/// <summary>Groups of players that see each other's progress: the competition's and the balloon race's.</summary>
public sealed class GroupServices
{
    private static ServerService Server => ServiceMgr.Get<ServerService>();

    /// <summary>The player's key among the members; null without a user.</summary>
    public static string? OwnId => Server.GetUserInfo()?.Userid is { Length: > 0 } user ? Utility.GetMD5Hash(user) : null;

    /// <summary>Without a user nothing happens, here and below, and nobody is called back.</summary>
    /// <param name="data">What the other members will see.</param>
    /// <param name="Delay">Seconds after which the answer no longer counts and the code is 100; less than 0 for as long as it takes.</param>
    public void GroupJoin(DateTime startTime, DateTime endTime, string data, int category, Action<Res_GroupInfo?>? action, int level = 0, float Delay = -1)
    {
        if (Server.GetUserInfo() is not { } user) return;
        bool late = false;
        var joined = new JoinGroupParams
        {
            userId = user.Userid, startTime = Milliseconds(startTime), endTime = Milliseconds(endTime), data = data, category = category, level = level,
        };
        if (Delay >= 0) DelayTime(Delay, () => late = true);
        Server.Ask(() => NimbrelSdk.GroupJoin(joined), reply => action?.Invoke(late ? new Res_GroupInfo { code = Constants.code_100 } : reply));
    }

    /// <summary>A delay of 0 is over at once.</summary>
    public void DelayTime(float delay, Action action)
    {
        if (delay <= 0) Run(null);
        else Loom.QueueOnMainThread(Run, null, delay);

        void Run(object? nothing)
        {
            Log.Info($"{delay}秒后调用");
            action();
        }
    }

    public void GroupQuery(string groupId, int category, Action<Res_GroupInfo?>? action) =>
        Server.Ask(() => NimbrelSdk.GroupQuery(groupId, category), reply => action?.Invoke(reply));

    /// <param name="startTime">Milliseconds since 1970, like the end.</param>
    public void GroupQueryByCode(long startTime, long endTime, int category, Action<Res_GroupInfo?>? action)
    {
        if (Server.GetUserInfo() is not { } user) return;
        var asked = new QueryGroupByCodeParams { userId = user.Userid, startTime = startTime, endTime = endTime, category = category };
        Server.Ask(() => NimbrelSdk.GroupQueryByCode(asked), reply => action?.Invoke(reply));
    }

    public void GroupSaveData(string groupId, string data, int category, Action<Res_GroupSaveData?>? action)
    {
        if (Server.GetUserInfo() is not { } user) return;
        Server.Ask(() => NimbrelSdk.GroupSaveData(user.Userid, groupId, data, category), reply => action?.Invoke(reply));
    }

    /// <summary>The time zone counts for nothing: both ends are meant as they stand.</summary>
    private static long Milliseconds(DateTime time) => (long)Math.Round((time - DateTime.UnixEpoch).TotalMilliseconds);
}
