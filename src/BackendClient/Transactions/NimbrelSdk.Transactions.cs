using Nimbrel.request;
using Nimbrel.response;

namespace Nimbrel;

public static partial class NimbrelSdk
{
    public static Task<Res_CreateTransaction?> CreateTransaction(string userId, string productId, int payType) =>
        Call<Res_CreateTransaction>("v1/createTransaction", true, new Req_CreateTransaction(userId, productId, payType));

    public static Task<Res_QueryTransaction?> QueryTransaction(string userId, string transactionId) =>
        Call<Res_QueryTransaction>("v1/queryTransaction", true, new Req_QueryTransaction(userId, transactionId));

    public static Task<Res_QueryMultiTransaction?> QueryMultiTransaction(string userId, List<string> transactionIdList) =>
        Call<Res_QueryMultiTransaction>("v1/queryMultiTransaction", true, new Req_QueryMultiTransaction(userId, transactionIdList));

    public static Task<Res_WeChatQuerySession?> QueryWeChatOpenId(string code) =>
        Call<Res_WeChatQuerySession>("v1/weChatQuerySession", true, new Req_WeChatQuerySession(code));
}
