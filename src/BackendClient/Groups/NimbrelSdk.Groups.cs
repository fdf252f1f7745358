/*
 * The calls about groups: each checks its arguments, wraps them in a request and passes both to
 * Call, which answers null without sending when a check failed. Joining and both queries share one
 * kind of reply.
 */
using Nimbrel.entry;
using Nimbrel.request;
using Nimbrel.response;

namespace Nimbrel;

public static partial class NimbrelSdk
{
    /// <summary>The server picks the group.</summary>
    public static Task<Res_GroupInfo?> GroupJoin(JoinGroupParams? joinGroupParams) =>
        Call<Res_GroupInfo>("v3/joinGroup", Has(joinGroupParams, "JoinGroupParams"), new Req_GroupJoin(joinGroupParams!));

    /// <summary>
    /// A string picks the overload of Has that refuses empty text as well as null.
    /// </summary>
    public static Task<Res_GroupInfo?> GroupQuery(string? groupId, int category) =>
        Call<Res_GroupInfo>("v3/queryGroup", Has(groupId, "GroupQuery groupId"), new Req_GroupQuery(groupId, category));

    /// <summary>
    /// Only a null object is refused; its fields go out unchecked. The request may hold null, since
    /// Call does not serialize what was refused.
    /// </summary>
    public static Task<Res_GroupInfo?> GroupQueryByCode(QueryGroupByCodeParams? queryGroupByCodeParams) =>
        Call<Res_GroupInfo>("v3/queryGroupByCode", Has(queryGroupByCodeParams, "QueryGroupByCodeParams"), new Req_GroupQueryByCode(queryGroupByCodeParams!));

    /// <summary>Replaces what the group knows of this member.</summary>
    public static Task<Res_GroupSaveData?> GroupSaveData(string? userId, string? groupId, string? data, int category) =>
        Call<Res_GroupSaveData>(
            "v2/saveDataToGroup",
            Has(userId, "GroupSaveData userId") && Has(groupId, "GroupSaveData groupId") && Has(data, "GroupSaveData data"),
            new Req_GroupSaveData(userId, groupId, data, category));
}
