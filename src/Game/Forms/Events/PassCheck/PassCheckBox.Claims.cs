using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A present is taken. What was in it rises out, and flies to where it is kept.</summary>
public sealed partial class PassCheckBox
{
    private const float NextItem = 0.5f, NextSound = 0.3f, AppearTime = 0.2f, RiseTime = 0.4f, FadeTime = 0.5f, Shown = 0.85f;

    private readonly List<SceneObject> rising = [];

    /// <summary>What is still to fly from there.</summary>
    private readonly List<Tween> flights = [];

    /// <summary>The one that the things come out of; null for a thing without a box.</summary>
    private PassCheckOpenedBox? box;

    private void Claimed(PassCheckEnum side)
    {
        PutAwayRising();
        using (DataMgr.Together())
        {
            ServiceMgr.Get<GiftConfigureData>().ReceiveGift(Row.reward[(int)side], nameof(PassCheckBox), sendMessage: false);
            Pass.Receive(Step, side);
        }
        RefreshData();
        var tick = ViewOf(side).m_Tick;
        tick.LocalScale = new Vector3(0.3f, 0.3f, 1);
        tick.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        var gift = GiftOf(side);
        if (gift.Content.Count > 1 && Object.GetInParents<PassCheckUIForm>() is { } form) box = form._OpenedBox;
        box?.Open(BoxOf(side));
        ReceiveRaward(gift, box?._Things ?? ViewOf(side).Object);
    }

    private void ReceiveRaward(GiftData gift, SceneObject source)
    {
        OccludeUIForm.Show(nameof(PassCheckBox), () =>
        {
            PutAwayRising();
            Scene.Pointers.PassOn(); // to the next present
        });
        var items = gift.Content.Values.ToArray();
        for (int i = 0; i < items.Length; i++)
        {
            SoundMgr.GetInstance().PlayAudioEffect("daily_calender_reward_2", i * NextSound);
            float x = items.Length == 1 ? 0 : i % 2 == 0 ? -50 : 50;
            if (ObjectPoolMgr.GetInstance().TakeTemplate(ProConst.PassCheckRewardItem, source, new Vector3(x, 100 - 50 * (i / 2), 0)) is not { } item) continue;
            if (box is null) item.SetParent(List.Object.Parent); // over the honey, under which the list ends
            rising.Add(item);
            var cell = item.Get<ItemData>()!;
            cell.image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(items[i].Reward);
            Unit.ShopItemUnit(cell.text, items[i].typeID, items[i].num);
            item.Get<CanvasGroup>()!.Alpha = 1;
            if (RewardAnimationUIForm2.FlyOn(items[i], item, i * NextItem + AppearTime + RiseTime) is { } flight) flights.Add(flight);
            item.LocalScale = new Vector3(0, 0, 1);
            new Sequence(item).Interval(i * NextItem).Append(item.ScaleTo(Shown, AppearTime).Ease(Ease.OutBack))
                .Append(item.LocalMoveYTo(item.LocalPosition.Y + 100, RiseTime)).Join(item.FadeTo(0, FadeTime).Ease(Ease.Step));
        }
        new Sequence(m_Free.Object).Interval((items.Length - 1) * NextItem + AppearTime + FadeTime).Call(PutAwayRising);
    }

    /// <summary>On a touch, too, and when the row leaves the list meanwhile: what rises belongs to the pool, and the screen must be free again.</summary>
    private void PutAwayRising()
    {
        m_Free.Object.KillTweens();
        if (rising.Count == 0) return;
        foreach (var flight in flights) flight.Finish();
        flights.Clear();
        foreach (var item in rising)
        {
            item.KillTweens();
            ObjectPoolMgr.GetInstance().SaveTemplate(ProConst.PassCheckRewardItem, item);
        }
        rising.Clear();
        box?.Close();
        box = null;
        OccludeUIForm.Close(nameof(PassCheckBox));
    }
}
