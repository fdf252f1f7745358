/*
 * Creates the game's services once and starts them in a fixed order. InitLoad first calls
 * RegisterServices, which puts one instance of each into ServiceMgr, then InitServices, which
 * fetches them by type and starts them. A soft restart comes through Afresh to InitServicesAgain,
 * which works on the same instances, so their fields live on unless their own Init resets them. A
 * new service needs a line in RegisterServices and, if it has something to start, one in
 * InitServices; whether it also belongs in InitServicesAgain depends on what its Init subscribes
 * to.
 */
using UIFramework;

namespace MatchGame;

/// <summary>All services of the game, and the order in which they begin: later ones ask earlier ones.</summary>
public sealed partial class StartGame
{
    /// <summary>
    /// Everything is registered before anything is started, so an Init may fetch a service that
    /// stands further down. A constructor can't: it runs while the later ones are still missing.
    /// The tables are loaded by then, because OnStart creates ExcelMgr before it calls InitLoad.
    /// </summary>
    private static void RegisterServices()
    {
        ServiceMgr.Register(new ScreenSafeAreaServices());
        ServiceMgr.Register(new HeadServices());
        ServiceMgr.Register(new AllLevelData());
        ServiceMgr.Register(new UnlimitedProps());
        ServiceMgr.Register(new GiftConfigureData());
        ServiceMgr.Register(new LifeServices());
        ServiceMgr.Register(new GuideMrg());
        ServiceMgr.Register(new InAppPurchaseServices());
        ServiceMgr.Register(new AdvertisingServices());
        ServiceMgr.Register(new ThirdOrderActivityServices());
        ServiceMgr.Register(new TurntableActivityServices());
        ServiceMgr.Register(new BeginnerPackServices());
        ServiceMgr.Register(new PopUpServices());
        ServiceMgr.Register(new EliminateServices());
        ServiceMgr.Register(new ServerService());
        ServiceMgr.Register(new FreeAdvertisingServices());
        ServiceMgr.Register(new LevelChestServices());
        ServiceMgr.Register(new StarChestServices());
        ServiceMgr.Register(new MysteryBoxServices());
        ServiceMgr.Register(new RemoveAdsServices());
        ServiceMgr.Register(new WinCoinADSServices());
        ServiceMgr.Register(new EndlessTreasureServices());
        ServiceMgr.Register(new DailyBonusServices());
        ServiceMgr.Register(new CollectActivityServices());
        ServiceMgr.Register(new MainIconServices());
        ServiceMgr.Register(new CloudArchiveService());
        ServiceMgr.Register(new PassCheckServices());
        ServiceMgr.Register(new VipServices());
        ServiceMgr.Register(new StrategyInfoServices());
        ServiceMgr.Register(new HomeScreenProcessServices());
        ServiceMgr.Register(new IndividualCompetitionServices());
        // GroupServices and TeamServices have no line in either start list: being constructed is
        // all that happens to them here.
        ServiceMgr.Register(new GroupServices());
        ServiceMgr.Register(new ResurrectionActivityServices());
        ServiceMgr.Register(new ResurrectionServices());
        ServiceMgr.Register(new TeamServices());
        ServiceMgr.Register(new DFAAlgorithm());
        ServiceMgr.Register(new LeaderboardServices());
        ServiceMgr.Register(new LeaderboardInterfaceService());
        ServiceMgr.Register(new HotAirBalloonScervices());
        ServiceMgr.Register(new MagmaActivityServices());
        ServiceMgr.Register(new LevelResurreclServices());
        ServiceMgr.Register(new ABCDTagServices());
        ServiceMgr.Register(new LevelStrategyServices());
    }

    /// <summary>
    /// Runs once, between InitTrackAddMsgListener and InitTrack2. Messages that an Init sends
    /// therefore already reach the statistics, while purchases and adverts are reported only after
    /// the whole list is through.
    /// </summary>
    private static void InitServices()
    {
        ServiceMgr.Get<StrategyInfoServices>().Clear();
        ServiceMgr.Get<ABCDTagServices>().Init();
        ServiceMgr.Get<HeadServices>().Init();
        ServiceMgr.Get<HomeScreenProcessServices>().Init();
        ServiceMgr.Get<VipServices>().Init();
        ServiceMgr.Get<ServerService>().Init();
        ServiceMgr.Get<AllLevelData>().Init();
        ServiceMgr.Get<LeaderboardInterfaceService>().Init();
        // Its Init has an empty body, so its place in the order has no effect.
        ServiceMgr.Get<ScreenSafeAreaServices>().Init();
        ServiceMgr.Get<UnlimitedProps>().Init();
        ServiceMgr.Get<GiftConfigureData>().Init();
        ServiceMgr.Get<LifeServices>().Init();
        ServiceMgr.Get<GuideMrg>().Init();
        // Must stay below GiftConfigureData: this Init hands that service's product and
        // subscription ids to the store. It also adds handlers to the static events of
        // InAppPurchase with +=, so a second call would make each answer arrive twice. That is why
        // it has no line in InitServicesAgain.
        ServiceMgr.Get<InAppPurchaseServices>().Init();
        ServiceMgr.Get<AdvertisingServices>().Init();
        ServiceMgr.Get<ThirdOrderActivityServices>().Init();
        ServiceMgr.Get<TurntableActivityServices>().Init();
        ServiceMgr.Get<BeginnerPackServices>().Init();
        ServiceMgr.Get<FreeAdvertisingServices>().Init();
        ServiceMgr.Get<LevelChestServices>().Init();
        ServiceMgr.Get<StarChestServices>().Init();
        ServiceMgr.Get<MysteryBoxServices>().Init();
        ServiceMgr.Get<RemoveAdsServices>().Init();
        ServiceMgr.Get<WinCoinADSServices>().Init();
        ServiceMgr.Get<EndlessTreasureServices>().Init();
        ServiceMgr.Get<DailyBonusServices>().Init();
        ServiceMgr.Get<CollectActivityServices>().Init();
        ServiceMgr.Get<MainIconServices>().Init();
        ServiceMgr.Get<PassCheckServices>().Init();
        ServiceMgr.Get<IndividualCompetitionServices>().Init();
        ServiceMgr.Get<ResurrectionActivityServices>().Init();
        ServiceMgr.Get<ResurrectionServices>().Init();
        ServiceMgr.Get<LeaderboardServices>().Init();
        ServiceMgr.Get<HotAirBalloonScervices>().Init();
        ServiceMgr.Get<MagmaActivityServices>().Init();
        ServiceMgr.Get<LevelResurreclServices>().Init();
        ServiceMgr.Get<DFAAlgorithm>().InitFilter();
        ServiceMgr.Get<LevelStrategyServices>().Init();
        ServiceMgr.Get<PopUpServices>().Init();
        ServiceMgr.Get<EliminateServices>().Init();
        ServiceMgr.Get<CloudArchiveService>().Init();
    }

    /// <summary>Those left out keep their state: a second start would double what they listen to outside the game. So they must listen to no message, which would be lost here.</summary>
    private static void InitServicesAgain()
    {
        // Afresh has cleared timers and message listeners by now and put back only those of the
        // statistics, so services that need theirs must add them again in Init. Left out are
        // ServerService, InAppPurchaseServices, AdvertisingServices, PopUpServices and
        // EliminateServices. In Reload the requested change runs after this list, so each Init
        // still sees the state before it.
        ServiceMgr.Get<StrategyInfoServices>().Clear();
        ServiceMgr.Get<ABCDTagServices>().Init();
        ServiceMgr.Get<HeadServices>().Init();
        ServiceMgr.Get<VipServices>().Init();
        ServiceMgr.Get<HomeScreenProcessServices>().Init();
        ServiceMgr.Get<AllLevelData>().Init();
        ServiceMgr.Get<LeaderboardInterfaceService>().Init();
        // The order is not quite that of InitServices: the filter comes early here, VipServices
        // goes before HomeScreenProcessServices, and CloudArchiveService is no longer last. Check
        // a new dependency against both lists.
        ServiceMgr.Get<DFAAlgorithm>().InitFilter();
        ServiceMgr.Get<ScreenSafeAreaServices>().Init();
        ServiceMgr.Get<UnlimitedProps>().Init();
        // The store was given copies of this service's id lists at the first start, so ids that
        // change here don't reach it.
        ServiceMgr.Get<GiftConfigureData>().Init();
        ServiceMgr.Get<LifeServices>().Init();
        ServiceMgr.Get<GuideMrg>().Init();
        ServiceMgr.Get<ThirdOrderActivityServices>().Init();
        ServiceMgr.Get<TurntableActivityServices>().Init();
        ServiceMgr.Get<BeginnerPackServices>().Init();
        ServiceMgr.Get<FreeAdvertisingServices>().Init();
        ServiceMgr.Get<LevelChestServices>().Init();
        ServiceMgr.Get<StarChestServices>().Init();
        ServiceMgr.Get<MysteryBoxServices>().Init();
        ServiceMgr.Get<RemoveAdsServices>().Init();
        ServiceMgr.Get<WinCoinADSServices>().Init();
        ServiceMgr.Get<EndlessTreasureServices>().Init();
        ServiceMgr.Get<DailyBonusServices>().Init();
        ServiceMgr.Get<CollectActivityServices>().Init();
        ServiceMgr.Get<MainIconServices>().Init();
        ServiceMgr.Get<CloudArchiveService>().Init();
        ServiceMgr.Get<PassCheckServices>().Init();
        ServiceMgr.Get<IndividualCompetitionServices>().Init();
        ServiceMgr.Get<ResurrectionActivityServices>().Init();
        ServiceMgr.Get<ResurrectionServices>().Init();
        ServiceMgr.Get<LevelStrategyServices>().Init();
        ServiceMgr.Get<LeaderboardServices>().Init();
        ServiceMgr.Get<HotAirBalloonScervices>().Init();
        ServiceMgr.Get<MagmaActivityServices>().Init();
        ServiceMgr.Get<LevelResurreclServices>().Init();
    }
}
