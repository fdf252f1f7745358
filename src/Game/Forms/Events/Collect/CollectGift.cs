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
        if (single) prop.Init(items[0].Path, items[0].num, items[0].typeID);
        prop.Object.SetActive(single);
        chest.SetActive(items.Length > 1);
        return single;
    }
}
