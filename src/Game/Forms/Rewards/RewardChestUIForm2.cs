using Engine;
using MatchGame;
using UIFramework;

/// <summary>A chest falls down, opens, and shows a gift that the player has got.</summary>
public class RewardChestUIForm2 : RewardForm
{
    private GiftData? gift;
    private string page = "";
    private Skeleton? chest;

    public Skeleton _GiftboxAnimation = null!;

    /// <summary>The chest that has filled with stars on the map.</summary>
    public Skeleton _StarboxAnimation = null!;

    /// <summary>Shines behind the open chest.</summary>
    public SceneObject _bg = null!;

    /// <summary>Doubles the gift for an advert.</summary>
    public SceneObject _ADBtn = null!;

    /// <summary>Seconds until the lid is up.</summary>
    public float opening = 0.8f;

    /// <param name="ad">Where an advert doubles the gift.</param>
    /// <param name="action">What follows once everything has landed.</param>
    public void Giftbox(int id, string ad, Action? action)
    {
        if (Find(id, action) is { } found) Open(ad == ProConst.AD_PAGE_STARREWARDS ? _StarboxAnimation : _GiftboxAnimation, found, ad, action);
    }

    public void Giftbox(GiftData giftData, string ad, Action? action)
    {
        if (Check(giftData, $"gift {giftData.ID}", action) is not null) Open(_GiftboxAnimation, giftData, ad, action);
    }

    protected void Open(Skeleton box, GiftData giftData, string ad, Action? action)
    {
        Begin(action);
        Say("chest_jump");
        Say("chest_open", opening);
        (gift, page) = (giftData, ad);
        _ADBtn.SetActive(false);
        _bg.SetActive(false);
        chest?.Object.SetActive(false);
        chest = box;
        box.Object.SetActive(true);
        box.Set(0, "effect_ui_starreward_down", false);
        box.Queue(0, "effect_ui_starreward_open", false);
        box.Object.KillTweens();
        new Sequence(box.Object).Interval(opening).Call(() =>
        {
            _bg.SetActive(true);
            ShowCells(giftData, box.Object, DisplayCompleted);
        });
    }

    private void DisplayCompleted()
    {
        ShowHint();
        if (page.Length == 0 || !ServiceMgr.Get<AdvertisingServices>().HasVideo(page)) return;
        Tracker.This.TrackAdShowButton(page);
        _ADBtn.SetActive(true);
        OnClick(_ADBtn, () =>
        {
            Tracker.This.TrackAdClickButton(page);
            ServiceMgr.Get<AdvertisingServices>().ShowVideo(page, _ =>
            {
                ServiceMgr.Get<GiftConfigureData>().ReceiveGift(gift!, GetType().Name, sendMessage: false);
                ShowDouble();
                _ADBtn.SetActive(false);
            });
        });
    }
}
