using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>In an advert's place the player sees a card for a few seconds. It pays like a real one.</summary>
public sealed class TestAdverts : IAdvertAgent
{
    private const string Video = AdSdkType.VIDEO, Interstitial = AdSdkType.INTERSTITIAL;
    private const float VideoTime = 4, InterstitialTime = 1.5f;

    private readonly Scene scene = Scene.Current;
    private bool ready;

    /// <summary>Opens the interstitial that comes when the player has seen what a level has brought.</summary>
    private Action? waiting;

    public TestAdverts()
    {
        scene.Post(() => OnSdkInitSuccess?.Invoke(""));
        Load(); // the home screen asks for one as soon as it opens
    }

    public event Action<string>? OnSdkInitSuccess;

    public event Action<string>? OnAdEvent;

    public bool IsRewardedAdReady() => ready;

    public bool IsInterstitialAdReady() => ready;

    public void ShowRewardedAd() => Show(Video, VideoTime);

    public void ShowInterstitialAd() => Show(Interstitial, InterstitialTime);

    public void showMediationDebugger() => Log.Info($"Test adverts, {(ready ? "ready" : "not ready")}");

    private void Load() => Loom.QueueOnMainThread(_ =>
    {
        ready = true;
        Tell(Video, AdSdkEventType.ON_AD_LOAD_SUCCEEDED);
        Tell(Interstitial, AdSdkEventType.ON_AD_LOAD_SUCCEEDED);
    }, null);

    /// <summary>While one shows, or the next is on its way, further requests are passed over.</summary>
    private void Show(string type, float seconds)
    {
        if (!ready) return;
        GiveWay();
        ready = false;
        scene.Post(() =>
        {
            if (type == Interstitial && SeesResult) Wait();
            else Open();
        });

        void Wait()
        {
            ready = true; // the player may ask for a video meanwhile
            waiting = OpenAfterwards;
            UIMgr.GetInstance().Changed += waiting;
        }

        void OpenAfterwards()
        {
            if (SeesResult) return;
            GiveWay();
            ready = false;
            Open();
        }

        void Open()
        {
            var card = TestCard.Open(type);
            Tween.Number(0, 1, seconds, value => card.progress!.Value = value, card.Object).Ease(Ease.Linear).Then(() => End(card, type));
            Tell(type, AdSdkEventType.ON_AD_SHOW);
        }
    }

    /// <summary>Whoever has just watched one is spared the one that waits.</summary>
    private void GiveWay()
    {
        if (waiting is null) return;
        UIMgr.GetInstance().Changed -= waiting;
        waiting = null;
    }

    /// <summary>The player sees what a level has brought or cost, and nothing cuts in that he hasn't asked for.</summary>
    private bool SeesResult => scene.Root.GetAll<BaseUIForm>(includeInactive: false).Any(static form => form is LevelWinUIForm or LevelCoinWinUIForm or MagmaUIForm);

    private void End(TestCard card, string type)
    {
        card.progress!.Object.SetActive(false);
        card.accept.Object.SetActive(true);
        card.Accepted += () =>
        {
            Tell(type, AdSdkEventType.ON_AD_CLOSED);
            Load(); // the next one may be asked for at once
        };
        if (type == Video)
        {
            Tell(type, AdSdkEventType.ON_VIDEO_REWARDED);
            return;
        }
        // The window that it has covered arrives now.
        card.Closed += () => UIMgr.GetInstance().CurrentShowUIFormsTopPopUp()?.Object.Find("panel")?.SpringOpen();
        card.Accept(); // nobody asked for it, so nobody has to send it away
    }

    /// <summary>Without a placement: the game knows for which it asked last.</summary>
    private void Tell(string type, int eventType) =>
        OnAdEvent?.Invoke(Json.Write(new { adId = "test", name = "test", type, page = "", score = 0.0, eventType }));
}
