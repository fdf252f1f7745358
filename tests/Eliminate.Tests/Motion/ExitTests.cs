/*
 * Plays small boards to check that a doughnut leaves through an exit cell, that its target is
 * counted later than it leaves, and that a cover holds it back.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class ExitTests
{
    [Fact]
    public void A_piece_leaves_through_its_exit_and_counts_when_its_copy_arrives()
    {
        var board = new TestBoard("""
            d 1
            0 0
            """, page => page.Exits([0, 1], DoughNut).Target(DoughNut, 1));
        board.Settle();
        board.AssertShows("""
            0 0
            0 1
            """);
        // The board has already settled without the doughnut, yet the target stays open: it counts
        // on the arrival of the flying copy, which the 300 steps (5 s) allow for.
        Assert.True(board.Page.IsTarget(DoughNut));
        board.Step(300);
        Assert.False(board.Page.IsTarget(DoughNut));
        Assert.DoesNotContain(board.Manager.effectRoot!.Children, copy => copy.ActiveSelf);
    }

    [Fact]
    public void A_frozen_piece_leaves_when_its_cover_is_gone()
    {
        var board = new TestBoard("d", page => page.Exits([0], DoughNut).Put(Locker, "x"));
        board.Settle();
        board.Mover.TryExitMove(board[0, 0]);
        board.Settle();
        board.AssertShows("d");
        // No second TryExitMove follows, so breaking the cover must itself set the exit going.
        board[0, 0].GetTopCoverItem()!.ForceDestroy(0, -1);
        board.Settle();
        board.AssertShows("0");
    }
}
