using Engine;
using MatchGame;
using UIFramework;

/// <summary>A chest falls down, opens, and shows a gift that the player has got.</summary>
public sealed class RewardChestUIForm2 : RewardForm
{
    private GiftData? gift;
    private string page = "";

    public Skeleton _GiftboxAnimation = null!;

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
        if (ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(id) is not { Content.Count: > 0 } found)
        {
            Log.Error($"There is no gift {id}.");
            CloseUIForm();
            action?.Invoke();
            return;
        }
        Say("chest_jump");
        Say("chest_open", opening);
        Giftbox(found, ad, action);
    }

    public void Giftbox(GiftData giftData, string ad, Action? action)
    {
        Begin(action);
        (gift, page) = (giftData, ad);
        _ADBtn.SetActive(false);
        _bg.SetActive(false);
        _GiftboxAnimation.Set(0, "effect_ui_starreward_down", false);
        _GiftboxAnimation.Queue(0, "effect_ui_starreward_open", false);
        _GiftboxAnimation.Object.KillTweens();
        new Sequence(_GiftboxAnimation.Object).Interval(opening).Call(() =>
        {
            _bg.SetActive(true);
            ShowCells(giftData, _GiftboxAnimation.Object, DisplayCompleted);
        });
    }

    private void DisplayCompleted()
    {
        ShowHint();
        if (page.Length == 0 || !ServiceMgr.Get<AdvertisingServices>().HasVideo(page)) return;
        Tracker.This.TrackAdShowButton(page);
        _ADBtn.SetActive(true);
        RigisterButtonObjectEvent(_ADBtn, _ =>
        {
            Say("UI_Btn");
            Tracker.This.TrackAdClickButton(page);
            ServiceMgr.Get<AdvertisingServices>().ShowVideo(page, _ =>
            {
                ServiceMgr.Get<GiftConfigureData>().ReceiveGift(gift!, nameof(RewardChestUIForm2), sendMessage: false);
                ShowDouble();
                _ADBtn.SetActive(false);
            });
        });
    }
}
