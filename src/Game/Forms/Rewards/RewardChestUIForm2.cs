using Engine;
using MatchGame;
using UIFramework;

/// <summary>A chest falls down, opens, and shows a gift that the player has got.</summary>
public class RewardChestUIForm2 : RewardForm
{
    private GiftData? gift;
    private string page = "";

    /// <summary>The advert is still to come, or has only just come into sight.</summary>
    private bool isOffering;

    public Skeleton _GiftboxAnimation = null!;

    /// <summary>The chest that has filled with stars on the map.</summary>
    public Skeleton _StarboxAnimation = null!;

    /// <summary>Shines behind the open chest.</summary>
    public SceneObject _bg = null!;

    /// <summary>Doubles the gift for an advert.</summary>
    public SceneObject _ADBtn = null!;

    protected override bool Asks => isOffering;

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

    protected void Open(Skeleton chest, GiftData giftData, string ad, Action? action)
    {
        Begin(action);
        (gift, page, isOffering) = (giftData, ad, ad.Length > 0 && ServiceMgr.Get<AdvertisingServices>().HasVideo(ad));
        _ADBtn.SetActive(false);
        _bg.SetActive(false);
        OpenBox(chest, () =>
        {
            _bg.SetActive(true);
            ShowCells(giftData, chest.Object, DisplayCompleted);
        });
    }

    private void DisplayCompleted()
    {
        if (!isOffering)
        {
            ShowHint();
            return;
        }
        Tracker.This.TrackAdShowButton(page);
        _ADBtn.SetActive(true);
        new Sequence(_ADBtn).Interval(Attention).Call(EndOffer);
        OnClick(_ADBtn, () =>
        {
            Tracker.This.TrackAdClickButton(page);
            ServiceMgr.Get<AdvertisingServices>().ShowVideo(page, _ =>
            {
                ServiceMgr.Get<GiftConfigureData>().ReceiveGift(gift!, GetType().Name, sendMessage: false);
                ShowDouble();
                _ADBtn.KillTweens();
                _ADBtn.SetActive(false);
                EndOffer();
            });
        });
    }

    /// <summary>From now on a touch anywhere declines it.</summary>
    private void EndOffer()
    {
        isOffering = false;
        ShowHint();
    }
}
