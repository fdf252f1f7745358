using Nimbrel.entry;
using Nimbrel.request;
using Nimbrel.response;

namespace Nimbrel;

public static partial class NimbrelSdk
{
    /// <summary>What the game asks for at its start: the sections of the server's state that the parameters name.</summary>
    public static Task<Res_Launch?> Launch(string? userId, LaunchParams? launchParams) =>
        Call<Res_Launch>("v5/launch", Has(userId, "launch userId") && Has(launchParams, "launchParams"), new Req_Launch(userId, launchParams!));

    public static Task<Res_TopInfo?> QueryTopInfo(string? userId, List<int>? topCategoryList) =>
        Call<Res_TopInfo>("v4/queryTopInfo", Has(userId, "query top info userId"), new Req_TopInfo(userId, topCategoryList));

    public static Task<Res_FameInfo?> QueryFameInfo() => Call<Res_FameInfo>("v1/queryFameInfo", true, new Req_FameInfo());

    /// <param name="configMd5Dict">By category, the digest of the text that the caller already has.</param>
    public static Task<Res_QueryConfigInfo?> QueryConfigInfo(string? userId, OrderedDictionary<int, string>? configMd5Dict) =>
        Call<Res_QueryConfigInfo>("v1/queryConfigInfo", true, new Req_QueryConfigInfo(userId, configMd5Dict));

    public static Task<Res_QueryServerTime?> QueryServerTime() => Call<Res_QueryServerTime>("v1/queryServerTime", true, new Req_QueryServerTime());

    public static Task<Res_QueryVersionUpdateInfo?> QueryVersionUpdateInfo(string? userId) =>
        Call<Res_QueryVersionUpdateInfo>("v1/queryVersionUpdateInfo", true, new Req_QueryVersionUpdateInfo(userId));
}
