namespace MatchGame;

/// <summary>Shows adverts: videos that pay a reward, and interstitials that don't.</summary>
public interface IAdvertAgent
{
    event Action<string>? OnSdkInitSuccess;

    /// <summary>What became of an advert, as a JSON object: adId, name, type, page, score, eventType.</summary>
    event Action<string>? OnAdEvent;

    bool IsRewardedAdReady();

    bool IsInterstitialAdReady();

    void ShowRewardedAd();

    void ShowInterstitialAd();

    void showMediationDebugger();
}
