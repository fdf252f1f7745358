using Nimbrel.request;
using Nimbrel.response;

namespace Nimbrel;

public static partial class NimbrelSdk
{
    /// <param name="teamMsgMd5">What the last query returned: the messages come only if they have changed since.</param>
    public static Task<Res_TeamQueryMsg?> TeamQueryMsg(string? userId, string? teamMsgMd5) =>
        Call<Res_TeamQueryMsg>("v2/queryTeamMsg", Has(userId, "TeamQueryMsg userId"), new Req_TeamQueryMsg(userId, teamMsgMd5));

    public static Task<Res_TeamChat?> TeamChat(string? userId, string? content) =>
        Call<Res_TeamChat>("v1/chatInTeam", Has(userId, "TeamChat userId") && Has(content, "TeamChat content"), new Req_TeamChat(userId, content));

    public static Task<Res_TeamApplyHelps?> TeamApplyHelps(string? userId, int helpLimit) =>
        Call<Res_TeamApplyHelps>("v2/applyHelpInTeam", Has(userId, "TeamApplyHelps userId"), new Req_TeamApplyHelps(userId, helpLimit));

    public static Task<Res_TeamGivingLife?> TeamGivingLife(string? userId, string? teamMsgId) =>
        Call<Res_TeamGivingLife>(
            "v1/givingLifeInTeam", Has(userId, "TeamGivingLife userId") && Has(teamMsgId, "TeamGivingLife teamMsgId"), new Req_TeamGivingLife(userId, teamMsgId));
}
