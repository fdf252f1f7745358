using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Shows the gifts of several stages of the collection as one, and lets it fly to the counters. The player has them already.</summary>
public sealed class CollectRewardUIForm : RewardForm
{
    private const float WayTime = 0.45f, Size = 2;

    /// <param name="from">What the gifts come out of.</param>
    /// <param name="gifts">Their numbers.</param>
    /// <param name="action">What follows once everything has landed.</param>
    public void Init(SceneObject from, IEnumerable<int> gifts, Action? action)
    {
        var merged = Merge(gifts);
        if (merged.Content.Count == 0)
        {
            CloseUIForm();
            action?.Invoke();
            return;
        }
        Begin(action);
        Say("UI_BuyProps");
        ShowCells(merged, from, ShowHint);
    }

    /// <summary>For a single gift: a copy of what shows it flies in, and waits for the tap.</summary>
    /// <param name="obj">Hidden from now on.</param>
    /// <param name="points">The way, seen from where gifts stand.</param>
    /// <param name="action">What follows once everything has landed.</param>
    public void Init(SceneObject obj, IReadOnlyList<Vector3> points, int gift, Action? action)
    {
        if (Find(gift, action) is not { } found) return;
        Begin(action);
        Say("UI_BuyProps");
        var copy = obj.Copy(_RewardList[0].Parent);
        copy.GetOrAdd<CanvasGroup>().CatchesPointer = false; // the tap is for the form
        obj.SetActive(false);
        (copy.LocalPosition, copy.LocalScale) = (points[0], new Vector3(0.5f, 0.5f, 1));
        copy.MoveAlong([.. points.Skip(1)], WayTime, local: true);
        copy.ScaleTo(Size, WayTime).Ease(Ease.OutBack);
        ShowWhole(found, copy, WayTime);
    }

    /// <summary>Each thing once, in the order in which it first comes. The gifts themselves belong to everybody and stay as they are.</summary>
    private static GiftData Merge(IEnumerable<int> gifts)
    {
        var content = new OrderedDictionary<int, GiftItemType>();
        foreach (var (item, thing) in gifts.SelectMany(static gift => ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(gift)?.Content ?? new Dictionary<int, GiftItemType>()))
            content[item] = content.TryGetValue(item, out var known) ? known with { num = known.num + thing.num } : thing;
        return new GiftData(0, content, "", 0, "");
    }
}
