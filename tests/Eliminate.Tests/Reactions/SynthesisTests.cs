/*
 * Checks what playing a match does: which special it leaves, what it does to neighbours, covers
 * and busy pieces, and what it counts for the target. The rules find the matches first and the
 * reactions then carry them out, so a test can change the board between the two steps. Results are
 * read as drawings, Living for the pieces that remain and Lives for the lives of obstacles.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class SynthesisTests
{
    /// <summary>A board, and what stands on it once its matches have been played.</summary>
    [Theory]
    [InlineData("111", "000")]
    [InlineData("1111", "0v00")]
    [InlineData("1/1/1/1", "0/0/h/0")]
    [InlineData("11/11", "00/m0")]
    [InlineData("1../1../111", "0../0../b00")]
    [InlineData("11111", "00x00")]
    [InlineData("2111/2222", "2000/0v00")] // two matches at once
    public void A_match_leaves_the_special_that_its_shape_earns(string drawing, string expected)
    {
        // A dot becomes a hole, so the shape of the match is bounded by the board and no other
        // piece can join it.
        var board = new TestBoard(drawing.Replace('/', '\n').Replace('.', '-'));
        int completed = 0;
        board.Manager.reactions!.SyntheticReactions(board.Rules.MatchSynthetic(false), true, () => completed++);
        // No step has been made, so the callback and the new special must both be there when the
        // call returns.
        Assert.Equal(1, completed);
        Assert.Equal(expected.Replace('/', '\n').Replace('.', '-'), board.Living());
    }

    [Fact]
    public void Neighbours_of_the_cleared_cells_are_hit_once_but_none_at_a_corner()
    {
        var board = new TestBoard("""
            C C 0 0
            C 1 1 1
            C C C C
            """);
        board.Play();
        // A C starts with 3 lives. Those sharing an edge with a matched cell drop to 2, even
        // beside several; the two that touch the row just diagonally keep 3.
        Assert.Equal("3200\n2000\n3222", board.Lives());
    }

    [Fact]
    public void A_stone_between_two_matched_cells_loses_one_life()
    {
        var board = new TestBoard("""
            1 C 0
            1 1 1
            1 0 0
            """);
        board.Play();
        // The C touches the matched cells to its left and below it, yet falls from 3 to 2 and not
        // to 1. Index 1 is the second character of the top row.
        Assert.Equal('2', board.Lives()[1]);
    }

    [Fact]
    public void Each_piece_counts_once_for_its_target()
    {
        var board = new TestBoard("1111\n1110", page => page.Target(Match1, 4));
        // Playing the first match alone must already bring the four pieces.
        board.Play(board.Rules.MatchSynthetic(false).GetRange(0, 1));
        Assert.True(board.Page.IsPageTargetFinished());

        // Three pieces must not reach four, which they would if one were counted twice.
        board = new TestBoard("1110", page => page.Target(Match1, 4));
        board.Play();
        Assert.False(board.Page.IsPageTargetFinished());

        board = new TestBoard("1111", page => page.Put(CoverIce1, "xxxx").Target(Match1, 1)); // one makes room for the special
        board.Play();
        Assert.True(board.Page.IsPageTargetFinished());
    }

    [Fact]
    public void A_cover_takes_the_match_for_its_piece()
    {
        var board = new TestBoard("111", page => page.Put(Locker1, ".x."));
        board.Play();
        Assert.Equal("010", board.Living());
        Assert.True(board[0, 1].GetTopCoverItem() is null or { dying: true });
    }

    [Fact]
    public void Busy_pieces_stay()
    {
        var board = new TestBoard("111");
        var match = board.Rules.MatchSynthetic(false);
        // The lock comes after the match was found, so the reaction has to check each piece again
        // when it clears it.
        board[0, 2].GetMatchItem()!.LockItem();
        board.Play(match);
        Assert.Equal("001", board.Living());
    }

    /// <summary>The swapped ball or line stands below the match that its swap made. Pieces fall to the left.</summary>
    [Theory]
    [InlineData("x", "v000\n2300")]
    [InlineData("h", "v000\n0000")]
    public void A_swap_may_match_and_fire(string special, string expected)
    {
        var board = new TestBoard($"1111\n{special}213", page => page.Flow("<<<<\n<<<<"));
        // The match is asked for at column 1, and there its special appears.
        var match = board.Rules.MatchSynthetic(board[1, 1])[0];
        // The special in the lower row is combined with the 1 above it, a piece that also belongs
        // to the match, so both reactions claim it.
        var fired = board.Manager.Combine(board[0, 0].GetMatchItem(), board[1, 0].GetMatchItem());
        board.Manager.reactions!.SyntheticAndPropReactions(fired, match);
        // The ball shoots at the matched pieces too. Until it has marked them all they stay, and the new special waits.
        Assert.Equal(special == "x" ? Match1 : Vertical, board[1, 1].GetMatchItem()!.itemType);
        board.Settle();
        // The ball takes the remaining 1 and leaves 2 and 3, which slide left; the line empties
        // its whole row. The new vertical slides from column 1 to 0.
        Assert.Equal(expected, board.Living());
    }
}
