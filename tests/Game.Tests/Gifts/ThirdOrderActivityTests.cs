using UIFramework;

namespace MatchGame.Tests;

public sealed class ThirdOrderActivityTests
{
    private static ThirdOrderActivityServices Streak => ServiceMgr.Get<ThirdOrderActivityServices>();

    /// <param name="levels">N a new level won, O an old one won, L lost, K killed in the middle.</param>
    /// <param name="stages">After each.</param>
    [Theory]
    [InlineData("NNNN", "1233")]
    [InlineData("NNLN", "1201")]
    [InlineData("NONO", "1122")]
    [InlineData("NNKN", "1201")]
    [InlineData("OLNL", "0010")]
    public void New_levels_won_in_a_row_fill_the_jar(string levels, string stages)
    {
        using var player = new Player();
        Start();
        Streak.SetOpenActivity();
        string reached = "";
        foreach (char level in levels)
        {
            Streak.Fail();
            if (level == 'K')
            {
                player.Restart();
                Start();
            }
            else if (level != 'L')
            {
                Streak.Victory(pd: level == 'N');
            }
            reached += (int)Streak.GetStage();
        }
        Assert.Equal(stages, reached);

        static void Start()
        {
            ServiceMgr.Register(new ThirdOrderActivityServices());
            Streak.Init();
        }
    }

    /// <summary>The window shows how the jar fills, and the next level begins with what is in it.</summary>
    [Fact]
    public void The_next_level_begins_with_what_the_jar_holds()
    {
        using var player = HomeScreen.Open(12);
        Assert.True(Streak.IsStart());
        for (int i = 0; i < 2; i++)
        {
            Streak.Fail();
            Streak.Victory(pd: true);
        }
        Assert.Equal([GameDataEnum.BOMB, GameDataEnum.PLANES], Streak.GetReward());
        UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>()!.Init(12, null);
        player.Step(6);
        var gauge = player.Form<LevelFrontUIForm>()!._LevelFrontThirdOrderActivity;
        Assert.InRange(gauge.schedule.FillAmount, 0.341f, 0.66f);
        player.Play(1);
        Assert.Equal(0.67f, gauge.schedule.FillAmount);
        player.Press("LevelFrontUIForm/exclamationMark");
        var lesson = player.WaitFor<ThirdOrderActivityUIForm>();
        Assert.Equal([false, true, false], lesson.hook.Select(static tick => tick.ActiveSelf));
        player.Press("ThirdOrderActivityUIForm/play");
        player.Play(0.5);

        player.Press("LevelFrontUIForm/play");
        player.Until(() => TemporaryData.Current.IsInLevel);
        Assert.Equal((ThirdOrderActivityStageEnum.NoStage, 2), (Streak.GetStage(), Streak.GetFail()!.Stage));
        player.Play(4);
        player.WinLevel();
        player.WaitFor<LevelWinUIForm>();
        Assert.Equal(ThirdOrderActivityStageEnum.ThreeStage, Streak.GetStage());
        Assert.Empty(player.Errors);
    }
}
