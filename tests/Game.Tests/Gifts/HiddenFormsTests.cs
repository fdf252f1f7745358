using UIFramework;

namespace MatchGame.Tests;

public sealed class HiddenFormsTests
{
    /// <summary>Each opens from the testers' panel, and the back key leads home again.</summary>
    [Fact]
    public void Testers_reach_what_no_player_does()
    {
        using var player = new GamePlayer(12, testMode: true);
        player.OpenHome();
        foreach (var (name, _) in HiddenForms.All.Where(static entry => !entry.Name.StartsWith("Streak", StringComparison.Ordinal)))
        {
            Open(player, name);
            player.Play(3);
            for (int i = 0; i < 10 && player.Top != nameof(MainUIForm); i++)
            {
                player.BackKey();
                player.Play(1.5);
            }
            Assert.True(player.Top == nameof(MainUIForm) && !player.Errors.Any(), $"After '{name}' {player.Top} is open. {string.Join('\n', player.Errors)}");
        }
    }

    /// <summary>A counter rises for each thing that flies, and for nothing else.</summary>
    [Theory]
    [InlineData("Copies fly", "coins, colour ball, life")]
    [InlineData("Coins, then lives", "coins, life")]
    [InlineData("Lives fly", "life")]
    public void Earlier_flights_reach_their_counters(string flight, string counters)
    {
        using var player = new GamePlayer(12, testMode: true);
        player.OpenHome();
        (string Name, string Message)[] all = [("coins", ProConst.MESSAGE_UPDATE_DATA_GOLD), ("colour ball", ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_2), ("life", ProConst.MESSAGE_UPDATE_DATA_LIFE_UNLIMITRD)];
        var risen = new HashSet<string>();
        foreach (var (name, message) in all) MessageCenter.AddMsgListener(message, _ => risen.Add(name));
        Open(player, flight);
        player.Until(() => player.Top == nameof(MainUIForm), "The end of the flight", 10);
        Assert.Equal(counters, string.Join(", ", risen.Order()));
        Assert.Empty(player.Errors);
    }

    /// <summary>A present stands for all that is in it.</summary>
    [Fact]
    public void A_stages_gift_flies_in_and_goes_on_to_the_counters()
    {
        using var player = HomeScreen.Open(12);
        const int CoinsAndHammer = 501;
        ServiceMgr.Get<GiftConfigureData>().ReceiveGift(CoinsAndHammer, "test", sendMessage: false);
        var told = new Messages(ProConst.MESSAGE_UPDATE_DATA_HAMMER);
        var present = player.Scene.Root.GetAll<StarChestEntrance>()[0].Object.Find("tile")!;
        int ends = 0;
        UIMgr.GetInstance().ShowUIForms<CollectRewardUIForm>()!.Init(present, [new(300, 400, 0), new(200, 100, 0), default], CoinsAndHammer, () => ends++);
        Assert.False(present.ActiveSelf);
        player.Play(0.3);
        player.Press("CollectRewardUIForm/mask"); // it is still on its way
        player.Play(1);
        Assert.Equal(nameof(CollectRewardUIForm), player.Top);
        player.Press("CollectRewardUIForm/mask");
        player.Until(() => player.Top == nameof(MainUIForm), "The end of the flight", 10);
        Assert.Equal((1, 1, 0), (ends, told.Count, GameData.GetInstance().GetData(GameDataEnum.CION) - CionColumn.Coins));
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void A_flying_box_is_caught_and_opened_for_an_advert()
    {
        using var player = new GamePlayer(12, testMode: true);
        player.OpenHome();
        Open(player, "Mystery box flies");
        player.Play(8);
        int things = Count();
        player.Press("mysteryBox/box");
        player.WaitFor<MysteryBoxUIForm>();
        player.Press("MysteryBoxUIForm/open");
        player.WaitFor<RewardUIForm2>();
        Assert.True(Count() > things);
        Assert.Null(player.Form<MysteryBoxUIForm>());
        Assert.Empty(player.Errors);

        static int Count() => GameData.GetInstance().GetData(GameDataEnum.CION) + GameData.GetInstance().GetData(GameDataEnum.DICE);
    }

    /// <summary>The earlier windows of a lost streak: who goes on keeps it, who gives up comes to the next try without it.</summary>
    [Fact]
    public void A_streak_at_risk_is_told_of()
    {
        using var player = new GamePlayer(12, testMode: true);
        player.OpenHome();
        var streak = ServiceMgr.Get<ThirdOrderActivityServices>();
        streak.Fail();
        streak.Victory(pd: true);
        UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>()!.Init(12, null);
        player.Play(0.5);
        player.Press("LevelFrontUIForm/play");
        player.Until(() => TemporaryData.Current.IsInLevel);
        player.Play(4);

        Open(player, "Streak: leave?");
        Assert.True(player.WaitFor<ThirdOrderQuitUIForm>()._Risk._ActivityStage[0].ActiveInHierarchy);
        player.Press("ThirdOrderQuitUIForm/close");
        player.Play(0.5);
        Assert.Equal("", player.Top);

        Open(player, "Streak: out of moves");
        Assert.True(player.WaitFor<ThirdOrderFillUIForm>()._Risk._ActivityStage[0].ActiveInHierarchy);
        player.Press("ThirdOrderFillUIForm/close");
        var again = player.WaitFor<LevelRestartUIForm>();
        Assert.Equal(0, again._LevelFrontThirdOrderActivity.schedule.FillAmount);
        Assert.Empty(player.Errors);
    }

    private static void Open(GamePlayer player, string name)
    {
        UIMgr.GetInstance().ShowUIForms<GMUIForm>();
        player.Play(0.5);
        if (!player.Form<GMUIForm>()!._HiddenButtons.ActiveSelf) player.Press("GMUIForm/hidden");
        player.Press($"hiddenButtons/{name}");
    }
}
