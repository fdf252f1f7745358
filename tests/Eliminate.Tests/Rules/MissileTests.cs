/*
 * Tests which cell a missile flies to. The tests go through Targets, which asks
 * FindMostDestroyGrid many times without launching anything and marks the answers in the drawing,
 * except for one that taps a missile and looks which cell awaits it. The choice is shown to depend
 * on the payload, on cell weights, covers and missiles already on their way, and on what the level
 * asks for.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class MissileTests
{
    /// <summary>All cells that a missile may choose are marked T.</summary>
    [Theory]
    [InlineData("111/1A1/111", "111/1T1/111")]
    [InlineData("A1A/1c1", "T1T/1c1")]
    [InlineData("x11/111", "xTT/TTT")]
    [InlineData("A0000ccc/00000ccc", "A0000TTT/00000TTT", Bomb)]
    [InlineData("A0000ccc/00000ccc", "T0000ccc/00000ccc", Missle)]
    [InlineData("A00/0cc/00c/00c", "A00/0cT/00T/00T", Vertical)]
    [InlineData("A00/ccc/ccc", "A00/TTT/TTT", Horizon)]
    public void A_missile_aims_where_it_does_most_good(string drawing, string expected, EliminateItemType payload = Missle)
    {
        Assert.Equal(MatchTests.Lines(expected), Targets(new TestBoard(MatchTests.Lines(drawing)), payload));
    }

    [Fact]
    public void Ties_covers_locks_and_the_level_decide()
    {
        // Weight 1 at (1, 2) breaks the tie between the stones, while weight 2 at (0, 0) does not
        // draw the missile to the plain piece there. The locks below add up, so each assertion
        // builds on the ones before it.
        var board = new TestBoard("A1A\n1B1", page => page.Cell(1, 2, cell => cell.weight = 1).Cell(0, 0, cell => cell.weight = 2));
        Assert.Equal("A1T\n1B1", Targets(board));
        board[1, 2].MissleLock(true, true); // the missile on its way takes the stone there
        Assert.Equal("T1A\n1T1", Targets(board));
        board[1, 0].MissleLock(true, true);
        board[0, 1].MissleLock(true, true); // a stone with two hits left is worth another missile
        Assert.Equal("A1A\n1T1", Targets(board));

        // An uncovered A is preferred to c, as in the theory above; grass on the A turns the
        // choice round.
        Assert.Equal("AT", Targets(new TestBoard("Ac", page => page.Put(CoverGrass, "x."))));

        board = new TestBoard("A2");
        // The arrays run in parallel: the type, its weight and its weight as a target. The 60
        // comes back unchanged as the priority of the cell and is enough to beat the stone.
        board.Rules.SetLevelMissleDestroyWeights([Match2], [60], [0]);
        Assert.Equal("AT", Targets(board));
        Assert.Equal(60, board.Rules.CountOneGridPriority(board[0, 1], true, Missle));
    }

    [Fact]
    public void A_missile_aims_at_a_train_and_not_at_its_rails() =>
        Assert.Equal("T???\n1230", Targets(new TestBoard("0000\n1230", page => page.Train(1, 0, (1, 1), (1, 2), (1, 3)))));

    /// <summary>The blast at its start moves the train on.</summary>
    [Fact]
    public void A_missile_that_starts_beside_a_train_aims_where_that_will_be()
    {
        var board = new TestBoard("0000\nm230", page => page.Train(1, 0, (1, 1), (1, 2), (1, 3)));
        board.GiveMoves(1);
        board.Manager.TryDoubleTap(board[0, 0]);
        board.Step();
        // The train started at (1, 0), above the missile. One step after the tap the lock must
        // already lie one cell further on, and nowhere else.
        Assert.Equal(board[1, 1], Assert.Single(board.Cells, cell => cell.AwaitsMissle()));
    }

    /// <summary>The crate A is no target. Where a missile has just started from, nothing lies under the doughnut.</summary>
    [Theory]
    [InlineData("Ad1/123/456/231", "Ad1/1T3/456/231")]
    [InlineData("Ad1/103/456/231", "Ad1/103/4T6/231")]
    [InlineData("Ad1/103/406/201", "Td1/103/406/201")] // it falls out by itself
    public void A_missile_clears_the_way_of_what_has_to_fall_out(string drawing, string expected)
    {
        // The target is the first piece below the doughnut in its own column: the 2 in the first
        // drawing, and the 5 once the cell between them is empty.
        var level = new LevelBuilder(9).Target(DoughNut, 1).Page(MatchTests.Lines(drawing), page => page.Exits([0, 1, 2], DoughNut)).Build();
        Assert.Equal(MatchTests.Lines(expected), Targets(new TestBoard(level)));
    }

    [Fact]
    public void A_missile_aims_at_thick_ice_that_the_level_asks_for()
    {
        // The level names CoverIce1 but the board holds CoverIce2, which counts as the same
        // target. The weights have to be handed to the rules before the search.
        var level = new LevelBuilder(9).Target(CoverIce1, 1).Page("1234", page => page.Put(CoverIce2, "..x.")).Build();
        var board = new TestBoard(level);
        board.Rules.SetLevelMissleDestroyWeights(level.missleHitTypes, level.missleHitWeights, level.missleHitTargetWeights);
        Assert.Equal("12T4", Targets(board));
    }

    private static string Targets(TestBoard board, EliminateItemType payload = Missle)
    {
        // Cells of equal worth are chosen by chance, so one call shows just one of them. With six
        // equally likely cells, 60 calls miss a given one about once in 56,000 runs. A null answer
        // would throw in the loop below.
        var targets = Enumerable.Range(0, 60).Select(_ => board.Rules.FindMostDestroyGrid(true, out int _, payload)).ToHashSet();
        var lines = board.ToString().Split('\n').Select(line => line.ToCharArray()).ToArray();
        foreach (var target in targets) lines[^(target!.hIndex + 1)][target.wIndex] = 'T';
        return string.Join('\n', lines.Select(line => new string(line)));
    }
}
