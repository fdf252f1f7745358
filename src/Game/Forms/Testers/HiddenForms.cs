/*
 * Lists ways to bring up forms that normal play does not show, each with just enough made-up input
 * to run. GMUIForm reads All once when it is created, makes a button per entry, and closes itself
 * before it calls the entry's action. Simple entries show a form and start it in one expression;
 * those that need cells, rankings or saved data prepared have a method below. Gifts are looked up
 * by number in the gift configuration, so the shown contents follow that table.
 */
using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What no player reaches: switched off, or replaced by something later. The testers' panel has a button for each entry.</summary>
internal static class HiddenForms
{
    /// <summary>
    /// The first three are keys into the gift configuration and must exist there, as Things does
    /// not check for a missing entry. ContinuePack is handed to the resurrection service, and Teams
    /// is the number of rows in the made-up ranking.
    /// </summary>
    private const int SmallGift = 501, LargeGift = 524, Hammer = 411, ContinuePack = 21, Teams = 30;

    /// <summary>
    /// The actions run on a click, not when the list is built, so the scene and the services are
    /// looked up afresh each time. Entries that take the first match from the scene need that
    /// object to be there already, since they do not go through Show.
    /// </summary>
    public static readonly (string Name, Action Open)[] All =
    [
        ("Mystery box", static () => Show<MysteryBoxUIForm>().Init()),
        ("Mystery box flies", static () => Scene.Current.Root.GetAll<MysteryBoxEntrance>()[0].MoveBtn()),
        ("Level chest", OpenLevelChest),
        ("Earlier gift", static () => Show<RewardUIForm>().Init(LargeGift, null, ProConst.AD_PAGE_LOGINDOUBLE)),
        ("Gift in a box", static () => Show<RewardUIForm>().Giftbox(SmallGift, null)),
        ("Gift in colours", static () => Show<RewardUIForm>().Lihe(SmallGift, "red", null)),
        ("Earlier chest", static () => Show<RewardChestUIForm>().Giftbox(LargeGift, ProConst.AD_PAGE_STARREWARDS, null)),
        ("Earlier star chest", static () => Show<RewardChestUIForm>().Starbox(SmallGift, ProConst.AD_PAGE_STARREWARDS, null)),
        ("Earlier parcel", static () => Show<RewardOptimizationUIForm>().Giftbox(LargeGift, null)),
        ("Open parcel", static () => Show<RewardOptimizationUIForm>().Init(SmallGift, null)),
        ("Earlier flight", static () => Show<DailyBonusRewardAnimationUIForm>().Init(Things(LargeGift), null)),
        ("Coins, then lives", static () => Show<RewardAnimationUIForm>().InitCion(Things(LargeGift), null)),
        ("Lives fly", static () => Show<RewardAnimationUIForm>().InitLife(Things(LargeGift), null)),
        ("Copies fly", FlyCopies),
        ("Single stage gift", ShowStageGift),
        ("Streak: out of moves", static () => Show<ThirdOrderFillUIForm>().Init()),
        ("Streak: leave?", static () => Show<ThirdOrderQuitUIForm>().Init(TemporaryData.Current.InLevel)),
        ("Continue pack", SellContinuePack),
        ("Friends' ranking", static () => Scene.Current.Root.GetAll<LeaderboardUIForm>()[0].Init(CategoryEnum.friend_fb, LocalOrGlobalEnum.Global, restoreLocation: true)),
        ("Teams' ranking", RankTeams),
        ("Team", static () => Show<EnterTeamUIForm>()),
    ];

    /// <summary>
    /// Turns a missing form into an exception that names its type, instead of a null reference in
    /// the chained call.
    /// </summary>
    private static T Show<T>() where T : BaseUIForm => UIMgr.GetInstance().ShowUIForms<T>() ?? throw new InvalidOperationException($"There is no form '{typeof(T).Name}'.");

    private static List<GiftItemType> Things(int gift) => [.. ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(gift)!.Content.Values];

    private static void FlyCopies()
    {
        var (form, things) = (Show<RewardAnimationUIForm>(), Things(LargeGift));
        // Cells stand 150 apart and the second is in the centre: three things land at x = -150, 0
        // and 150, and a fourth at 300.
        var cells = things.Select((thing, i) => ObjectPoolMgr.GetInstance().TakeTemplate(ProConst.PassCheckRewardItem, form.Object, new Vector3(150 * (i - 1), 0, 0))!).ToArray();
        foreach (var (cell, thing) in cells.Zip(things))
        {
            var shown = cell.Get<ItemData>()!;
            shown.image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(thing.Path);
            Unit.ShopItemUnit(shown.text, thing.typeID, thing.num);
        }
        // The cells must be filled by now, and the kinds are passed in the same order as the
        // cells.
        form.Init(cells, [.. things.Select(static thing => thing.typeID)], null);
        // The cells go back under the name they were taken by, as soon as Init returns.
        foreach (var cell in cells) ObjectPoolMgr.GetInstance().SaveTemplate(ProConst.PassCheckRewardItem, cell);
    }

    private static void ShowStageGift()
    {
        var form = Show<CollectRewardUIForm>();
        // Only the first thing of the gift is shown, so the gift must have at least one.
        var cell = ItemShow.Take(form.Object, default, Things(Hammer)[0])!;
        form.Init(cell.Object, [new Vector3(280, 500, 0), new Vector3(200, 150, 0), default], Hammer, null);
        cell.PutAway();
    }

    /// <summary>The player's stands in their midst.</summary>
    private static void RankTeams()
    {
        var board = ServiceMgr.Get<LeaderboardServices>();
        // Emptied first, so that repeated clicks do not pile up rows.
        board.LeaderboardDatas.Clear();
        for (int i = 0; i < Teams; i++)
        {
            // With 30 teams the player's own takes index 15, if there is one; otherwise that row
            // is made up like the rest.
            var team = i == Teams / 2 && board.Self is { } own ? own : new LeaderboardData();
            (team.name, team.logo, team.curMemberCount, team.maxMemberCount, team.score) = ($"Team {i + 1}", $"Item{i % 8 + 1}", 50 - i, 50, 1000 - 10 * i);
            board.LeaderboardDatas.Add(team);
        }
        Scene.Current.Root.GetAll<LeaderboardUIForm>()[0].Team();
    }

    /// <summary>From here on it is on offer wherever a level is lost, until the next start; a running level is lost at once.</summary>
    private static void SellContinuePack()
    {
        // The offer begins before the level is lost, so that it is already running when the loss
        // is handled.
        ServiceMgr.Get<ResurrectionActivityServices>().Begin(ContinuePack);
        if (TemporaryData.Current.IsInLevel) ServiceMgr.Get<EliminateServices>().GameLosed([], []);
    }

    /// <summary>Nothing fills it, so it is full here.</summary>
    private static void OpenLevelChest()
    {
        var chest = ServiceMgr.Get<LevelChestServices>();
        // Overwrites the stored count with the maximum before Init and ReceiveReward run, so
        // whatever was saved there is gone afterwards.
        DataMgr.SaveObjectData(ProConst.LEVEL_CHEST_SERVIVES_DATA, new ChestData { num = chest.MaxLevel });
        chest.Init();
        chest.ReceiveReward();
    }
}
