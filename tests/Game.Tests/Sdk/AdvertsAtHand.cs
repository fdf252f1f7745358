/*
 * Stands in for the advert agent without any waiting. Show requests are only noted in Shown, and
 * nothing answers them until the test calls Play or Tell, which raise OnAdEvent with the same JSON
 * text a real agent would send.
 */
namespace MatchGame.Tests;

/// <summary>An advert agent that does what the test says, at once.</summary>
internal sealed class AdvertsAtHand : IAdvertAgent
{
    public event Action<string>? OnSdkInitSuccess
    {
        add { }
        remove { }
    }

    public event Action<string>? OnAdEvent;

    public bool Ready { get; set; } = true;

    public List<string> Shown { get; } = [];

    public bool IsRewardedAdReady() => Ready;

    public bool IsInterstitialAdReady() => Ready;

    public void ShowRewardedAd() => Shown.Add("video");

    public void ShowInterstitialAd() => Shown.Add("interstitial");

    public void showMediationDebugger() { }

    /// <summary>
    /// Needs a listener: without one the call throws, so the game must have subscribed before.
    /// </summary>
    public void Tell(string text) => OnAdEvent!(text);

    public void Tell(string type, int eventType, string page = "", string name = "test", double score = 0) =>
        Tell(Json.Write(new { adId = "1", name, type, page, score, eventType }));

    /// <summary>The player sees one from its beginning to its end.</summary>
    public void Play(string type, string page = "", string name = "test", double score = 0)
    {
        Tell(type, AdSdkEventType.ON_AD_SHOW, page, name, score);
        // The reward comes before the closing, and only for videos.
        if (type == "video") Tell(type, AdSdkEventType.ON_VIDEO_REWARDED, page, name, score);
        Tell(type, AdSdkEventType.ON_AD_CLOSED, page, name, score);
    }
}
