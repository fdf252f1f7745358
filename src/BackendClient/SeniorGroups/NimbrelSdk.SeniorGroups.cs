/*
 * Offers the calls for joining a senior group, reading its state, saving a member's data and
 * completing its award. Each passes its path, the outcome of its checks and a request record to
 * Call. Joining and querying share one type of reply.
 */
using Nimbrel.request;
using Nimbrel.response;

namespace Nimbrel;

public static partial class NimbrelSdk
{
    /// <summary>
    /// The category must be 1 or more. The checks run from left to right and stop at the first that
    /// fails.
    /// </summary>
    public static Task<Res_SeniorGroup?> SeniorGroupJoin(int category, string? userId, string? data) =>
        Call<Res_SeniorGroup>(
            "v1/joinSeniorGroup",
            Accept(category > 0, "SeniorGroupJoin category can not be less than 0") && Has(userId, "SeniorGroupJoin userId") && Has(data, "SeniorGroupJoin data"),
            new Req_SeniorGroupJoin(userId, data, category));

    /// <summary>
    /// Only the group id is checked here; a null user id is first met by Text, which throws when
    /// the body is written.
    /// </summary>
    public static Task<Res_SeniorGroup?> SeniorGroupQuery(string? userId, string? groupId, int category) =>
        Call<Res_SeniorGroup>("v1/querySeniorGroup", Has(groupId, "SeniorGroupQuery groupId"), new Req_SeniorGroupQuery(userId, groupId, category));

    public static Task<Res_OperationStatus?> SeniorGroupSaveData(string? userId, string? groupId, string? data, int category) =>
        Call<Res_OperationStatus>(
            "v1/saveDataSeniorGroup",
            Has(userId, "SeniorGroupSaveData userId") && Has(groupId, "SeniorGroupSaveData groupId") && Has(data, "SeniorGroupSaveData data"),
            new Req_SeniorGroupSaveData(userId, groupId, data, category));

    /// <summary>
    /// Checks the same single argument as SeniorGroupQuery.
    /// </summary>
    public static Task<Res_SeniorGroupAward?> SeniorGroupAward(string? userId, string? groupId, int category) =>
        Call<Res_SeniorGroupAward>("v1/completeAwardSeniorGroup", Has(groupId, "SeniorGroupAward groupId"), new Req_SeniorGroupAward(userId, groupId, category));
}
