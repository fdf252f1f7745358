using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>How the player gets a present.</summary>
public sealed partial class EndlessTreasureItem
{
    private const float NextThing = 0.5f, GrowTime = 0.2f, RiseTime = 0.4f, FadeTime = 0.5f, Swollen = 1.3f;

    /// <summary>Seconds in which a present that has just come up costs nothing: whoever taps on for free ones must not land in a video or a purchase.</summary>
    private const float Notice = 0.7f;

    private readonly List<ItemData> _RawardNodes = [];
    private double leads = double.NegativeInfinity;

    /// <summary>What is still to fly from the present.</summary>
    private readonly List<Tween> flights = [];

    private void Tap()
    {
        if (_locked || IsTaken || row.Type != EndlessTreasureServices.Free && Scene.Clock.Elapsed - leads < Notice) return;
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        // What is paid for is the present as it stands now, even if the treasure ends or the form closes meanwhile.
        var end = Treasure.GetEndDateTime();
        var (from, present) = (chain, row);
        switch (row.Type)
        {
            case EndlessTreasureServices.Free:
                Take();
                break;
            case EndlessTreasureServices.Advert:
                Tracker.This.TrackAdClickButton(AdvertPage);
                ServiceMgr.Get<AdvertisingServices>().ShowVideo(ProConst.AD_PAGE_BOUNTYTREASURE, _ => CountAdvert());
                break;
            case EndlessTreasureServices.Purchase:
                ServiceMgr.Get<InAppPurchaseServices>().BuyProduct(gift.CommodityID, (_, _) => Take());
                break;
        }

        void CountAdvert()
        {
            Treasure.AddAD();
            if (Treasure.GetAD() >= present.ADNum) Take();
            else if (row == present) ShowLabel();
        }

        void Take()
        {
            Treasure.ReceiveRaward(from, end, present.Reward);
            TestCard.WhenGone(() => // the player sees it being taken
            {
                if (row == present && Object.ActiveInHierarchy) ShowTaken();
            });
        }
    }

    /// <summary>A touch brings the next present at once.</summary>
    private void ShowTaken()
    {
        IsTaken = true;
        bool told = false;
        OccludeUIForm.Show(nameof(EndlessTreasureItem), Tell);
        ShowOffer();
        _Btn.ScaleTo(0, 0.2f).Ease(Ease.InBack);
        if (_BoxNodes is not null && UIMgr.GetInstance().ShowUIForms<RewardBoxUIForm2>() is { } parcel)
        {
            // Too much to see while it flies by.
            ShowTick(true);
            parcel.Giftbox(row.Reward, nameof(EndlessTreasureItem), Tell);
            return;
        }
        SoundMgr.GetInstance().PlayAudioEffect("chest_open");
        int count = 0;
        foreach (var item in gift.Content.Values) Fly(item, count++, gift.Content.Count);
        ShowTick(true);
        new Sequence(Object).Interval(NextThing * (count - 1) + GrowTime + FadeTime).Call(Tell);

        void Tell()
        {
            if (told || !IsTaken) return;
            told = true;
            ClearFlight();
            SendMessage(ProConst.MESSAGE_ENDLESS_TREASURE_RECEIVE, chain);
        }
    }

    private void ShowTick(bool taken)
    {
        _Tick.KillTweens();
        _Tick.SetActive(taken);
        if (!taken) return;
        _Tick.LocalScale = new Vector3(0, 0, 1);
        _Tick.ScaleTo(1, 0.25f).Delay(0.15f).Ease(Ease.OutBack);
    }

    /// <summary>
    /// One after the other the things swell in their places on the present, and fly to where they are kept. What rises above is only their breath:
    /// it would hide the title. Out of a box the things themselves rise, and fly from there.
    /// </summary>
    private void Fly(GiftItemType item, int order, int count)
    {
        var place = new Vector3(count == 1 ? 0 : order % 2 == 0 ? -50 : 50, 100 - 50 * (order / 2), 0);
        if (TakeIcon(Object, place, item, item.Reward) is not { } icon) return;
        _RawardNodes.Add(icon);
        var rising = icon.Object;
        var lies = order < _Nodes.Count ? _Nodes[order] : null;
        if (RewardAnimationUIForm2.FlyOn(item, lies?.Object ?? rising, NextThing * order + GrowTime + (lies is null ? RiseTime : 0)) is { } flight) flights.Add(flight);
        rising.LocalScale = new Vector3(0, 0, 1);
        new Sequence(rising).Interval(NextThing * order)
            .Call(() =>
            {
                SoundMgr.GetInstance().PlayAudioEffect("booster_appear");
                lies?.image.Object.ScaleTo(Swollen, GrowTime).Ease(Ease.OutBack);
            })
            .Append(rising.ScaleTo(_Scale, GrowTime).Ease(lies is null ? Ease.OutBack : Ease.InCubic))
            .Append(rising.FadeTo(0, FadeTime).Ease(lies is null ? Ease.Step : Ease.OutCubic))
            .Join(rising.LocalMoveTo(place with { Y = place.Y + 100 }, RiseTime).Ease(lies is null ? Ease.OutQuad : Ease.InQuad))
            .Call(() =>
            {
                _RawardNodes.Remove(icon);
                PutIconAway(icon);
            });
    }

    private void ClearFlight()
    {
        foreach (var flight in flights) flight.Finish();
        flights.Clear();
        foreach (var icon in _RawardNodes) PutIconAway(icon);
        _RawardNodes.Clear();
    }
}
