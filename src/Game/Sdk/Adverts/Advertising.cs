/*
 * Gives static access to one AdSdk, held in a State singleton of the current scene. Initialize
 * builds it on AndroidMAXAdSdk and stores it; from then on the events and the Has and Show methods
 * forward to it. Before that, Has answers false and Show only logs, but subscribing to an event
 * throws.
 */
using Engine;

namespace MatchGame;

/// <summary>The game's way to adverts. <see cref="AdvertisingServices"/> decides when one may show.</summary>
public static class Advertising
{
    /// <summary>
    /// Looked up on each use, so it follows the current scene.
    /// </summary>
    private static State Now => Scene.Current.Singleton<State>();

    public static event AdSdkEvent OnAdClicked
    {
        add => Now.Sdk!.OnAdClicked += value;
        remove => Now.Sdk!.OnAdClicked -= value;
    }

    public static event AdSdkEvent OnVideoRewarded
    {
        add => Now.Sdk!.OnVideoRewarded += value;
        remove => Now.Sdk!.OnVideoRewarded -= value;
    }

    public static event AdSdkEvent OnAdClosed
    {
        add => Now.Sdk!.OnAdClosed += value;
        remove => Now.Sdk!.OnAdClosed -= value;
    }

    public static event AdSdkEvent OnAdShow
    {
        add => Now.Sdk!.OnAdShow += value;
        remove => Now.Sdk!.OnAdShow -= value;
    }

    public static event AdSdkEvent OnAdLoadSucceeded
    {
        add => Now.Sdk!.OnAdLoadSucceeded += value;
        remove => Now.Sdk!.OnAdLoadSucceeded -= value;
    }

    /// <summary>Once a run, before anybody listens to the events.</summary>
    public static void Initialize()
    {
        var sdk = new SceneObject("AdSdk").Add<AdSdk>();
        sdk.SetAdSdk(new AndroidMAXAdSdk());
        sdk.Initialize();
        // Stored last, so that Ready hands out only an AdSdk that has its IAdSdk and its listener.
        Now.Sdk = sdk;
    }

    /// <summary>
    /// False also when Initialize hasn't run, not only when no video is ready.
    /// </summary>
    public static bool HasVideo(string page) => Ready()?.HasVideo(page) ?? false;

    public static void ShowVideo(string page) => Ready()?.ShowVideo(page);

    public static bool HasInterstitial(string page) => Ready()?.HasInterstitial(page) ?? false;

    public static void ShowInterstitial(string page) => Ready()?.ShowInterstitial(page);

    private static AdSdk? Ready()
    {
        if (Now.Sdk is null) Log.Info("Advertising模块未初始化，请先调用初始化函数");
        return Now.Sdk;
    }

    private sealed class State
    {
        public AdSdk? Sdk { get; set; }
    }
}
