using MessagePack;
using Nimbrel.config;

namespace Nimbrel;

/// <summary>
/// Talks to the game's server. Every call returns at once; its answer arrives where the caller awaits it, on the caller's
/// thread if that has a queue for posted work. The answer is null when an argument was refused or no usable reply came; any
/// code that the server sent reaches the caller.
/// </summary>
public static partial class NimbrelSdk
{
    private static readonly SdkSession shared = new();
    private static readonly AsyncLocal<SdkSession?> own = new();
    private static volatile bool isLogPrint = true;

    /// <summary>Receives every log line, on whatever thread it is written.</summary>
    public static event LogEventHandle? OnLogEvent;

    /// <summary>A process has one session; whoever runs several games side by side gives each its own, for all that its calls lead to.</summary>
    public static SdkSession Session
    {
        get => own.Value ?? shared;
        set => own.Value = value;
    }

    private static SdkConfig? config => Session.Config;

    /// <summary>May be called again with another configuration.</summary>
    public static void Init(SdkConfig? sdkConfig)
    {
        if (sdkConfig is null)
        {
            Log("### SDK config is null.Please set the config first.");
            return;
        }
        Session.Config = sdkConfig;
        refreshSdkConfig();
        sdkConfig.RefreshRequestUrl();
        InitDataStructureReceiver();
        sdkConfig.PrintInfo();
    }

    public static bool IsInit() => config is not null;

    public static SdkConfig? GetSDKConfig() => config;

    /// <summary>Events carry the values that the configuration had at the last call of this.</summary>
    public static void refreshSdkConfig()
    {
        if (config is not null) config.baseLabel = config.getBaseData();
    }

    /// <summary>From here on every record writes and reads itself.</summary>
    public static void InitDataStructureReceiver() =>
        MessagePackSerializer.DefaultOptions = new MessagePackSerializerOptions(CustomResolver.Instance); // the standard ones would load formatters for everything

    public static void Log(string content)
    {
        if (!isLogPrint) return;
        Console.WriteLine(content);
        OnLogEvent?.Invoke(content);
    }

    public static void SetLogStatus(bool isOn) => isLogPrint = isOn;

    public static void RegisterLogEventHandleFunc(LogEventHandle callback) => OnLogEvent += callback;

    /// <summary>Whether calls can be made; says so in the log if not.</summary>
    internal static bool Ready()
    {
        if (!IsInit()) Log("### SDK is not init.Please call NimbrelSdk.init() when launch application");
        return IsInit();
    }

    private static bool Has(string? text, string name) => Accept(!string.IsNullOrEmpty(text), $"{name} could not to be null or empty string");

    private static bool Has(object? value, string name) => Accept(value is not null, $"{name} could not to be null");

    private static bool Accept(bool accepted, string refusal)
    {
        if (!accepted) Log($"### {refusal}");
        return accepted;
    }

    // The request is written before this first waits, so what the caller changes later does not reach it.
    private static async Task<T?> Call<T>(string path, bool accepted, ICustomSerialize request) where T : class, ICustomDeserialize, new() =>
        accepted && Ready() ? await HttpTools.SendPost<T>(config!.requestUrl + path, MessagePackSerializer.Serialize(request)) : null;
}
