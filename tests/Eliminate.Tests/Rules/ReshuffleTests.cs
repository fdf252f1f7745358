/*
 * Tests the two shuffles, RefreshGrids for a board without moves and UIRefreshGrids for a bought
 * one. Both return a list of moves and leave the board as it is; Play then carries the list out
 * and checks it. In a move, a null fromG means a new piece and a null toG a piece that leaves.
 * Results depend on chance, so the main tests repeat over many seeds.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class ReshuffleTests
{
    /// <summary>
    /// The limits for bombs at the end of the class are shares of this number.
    /// </summary>
    private const int Games = 100;

    [Theory]
    [InlineData("123\n456")]
    [InlineData("m2-4\n4x32\n2431")]
    public void A_board_without_moves_gets_one_that_no_wall_bars(string drawing)
    {
        Seeds.Try(0..Games, seed =>
        {
            var board = new TestBoard(drawing, page => page.Wall(EliminateDirection.Up, 0, 2), seed);
            Assert.True(board.Rules.RefreshGrids(out var moves));
            Play(board, moves);
            Assert.True(board.Rules.FindMostHint() is { isMatch: true } or { switchFromGrid: not null } || board.Rules.MatchSynthetic(false).Count > 0, board.ToString());
            // Specials keep their places. Drawing and board text have the same layout, so equal
            // indexes mean equal cells; the first drawing has no special and passes without a
            // check.
            Assert.All("mx".Where(drawing.Contains), special => Assert.Equal(drawing.IndexOf(special), board.ToString().IndexOf(special)));
        });
    }

    [Fact]
    public void Missing_pieces_are_new_and_as_many_old_ones_leave()
    {
        var board = new TestBoard("123\n456");
        Assert.True(board.Rules.RefreshGrids(out var moves));
        // Six different colours cannot make a three, so two pieces must be added to one of the old
        // ones, and two others go to make room.
        Assert.Equal((2, 2), (moves.Count(move => move.fromG is null), moves.Count(move => move.toG is null)));
        Assert.All(moves.Where(move => move.fromG is null), move => Assert.False(move.item!.Object.ActiveSelf));
        // The pieces of the planned match head the list: one old and two new ones of the same
        // type.
        Assert.Single(moves.Take(3).Select(move => move.item!.itemType).Distinct());
    }

    [Fact]
    public void What_is_covered_or_held_stays()
    {
        var board = new TestBoard("1234\n5612\n3456", page => page.Put(CoverIce1, "x...\n....\n..x."));
        board[1, 3].SetEnableInDisableOut(true);
        EliminateGrid[] held = [board[2, 0], board[0, 2], board[1, 3]];
        // The single & makes both calls run, so that both lists are filled. They plan from the
        // same board, as nothing is carried out between them.
        Assert.True(board.Rules.RefreshGrids(out var moves) & board.Rules.UIRefreshGrids(out var bought));
        Assert.DoesNotContain(moves.Concat(bought), move => held.Contains(move.fromG) || held.Contains(move.toG));

        // With nothing to move the two differ: RefreshGrids reports failure, UIRefreshGrids
        // success with an empty list.
        var stones = new TestBoard("AA\nAA");
        Assert.False(stones.Rules.RefreshGrids(out moves));
        Assert.True(stones.Rules.UIRefreshGrids(out bought));
        Assert.Empty(moves.Concat(bought));
    }

    [Fact]
    public void A_bought_shuffle_leaves_matches_and_puts_a_special_where_it_does_good()
    {
        int bombs = 0;
        Seeds.Try(0..Games, seed =>
        {
            var board = new TestBoard("""
                1 2 3 1 2 3
                2 3 1 2 3 1
                m 1 2 3 1 2
                1 2 3 1 2 3
                2 3 1 2 3 1
                3 1 2 3 1 A
                """, seed: seed);
            Assert.True(board.Rules.UIRefreshGrids(out var moves));
            Play(board, moves);
            // These two cells are the neighbours of the stone in the corner, (0, 5), so the
            // missile has been moved from (3, 0) to where its blast reaches it.
            Assert.Contains(Missle, new[] { board[0, 4], board[1, 5] }.Select(cell => cell.GetMatchItem()!.itemType));
            var matches = board.Rules.MatchSynthetic(false);
            Assert.True(matches.Count > 0 || board.Rules.FindMostHint() is { switchFromGrid: not null });
            if (matches.Exists(match => match.syntheticType is Bomb or Exchange)) bombs++;
        });
        // Between 70 and 95 of 100 games. Multiplying before dividing matters with integers, as 7
        // / 10 alone would be 0.
        Assert.InRange(bombs, Games * 7 / 10, Games * 95 / 100);
    }

    /// <summary>Makes the moves, and checks that every piece has one place and every cell one piece.</summary>
    private static void Play(TestBoard board, List<EliminateRefreshInfo> moves)
    {
        Assert.Equal(moves.Count, moves.Select(move => move.item).Distinct().Count());
        // Old cells are emptied in a loop of their own, because a piece may go to a cell whose own
        // piece moves later in the list. In a single loop the check for an empty cell below would
        // fail.
        foreach (var move in moves) Assert.True(move.fromG?.RemoveItem(move.item, true) ?? true);
        foreach (var move in moves)
        {
            if (move.toG is null) continue;
            Assert.Null(move.toG.GetMatchItem());
            move.toG.ReplaceItem(move.item, move.fromG is null, true, true);
        }
        Assert.All(board.Cells, cell => Assert.NotNull(cell.GetMatchItem()));
    }
}
