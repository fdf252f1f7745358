/*
 * Plays through the collection event on the home screen: filling stages, finishing it, running out
 * of time, and counting pieces inside a level. Win and Enter lead the player through the forms,
 * and Collection.test sets how many pieces a level is to bring. Tests then compare the event's
 * data, the coins and hammers owned, and the text of the widget. Several of them let days pass or
 * kill the game, then check that nothing is given twice or carried into the next collection.
 */
using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>The collection of red pieces, whose first stages need 50, 100 and 150 and bring 100 coins, a hammer and a chest with 300 coins.</summary>
public sealed class CollectActivityTests
{
    /// <summary>
    /// Asked anew at each use, like the properties below, so nothing from before a kill is held on
    /// to.
    /// </summary>
    private static CollectActivityServices Collection => ServiceMgr.Get<CollectActivityServices>();

    private static CollectActivityDate Data => Collection.GetCollectActivityDate();

    private static (int Coins, int Hammers) Owned => (GameData.GetInstance().GetData(GameDataEnum.CION), GameData.GetInstance().GetData(GameDataEnum.HAMMER));

    private static MainCollect Widget => Scene.Current.Root.GetAll<MainCollect>()[0];

    /// <summary>Each win brings its stages' gifts once, shows them, and leads on to the next level, also when the program is killed before it has shown them.</summary>
    [Theory]
    [InlineData(30, 0, 30, 0, 0, "30/50")]
    [InlineData(50, 1, 0, 100, 0, "0/100")]
    [InlineData(170, 2, 20, 100, 1, "20/150")]
    public void A_won_level_fills_stages(int pieces, int stages, int rest, int coins, int hammers, string shown)
    {
        using var player = HomeScreen.Open(9);
        var before = Owned;
        Win(player, pieces);
        // What is left after the stage's own coins is what the level itself paid. For 170 pieces,
        // 50 and 100 fill two stages and 20 remain of 150, which brings 100 coins and a hammer.
        int bonus = Owned.Coins - before.Coins - coins;
        Assert.Equal((stages, rest, hammers), (Data.index, Data.Num, Owned.Hammers - before.Hammers));
        Assert.InRange(bonus, 1, 99);

        player.Press("LevelWinUIForm/btn");
        if (stages > 0)
        {
            player.Until(() => player.Top is nameof(RewardUIForm2) or nameof(CollectRewardUIForm));
            // One filled stage has its own form; several at once are shown together in the other.
            Assert.Equal(stages == 1 ? nameof(RewardUIForm2) : nameof(CollectRewardUIForm), player.Top);
            player.Play(20); // nothing opens over it, however long the player looks
            Assert.Equal(shown, Widget._progressText.Content);
            player.BackKey();
        }
        player.WaitForNextLevel();
        Assert.Equal(shown, Widget._progressText.Content);
        Assert.DoesNotContain(player.LogLines, static line => line.Contains("hand on"));

        // Gifts are counted as owned before the kill, and the same amounts after it show that none
        // was lost or given again.
        var after = Owned;
        player.Kill();
        player.WaitFor<MainUIForm>();
        Assert.Equal((after, stages, rest), (Owned, Data.index, Data.Num));
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void The_last_stage_ends_the_collection_until_next_week()
    {
        using var player = HomeScreen.Open(9);
        // Exactly the sum of the six stages, 1050, so one win ends the collection with nothing
        // over.
        Win(player, 50 + 100 + 150 + 200 + 250 + 300);
        player.Press("LevelWinUIForm/btn");
        player.WaitFor<CollectRewardUIForm>();
        player.Play(2);
        player.BackKey();
        player.WaitForNextLevel();
        Assert.Equal((CollectActivityEnum.NotOpen, false), (Data.collectActivityEnum, Widget._Body.ActiveSelf));
        Assert.False(Collection.IsPopUp());
        player.Sleep(TimeSpan.FromDays(7));
        // Asked before the data is read, as this call also begins the next collection when one is
        // due.
        Assert.True(Collection.IsPopUp());
        Assert.Equal((0, 0), (Data.index, Data.Num));
        Assert.Empty(player.Errors);
    }

    /// <summary>From Monday 9 March a new one runs; who wins a level that was begun before has nothing in either.</summary>
    [Fact]
    public void It_ends_while_a_form_is_open_and_while_a_level_runs()
    {
        using var player = HomeScreen.Open(9);
        player.Press("collection/touch");
        player.WaitFor<CollectUIForm>();
        player.Press("CollectUIForm/detailed");
        player.WaitFor<CollectIntroduceUIForm>();
        // Time runs out with two forms lying over the home screen. Both must close by themselves
        // and the widget must hide.
        player.Sleep(TimeSpan.FromDays(5));
        player.Step(3);
        Assert.Equal((nameof(MainUIForm), false), (player.Top, Widget._Body.ActiveSelf));

        Assert.True(Collection.IsPopUp());
        // The widget was hidden before IsPopUp was called and is shown after it, so the call does
        // more than ask.
        Assert.True(Widget._Body.ActiveSelf);
        Collection.test = 60;
        Enter(player);
        player.Sleep(TimeSpan.FromDays(7));
        player.WinLevel();
        player.WaitFor<LevelWinUIForm>();
        // The 60 pieces would have filled the first stage of 50. Since the week ended during the
        // level, they are dropped and both counts stay at 0.
        Assert.Equal((CollectActivityEnum.NotOpen, 0, 0), (Data.collectActivityEnum, Data.index, Collection.CollectNum));
        player.Press("LevelWinUIForm/btn");
        player.Until(() => Data.collectActivityEnum == CollectActivityEnum.Open); // the next one
        Assert.Empty(player.Errors);
    }

    /// <summary>Specials count when they are made, colours when they are cleared; hard levels and the time of double collecting count for more.</summary>
    [Theory]
    [InlineData(LevelBtnEnum.Normal, false, 1)]
    [InlineData(LevelBtnEnum.Hard, false, 2)]
    [InlineData(LevelBtnEnum.SuperHard, true, 6)]
    public void What_a_level_has_brought_so_far_is_what_a_defeat_costs(LevelBtnEnum type, bool doubled, int multiple)
    {
        using var player = HomeScreen.Open(9);
        if (doubled) GameData.GetInstance().AddData(GameDataEnum.COLLECT_DOUBLE, 600, "test");
        Enter(player);
        // Set once the level runs, so that entering it cannot put another type in its place.
        TemporaryData.Current.LevelEnum = type;
        foreach (var kind in new[] { EliminateModule.EliminateItemType.Missle, EliminateModule.EliminateItemType.Missle, EliminateModule.EliminateItemType.Bomb }) player.Board.GetManager().AddSyntheticCount(kind);
        Data.id = 7;
        // With id 7 the two Missle pieces count, and with id 10 the single Bomb. A super hard
        // level counts three times and the doubling makes it six, so the results are 12 and 6.
        Assert.Equal(2 * multiple, Collection.NowCollectNum());
        Data.id = 10;
        Assert.Equal(multiple, Collection.NowCollectNum());
        TemporaryData.Current.InLevel = 3;
        // Outside that state of play the pieces made so far count for nothing.
        Assert.Equal(0, Collection.NowCollectNum());
    }

    private static void Enter(GamePlayer player)
    {
        MapLevels.Choose(MapLevels.Current);
        player.Play(0.5);
        player.Press("LevelFrontUIForm/play");
        player.Until(() => TemporaryData.Current.IsInLevel);
        // Callers act on the board right after this, so it is given time to settle.
        player.Play(3);
    }

    private static void Win(GamePlayer player, int pieces)
    {
        // Must be set before the level is won, as the win hands the pieces over. The method stops
        // at the win form, which callers close themselves, because the stage gifts are shown only
        // after that.
        Collection.test = pieces;
        Enter(player);
        player.WinLevel();
        player.WaitFor<LevelWinUIForm>();
    }
}
