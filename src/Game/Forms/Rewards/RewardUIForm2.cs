using Engine;
using MatchGame;
using UIFramework;

/// <summary>Shows a gift that the player has got, and lets it fly to the counters.</summary>
public class RewardUIForm2 : RewardForm
{
    /// <summary>Seconds from the first stir of a box's lid until the first thing has left it, and in which the box then makes room.</summary>
    private const float Emptied = 0.5f, LeavingTime = 0.4f;

    private GiftData? gift;
    private string page = "";
    private bool offersDouble;
    private double offered;

    /// <summary>Doubles the gift for an advert.</summary>
    public SceneObject _ADBtn = null!;
    public SceneObject _NoThanks = null!;

    /// <summary>A prize comes out of it: it wears the colours of all boxes.</summary>
    public Skeleton? _Present;

    /// <summary>What a present hides until it is open.</summary>
    public SceneObject[] _Greeting = [];

    /// <summary>From the beginning: a touch meant for the window before must not decline what this one is about to offer.</summary>
    protected override bool Asks => offersDouble;

    /// <param name="action">What follows once everything has landed.</param>
    /// <param name="AD">Where an advert doubles the gift; empty for none.</param>
    /// <param name="box">The closed box that the player knows the gift by. It opens first.</param>
    public void Init(int id, Action? action, string AD, Sprite? box = null)
    {
        if (Find(id, action) is { } found) Init(found, action, AD, box);
    }

    public void Init(GiftData giftData, Action? action, string AD, Sprite? box = null)
    {
        if (Check(giftData, $"gift {giftData.ID}", action) is null) return;
        Begin(action);
        _ADBtn.SetActive(false);
        _NoThanks.SetActive(false);
        Greet(false);
        TestCard.WhenGone(() =>
        {
            if (box is not null && _Present is not null)
            {
                Unwrap(_Present, box, giftData, AD);
                return;
            }
            Greet(true);
            Show(giftData, AD);
        });
    }

    protected void Show(GiftData giftData, string AD, SceneObject? from = null)
    {
        (gift, page, offersDouble) = (giftData, AD, AD.Length > 0 && ServiceMgr.Get<AdvertisingServices>().HasVideo(AD));
        Say("UI_BuyProps");
        RigisterButtonObjectEvent(_ADBtn, _ => Watch());
        RigisterButtonObjectEvent(_NoThanks, _ => Continue());
        ShowCells(giftData, from, () =>
        {
            if (from is null) DisplayCompleted();
            else new Sequence(_CloseText).Interval(LeavingTime).Call(DisplayCompleted); // where the box stood
        });
    }

    private void Greet(bool shown)
    {
        foreach (var part in _Greeting) part.SetActive(shown);
    }

    private void Unwrap(Skeleton present, Sprite box, GiftData giftData, string AD)
    {
        present.Skin = box.Name[(box.Name.LastIndexOf('/') + 1)..];
        present.Initialize();
        OpenBox(present, () =>
        {
            Greet(true);
            Show(giftData, AD, present.Object);
            present.Queue(0, "leave", loop: false, Emptied + OutOfBox * giftData.Content.Count);
        });
    }

    private void DisplayCompleted()
    {
        if (!offersDouble)
        {
            ShowHint();
            return;
        }
        Tracker.This.TrackAdShowButton(page);
        _ADBtn.SetActive(true);
        offered = Scene.Clock.Elapsed;
        _ADBtn.LocalScale = new(0.5f, 0.5f, 1);
        new Sequence(_ADBtn).Append(_ADBtn.ScaleTo(1, 0.25f).Ease(Ease.OutBack)).Interval(Attention).Call(() => _NoThanks.SetActive(true));
    }

    private void Watch()
    {
        if (Scene.Clock.Elapsed - offered < Pointers.DoubleClick) return; // the button may have come up under the finger
        Say("UI_Btn");
        ServiceMgr.Get<AdvertisingServices>().ShowVideo(page, _ =>
        {
            ServiceMgr.Get<GiftConfigureData>().ReceiveGift(gift!, GetType().Name, sendMessage: false);
            offersDouble = false;
            ShowDouble();
            _ADBtn.KillTweens();
            _ADBtn.SetActive(false);
            _NoThanks.SetActive(false);
            ShowHint();
        });
        Tracker.This.TrackAdClickButton(page);
    }
}
