using System.Reflection;
using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>What a level takes and gives, when something comes between.</summary>
public sealed class LevelAccountTests
{
    private static int Coins => Stock(GameDataEnum.CION);

    private static LifeData Lives => GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!;

    private static MagmaActivityServices Climb => ServiceMgr.Get<MagmaActivityServices>();

    /// <summary>The last rock of the volcano and all stages of the collection bring coins and unlimited lives that fly after the level.</summary>
    [Theory]
    [InlineData("leaves the prize")]
    [InlineData("sleeps past the day's end")]
    [InlineData("dies in bonus time")]
    [InlineData("dies in the win's window")]
    public void The_map_shows_all_that_a_win_has_brought_although_the_player(string act)
    {
        using var player = HomeScreen.Open(22);
        Climb.Join();
        for (int i = 0; i < 6; i++) player.Win();
        player.EnterLevel(22);
        ServiceMgr.Get<CollectActivityServices>().test = 300;
        int before = Coins;
        player.WinLevel();
        if (act.StartsWith("dies", StringComparison.Ordinal))
        {
            if (act == "dies in bonus time") player.Play(1);
            else player.WaitFor<LevelWinUIForm>();
            player.Kill();
            player.OpenHome();
        }
        else
        {
            player.WaitFor<LevelWinUIForm>();
            if (act == "sleeps past the day's end") player.Sleep(TimeSpan.FromDays(1));
            player.Press("LevelWinUIForm/btn");
            player.WaitFor<MagmaRewardUIForm>();
            player.BackKey();
            player.WaitForNextLevel();
        }
        player.Play(1);
        Assert.True(Coins > before + 500);
        Assert.All(player.Scene.Root.GetAll<CionColumn>(includeInactive: false), static counter => Assert.Equal($"{Coins}", counter._Text.Content));
        Assert.All(player.Scene.Root.GetAll<LifeColumn>(includeInactive: false), static counter => Assert.Matches("^2h", counter._TimeText.Content));
        Assert.Empty(player.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_booster_from_the_shop_is_at_hand_in_the_level(bool begunAnew)
    {
        using var player = HomeScreen.Open(30);
        if (begunAnew)
        {
            StartGame.Reload();
            player.OpenHome();
        }
        DataMgr.SaveObjectData(ProConst.HAMMER_UNLOCK, true);
        player.EnterLevel(30);
        ServiceMgr.Get<GiftConfigureData>().ReceiveGift(CommonTable.Reward("Hammer"), "Shop", sendMessage: false);
        player.Play(2);
        player.Board.GetManager().gamingUI!.OnHammerClicked();
        Assert.Equal("", player.Top);
        Assert.True(player.Board.GetManager().gamingUI!.IsFunctionButtonClicked());
    }

    [Fact]
    public void Boosters_that_are_free_for_a_while_work_before_their_lesson()
    {
        using var player = HomeScreen.Open(5);
        GameData.GetInstance().AddData(GameDataEnum.UNLIMITEDBOMB, 600, "test");
        player.EnterLevel(5);
        Assert.True(TemporaryData.Current.IsUsePrePro(PrePropType.Bomb));
    }

    /// <summary>A win after a video brings a life. That is no reason to speak of a lost one.</summary>
    [Fact]
    public void Nobody_hears_of_a_lost_life_who_has_lost_none()
    {
        using var player = HomeScreen.Open(9);
        GameData.GetInstance().AddData(GameDataEnum.UNLIMITEDLIFE, 3600, "test");
        player.EnterLevel(9);
        ServiceMgr.Get<EliminateServices>().RefreshTooMany();
        player.WaitFor<LevelRestartUIForm>().OnVideoRewarded(new AdSdkData());
        player.Until(() => TemporaryData.Current.IsInLevel && player.Top == "");
        Assert.Equal(1, TemporaryData.Current.DepositLife);
        player.Kill();
        player.WaitFor<MainUIForm>();
        player.Play(2);
        Assert.Null(player.Form<ConfirmUIForm>());
    }

    /// <summary>Unlimited lives may end during a level, and begin in one that has taken a life.</summary>
    [Theory]
    [InlineData(true, "∞", "No Life Lost")]
    [InlineData(false, "-1", "You Lost a Life")]
    public void The_windows_after_a_level_tell_what_it_has_cost(bool unlimited, string cost, string told)
    {
        using var player = HomeScreen.Open(9);
        if (unlimited) GameData.GetInstance().AddData(GameDataEnum.UNLIMITEDLIFE, 60, "test");
        player.EnterLevel(9);
        if (unlimited) player.Sleep(TimeSpan.FromMinutes(2));
        else GameData.GetInstance().AddData(GameDataEnum.UNLIMITEDLIFE, 600, "test");
        ServiceMgr.Get<EliminateServices>().BackButtonClick();
        var question = player.WaitFor<LevelQuitUIForm>();
        Assert.Equal((cost, !unlimited), (question._LifeNum.Content, question._LifeLost.ActiveSelf));
        ServiceMgr.Get<EliminateServices>().GiveUp(isQuit: true);
        var again = player.WaitFor<LevelRestartUIForm>();
        Assert.Equal((cost, !unlimited, told), (again._LifeNum.Content, again._LifeLost.Object.ActiveSelf, again._Goal.Get<Text>()!.Content));
        Assert.Equal(unlimited ? 5 : 4, Lives.num);
    }

    [Fact]
    public void A_level_that_cannot_be_shown_ends_neither_streak_nor_race_nor_climb()
    {
        using var player = HomeScreen.Open(22);
        Climb.Join();
        player.Win();
        DataMgr.SaveObjectData(ProConst.THIRD_ORDER_ACTIVITY, new ThirdOrderActivityData { Start = 1, Stage = 2, VictoryNum = 2 });
        DataMgr.SaveObjectData(ProConst.DATA_HOT_AIR_BALLOON, new HotAirBalloonData { hotAirBalloonEnum = HotAirBalloonEnum.Open, HotAirBalloonLevel = 3, endTime = TimeMgr.GetInstance().GetUtcDateTime().AddHours(5) });
        player.Kill();
        player.OpenHome();
        player.Board.SetLoadLevelABData(static _ => "not a level");
        player.OpenDoor(22);
        player.Press("LevelFrontUIForm/play");
        player.WaitFor<MainUIForm>();
        Assert.Equal((5, false), (Lives.num, TemporaryData.Current.IsInLevel));
        for (int start = 0; start < 2; start++)
        {
            Assert.Equal((ThirdOrderActivityStageEnum.TwoStage, 3), (ServiceMgr.Get<ThirdOrderActivityServices>().GetStage(), ServiceMgr.Get<HotAirBalloonScervices>().GetHotAirBalloonData().HotAirBalloonLevel));
            Assert.Equal((MagmaActivityEnum.Open, 1), (Climb.GetMagmaActivityData().magmaActivityEnum, Climb.GetMagmaActivityData().level));
            player.Kill();
            player.WaitFor<MainUIForm>();
        }
    }

    [Theory]
    [InlineData(9, nameof(LevelWinUIForm))]
    [InlineData(90, nameof(LevelCoinWinUIForm))]
    public void A_win_pays_once_and_leads_home_although_its_window_cannot_open(int level, string window)
    {
        using var player = HomeScreen.Open(level);
        player.EnterLevel(level);
        int coins = Coins, flown = 0;
        var paths = (Dictionary<string, string>)typeof(UIMgr).GetField("_DicFormsPaths", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(UIMgr.GetInstance())!;
        Assert.True(paths.Remove(window));
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_DATA_PROP, value => flown += value is GameDataChangedData { Enum: GameDataEnum.CION, Num: var num } ? num : 0);
        ServiceMgr.Get<EliminateServices>().GameWinned(40);
        player.WaitForNextLevel();
        Assert.Equal((coins + 40, 40, level + 1), (Coins, flown, ServiceMgr.Get<AllLevelData>().CurrentMaxLevel));
    }

    private static int Stock(GameDataEnum kind) => GameData.GetInstance().GetData(kind);
}
