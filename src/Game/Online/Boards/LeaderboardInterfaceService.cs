using Engine;
using Nimbrel;
using UIFramework;
using ClientTeam = Nimbrel.entry.TeamTopInfo;
using ClientTop = Nimbrel.entry.TopInfo;

namespace MatchGame;

/// <summary>The best players as the server last told them, kept so that there is something to show before any answer.</summary>
public sealed class LeaderboardInterfaceService
{
    /// <summary>The world, the player's country, friends, and the teams of both.</summary>
    internal static readonly int[] Categories =
    [
        Constants.top_category_global, Constants.top_category_local, Constants.top_category_friend_fb, Constants.top_category_team, Constants.top_category_team_local,
    ];

    private Dictionary<int, List<TopInfo>> topInfos = [];
    private bool refresh = true;
    private int topInfoTimeID;

    /// <summary>A soft restart has ended the wait for new boards, so they may be asked for.</summary>
    public void Init()
    {
        topInfos = DataMgr.GetObjectData<Dictionary<int, List<TopInfo>>>(ProConst.LEADERBOARD_DATA) ?? [];
        refresh = true;
    }

    /// <param name="refreshSecond">Until the server will have made new boards. Nobody asks before.</param>
    public void SetLeaderboardService(
        IReadOnlyDictionary<int, List<ClientTop>>? topInfoDictionary, IReadOnlyDictionary<int, List<ClientTeam>>? teamTopInfoDictionary, int refreshSecond)
    {
        refresh = false;
        topInfos = Transformation(topInfoDictionary);
        DataMgr.SaveObjectData(ProConst.LEADERBOARD_DATA, topInfos);
        TimeMgr.GetInstance().ClearTimer(topInfoTimeID);
        topInfoTimeID = TimeMgr.GetInstance().SetTimeout(refreshSecond, () => refresh = true);
    }

    /// <summary>Asks the server, if it has new boards by now.</summary>
    public void CacheQueryTopInfo()
    {
        if (!refresh) return;
        var server = ServiceMgr.Get<ServerService>();
        if (server.GetUserInfo() is not { } user)
        {
            Log.Info("用户未注册，更新数据失败");
            return;
        }
        server.Ask(() => NimbrelSdk.QueryTopInfo(user.Userid, [.. Categories]), reply =>
        {
            if (reply is not { code: Constants.code_200 })
            {
                Log.Warning($"缓存排行榜失败，code->{reply?.code}");
                return;
            }
            SetLeaderboardService(reply.topInfoDictionary, reply.teamTopInfoDictionary, reply.refreshSecond);
            MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LEADERBOARD);
            Log.Info($"缓存排行榜成功，code->{reply.code}");
        });
    }

    /// <summary>Null for a board that the server didn't send.</summary>
    public List<TopInfo>? GetQueryTopInfo(int topCategory) => topInfos.GetValueOrDefault(topCategory);

    public IReadOnlyDictionary<int, List<TopInfo>> GetTopInfos() => topInfos;

    public bool IsTopInfo() => topInfos.Count > 0;

    public static Dictionary<int, List<TopInfo>> Transformation(IReadOnlyDictionary<int, List<ClientTop>>? boards) =>
        Turn(boards, static row => new TopInfo(row.encryptUserId, row.topData, row.teamName));

    public static Dictionary<int, List<TeamTopInfo>> TeamTransformation(IReadOnlyDictionary<int, List<ClientTeam>>? boards) =>
        Turn(boards, static row => new TeamTopInfo(row.id, row.name, row.logo, row.curMemberCount, row.maxMemberCount, row.score));

    private static Dictionary<int, List<TTo>> Turn<TFrom, TTo>(IReadOnlyDictionary<int, List<TFrom>>? boards, Func<TFrom, TTo> turn) =>
        boards?.ToDictionary(board => board.Key, board => board.Value.ConvertAll(row => turn(row))) ?? [];
}
