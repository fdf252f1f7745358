/*
 * Wires the default advert and purchase agents to the game's own Sdk components and notes in heard
 * what the listeners are told. No step of the scene is run, so each answer has to come within the
 * call that asks for it, and the listeners must be attached first.
 */
using Engine;

namespace MatchGame.Tests;

/// <summary>What the game hears in a build that has neither adverts nor a store.</summary>
public sealed class NoAgentTests : IDisposable
{
    private readonly Player player = new();
    private readonly List<string> heard = [];

    public void Dispose() => player.Dispose();

    [Fact]
    public void An_interstitial_shows_and_closes_and_there_are_no_videos()
    {
        // The name and score that the shown and closed events carry come from these settings.
        new SceneObject("settings").Add<AdSdkSettings>().adSdkData = new AdSdkData { name = "house", score = 0.5 };
        var adverts = new SceneObject("AdSdk").Add<AdSdk>();
        adverts.OnAdShow += advert => heard.Add($"shown {advert.type} {advert.page} {advert.name} {advert.score}");
        adverts.OnAdClosed += advert => heard.Add($"closed {advert.type} {advert.page} {advert.name} {advert.score}");
        adverts.OnVideoRewarded += advert => heard.Add("rewarded");
        var none = new DefaultAdSdk();
        // The two are tied both ways: the agent needs the component to report to, and the
        // component needs the agent to ask.
        none.SetAdSdk(adverts);
        adverts.SetAdSdk(none);

        Assert.False(adverts.HasVideo("addlife") || adverts.HasInterstitial("fail"));
        // The video request must pass in silence, while the interstitial is shown and closed
        // although HasInterstitial was false.
        adverts.ShowVideo("addlife");
        adverts.ShowInterstitial("fail");
        Assert.Equal(["shown interstitial fail house 0.5", "closed interstitial fail house 0.5"], heard);
    }

    [Fact]
    public void Every_purchase_succeeds_at_once()
    {
        var store = new SceneObject("InAppPurchase").Add<InAppPurchaseSdk>();
        store.OnSetupFinished += error => heard.Add($"ready {error}");
        store.OnBeforePurchaseCompleted += (error, detail) => heard.Add($"before {detail.productId} {detail.purchaseType} {error}");
        store.OnPurchaseCompleted += (error, detail) => heard.Add($"completed {detail.productId} {detail.purchaseType} {error}");
        var none = new DefaultInAppPurchaseSdk();
        none.SetInAppPurchaseSdk(store);
        store.Initialize(none, ["p1"], ["s1"]);
        store.BuyProduct("p1");
        store.SubProduct("s1");
        // Each entry ends in a space because the error is empty. The before event comes ahead of
        // the completed one, for a subscription as for a purchase.
        Assert.Equal(["ready ", "before p1 1 ", "completed p1 1 ", "before s1 1 ", "completed s1 1 "], heard);
    }
}
