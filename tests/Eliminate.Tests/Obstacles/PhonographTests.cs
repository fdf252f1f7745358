using static EliminateModule.EliminateDirection;

namespace EliminateModule.Tests;

public class PhonographTests
{
    /// <summary>What each phonograph holds after some moves: * in one move another piece of the first row is hit, numbered from the left.</summary>
    [Theory]
    [InlineData("", ".12345|.12345")]
    [InlineData(".", ".x2345|.x2345")]
    [InlineData("...", ".xxx45|.xxx45")]
    [InlineData("...2", ".12345|.xxx45")] // a hit on what it holds silences it, and the other one waits
    [InlineData("...2.", ".x2345|.xxxx5")]
    [InlineData("...0", ".12345|.xxx45")]
    [InlineData("..5", ".xxx45|.xxx45")] // further on it hears nothing
    public void It_holds_one_more_piece_after_each_move_until_it_is_hit(string moves, string held)
    {
        var board = new TestBoard("012345\n012345", page => page.Phonograph(Right, 1, 0, 0).Phonograph(Right, 0, 0, 0));
        foreach (char move in moves)
        {
            if (move != '.') board.Page.OnGridDestroy(1, move - '0');
            board.Page.SpreadOneInteractionDoneEvent();
        }
        Assert.Equal(held.Split('|'), Held(board).Split('\n'));
    }

    [Fact]
    public void It_begins_with_what_the_level_says_and_stops_before_what_stands_fast()
    {
        var board = new TestBoard("1\n2\nA\n3\n0", page => page.Phonograph(Up, 0, 0, 1));
        board.Step(2);
        Assert.Equal("1\n2\nA\nx\n.", Held(board));
        board.Page.SpreadOneInteractionDoneEvent();
        Assert.Equal("1\n2\nA\nx\n.", Held(board));
        Assert.False(board[1, 0].CanSwitch());

        Assert.True(board[0, 0].GetMatchItem()!.PropDestroy(false, 1, EliminateItemType.Bomb));
        Assert.Equal("1\n2\nA\n3\n.", Held(board));
        Assert.Equal(EliminateItemType.PhonographUp, board[0, 0].GetMatchItem()!.itemType); // it plays on
    }

    [Fact]
    public void What_it_lets_go_falls()
    {
        var board = new TestBoard("-5\n01\n-A\n-0", page => page.Phonograph(Right, 2, 0, 1));
        board.Step(2);
        board.Clear(1, 1);
        board.Settle();
        Assert.Equal("-5/?1/-0/-0", board.ToString().Replace('\n', '/'));
        board.Page.OnGridDestroy(2, 0);
        board.Settle();
        Assert.Equal("-0/?0/-5/-1", board.ToString().Replace('\n', '/'));
    }

    [Fact]
    public void A_piece_that_it_holds_rattles_when_the_player_tries_it()
    {
        var board = new TestBoard("012", page => page.Phonograph(Right, 0, 0, 1));
        board.Step(2);
        Assert.True(board[0, 1].TryRattle());
        Assert.False(board[0, 2].TryRattle());
        board.Page.OnGridDestroy(0, 0);
        Assert.False(board[0, 1].TryRattle());
    }

    private static string Held(TestBoard board)
    {
        string[] rows = board.ToString().Split('\n');
        return board.Draw(cell => cell.GetMatchItem()!.itemType is >= EliminateItemType.Phonograph and <= EliminateItemType.PhonographLeft or EliminateItemType.PhonographUp ? '.'
            : cell.EnableInDisableOut() ? 'x' : rows[rows.Length - 1 - cell.hIndex][cell.wIndex]);
    }
}
