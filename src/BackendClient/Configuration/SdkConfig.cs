/*
 * Keeps the server's address and the caller's details in plain fields that may change at any time.
 * Two derived values do not follow such changes by themselves: requestUrl is rebuilt by
 * RefreshRequestUrl, and baseLabel by NimbrelSdk.refreshSdkConfig, which takes it from
 * getBaseData. NimbrelSdk.Init renews both and then prints the settings.
 */
using System.Text.Json.Nodes;
using static Nimbrel.NimbrelSdk;

namespace Nimbrel;

/// <summary>Where the server is and who calls it. Requests read the values that stand here when they are written.</summary>
public sealed class SdkConfig
{
    public const string SdkVersion = "2.4.0";
    private const int usualTimeOut = 15;

    public string? hostName;
    public int port;
    public string? requestUrl;
    public string? requestProtocol = "http://";

    /// <summary>For one whole call. Zero or less means the usual one.</summary>
    public int requestTimeOutSecond = usualTimeOut;

    public string? projectId = "";
    public string? version = "";
    public string? resVersion = "";
    public int platformId;
    public int channelId;

    /// <summary>The player's test group.</summary>
    public string? userCategory;

    public string? country = "";
    public string? origin = "";
    public string? campaign = "";
    public string? language = "";

    /// <summary>Goes with every analytics event.</summary>
    public string? baseLabel = "";

    /// <summary>
    /// Worked out at each read, so a changed field counts from then on: 30 gives 30 seconds, 0 or
    /// -5 gives 15.
    /// </summary>
    internal TimeSpan TimeOut => TimeSpan.FromSeconds(requestTimeOutSecond > 0 ? requestTimeOutSecond : usualTimeOut);

    /// <summary>
    /// Ends with a slash because calls append paths such as v1/userBind directly.
    /// </summary>
    public void RefreshRequestUrl() => requestUrl = $"{requestProtocol}{hostName}:{port}/nimbrelServer/";

    public void InitHttpsProtocol(bool isHttps)
    {
        // Kept in the field, so the rebuild in Init does not undo the choice.
        requestProtocol = isHttps ? "https://" : "http://";
        RefreshRequestUrl();
    }

    public void ResetHttpRequestTimeOutSecond() => requestTimeOutSecond = usualTimeOut;

    /// <summary>
    /// A null text becomes an empty string, so each key has a value other than null.
    /// </summary>
    public string getBaseData() => new JsonObject
    {
        ["version"] = version ?? "",
        ["platform"] = platformId,
        ["userCategory"] = userCategory ?? "",
        ["country"] = country ?? "",
        ["origin"] = origin ?? "",
        ["campaign"] = campaign ?? "",
    }.ToJsonString();

    public void PrintInfo()
    {
        Log($"### SdkVersion:{SdkVersion}");
        Log($"### Request url:{requestUrl}");
        Log($"### Project id:{projectId}");
        Log($"### Game version:{version}");
        Log($"### Language:{language}");
        Log($"### Res version:{resVersion}");
        Log($"### PlatformID:{platformId};ChannelID:{channelId};UserCategory:{userCategory}");
    }
}
