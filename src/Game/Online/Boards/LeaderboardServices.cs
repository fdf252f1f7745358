using Nimbrel;
using UIFramework;

namespace MatchGame;

/// <summary>The board that the leaderboard shows: what the server told last, with the player as they are now.</summary>
public sealed class LeaderboardServices
{
    private const int Places = 100;

    public List<LeaderboardData> LeaderboardDatas { get; private set; } = [];

    /// <summary>The player's row.</summary>
    public LeaderboardData? Self { get; private set; }

    private static LeaderboardInterfaceService Boards => ServiceMgr.Get<LeaderboardInterfaceService>();

    public void Init() { }

    /// <summary>Changes to that board.</summary>
    /// <returns>Null when the server hasn't sent it, or knows no player.</returns>
    public List<LeaderboardData>? SetCategory(CategoryEnum category, LocalOrGlobalEnum localOrGlobal)
    {
        (LeaderboardDatas, Self) = ([], null);
        var server = ServiceMgr.Get<ServerService>();
        if (server.GetUserInfo()?.Userid is not { Length: > 0 } user) return null;
        string own = server.GetMd5FromString(user);
        var board = Boards.GetQueryTopInfo(BoardOf(category, localOrGlobal));
        foreach (var entry in board ?? [])
        {
            if (Json.ReadOrNull<LeaderboardData>(entry.topData, $"The leaderboard's entry {entry.encryptUserId}") is not { } row) continue;
            row.encryptUserId = entry.encryptUserId ?? "";
            LeaderboardDatas.Add(row);
            if (row.encryptUserId == own) Self = row;
        }
        if (Self is null && LeaderboardDatas.Count < Places) LeaderboardDatas.Add(Self = new LeaderboardData { encryptUserId = own });
        if (Self is not null) (Self.UserNickName, Self.HeadName) = (Account.GetUserNickName(base64DeCode: false), ServiceMgr.Get<HeadServices>().GetName());
        UpdateSelf();
        return board is null ? null : LeaderboardDatas;
    }

    /// <summary>Null past the end.</summary>
    public LeaderboardData? GetTopInfo(int i) => i >= 0 && i < LeaderboardDatas.Count ? LeaderboardDatas[i] : null;

    public LeaderboardData? GetSelf() => Self;

    /// <summary>Counted from 0; -1 when the player isn't on the board.</summary>
    public int GetSelfRank() => Self is null ? -1 : LeaderboardDatas.IndexOf(Self);

    /// <summary>The server has sent boards at some time.</summary>
    public bool IsTopInfo() => Boards.IsTopInfo();

    /// <summary>The player's own progress counts as it is here. Who is equal stays in the server's order.</summary>
    public void UpdateSelf()
    {
        if (Self is not null)
        {
            var levels = ServiceMgr.Get<AllLevelData>();
            (Self.PlayerLevel, Self.PlayerStars) = (levels.CurrentMaxLevel, levels.GetTotalStars());
        }
        LeaderboardDatas = [.. LeaderboardDatas.OrderByDescending(static row => row.PlayerLevel).ThenByDescending(static row => row.CompetitionEndTime)
            .ThenByDescending(static row => row.Competitiontrophy).ThenByDescending(static row => row.PlayerStars)];
    }

    private static int BoardOf(CategoryEnum category, LocalOrGlobalEnum localOrGlobal) => category switch
    {
        CategoryEnum.friend_fb => Constants.top_category_friend_fb,
        CategoryEnum.ordinary when localOrGlobal == LocalOrGlobalEnum.Local => Constants.top_category_local,
        _ => Constants.top_category_global,
    };
}
