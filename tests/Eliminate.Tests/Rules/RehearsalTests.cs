/*
 * Tests what the rules work out ahead about a board: the matches in a plan of possible colours,
 * the cells where new specials may be made, and the bonus for specials left over. A plan is an
 * array of bit sets, one for each cell, and is searched instead of the pieces on the board. The
 * cells for specials come in order of preference, so the tests look at the first or last entry
 * over many seeds.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class RehearsalTests
{
    /// <summary>How many matches of each kind a planned board of one colour has, complete and one swap away.</summary>
    [Theory]
    [InlineData("11111/.....", "1 0 0 2 0 3", "0 0 0 0 0 3")]
    [InlineData("11.11/..1..", "0 0 0 0 0 0", "1 0 2 0 0 0")]
    [InlineData("11/11", "0 0 0 0 1 0", "0 0 0 0 0 0")]
    public void Every_place_counts(string drawing, string complete, string afterSwap)
    {
        var lines = drawing.Split('/');
        var board = new TestBoard(MatchTests.Lines(drawing).Replace('.', '2'));
        // Bit 0 stands for Match1 and bit 5 for Match6, so 0b100001 allows both colours and 0
        // allows none.
        int[,] plan = new int[CellSet.Height, CellSet.Width];
        for (int h = 0; h < lines.Length; h++)
            for (int w = 0; w < lines[0].Length; w++)
                if (lines[^(h + 1)][w] == '1') plan[h, w] = 0b100001; // red or orange
        // Overlapping matches count separately: a row of five holds one five, two fours and three
        // threes, hence 1 0 0 2 0 3.
        Assert.Equal(complete, Counts(false, Match1));
        Assert.Equal(complete, Counts(false, Match6));
        Assert.Equal(afterSwap, Counts(true, Match1));

        string Counts(bool isInteractionShape, EliminateItemType colour) =>
            string.Join(' ', board.Rules.RehearsalMatchSynthetic(plan, isInteractionShape).Select(kind => kind.Count(match => match.matchType == colour)));
    }

    [Fact]
    public void New_specials_spare_the_pieces_of_a_colour_ball_and_keep_off_what_is_covered()
    {
        Seeds.Try(0..20, seed =>
        {
            var board = new TestBoard("33133\n12321\nA12m4", page => page.Put(CoverIce1, ".....\n.....\n....x"), seed);
            var cells = board.Rules.GetCanGenerateGrids(1)!;
            // Three of the 15 cells drop out: the stone, the missile and the iced corner. Swapping
            // the middle 3 upwards would make a row of five, so no 3 may come first.
            Assert.Equal(board.Cells.Except([board[0, 0], board[0, 3], board[0, 4]]).ToHashSet(), cells.ToHashSet());
            Assert.Equal(12, cells.Length);
            Assert.NotEqual(Match3, cells[0].GetMatchItem()!.itemType);
        });
    }

    /// <summary>The cell on the right is an island.</summary>
    [Fact]
    public void New_specials_come_where_they_can_be_swapped()
    {
        Seeds.Try(0..20, seed =>
        {
            var board = new TestBoard("123-2\n231--", seed: seed);
            // The island is still in the list, but as its last choice.
            Assert.Same(board[1, 4], board.Rules.GetCanGenerateGrids(1)![^1]);
        });
    }

    [Fact]
    public void Specials_left_over_are_worth_a_bonus()
    {
        var board = new TestBoard("mmmbx12");
        Assert.Equal(7, board.Rules.CountGridsPropBonus());
    }
}
