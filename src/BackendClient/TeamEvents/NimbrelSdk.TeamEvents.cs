/*
 * Offers the calls for team battles, team treasures and a user's team data. None checks its
 * arguments: each passes a constant true to Call, and a null id makes Text throw when the body is
 * written. The current and the past event share a type of reply, so callers handle both alike.
 */
using Nimbrel.request;
using Nimbrel.response;

namespace Nimbrel;

// Two events that teams take part in: battles against other teams, and treasures found together.
public static partial class NimbrelSdk
{
    public static Task<Res_TeamBattleInfo?> QueryTeamBattleInfo(string userId) =>
        Call<Res_TeamBattleInfo>("v1/queryTeamBattleInfo", true, new Req_QueryTeamBattleInfo(userId));

    /// <summary>
    /// Both ids are strings, so the compiler won't notice if they are swapped.
    /// </summary>
    public static Task<Res_TeamBattleInfo?> QueryHistoryTeamBattleInfo(string battleId, string userId) =>
        Call<Res_TeamBattleInfo>("v1/queryHistoryTeamBattleInfo", true, new Req_QueryHistoryTeamBattleInfo(battleId, userId));

    public static Task<Res_TeamTreasureInfo?> QueryTeamTreasureInfo(string userId) =>
        Call<Res_TeamTreasureInfo>("v1/queryTeamTreasureInfo", true, new Req_QueryTeamTreasureInfo(userId));

    public static Task<Res_TeamTreasureInfo?> QueryHistoryTeamTreasureInfo(string treasureId, string userId) =>
        Call<Res_TeamTreasureInfo>("v1/queryHistoryTeamTreasureInfo", true, new Req_QueryHistoryTeamTreasureInfo(treasureId, userId));

    /// <summary>
    /// Takes the treasure before the user, although the body carries them the other way round; the
    /// record does the reordering.
    /// </summary>
    public static Task<Res_CompleteTeamTreasure?> CompleteTeamTreasure(string treasureId, string userId) =>
        Call<Res_CompleteTeamTreasure>("v1/completeTeamTreasure", true, new Req_CompleteTeamTreasure(treasureId, userId));

    public static Task<Res_QueryUserTeamData?> QueryUserTeamData(string userId) =>
        Call<Res_QueryUserTeamData>("v1/queryUserTeamData", true, new Req_QueryUserTeamData(userId));
}
