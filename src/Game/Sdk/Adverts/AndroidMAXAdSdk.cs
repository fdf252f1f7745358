namespace MatchGame;

/// <summary>Shows the agent's adverts. The agent doesn't care for placements: it has one advert of a kind ready, or none.</summary>
public sealed class AndroidMAXAdSdk : IAdSdk
{
    private static IAdvertAgent sdkAgent => NativeAgents.Current.Adverts;

    public static void showMediationDebugger() => sdkAgent.showMediationDebugger();

    public bool HasVideo(string page) => sdkAgent.IsRewardedAdReady();

    public void ShowVideo(string page) => sdkAgent.ShowRewardedAd();

    public bool HasInterstitial(string page) => sdkAgent.IsInterstitialAdReady();

    public void ShowInterstitial(string page) => sdkAgent.ShowInterstitialAd();
}
