using EliminateModule;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>From the map into a level and home again, on every road that leads there.</summary>
public sealed class RoadTests
{
    private static int Coins => GameData.GetInstance().GetData(GameDataEnum.CION);

    private static int Lives => GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!.num;

    private static AllLevelData Levels => ServiceMgr.Get<AllLevelData>();

    [Fact]
    public void A_won_level_brings_its_life_back_its_coins_and_the_next_level()
    {
        using var player = Enter(9);
        Assert.Equal(4, Lives);
        int coins = Coins;
        Win(player);
        player.WaitFor<LevelWinUIForm>();
        Assert.Equal((5, 10, 1), (Lives, Levels.CurrentMaxLevel, Levels.GetLevelDic(9)!.Star));
        Assert.True(Coins > coins);

        player.Press("LevelWinUIForm/btn");
        player.WaitFor<MainUIForm>();
        player.WaitFor<LevelFrontUIForm>(); // the next level's
        Assert.Equal(10, TemporaryData.Current.InLevel);
        Assert.False(OccludeUIForm.IsOcclude());
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void A_continue_costs_more_each_time_and_giving_up_costs_the_life()
    {
        using var player = Enter(9, coins: 3000);
        Lose(player);
        player.Press("LevelResurreclUIForm/playOnCoin");
        Assert.Equal((2100, 5), (Coins, player.Board.GetCurrentStepCount()));
        Lose(player);
        player.Press("LevelResurreclUIForm/playOnCoin");
        Assert.Equal(900, Coins);
        player.Play(3);
        Lose(player);
        player.Press("LevelResurreclUIForm/close");
        player.WaitFor<LevelRestartUIForm>();
        Assert.Equal((4, 9), (Lives, Levels.CurrentMaxLevel));

        player.Press("LevelRestartUIForm/play");
        player.Play(1);
        Assert.Equal((3, ""), (Lives, player.Top));
        Assert.Empty(player.Errors);
    }

    private static GamePlayer Enter(int level, int coins = 0)
    {
        var player = new GamePlayer(level);
        DataMgr.SaveObjectData(ProConst.GUIDE_STEP, Enumerable.Range(1, 7).ToList()); // no lessons on the way
        player.WaitFor<MainUIForm>();
        if (coins > 0) GameData.GetInstance().AddData(GameDataEnum.CION, coins - Coins, "test");
        UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>()!.Init(level, null);
        player.Play(0.5);
        player.Press("LevelFrontUIForm/play");
        player.Until(() => TemporaryData.Current.IsInLevel);
        player.Play(3);
        return player;
    }

    /// <summary>All targets are met at a stroke.</summary>
    private static void Win(GamePlayer player)
    {
        var board = player.Board.GetManager();
        foreach (var type in board.gamingUI!.GetTargetItemTypes()!) board.FreshTarget(type, -board.TargetCount(type, true), false);
    }

    private static void Lose(GamePlayer player)
    {
        player.Board.AddSteps(-player.Board.GetCurrentStepCount());
        player.WaitFor<LevelResurreclUIForm>();
    }
}
