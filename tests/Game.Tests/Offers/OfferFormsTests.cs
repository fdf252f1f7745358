/*
 * Plays the game's offers through their windows and checks what was paid. A test opens a
 * GamePlayer, notes the balances, presses buttons by their path, lets simulated time run, and
 * compares GameData and the services with the noted values. That state is static and belongs to
 * the player that is open, so a test disposes its player at the end. Kill and a new start check
 * that a payment is stored before its animation is over and is not repeated afterwards.
 */
using UIFramework;

namespace MatchGame.Tests;

public sealed class OfferFormsTests
{
    private static int Coins => GameData.GetInstance().GetData(GameDataEnum.CION);

    private static FreeAdvertisingServices Presents => ServiceMgr.Get<FreeAdvertisingServices>();

    /// <param name="steps">The program dies so long after each video; -1 for never.</param>
    [Theory]
    [InlineData(-1)]
    [InlineData(0)]
    [InlineData(40)]
    public void Five_videos_a_day_bring_five_presents_and_a_box(int steps)
    {
        using var player = HomeScreen.Open(level: 20);
        // The five presents are checked as one sum, so the balances are read before the first
        // video: 650 coins, one DICE and one HORIZ must come on top.
        int before = Coins, dice = GameData.GetInstance().GetData(GameDataEnum.DICE), brushes = GameData.GetInstance().GetData(GameDataEnum.HORIZ);
        for (int present = 1; present <= 5; present++)
        {
            player.Press("FreeAdvertisingEntrance/tile");
            player.WaitFor<FreeAdvertisingUIForm>();
            player.Press("FreeAdvertisingUIForm/watch");
            player.WatchAdvert();
            // The count has to rise as soon as the video ends, before the reward is shown; with
            // steps = 0 the program dies right after this.
            Assert.Equal(present, Presents.GetRewardNum());
            if (steps >= 0)
            {
                player.Step(steps);
                player.Kill();
                player.OpenHome();
            }
            else
            {
                // Without a kill the animation must clear by itself within five seconds. Presents
                // 1 to 4 lead back home, the fifth puts the box on top.
                player.Until(() => player.Top != nameof(FreeAdvertisingUIForm) && player.Top != nameof(RewardAnimationUIForm2), seconds: 5);
                Assert.Equal(present == 5 ? nameof(RewardBoxUIForm2) : nameof(MainUIForm), player.Top);
            }
            player.Sleep(TimeSpan.FromSeconds(61)); // adverts keep their distance
            player.Play(3);
        }
        Assert.Equal((before + 50 + 50 + 100 + 150 + 300, dice + 1, brushes + 1), (Coins, GameData.GetInstance().GetData(GameDataEnum.DICE), GameData.GetInstance().GetData(GameDataEnum.HORIZ)));
        Assert.False(Entrance<FreeAdvertisingEntrance>(player)._Entrance.ActiveSelf);
        player.Sleep(TimeSpan.FromHours(24));
        player.Play(1);
        Assert.True(Entrance<FreeAdvertisingEntrance>(player)._Entrance.ActiveSelf);
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void A_window_that_was_open_at_midnight_pays_the_old_days_present()
    {
        using var player = new GamePlayer(20, "2026-03-04 22:58");
        player.OpenHome();
        Presents.AddRewardNum();
        Presents.AddRewardNum();
        player.Press("FreeAdvertisingEntrance/tile");
        player.WaitFor<FreeAdvertisingUIForm>();
        player.Sleep(TimeSpan.FromMinutes(5));
        int dice = GameData.GetInstance().GetData(GameDataEnum.DICE);
        player.Press("FreeAdvertisingUIForm/watch");
        player.WatchAdvert();
        // Two presents were counted beforehand, so the window offered the third, the one with the
        // dice. It is paid, yet the new day's count stays at 0.
        Assert.Equal((0, dice + 1), (Presents.GetRewardNum(), GameData.GetInstance().GetData(GameDataEnum.DICE)));
    }

    /// <summary>However soon the program dies after the payment, the goods are there, once, and the offer is gone.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(200)]
    public void The_starter_pack_is_sold_once(int steps)
    {
        using var player = HomeScreen.Open(level: 17);
        int before = Coins;
        // The first look ends with the back key, the second stays open for the purchase: a
        // dismissed offer must come back unchanged.
        for (int look = 0; look < 2; look++)
        {
            player.Press("BeginnerPackEntrance/tile");
            var form = player.WaitFor<BeginnerPackUIForm>();
            Assert.Equal(("3000", "$1.99", "-60%", 4), (form._CoinBg.Content, form._BuyPrice.Content, form._DiscountText.Content, form._Layout.Children.Count));
            if (look == 0) player.BackKey();
        }
        Buy(player, "BeginnerPackUIForm/buy");
        player.Step(steps);
        player.Kill();
        player.OpenHome();
        // The exact sum fails when the goods are lost and also when the next start pays them
        // again, which would give before + 6000.
        Assert.Equal((before + 3000, BeginnerPackEnum.Bought, false), (Coins, ServiceMgr.Get<BeginnerPackServices>().GetBeginnerPackEnum(), Entrance<BeginnerPackEntrance>(player)._Entrance.ActiveSelf));
        Assert.Empty(player.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Adverts_are_removed_from_the_map_and_beside_a_won_level(bool won)
    {
        using var player = HomeScreen.Open(level: 18);
        var offer = ServiceMgr.Get<RemoveAdsServices>();
        if (!offer.IsOpen()) offer.PopUp();
        player.OpenHome();
        int before = Coins;
        if (won) UIMgr.GetInstance().ShowUIForms<LevelWinUIForm>()!.Init(1, 1000, false, 0);
        else player.Press("RemoveAdsEntrance/tile");
        player.Play(1);
        Buy(player, won ? "noAdverts/buy" : "RemoveAdsUIForm/buy");
        player.WaitFor<RewardUIForm2>();
        Assert.Equal((before + 1500, 1, false), (Coins, GameData.GetInstance().GetData(GameDataEnum.REMOVEADS), offer.IsOpen()));
        Assert.False(Entrance<RemoveAdsEntrance>(player)._Entrance.ActiveSelf);
        Assert.Null(player.Form<RemoveAdsUIForm>());
        Assert.Empty(player.Errors);
    }

    /// <summary>The level's own coins fly home after those that were bought.</summary>
    [Fact]
    public void Coins_bought_beside_a_won_level_come_on_top_of_its_own()
    {
        using var player = HomeScreen.Open(level: 18);
        ServiceMgr.Get<RemoveAdsServices>().Open();
        int before = Coins;
        player.EnterLevel(18);
        ServiceMgr.Get<EliminateServices>().GameWinned(40);
        player.Play(1);
        Buy(player, "noAdverts/buy");
        player.WaitFor<RewardUIForm2>().OnClose();
        player.Until(() => player.Top == nameof(LevelWinUIForm));
        var shown = new List<int>();
        // Set before the button is pressed, so that the first balance on the home screen is caught
        // too. Equal neighbours are skipped, but a fall and a second rise would both be noted and
        // break the order checked below.
        player.Stepped = () =>
        {
            if (player.Form<MainUIForm>() is not { } home) return;
            int now = int.Parse(home.Object.GetAll<MainCionColumn>()[0]._Text.Content);
            if (shown.Count == 0 || shown[^1] != now) shown.Add(now);
        };
        player.Press("LevelWinUIForm/btn");
        player.Play(6);
        Assert.Equal((before + 1500, before + 1540), (shown[0], shown[^1]));
        Assert.Equal(shown.Order(), shown);
    }

    /// <summary>
    /// Wins without an advert must leave the count at 0; the first one with an advert raises it to
    /// 1. If 20 wins bring none, the loop ends and the check of TestCard fails.
    /// </summary>
    [Fact]
    public void Adverts_that_are_seen_after_wins_count_for_their_removal()
    {
        using var player = HomeScreen.Open(level: 18);
        ServiceMgr.Get<RemoveAdsServices>().PopUp();
        player.OpenHome();
        int wins = 0;
        for (; !TestCard.IsOpen && wins < 20; wins++)
        {
            Assert.Equal(0, Seen());
            MessageCenter.SendMessage(ProConst.MESSAGE_FINISH_ELIMINATE_GAME, new EliminateGameFinishData(15, true, false));
            player.Step(5);
        }
        Assert.True(TestCard.IsOpen);
        Assert.Equal(1, Seen());

        static int Seen() => DataMgr.GetObjectData<RemoveAdsData>(ProConst.MYSTERY_BOX_REMOVEADS_DATA)!.num;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_video_after_a_win_brings_more_coins_and_leads_home(bool killed)
    {
        using var player = EnterLevel();
        player.WinLevel();
        player.WaitFor<LevelWinUIForm>();
        player.Play(2);
        // Read after the win has settled: the last check expects the video's coins alone as the
        // difference, so the level's own must be included here already.
        int before = Coins;
        player.Press("LevelWinUIForm/adsBtn");
        player.WatchAdvert();
        int won = Coins - before;
        Assert.Contains(won, new[] { 50, 100, 200 });
        if (killed) player.Kill();
        else
        {
            Assert.Equal(nameof(RewardUIForm2), player.Top);
            player.Play(2);
            player.Press("RewardUIForm2/mask");
            Assert.False(player.Form<LevelWinUIForm>()!._ADSBtn.ActiveSelf); // once for each win, also while the coins fly
        }
        player.WaitFor<MainUIForm>();
        Assert.Equal((won, 1), (Coins - before, DataMgr.GetObjectData<WinCoinADSData>(ProConst.MYSTERY_WIN_COIN_ADS_DATA)!.num));
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void A_pack_lets_a_lost_level_go_on()
    {
        using var player = EnterLevel();
        int before = Coins, moves = player.Board.GetCurrentStepCount();
        UIMgr.GetInstance().ShowUIForms<GMUIForm>();
        player.Play(0.5);
        player.Press("GMUIForm/hidden");
        player.Play(0.5);
        player.Press("Continue pack");
        player.WaitFor<LevelResurreclUIForm>();
        Buy(player, "offer/item/buy");
        player.Play(1);
        Assert.Equal(("", before + 500, moves + 5), (player.Top, Coins, player.Board.GetCurrentStepCount()));
        Assert.Empty(player.Errors);
    }

    /// <summary>
    /// Enters level 9 through the window before it and lets the board settle for three seconds. The
    /// caller owns the player and must dispose it.
    /// </summary>
    private static GamePlayer EnterLevel()
    {
        var player = HomeScreen.Open(level: 9);
        UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>()!.Init(9, null);
        player.Play(0.5);
        player.Press("LevelFrontUIForm/play");
        player.Until(() => TemporaryData.Current.IsInLevel);
        player.Play(3);
        return player;
    }

    /// <summary>
    /// Throws when the scene holds no such item, so the home screen must be open. The item is found
    /// even while its _Entrance is hidden.
    /// </summary>
    private static T Entrance<T>(GamePlayer player) where T : BaseItem => player.Scene.Root.GetAll<T>()[0];

    /// <summary>
    /// No step follows the press on accept, so the caller decides how long the game runs before it
    /// is checked or killed.
    /// </summary>
    private static void Buy(GamePlayer player, string button)
    {
        player.Press(button);
        player.Play(1);
        player.Press("front/accept");
    }
}
