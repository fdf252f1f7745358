/*
 * Turns a table of folders and template names into resource paths, and serves two callers from it.
 * Register gives the object pool each name with its path, so that pooled copies can be asked for
 * by name. Preload gives the resource manager only the paths of a chosen few. Both start from
 * Paths, which flattens the table.
 */
using UIFramework;

namespace MatchGame;

/// <summary>The templates of which forms keep copies in pools, and those that are read while the loading form shows.</summary>
internal static class PooledTemplates
{
    /// <summary>
    /// A name may stand under one folder only: the names become dictionary keys in Early, and a
    /// second entry with the same name would throw there.
    /// </summary>
    private static readonly (string Folder, string[] Names)[] templates =
    [
        ("UITemplates/UIMap", [.. ProConst.LEVEL_MAP_ITEM]),
        ("UITemplates/UIMain/ShopItem", [ProConst.SHOP_BIG_ITEM, ProConst.SHOP_SMALL_ITEM]),
        ("UITemplates/Item", [ProConst.Fly_Coin, ProConst.Prompt_Text, ProConst.SOUND]),
        ("UITemplates/UIPopUps/Turntable", [ProConst.PreviewRewardItem, ProConst.PassCheckPreviewItem, ProConst.PassCheckRewardItem]),
        ("UITemplates/UIPopUps/BeginnerPack", [ProConst.BeginnerPackItem]),
        ("UITemplates/UIPopUps/EndlessTreasure",
            [ProConst.EndlessTreasureItemA1, ProConst.EndlessTreasureItemB1, ProConst.EndlessTreasureItemB2, ProConst.EndlessTreasureRewardItem, ProConst.EndlessTreasureRewardBox]),
        ("UITemplates/UIMain/LeaderboardItem", [ProConst.LeaderboardItem, ProConst.LeaderboardTeamItem]),
        ("UITemplates/UIPopUps/CollectActivity", [ProConst.CollectRewardItem]),
        ("UITemplates/UIReward", [ProConst.COIN_ROTATE_IMAGE, ProConst.COIN_ROTATE_IMAGE_SHADOW, ProConst.ITEM_SHOW]),
        ("UITemplates/UIPopUps/PassCheck", [ProConst.PASS_CHECK_TITLE, ProConst.PASS_CHECK_BOX, ProConst.PASS_CHECK_BOUNS_BANK, ProConst.SHOP_PASS_CHECK_ITEM]),
        ("UITemplates/UIPopUps/IndividualCompetition", [ProConst.IndividualCompetitionItem]),
    ];

    /// <summary>What the first minutes need.</summary>
    private static readonly string[] early =
    [
        .. ProConst.LEVEL_MAP_ITEM, ProConst.SHOP_BIG_ITEM, ProConst.SHOP_SMALL_ITEM,
        ProConst.Fly_Coin, ProConst.Prompt_Text, ProConst.SHOP_PASS_CHECK_ITEM, ProConst.SOUND,
    ];

    /// <summary>The paths of those.</summary>
    public static IEnumerable<string> Early
    {
        get
        {
            // The dictionary is built anew on each read, but the lookups wait until the result is
            // enumerated. A name in the early list without an entry in the table therefore throws
            // KeyNotFoundException in the loop that reads it, not here.
            var paths = Paths().ToDictionary();
            return early.Select(name => paths[name]);
        }
    }

    public static void Register()
    {
        foreach (var (name, path) in Paths()) ObjectPoolMgr.GetInstance().Registered(name, path);
    }

    public static void Preload()
    {
        foreach (string path in Early) ResourcesMgr.GetInstance().Preloading(path);
    }

    /// <summary>
    /// Joins folder and name with a slash, so a name "X" under "UITemplates/Item" gives ("X",
    /// "UITemplates/Item/X").
    /// </summary>
    private static IEnumerable<(string Name, string Path)> Paths() =>
        templates.SelectMany(static folder => folder.Names.Select(name => (name, $"{folder.Folder}/{name}")));
}
