/*
 * Covers crates, letters and collectors, each of which spans several cells but has one controller.
 * Hits go to the items in single cells, and the tests then look at what the controller made of
 * them: lives, position, or whether it is dying. Boards are drawn as text with row 0 at the
 * bottom, and larger items are added by the page callback.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

/// <summary>Items of several cells, and what reaches them through their cells.</summary>
public class MultiCellTests
{
    /// <summary>Hits on the four cells of a crate, each by the reaction of that number; the lives that are left of four.</summary>
    [Theory]
    [InlineData(HardBottles, new[] { 1, 1, 1, 1 }, 3)]
    [InlineData(HardBottles, new[] { 1, 1, 2, 2 }, 2)]
    [InlineData(Bottles, new[] { 1, 1, 1 }, 1)]
    public void One_reaction_takes_one_life_unless_every_cell_counts(EliminateItemType type, int[] reactions, int lives)
    {
        var board = new TestBoard("00\n00", page => page.Block(type, 1, 0));
        var cells = board.Cells.Select(cell => cell.GetMatchItem()!).ToArray();
        var crate = cells[0].GetItemController()!;
        // A hit is accepted even when it costs no life. HardBottles lose one life for each
        // reaction number, so 1, 1, 2, 2 leaves two of four, while Bottles lose one for every cell
        // hit.
        for (int i = 0; i < reactions.Length; i++) Assert.True(cells[i].PropDestroy(false, reactions[i], Bomb));
        // The index counts from 0, so one more than it is the number of lives left.
        Assert.Equal(lives, crate.lifeIndex + 1);
        Assert.All(cells, cell => Assert.Same(cell, cell.GetContainGrid()!.GetMatchItem()));
    }

    [Fact]
    public void With_its_last_life_an_item_leaves_all_its_cells()
    {
        var board = new TestBoard("1 2 0\n0 0 3\n0 0 4", page => page.Block(HardBottles, 1, 0));
        for (int turn = 0; turn < 4; turn++)
        {
            // Each turn is a reaction of its own, so hitting the same cell four times takes all
            // four lives.
            board[0, 0].GetMatchItem()!.PropDestroy(false, turn, Bomb);
            board.Step(3);
        }
        board.Settle();
        // The 1 and the 2 that stood on the crate have fallen two rows to the bottom, which shows
        // that all four cells were freed.
        board.AssertShows("000\n003\n124");
        Assert.Equal(0, board.Manager.GetItemCount(HardBottles));
        Assert.Equal(0, board.Manager.GetItemCount(HardBottleListener));
    }

    [Fact]
    public void A_letter_lies_over_its_cells_and_goes_with_the_last_ice()
    {
        var board = new TestBoard("123\n456", page => page.Put(Letter2x1, "x..\n...").Put(UnderGrass1, "xx.\nxx."));
        // Ice lies under four cells, but the letter covers the upper two. Those two share its
        // controller, and the ice below has none.
        var ice = board[1, 0].items.Concat(board[1, 1].items).Where(item => item?.itemType == UnderGrass1).ToArray();
        var letter = ice[0]!.GetItemController()!;
        Assert.Same(letter, ice[1]!.GetItemController());
        Assert.Null(board[0, 0].items.First(item => item?.itemType == UnderGrass1)!.GetItemController());
        Assert.Equal((board[1, 0].Object.Position + board[1, 1].Object.Position) / 2, letter.Object.Position);
        Assert.Equal((90, 2), (letter.Object.Angle, letter.Object.LocalScale.X));

        // The letter has to outlast the first piece of ice and go with the second.
        ice[0]!.PropDestroy(false, 1, Bomb);
        Assert.False(letter.dying);
        ice[1]!.PropDestroy(false, 1, Bomb);
        Assert.True(letter.dying);
    }

    [Fact]
    public void A_collector_holds_its_pieces_until_it_has_enough()
    {
        var board = new TestBoard("1111\n2222\n3333", page => page.Collector(Match1, 2, 1, 1, 3));
        Assert.Equal("....\n.xxx\n.xxx", board.Draw(cell => cell.CanMatch() ? '.' : 'x'));
        var collector = board.Manager.reactions!.GetTypeCollector(Match1)!;
        // Cells (1,1) and (0,3) are opposite corners of the two rows by three columns, so halfway
        // between them is the centre.
        Assert.Equal((board[1, 1].Object.Position + board[0, 3].Object.Position) / 2, collector.Object.Position);

        board.Play([.. board.Rules.MatchSynthetic(false).Where(match => match.matchItems![0].itemType == Match1)]);
        // The collector still stands here, but it is no longer offered as a goal for more pieces,
        // since those already flying will fill it.
        Assert.Null(board.Manager.reactions.GetTypeCollector(Match1)); // two are on their way
        board.Step(400);
        Assert.Equal("....\n....\n....", board.Draw(cell => cell.GetTopCoverItem() is null ? '.' : 'x'));
        Assert.Equal(0, board.Manager.GetItemCount(Collector));
    }
}
