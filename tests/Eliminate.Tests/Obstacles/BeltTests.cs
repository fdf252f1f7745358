/*
 * Checks conveyor belts by drawing pieces and belt arrows, calling Convey and comparing the board
 * once it has settled. Besides the order of the pieces, the tests look at what travels with them,
 * at items too large for the belt and at a piece destroyed on the way.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class BeltTests
{
    private const string Pieces = "123\n456\nckn";

    [Theory]
    [InlineData("> > v\n^ . v\n^ < <", 1, "412\nc53\nkn6")] // a ring
    [InlineData("> > v\n^ . v\n^ < <", 2, "c41\nk52\nn63")]
    [InlineData("> > >\n. . .\n. < <", 1, "312\n456\ncnk")] // two lines: what leaves the end comes back at the beginning
    [InlineData(". > v\n> ^ v\n. . v", 1, "152\nn43\nck6")]
    [InlineData("> .  .\n. . .\n. . .", 1, "123\n456\nckn")]
    public void A_belt_carries_everything_on(string belts, int moves, string after)
    {
        // In the fourth belt 4, 5, 2, 3 and 6 each move one cell along the arrows, and n returns
        // from the end to the start. A belt of one cell changes nothing.
        var board = new TestBoard(Pieces, page => page.Belts(belts));
        // No steps lie between the calls, so a second move begins before the first has been played
        // out.
        for (; moves > 0; moves--) board.Page.Convey();
        board.Settle();
        board.AssertShows(after);
        board.AssertAtRest();
        Assert.All(board.Cells, cell => Assert.Equal((cell.Object.Position, 1), (cell.GetMatchItem()!.Object.Position, cell.GetMatchItem()!.Object.LocalScale.X)));
    }

    [Fact]
    public void Covers_that_grow_in_their_cell_stay_and_others_travel()
    {
        var board = new TestBoard("123", page => page.Belts("> > >").Put(CoverGrass, "x . .").Put(CoverIce1, ". x .").Put(UnderGrass1, ". . x"));
        board.Page.Convey();
        board.Settle();
        board.AssertShows("312");
        Assert.Equal([CoverGrass, None, CoverIce1], board.Cells.Select(cell => cell.GetTopCoverItem()?.itemType ?? None));
        // What lies under a piece travels as well: the undergrass came round from the last cell to
        // the first.
        Assert.NotNull(board[0, 0].items.SingleOrDefault(item => item?.itemType == UnderGrass1));
    }

    [Fact]
    public void A_belt_does_not_tear_an_item_of_several_cells_apart()
    {
        var board = new TestBoard("123\n456", page => page.Belts(". . .\n> > >").Controller(Diaper2, DiaperListener, 0, 1, (0, 1), (1, 1)));
        string before = board.ToString();
        board.Page.Convey();
        board.Settle();
        // The belt covers just one of the item's two cells. The whole belt stands still, the
        // pieces beside the item included.
        Assert.Equal(before, board.ToString());
        Assert.Equal([(0, 1), (1, 1)], board.Cells.Where(cell => cell.GetMatchItem()!.GetItemController() is not null).Select(cell => (cell.hIndex, cell.wIndex)));
        board.AssertAtRest();
    }

    [Fact]
    public void A_piece_that_is_destroyed_on_the_way_leaves_the_belt()
    {
        var board = new TestBoard("123", page => page.Belts("> > >"));
        board.Page.Convey();
        board.Step(5);
        // The cells hold their new pieces as soon as the belt starts, so this removes the 1 that
        // is moving in, not the 2 that is leaving.
        board.Clear(0, 1);
        var piece = board.Manager.GetItemInstance("e_match1", Match1)!; // the pool hands out the same object again
        piece.Get<EliminateItem>()!.InitialItem(null);
        piece.Position = new(9, 9, 0);
        board.Settle();
        board.AssertShows("302");
        // Had the belt kept hold of the destroyed piece, it would have drawn the reused object
        // back from where it was put.
        Assert.Equal(9, piece.Position.X);
    }
}
