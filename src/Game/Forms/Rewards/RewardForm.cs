using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Base of the forms that show a gift which the player has got already, and then let it fly to the counters.</summary>
public abstract class RewardForm : BaseUIForm
{
    private const float BeforeDouble = 0.5f, DoubleTime = 0.5f;

    /// <summary>Until the doubled numbers stand. The touch that ended the advert may be the first half of a double click.</summary>
    private const float DoubleSeen = 1.4f;

    /// <summary>Seconds that the player has at least to see what there is.</summary>
    private const float Glance = 0.5f;

    /// <summary>Seconds between two things that come out of a box, and how high its opening lies above its middle.</summary>
    protected const float OutOfBox = 0.15f, Brim = 60;

    /// <summary>Seconds in which nobody can decline the doubling: whoever still taps through the window before has to see it first.</summary>
    protected const float Attention = 0.9f;

    private const string DoubleSparks = "UITemplates/UIReward/DoubleSparks";

    /// <summary>The gift as it is shown. The one that was given stays as it is: everybody shares it.</summary>
    private readonly List<RewardAnimationData> _RewardAnimationDataLise = [];
    private HandOver? next;
    private Skeleton? box;
    private bool flies;
    private double legible;

    /// <summary>Where the cells stand, by the number of things.</summary>
    public SceneObject[] _RewardList = [];

    /// <summary>Catches the tap that lets everything fly.</summary>
    public SceneObject _BG = null!;
    public SceneObject _CloseText = null!;

    /// <summary>Seconds between two cells that appear.</summary>
    public float _WaitingAppears = 0.08f;

    /// <summary>Seconds in which a cell appears.</summary>
    public float _AppearTime = 0.22f;

    /// <summary>Seconds until the lid of a box is up.</summary>
    public float opening = 0.8f;

    /// <summary>A flash and confetti where a box opens.</summary>
    public SceneObject? _Burst;

    /// <summary>Boosters fly first, then coins, then lives; otherwise all together.</summary>
    public bool inTurn;

    public override void Hiding()
    {
        base.Hiding();
        PutAway();
        // Closed by somebody else: what follows must not wait for ever.
        if (!flies) next?.Run();
    }

    public override void OnClose() => Continue();

    /// <summary>As long as the player has a choice, a touch anywhere is no answer.</summary>
    protected virtual bool Asks => false;

    protected static void Say(string sound, float delay = 0) => SoundMgr.GetInstance().PlayAudioEffect(sound, delay);

    /// <summary>A gift that has something to show. Without one the form closes, and <paramref name="action"/> follows.</summary>
    protected GiftData? Find(int id, Action? action) => Check(ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(id), $"gift {id}", action);

    protected GiftData? Check(GiftData? gift, string what, Action? action)
    {
        if (gift is { Content.Count: > 0 }) return gift;
        Log.Error($"There is nothing in {what}.");
        CloseUIForm();
        action?.Invoke();
        return null;
    }

    /// <param name="action">What follows once everything has landed.</param>
    protected void Begin(Action? action)
    {
        PutAway();
        next?.Run(); // of a gift that this one takes the place of
        (next, flies) = (action is null ? null : new HandOver(action), false);
        _CloseText.SetActive(false);
        RigisterButtonObjectEvent(_BG, _ =>
        {
            if (!Asks) Continue();
        });
    }

    /// <summary>A box falls down and throws off its lid.</summary>
    /// <param name="opened">Called when the lid is up: now things can come out.</param>
    protected void OpenBox(Skeleton present, Action opened)
    {
        Say("chest_jump");
        Say("chest_open", opening);
        box = present;
        box.Object.SetActive(true);
        box.Set(0, "effect_ui_starreward_down", loop: false);
        box.Queue(0, "effect_ui_starreward_open", loop: false);
        new Sequence(box.Object).Interval(opening).Call(() =>
        {
            if (_Burst is not null)
            {
                _Burst.Position = Opening(present.Object);
                _Burst.SetActive(true);
            }
            opened();
        });
    }

    /// <param name="from">Where the things come out of; null when they appear at their places.</param>
    /// <param name="shown">Called when the last one is there.</param>
    protected void ShowCells(GiftData gift, SceneObject? from, Action shown)
    {
        var items = gift.Content.Values.ToArray();
        var places = items.Length == 0 ? [] : RewardLayout.Places(_RewardList, items.Length);
        float pace = from is null ? _WaitingAppears : OutOfBox;
        for (int i = 0; i < items.Length; i++)
        {
            var place = places[i];
            var order = place.Get<RewardItemData>();
            if (ItemShow.Take(place, default, items[i]) is not { } cell) continue;
            _RewardAnimationDataLise.Add(new RewardAnimationData(items[i], cell.Object, order?._FlyOutInSequence ?? i));
            Appear(cell.Object, from, pace * (order?._SequentialOrderOfOccurrence ?? i));
        }
        legible = Scene.Clock.Elapsed + Glance;
        new Sequence(_CloseText).Interval(pace * items.Length + _AppearTime).Call(shown);
    }

    /// <summary>One thing stands for the whole gift, and everything will fly from there.</summary>
    /// <param name="whole">Belongs to this form from now on.</param>
    /// <param name="seconds">Until it has come.</param>
    protected void ShowWhole(GiftData gift, SceneObject whole, float seconds)
    {
        foreach (var item in gift.Content.Values) _RewardAnimationDataLise.Add(new RewardAnimationData(item, whole, _RewardAnimationDataLise.Count));
        legible = Scene.Clock.Elapsed + seconds + Glance;
        new Sequence(_CloseText).Interval(seconds).Call(ShowHint);
    }

    /// <summary>Twice as much will fly. The player sees first how much it was, and then how it grows.</summary>
    protected void ShowDouble()
    {
        foreach (var entry in _RewardAnimationDataLise) entry.giftItemType = entry.giftItemType with { num = entry.giftItemType.num * 2 };
        TestCard.WhenGone(() =>
        {
            legible = Scene.Clock.Elapsed + DoubleSeen;
            foreach (var entry in _RewardAnimationDataLise)
                if (entry.itemShow?.Get<ItemShow>() is { } cell) Grow(cell, entry.giftItemType);
        });
    }

    private static void Grow(ItemShow cell, GiftItemType twice)
    {
        var item = cell.Object;
        new Sequence(item).Interval(BeforeDouble)
            .Append(item.ScaleTo(0.8f, 0.12f))
            .Call(() =>
            {
                Say("UI_BuyProps");
                FlightForm.Sparkle(DoubleSparks, item);
            })
            .Append(item.ScaleTo(1.3f, 0.16f).Ease(Ease.OutBack))
            .Append(Tween.Number(twice.num / 2, twice.num, DoubleTime, number => cell.Show(twice with { num = (int)number }), item))
            .Append(item.ScaleTo(1, 0.2f).Ease(Ease.OutBack));
    }

    protected void ShowHint()
    {
        _CloseText.SetActive(true);
        _CloseText.LocalScale = new Vector3(0.5f, 0.5f, 1);
        _CloseText.ScaleTo(1, 0.2f).Ease(Ease.OutBack);
    }

    /// <summary>After a glance at them: nobody has to wait for the end of the show.</summary>
    protected void Continue()
    {
        if (flies || _RewardAnimationDataLise.Count == 0 || Scene.Clock.Elapsed < legible) return;
        flies = true;
        Say("UI_Btn");
        Fly();
        CloseUIForm();
    }

    /// <summary>Whoever waits for this form waits for the flight.</summary>
    private void Fly()
    {
        var held = TakeOver();
        Action? landed = next is null ? null : next.Run;
        if (UIMgr.GetInstance().ShowUIForms<FlightForm>(inTurn ? nameof(RewardAnimationUIForm) : nameof(RewardAnimationUIForm2)) is not { } flight)
        {
            landed?.Invoke();
            held?.Run();
            return;
        }
        flight.Hold(held);
        if (flight is RewardAnimationUIForm earlier) earlier.InitPorp([.. _RewardAnimationDataLise.Select(entry => entry.giftItemType)], landed);
        else ((RewardAnimationUIForm2)flight).Init([.. _RewardAnimationDataLise], landed);
    }

    private void Appear(SceneObject cell, SceneObject? from, float delay)
    {
        cell.Get<CanvasGroup>()!.Alpha = 0;
        var place = cell.LocalPosition;
        if (from is null)
        {
            cell.LocalScale = new Vector3(0.3f, 0.3f, 1);
            new Sequence(cell).Interval(delay).Append(cell.FadeTo(1, 0.08f)).Join(cell.ScaleTo(1, _AppearTime).Ease(Ease.OutBack)).Call(() => Say("booster_appear"));
            return;
        }
        cell.Position = Opening(from);
        cell.LocalScale = new Vector3(0.2f, 0.2f, 1);
        new Sequence(cell).Interval(delay).Append(cell.FadeTo(1, 0.08f))
            .Join(cell.LocalMoveTo(place, _AppearTime * 1.6f).Ease(Ease.OutBack)).Join(cell.ScaleTo(1, _AppearTime * 1.6f).Ease(Ease.OutBack)).Call(() => Say("booster_appear"));
    }

    /// <summary>Above the middle of a box: its front hides what comes out there.</summary>
    private static Vector3 Opening(SceneObject box) => box.Position + new Vector3(0, Brim * Canvas.Unit, 0);

    private void PutAway()
    {
        _Burst?.SetActive(false);
        _CloseText.KillTweens();
        box?.Object.KillTweens();
        box?.Object.SetActive(false);
        box = null;
        foreach (var entry in _RewardAnimationDataLise)
        {
            if (entry.itemShow?.Get<ItemShow>() is { } cell) cell.PutAway();
            else entry.itemShow?.Destroy();
            if (!flies) GameData.GetInstance().Arrive(entry.giftItemType.typeID, entry.giftItemType.num); // nothing will land there
        }
        _RewardAnimationDataLise.Clear();
    }
}
