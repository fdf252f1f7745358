/*
 * Tests a missile between launch and landing: what it does when its target vanishes, and what
 * happens to a special that it hits. Launch sets the weights that decide the target, gives a move
 * and taps the missile, after which the tests step the board.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class MissileFlightTests
{
    [Fact]
    public void A_missile_whose_target_is_gone_turns_to_the_next_best()
    {
        var board = Launch("m000000\n0000000\n00D000C");
        board.Step(20);
        // D weighs 3000 against 2000 for C, so the missile is locked on D first. Clearing D in
        // mid-flight leaves C, which takes the single hit.
        Assert.Equal((1, 0), (board[0, 2].MissleLockCount(), board[0, 6].MissleLockCount()));
        board.Clear(0, 2);
        board.Step(400);
        Assert.Equal(".......\n.......\n......1", board.Hits());
        board.AssertAtRest();
    }

    [Theory]
    [InlineData(None, "11.1")]
    [InlineData(CoverIce2, "....")] // the ice takes the hit
    public void A_special_at_the_target_fires(EliminateItemType cover, string expectedRow)
    {
        var board = Launch("m000\n0000\nEEhE", page =>
        {
            if (cover != None) page.Put(cover, "....\n....\n..x.");
        });
        // The row clearer weighs 5000 and is chosen. When it fires, the three stones beside it are
        // hit, hence 11.1.
        board.Step(600);
        Assert.Equal($"....\n....\n{expectedRow}", board.Hits());
        board.AssertAtRest();
    }

    private static TestBoard Launch(string drawing, Action<PageBuilder>? design = null)
    {
        var board = new TestBoard(drawing, design);
        board.Rules.SetLevelMissleDestroyWeights([ObstacleFour, ObstacleThree, Horizon], [3000, 2000, 5000], [3000, 2000, 5000]);
        board.GiveMoves(1);
        board.Manager.TryDoubleTap(board.Cells.First(cell => cell.GetMatchItem()?.itemType == Missle));
        return board;
    }
}
