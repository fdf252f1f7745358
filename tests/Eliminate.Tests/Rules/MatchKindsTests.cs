namespace EliminateModule.Tests;

public class MatchKindsTests
{
    /// <summary>The kind that matters after the swap: rows and columns of four are named the other way round before it.</summary>
    private static readonly int[] completed = [0, 1, 3, 2, 4, 5];

    [Fact]
    public void Every_shape_becomes_its_match_by_the_swap_and_is_none_before()
    {
        Assert.Equal([4, 16, 4, 4, 24, 16], MatchKinds.OneSwapAway.Select(kind => kind.Shapes.Length));
        foreach (var (index, kind) in MatchKinds.OneSwapAway.Index())
            foreach (var shape in kind.Shapes)
            {
                var before = shape.CellsAt(0);
                var after = before ^ CellAt(shape.MovingPiece) ^ CellAt(shape.Center);
                Assert.Equal(-1, BestMatch(before));
                Assert.Equal(completed[index], BestMatch(after));
            }

        static UInt128 CellAt(int cell) => CellSet.Of(cell / CellSet.Width, cell % CellSet.Width);
        static int BestMatch(UInt128 cells) => Array.FindIndex(MatchKinds.Complete, kind => kind.CornersIn(cells, default) != 0);
    }
}
