using Nimbrel.entry;
using Nimbrel.request;
using Nimbrel.response;

namespace Nimbrel;

public static partial class NimbrelSdk
{
    public static Task<Res_TeamCreate?> TeamCreate(string? userId, CreateTeamParams? createTeamParams) =>
        Call<Res_TeamCreate>(
            "v1/createTeam", Has(userId, "TeamCreate userId") && Has(createTeamParams, "TeamCreate createTeamParams"), new Req_TeamCreate(userId, createTeamParams!));

    public static Task<Res_TeamEdit?> TeamEdit(string? userId, EditTeamParams? editTeamParams) =>
        Call<Res_TeamEdit>("v1/editTeam", Has(userId, "TeamEdit userId") && Has(editTeamParams, "TeamEdit editTeamParams"), new Req_TeamEdit(userId, editTeamParams!));

    public static Task<Res_TeamJoin?> TeamJoin(string? userId, string? teamId) =>
        Call<Res_TeamJoin>("v2/joinTeam", Has(userId, "TeamJoin userId") && Has(teamId, "TeamJoin teamId"), new Req_TeamJoin(userId, teamId));

    public static Task<Res_TeamLeave?> TeamLeave(string? userId) =>
        Call<Res_TeamLeave>("v1/leaveTeam", Has(userId, "TeamLeave userId"), new Req_TeamLeave(userId));

    public static Task<Res_TeamKickMember?> TeamKickMember(string? userId, string? kickMd5UserId) =>
        Call<Res_TeamKickMember>(
            "v1/kickTeamMember",
            Has(userId, "TeamKickMember userId") && Has(kickMd5UserId, "TeamKickMember kickMd5UserId"),
            new Req_TeamKickMember(userId, kickMd5UserId));

    /// <summary>Teams that the player could join.</summary>
    public static Task<Res_TeamQuery?> TeamQuery(string? userId) =>
        Call<Res_TeamQuery>("v2/queryTeam", Has(userId, "TeamQuery userId"), new Req_TeamQuery(userId));

    public static Task<Res_TeamQueryInfo?> TeamQueryInfo(string? teamId) =>
        Call<Res_TeamQueryInfo>("v2/queryTeamInfo", Has(teamId, "TeamQueryInfo teamId"), new Req_TeamQueryInfo(teamId));

    public static Task<Res_TeamSearch?> TeamSearch(string? searchName) =>
        Call<Res_TeamSearch>("v2/searchTeam", Has(searchName, "TeamSearch searchName"), new Req_TeamSearch(searchName));

    public static Task<Res_TeamAddAdmin?> TeamAddAdmin(string? userId, string? selectedMd5UserId) =>
        Call<Res_TeamAddAdmin>(
            "v1/addTeamAdmin",
            Has(userId, "TeamAddAdmin userId") && Has(selectedMd5UserId, "TeamAddAdmin selectedMd5UserId"),
            new Req_TeamAddAdmin(userId, selectedMd5UserId));

    public static Task<Res_TeamRemoveAdmin?> TeamRemoveAdmin(string? userId, string? selectedMd5UserId) =>
        Call<Res_TeamRemoveAdmin>(
            "v1/removeTeamAdmin",
            Has(userId, "TeamRemoveAdmin userId") && Has(selectedMd5UserId, "TeamRemoveAdmin selectedMd5UserId"),
            new Req_TeamRemoveAdmin(userId, selectedMd5UserId));
}
