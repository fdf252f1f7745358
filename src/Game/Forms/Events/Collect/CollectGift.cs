using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>How the collection shows a stage's gift: a single thing as it is, several as a chest.</summary>
internal static class CollectGift
{
    /// <returns>Whether it is a single thing.</returns>
    public static bool Show(int gift, CollectRewardItem prop, SceneObject chest)
    {
        var items = ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(gift)?.Content.Values.ToArray() ?? [];
        bool single = items.Length == 1;
        if (single) Show(items[0], prop);
        prop.Object.SetActive(single);
        chest.SetActive(items.Length > 1);
        return single;
    }

    private static void Show(GiftItemType item, CollectRewardItem cell)
    {
        cell.image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(item.Path);
        Unit.CollegeItemUnit(cell.text, cell.limitless, cell.limitlessText, item.typeID, item.num);
    }
}
