/*
 * Subscribes to the advert agent, reads each JSON message into AdSdkData and passes it to
 * SdkListener, which must be set before the first message comes. Blank or unreadable messages end
 * here.
 */
using System.Text.Json;
using Engine;

namespace MatchGame;

/// <summary>Reads the advert agent's messages.</summary>
public sealed class AdSdkListener : Component
{
    /// <summary>
    /// Kept, so that OnDestroy unsubscribes from the same agent that OnCreate subscribed to.
    /// </summary>
    private readonly IAdvertAgent agent = NativeAgents.Current.Adverts;

    public IAdSdkListener SdkListener { get; set; } = null!;

    protected override void OnCreate()
    {
        agent.OnSdkInitSuccess += OnSdkInitSuccess;
        agent.OnAdEvent += OnAdEvent;
    }

    protected override void OnDestroy()
    {
        agent.OnSdkInitSuccess -= OnSdkInitSuccess;
        agent.OnAdEvent -= OnAdEvent;
    }

    private void OnSdkInitSuccess(string nothing) => SdkListener.OnSdkInitSuccess();

    private void OnAdEvent(string text)
    {
        if (string.IsNullOrWhiteSpace(text)) return;
        AdSdkData? adData;
        try
        {
            adData = Json.Read<AdSdkData>(text);
        }
        catch (JsonException fault)
        {
            Log.Error($"json转换AdData失败，{fault.Message}");
            return;
        }
        Log.Info($"onAdEvent【{adData?.page}】【{adData?.type}】【{adData?.eventType}】");
        // Null data are passed on too; AdSdk logs and drops them.
        SdkListener.OnAdEvent(adData);
    }
}
