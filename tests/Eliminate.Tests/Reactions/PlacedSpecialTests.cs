using System.Numerics;
using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class PlacedSpecialTests
{
    [Fact]
    public void Chosen_specials_arrive_in_order_one_by_one()
    {
        var board = new TestBoard("12d4");
        var react = board.Manager.reactions!;
        var types = react.SortPrePropTypes([Missle, Bomb, Match1, Exchange]);
        react.StartRoutine(react.SetPreProps([board[0, 0], board[0, 1], board[0, 2]], [.. types], false));
        var seen = new List<string>();
        for (int i = 0; i < 4; i++)
        {
            seen.Add(board.ToString());
            board.Step(12);
        }
        Assert.Equal(["12d4", "x2d4", "xbd4", "xbd4"], seen); // a doughnut keeps its place
        Assert.Equal(0, board.Manager.GetItemCount(Missle));
        Assert.False(react.IsSomthetingSynthetic());
        board.Step(60);
        board.AssertAtRest();
    }

    [Fact]
    public void A_special_that_is_replaced_fires_first()
    {
        var board = new TestBoard("EEhEE");
        board.Manager.reactions!.ReplaceOnePropToGrid(board[0, 2], Bomb, true);
        board.Step(60);
        Assert.Equal("EEbEE", board.ToString());
        Assert.Equal("11.11", board.Hits());
    }

    [Fact]
    public void Gifts_of_an_event_and_of_a_video_land_and_give_the_board_back()
    {
        var board = new TestBoard("123\n456");
        var react = board.Manager.reactions!;
        board.Manager.enableInteraction = false;
        react.ActivitySendProp(ActivityPropSendShowStyle.Three1, [Missle, Bomb], [board[0, 0], board[0, 1]]);
        react.VideoPropToGrid([board[1, 0], board[1, 1], board[1, 2]], [Exchange], new Vector2(100, 100));
        board.Step(300);
        Assert.Equal("x23\nmb6", board.ToString());
        Assert.True(board.Manager.enableInteraction);
        board.AssertAtRest();
    }

    [Fact]
    public void A_gift_that_comes_while_the_page_turns_waits_for_the_next_one()
    {
        const string drawing = "112345\n521453\n343512\n215434";
        using var game = new LevelInPlay(new LevelBuilder(9).Target(Match6, 1).Page(drawing).Page(drawing).ToText(), 1);
        while (game.Manager.isPageMove) game.Step(); // the look at both pages; the first has no targets of its own
        while (!game.Manager.isPageMove) game.Step();
        game.Step(60);
        game.Board.PresentVideoProp([PrePropType.Bomb], new(100, 100));
        game.Settle();
        game.Step(60);
        Assert.Equal(1, game.Manager.currentPage!.PageIndex);
        Assert.Single(game.Cells, cell => cell.GetMatchItem()?.itemType == Bomb);
    }

    [Fact]
    public void Gifts_that_still_wait_when_a_level_is_left_do_not_come_to_the_next_one()
    {
        using var game = new LevelInPlay(19, 1);
        game.Board.SetPreProps([PrePropType.Bomb], false, ActivityPropSendShowStyle.Three1, [PrePropType.Exchange]);
        game.Board.Close();
        game.Show(19);
        game.Settle();
        Assert.DoesNotContain(game.Cells, cell => cell.GetMatchItem()?.itemType is Bomb or Exchange);
    }

    [Theory]
    [InlineData(true, "..../11-1/....")]
    [InlineData(false, ".1../.1-./.1..")]
    public void A_booster_clears_a_line_across_holes(bool isHorizon, string expected)
    {
        var board = new TestBoard("EEEE\nEE-E\nEEEE");
        var react = board.Manager.reactions!;
        int completed = 0;
        react.StartRoutine(react.UILineReaction(board[1, 1], isHorizon, () => completed++));
        board.Step(60);
        Assert.Equal(expected, board.Hits().Replace('\n', '/'));
        board.Manager.currentPage = null;
        react.StartRoutine(react.UILineReaction(board[1, 1], isHorizon, () => completed++));
        Assert.Equal(2, completed);
    }

    [Theory]
    [InlineData("d", false, "d")]
    [InlineData("E", true, "E")]
    [InlineData("1", true, "0")]
    [InlineData("0", false, "0")]
    public void The_hammer_hits_what_can_be_hit(string cell, bool canHit, string expected)
    {
        var board = new TestBoard(cell);
        Assert.Equal(canHit, board.Manager.CanHammerHit(board[0, 0]));
        if (canHit) board.Manager.HammerButtonEvent(board[0, 0]);
        board.Step(60);
        Assert.Equal(expected, board.ToString());
    }

    [Fact]
    public void Its_blow_shakes_what_lies_loose_and_fades()
    {
        var board = new TestBoard("E12EE1", page => page.Put(Locker, ".....x"));
        var pictures = board.Cells.Select(cell => cell.GetMatchItem()!.GetWaveTransform()!).ToList();
        var shaken = new float[pictures.Count];
        board.Manager.HammerButtonEvent(board[0, 3]);
        for (int step = 0; step < 60; step++)
        {
            board.Step();
            for (int i = 0; i < shaken.Length; i++) shaken[i] = Math.Max(shaken[i], pictures[i].LocalPosition.Length());
        }
        Assert.True(shaken[2] > shaken[1] && shaken[1] > 0);
        Assert.Equal([0, 0, 0, 0], [shaken[0], shaken[3], shaken[4], shaken[5]]);
        Assert.All(pictures, picture => Assert.Equal(Vector3.Zero, picture.LocalPosition));
    }
}
