/*
 * Checks the calls a host makes around a level: looking at another one, giving presents, closing
 * from within an event, starting again. Most tests run the level text below in a LevelInPlay.
 * Those about starting and closing create a Scene first and then take a board from NewBoard, whose
 * loader answers every level number with the same text.
 */
using Engine;
using Levels.Playing;

namespace EliminateModule.Tests;

/// <summary>What the host may ask at any moment, without harm to the level in play.</summary>
public class HostTests
{
    /// <summary>
    /// Four rows of five cells, the lowest drawn last, so 0,0 is the lower left cell and 3,4 the
    /// upper right one.
    /// </summary>
    private static readonly string level = new LevelBuilder(9).Target(EliminateItemType.Match1, 30).Page("11234\n22341\n33412\n44123").ToText();

    [Fact]
    public void A_look_at_another_level_leaves_the_running_one_alone()
    {
        using var game = new LevelInPlay(level, 1);
        game.Settle();
        var data = game.Manager.currentLevelData;
        // Without a loader no text given by a host can answer for level 2.
        game.Board.SetLoadLevelABData(null);
        Assert.True(game.Board.GetPreShowInfo(2, 1, out _, out int[] counts, out _));
        Assert.NotEmpty(counts);
        // Both the level number and its data must still be those from before the look.
        Assert.Equal((1, data), (game.Manager.GetCurrentLevel(), game.Manager.currentLevelData));
        Assert.Equal(0, game.Manager.subLevelIndex);
    }

    [Fact]
    public void A_move_made_before_the_board_is_open_is_played_when_it_opens()
    {
        using var game = new LevelInPlay(level, 1);
        game.Step(60);
        // Guards the test's own premise: after one second the opening countdown is still running,
        // so the touch comes early.
        Assert.True(game.Manager.startForbidCountDown > 0.1f);
        game.Touch(new GoodPlayer(1).Choose(game)!);
        game.Settle();
        Assert.Equal(1, game.Heard.Moves);
    }

    /// <summary>From the first moment, when the board is still.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)] // moves wait for its blow
    public void While_pieces_change_places_or_the_hammer_is_up_it_is_not_the_players_turn(bool hammer)
    {
        using var game = new LevelInPlay(level, 1);
        game.Settle();
        var bar = game.Manager.gamingUI!;
        if (hammer)
        {
            // The hammer needs one in stock before it can be chosen and brought down on a cell.
            bar.ChangePropCount(PropType.Hammer, 1, 0);
            bar.OnHammerClicked();
            bar.OnOneGridClicked(game.CellAt(0, 0)!);
        }
        else game.Manager.TrySwitch(game.CellAt(0, 0)!, game.CellAt(0, 1)!, false);
        // No step runs between the act and this question, so the turn has to be over at once and
        // not with the next update.
        Assert.False(game.IsWaiting);
    }

    /// <summary>
    /// The end of the range is left out: seeds 1 to 8 are tried.
    /// </summary>
    [Fact]
    public void Presents_leave_the_goal_as_the_window_has_shown_it() => Seeds.Try(1..9, seed =>
    {
        using var game = new LevelInPlay(level, seed);
        game.Board.SetPreProps([PrePropType.Missle, PrePropType.Bomb, PrePropType.Exchange], false, ActivityPropSendShowStyle.Three1, [PrePropType.Line]);
        game.Settle();
        // Three chosen props and one present make four specials. The goal must stay at 30 although
        // they arrive on a board full of pieces.
        Assert.Equal(4, game.Manager.Cells.Count(cell => cell.GetMatchItem()!.itemType.IsSpecial()));
        Assert.Equal(30, game.Manager.State.Left(EliminateItemType.Match1));
    });

    [Fact]
    public void What_comes_before_a_level_or_after_one_that_did_not_start_does_no_harm()
    {
        // Constructing the scene is enough; the board is not handed it.
        _ = new Scene(1) { Assets = new Assets() };
        var board = NewBoard("no level at all");
        board.GetManager().CloseAdvance();
        // The log is collected but not checked, as a level that cannot be read is expected to fail
        // here.
        using (Log.Collect())
            Assert.Equal(LoadingState.LEVEL_DATA_ERROR, board.Show(1, 1, LevelDifficulty.Normal));
        // Nothing is asserted after this: the test passes if neither call throws.
        board.SetPreProps([PrePropType.Bomb], true, ActivityPropSendShowStyle.Three1, [PrePropType.Line]);
        board.Close();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_lesson_may_make_the_host_close_the_level(int step)
    {
        var scene = new Scene(1) { Assets = new Assets() };
        string lesson = new LevelBuilder(9).Target(EliminateItemType.Match1, 30)
            .Page("11234\n22341\n33412\n44123", page => page.TeachSwap("One", (3, 1), (2, 1)).TeachSwap("Two", (0, 0), (0, 1))).ToText();
        var board = NewBoard(lesson);
        int closed = 0;
        // Closes the level from inside the event, while the game is still busy raising it, at the
        // first or the second lesson.
        board.AddOnTutoralFinishEvent(reached =>
        {
            if (reached != step) return;
            closed++;
            board.Close();
        });
        using var log = Log.Collect();
        Assert.Equal(LoadingState.OK, board.Show(1, 1, LevelDifficulty.Normal));
        for (int i = 0; i < 900 && closed == 0; i++)
        {
            scene.Step();
            // No player makes the taught move here, so a level still open at step 300 gets its
            // lesson moved on directly.
            if (i == 300 && closed == 0) board.GetManager().ShowTutoral(true, 0);
        }
        // Another second lets whatever the closed level left running come up; it must neither
        // close again nor log anything.
        for (int i = 0; i < 60; i++) scene.Step();
        Assert.Equal((1, false), (closed, board.GetManager().isShowing));
        Assert.Empty(log.Lines);
    }

    [Fact]
    public void Who_tries_a_level_again_is_not_taught_again()
    {
        _ = new Scene(1) { Assets = new Assets() };
        var board = NewBoard(new LevelBuilder(9).Target(EliminateItemType.Match1, 30).Page("11234\n22341\n33412\n44123", page => page.TeachSwap("One", (3, 1), (2, 1))).ToText());
        var taught = new List<bool>();
        // The first showing teaches and is left early, so the second teaches again. That one is
        // gone through with ShowTutoral, so the third does not teach. Level 2 has the same text
        // but has not been taught yet, which gives true, true, false, true.
        foreach (int level in (int[])[1, 1, 1, 2])
        {
            board.Show(level, 1, LevelDifficulty.Normal);
            taught.Add(board.GetManager().ShouldTutoral());
            if (taught.Count > 1) board.GetManager().ShowTutoral(true, 0); // the first time the player leaves before the move
            board.Close();
        }
        Assert.Equal([true, true, false, true], taught);
    }

    private static Eliminate NewBoard(string text)
    {
        var board = Eliminate.instance;
        board.InitialEliminate(null);
        board.SetLoadLevelABData(_ => text);
        return board;
    }

    [Theory]
    [InlineData("xx\nxx\nxx\nxx")]
    [InlineData("xx\nxx\nxx\n..")]
    public void A_board_without_room_for_a_move_ends_as_one_that_never_comes_to_a_move(string chains)
    {
        // Lockers lie on all cells, or on all but the last drawn row, whose two pieces cannot make
        // a match. The end has to be heard as too many reshuffles and not as a loss.
        var level = new LevelBuilder(9).Target(EliminateItemType.Match1, 30).Page("34\n21\n34\n12", page => page.Put(EliminateItemType.Locker, chains));
        using var game = new LevelInPlay(level.ToText(), 1);
        game.Settle();
        game.Step(120);
        Assert.Equal((1, 0), (game.Heard.TooManyReshuffles, game.Heard.Losses));
    }

    [Theory]
    [InlineData(false, false, false)]
    [InlineData(false, true, false)]
    [InlineData(false, false, true)]
    [InlineData(true, true, true)]
    public void A_basket_may_bring_any_of_its_specials(bool missile, bool bomb, bool ball)
    {
        using var game = new LevelInPlay(level, 1);
        game.Settle();
        var cover = game.Manager.uiCover!.Get<EliminateCoverUI>()!;
        // A null cell means that the basket does not bring that special; with three nulls it still
        // has to be put away.
        cover.ShowBasket(game.Manager, false, missile ? game.CellAt(0, 0) : null, bomb ? game.CellAt(1, 2) : null, ball ? game.CellAt(3, 4) : null);
        // Called directly, so the test does not wait for the basket's own showing to end.
        cover.OnBasketShowDone();
        game.Step(120);
        game.Settle();
        Assert.Equal(new[] { missile, bomb, ball }.Count(given => given), game.Cells.Count(cell => cell.GetMatchItem()!.itemType.IsSpecial()));
        Assert.False(cover.basketGO!.ActiveSelf);
    }
}
