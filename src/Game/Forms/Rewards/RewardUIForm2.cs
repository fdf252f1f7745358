using Engine;
using MatchGame;
using UIFramework;

/// <summary>Shows a gift that the player has got, and lets it fly to the counters.</summary>
public class RewardUIForm2 : RewardForm
{
    private const float SeenTime = 1;

    private GiftData? gift;
    private string page = "";

    /// <summary>Doubles the gift for an advert.</summary>
    public SceneObject _ADBtn = null!;
    public SceneObject _NoThanks = null!;

    /// <param name="action">What follows once everything has landed.</param>
    /// <param name="AD">Where an advert doubles the gift; empty for none.</param>
    public void Init(int id, Action? action, string AD)
    {
        if (Find(id, action) is { } found) Init(found, action, AD);
    }

    public void Init(GiftData giftData, Action? action, string AD)
    {
        if (Check(giftData, $"gift {giftData.ID}", action) is null) return;
        Begin(action);
        Show(giftData, AD);
    }

    /// <summary>For a gift that the player has just read about: it flies without a touch.</summary>
    public void GoOn() => new Sequence(_CloseText).Interval(SeenTime).Call(Continue);

    protected void Show(GiftData giftData, string AD)
    {
        (gift, page) = (giftData, AD);
        Say("UI_BuyProps");
        _ADBtn.SetActive(false);
        _NoThanks.SetActive(false);
        RigisterButtonObjectEvent(_ADBtn, _ => Watch());
        RigisterButtonObjectEvent(_NoThanks, _ => Continue());
        ShowCells(giftData, from: null, DisplayCompleted);
    }

    private void DisplayCompleted()
    {
        if (page.Length == 0 || !ServiceMgr.Get<AdvertisingServices>().HasVideo(page))
        {
            ShowHint();
            return;
        }
        Tracker.This.TrackAdShowButton(page);
        _ADBtn.SetActive(true);
        _ADBtn.LocalScale = new(0.5f, 0.5f, 1);
        new Sequence(_ADBtn).Append(_ADBtn.ScaleTo(1, 0.25f).Ease(Ease.OutBack)).Interval(0.1f).Call(() => _NoThanks.SetActive(true));
    }

    private void Watch()
    {
        Say("UI_Btn");
        Tracker.This.TrackAdClickButton(page);
        ServiceMgr.Get<AdvertisingServices>().ShowVideo(page, _ =>
        {
            ServiceMgr.Get<GiftConfigureData>().ReceiveGift(gift!, GetType().Name, sendMessage: false);
            ShowDouble();
            _ADBtn.KillTweens();
            _ADBtn.SetActive(false);
            _NoThanks.SetActive(false);
            ShowHint();
        });
    }
}
