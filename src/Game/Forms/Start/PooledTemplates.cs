using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The templates of which forms keep copies in pools, and those that are read while the loading form shows.</summary>
internal static class PooledTemplates
{
    private static readonly (string Folder, string[] Names)[] templates =
    [
        ("UITemplates/UIMap", [.. ProConst.LEVEL_MAP_ITEM]),
        ("UITemplates/UIMain/ShopItem", [ProConst.SHOP_BIG_ITEM, ProConst.SHOP_BIG_ITEM1, ProConst.SHOP_BIG_ITEM2, ProConst.SHOP_SMALL_ITEM]),
        ("UITemplates/UIReward", [ProConst.Reward_Item]),
        ("UITemplates/Item", [ProConst.Fly_Coin, ProConst.Prompt_Text, ProConst.SOUND]),
        ("UITemplates/UIPopUps/Turntable", [ProConst.PreviewRewardItem, ProConst.PassCheckPreviewItem]),
        ("UITemplates/UIPopUps/BeginnerPack", [ProConst.BeginnerPackItem]),
        ("UITemplates/UIPopUps/EndlessTreasure",
            [ProConst.EndlessTreasureItemA1, ProConst.EndlessTreasureItemA2, ProConst.EndlessTreasureItemB1, ProConst.EndlessTreasureItemB2, ProConst.EndlessTreasureRewardItem, ProConst.EndlessTreasureRewardBox]),
        ("UITemplates/UIMain/LeaderboardItem", [ProConst.LeaderboardItem]),
        ("UITemplates/UIPopUps/CollectActivity", [ProConst.CollectRewardItem]),
        ("UITemplates/UIPopUps/Turntable", [ProConst.PassCheckRewardItem]),
        ("UITemplates/UIReward", [ProConst.COIN_ROTATE_IMAGE, ProConst.COIN_ROTATE_IMAGE_SHADOW]),
        ("UITemplates/UIPopUps/PassCheck", [ProConst.PASS_CHECK_TITLE, ProConst.PASS_CHECK_BOX, ProConst.PASS_CHECK_BOUNS_BANK]),
        ("UITemplates/UIPopUps/IndividualCompetition", [ProConst.IndividualCompetitionItem]),
        ("UITemplates/UIReward", [ProConst.ITEM_SHOW]),
        ("UITemplates/UIPopUps/PassCheck", [ProConst.SHOP_PASS_CHECK_ITEM]),
    ];

    /// <summary>What the first minutes need.</summary>
    private static readonly string[] early =
    [
        .. ProConst.LEVEL_MAP_ITEM, ProConst.SHOP_BIG_ITEM1, ProConst.SHOP_BIG_ITEM2, ProConst.SHOP_BIG_ITEM, ProConst.SHOP_SMALL_ITEM,
        ProConst.Reward_Item, ProConst.Fly_Coin, ProConst.Prompt_Text, ProConst.SHOP_PASS_CHECK_ITEM, ProConst.SOUND,
    ];

    public static void Register()
    {
        foreach (var (name, path) in Paths()) ObjectPoolMgr.GetInstance().Registered(name, path);
    }

    public static void Preload()
    {
        var paths = Paths().ToDictionary();
        foreach (string name in early)
            if (Scene.Current.Assets.Has<SceneObject>(paths[name])) ResourcesMgr.GetInstance().Preloading(paths[name]);
    }

    private static IEnumerable<(string Name, string Path)> Paths() =>
        templates.SelectMany(static folder => folder.Names.Select(name => (name, $"{folder.Folder}/{name}")));
}
