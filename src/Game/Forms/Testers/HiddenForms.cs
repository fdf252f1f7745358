using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What no player reaches: switched off, or replaced by something later. The testers' panel has a button for each entry.</summary>
internal static class HiddenForms
{
    private const int SmallGift = 501, LargeGift = 524, ContinuePack = 21;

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
        ("Earlier flight", static () => Show<DailyBonusRewardAnimationUIForm>().Init([.. ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(LargeGift)!.Content.Values], null)),
        ("Streak: out of moves", static () => Show<ThirdOrderFillUIForm>().Init()),
        ("Streak: leave?", static () => Show<ThirdOrderQuitUIForm>().Init(TemporaryData.Current.InLevel)),
        ("Continue pack", SellContinuePack),
        ("Friends' ranking", static () => Scene.Current.Root.GetAll<LeaderboardUIForm>()[0].Init(CategoryEnum.friend_fb, LocalOrGlobalEnum.Global, restoreLocation: true)),
    ];

    private static T Show<T>() where T : BaseUIForm => UIMgr.GetInstance().ShowUIForms<T>() ?? throw new InvalidOperationException($"There is no form '{typeof(T).Name}'.");

    /// <summary>From here on it is on offer wherever a level is lost, until the next start; a running level is lost at once.</summary>
    private static void SellContinuePack()
    {
        ServiceMgr.Get<ResurrectionActivityServices>().Begin(ContinuePack);
        if (TemporaryData.Current.IsInLevel) ServiceMgr.Get<EliminateServices>().GameLosed([], []);
    }

    /// <summary>Nothing fills it, so it is full here.</summary>
    private static void OpenLevelChest()
    {
        var chest = ServiceMgr.Get<LevelChestServices>();
        DataMgr.SaveObjectData(ProConst.LEVEL_CHEST_SERVIVES_DATA, new ChestData { num = chest.MaxLevel });
        chest.Init();
        chest.ReceiveReward();
    }
}
