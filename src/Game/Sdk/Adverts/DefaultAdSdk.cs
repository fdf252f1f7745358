namespace MatchGame;

/// <summary>Does without an agent: there are no videos, and an interstitial is over as soon as it shows.</summary>
public sealed class DefaultAdSdk : IAdSdk
{
    private AdSdk _adSdk = null!;

    /// <summary>Who hears of it.</summary>
    public void SetAdSdk(AdSdk adSdk) => _adSdk = adSdk;

    public bool HasVideo(string page) => false;

    public void ShowVideo(string page) { }

    public bool HasInterstitial(string page) => false;

    public void ShowInterstitial(string page)
    {
        var advert = AdSdkSettings.Default.adSdkData with { type = AdSdkType.INTERSTITIAL, page = page };
        _adSdk.OnAdEvent(advert with { eventType = AdSdkEventType.ON_AD_SHOW });
        _adSdk.OnAdEvent(advert with { eventType = AdSdkEventType.ON_AD_CLOSED });
    }
}
