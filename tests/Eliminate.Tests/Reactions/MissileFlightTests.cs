using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class MissileFlightTests
{
    [Fact]
    public void A_missile_whose_target_is_gone_turns_to_the_next_best()
    {
        var board = Launch("m000000\n0000000\n00D000C");
        board.Step(20);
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
        board.Step(600);
        Assert.Equal($"....\n....\n{expectedRow}", board.Hits());
        board.AssertAtRest();
    }

    /// <summary>The blast at the start takes away what the target stands on.</summary>
    [Fact]
    public void A_piece_waits_for_the_missile_that_is_bound_for_it()
    {
        for (int seed = 1; seed <= 10; seed++)
        {
            var board = Launch("2\n3\n4\n3\n4\nm\n3", seed: seed);
            board.Step(600);
            Assert.DoesNotContain('2', board.ToString());
            board.AssertAtRest();
        }
    }

    private static TestBoard Launch(string drawing, Action<PageBuilder>? design = null, int seed = 1)
    {
        var board = new TestBoard(drawing, design, seed);
        board.Rules.SetLevelMissleDestroyWeights([ObstacleFour, ObstacleThree, Horizon, Match2], [3000, 2000, 5000, 1000], [3000, 2000, 5000, 1000]);
        board.GiveMoves(1);
        board.Manager.TryDoubleTap(board.Cells.First(cell => cell.GetMatchItem()?.itemType == Missle));
        return board;
    }
}
