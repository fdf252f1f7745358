using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A day of the daily bonus: a wrapped gift, or what was in it.</summary>
public sealed class DailyBonusItem : BaseItem
{
    private const float GrowTime = 0.2f;

    /// <summary>Its number, on each of its grounds.</summary>
    public Text[] _Day = [];
    public SceneObject _Unopened = null!;
    public DailyBonusRewardItem[] _ItemImage = [];

    /// <summary>Its size while it opens.</summary>
    public float grown = 1;

    private Animator Animation => Get<Animator>()!;

    /// <param name="day">From 1.</param>
    /// <param name="id">The gift.</param>
    public void Init(int day, int id)
    {
        foreach (var text in _Day) text.Content = string.Format(LanguageMgr.GetInstance().GetLanguageStr(1112), day);
        var items = ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(id)?.Content.Values.ToArray() ?? [];
        for (int i = 0; i < _ItemImage.Length; i++)
        {
            var place = _ItemImage[i];
            place.Object.SetActive(i < items.Length);
            if (i >= items.Length) continue;
            place._ItemImg.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(items[i].Reward);
            Unit.ShopItemUnit(place._Num, items[i].typeID, items[i].num);
        }
    }

    /// <param name="pd">Whether it is still wrapped.</param>
    public void SetShow(bool pd)
    {
        Object.KillTweens();
        Object.LocalScale = Vector3.One;
        _Unopened.SetActive(pd);
        foreach (var place in _ItemImage) place._Hook.SetActive(!pd);
        // Boxes that shake together look like one machine.
        Animation.Play(pd ? "an_qiandaoWait" : "an_qiandaoOpen", pd ? Scene.Random.Unit() : 0);
    }

    public void Arrive(float delay)
    {
        Object.LocalScale = new Vector3(0, 0, 1);
        new Sequence(Object).Interval(delay).Append(Object.ScaleTo(1, 0.24f).Ease(Ease.OutBack));
    }

    /// <summary>The box shakes and bursts open.</summary>
    public void OpenAnimation(Action opened)
    {
        Object.SetAsLastSibling(); // it grows over its neighbours
        Animation.Play("an_qiandao");
        new Sequence(Object).Append(Object.ScaleTo(grown, GrowTime).Ease(Ease.OutBack)).Interval(Animation.StateLength - GrowTime).Call(opened);
    }
}
