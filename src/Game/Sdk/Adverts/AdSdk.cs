/*
 * Stands between the game and an IAdSdk. Questions and requests go down to _adSdk, which SetAdSdk
 * must set first; the agent's messages come back through AdSdkListener to OnAdEvent, which raises
 * the matching event. The Show methods leave their placement in _globalPage, where OnAdEvent finds
 * it.
 */
using Engine;

namespace MatchGame;

/// <summary>Passes on to the game what becomes of adverts, and knows for which placement one was asked for last.</summary>
public sealed class AdSdk : Component, IAdSdk, IAdSdkListener
{
    private IAdSdk _adSdk = null!;
    private string _globalPage = "";

    public event AdSdkEvent? OnAdClicked;

    public event AdSdkEvent? OnVideoRewarded;

    public event AdSdkEvent? OnAdClosed;

    public event AdSdkEvent? OnAdShow;

    public event AdSdkEvent? OnAdLoadSucceeded;

    public void SetAdSdk(IAdSdk adSdk) => _adSdk = adSdk;

    public void Initialize() => Object.Add<AdSdkListener>().SdkListener = this;

    public bool HasVideo(string page) => _adSdk.HasVideo(page);

    public void ShowVideo(string page)
    {
        // Stored before the call, so that an event raised inside it already finds the page.
        _globalPage = page;
        _adSdk.ShowVideo(page);
    }

    public bool HasInterstitial(string page) => _adSdk.HasInterstitial(page);

    public void ShowInterstitial(string page)
    {
        _globalPage = page;
        _adSdk.ShowInterstitial(page);
    }

    public void OnSdkInitSuccess() => Log.Info("zorvexsdk初始化成功哦！");

    public void OnAdEvent(AdSdkData? adData)
    {
        if (adData is null)
        {
            Log.Info("广告事件回调AdData为null");
            return;
        }
        // A page that the agent names is kept. Only a video or an interstitial without one gets
        // the page asked for last; other types stay empty.
        if (string.IsNullOrEmpty(adData.page) && (adData.IsVideo() || adData.IsInterstitial()))
        {
            adData.page = _globalPage;
            Log.Info($"sdk返回page为空字符，现在启用GlobalPage:{_globalPage}");
        }
        // Types without a case, such as ON_AD_NO_FOUND and ON_AD_ERROR, raise nothing.
        switch (adData.eventType)
        {
            case AdSdkEventType.ON_AD_LOAD_SUCCEEDED: Raise(OnAdLoadSucceeded, "LOAD_SUCCEEDED"); break;
            case AdSdkEventType.ON_AD_CLICKED: Raise(OnAdClicked, "AD_CLICKED"); break;
            case AdSdkEventType.ON_VIDEO_REWARDED: Raise(OnVideoRewarded, "REWARDED"); break;
            case AdSdkEventType.ON_AD_CLOSED: Raise(OnAdClosed, "AD_CLOSED"); break;
            case AdSdkEventType.ON_AD_SHOW: Raise(OnAdShow, "AD_SHOW"); break;
        }

        // Logs even when nobody listens and listeners is null.
        void Raise(AdSdkEvent? listeners, string name)
        {
            Log.Info($"Kestine EVENT_ON_{name}, {adData}");
            listeners?.Invoke(adData);
        }
    }
}
