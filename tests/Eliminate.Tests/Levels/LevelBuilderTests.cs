/*
 * Checks that LevelBuilder turns drawings and page options into level data that survives the text
 * format, and that it links cells and places spawners as pieces will flow. The first test compares
 * a built level with what is read back from its text, the second reads the links of single cells.
 */
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class LevelBuilderTests
{
    [Fact]
    public void ABuiltLevelSurvivesWritingAndReading()
    {
        var level = new LevelBuilder(20)
            .Page("""
                1 2 . i
                3 - I .
                w A l q
                """, page => page
                .Legend('q', Match1, CoverIce2)
                .Put(UnderGrass2, """
                    x . . .
                    x . . .
                    . . . x
                    """)
                .Spawn(new SpawnEntry(Match1, 10), new SpawnEntry(DoughNut, 2, AtLeast: 1, AtMost: 3, AsNeeded: true))
                .Queue(1, Bomb, Match2)
                .Picture([1, 2], DoughNut)
                .Exits([0, 3], DoughNut)
                .Exits([1], Match3)
                .Portal((1, 0), (0, 3))
                .Wall(Left, 0, 0, 3)
                .Wall(Down, 0, 2, 2)
                .TeachSwap("Swap these two", (2, 0), (2, 1), (1, 0))
                .Target(DoughNut, 2))
            .Page("0.\n.0", page => page.TakesPiecesAlong().Moves(Left).Spawn(Match1, Match2)
                .Controller(Penguin, PenguinListener, 1, 0, (1, 0), (0, 0)))
            .Target(DoughNut, 5)
            .MissilesAimAt(ObstacleOne, 300)
            .Generate(new() { destroyType = ObstacleOne, mustTypes = [Missle] });

        // The pair adds a variant for play count 2. Its index is looked up through times, as the
        // two lists run side by side.
        var read = EliminateLevelCoverData.ToCoverData(level.ToText((2, new LevelBuilder(9).Page("1"))))!;
        // Strict comparison also fails on surplus entries, so the reader may neither lose nor add
        // anything.
        Assert.Equivalent(level.Build(), read.subLevels[0], strict: true);
        Assert.Equal(9, read.subLevels[read.index[Array.IndexOf(read.times, 2)]].countDown);
    }

    [Fact]
    public void PiecesFallStraightBeforeTheySlideAndOnlyIntoCells()
    {
        // The last line of a drawing is row 0, so the gap is at row 0, column 1, and the arrow at
        // row 1, column 0.
        var page = new LevelBuilder(1).Page("""
            . . .
            . . .
            . - .
            """, page => page.Spawn(Match1).Flow("""
            . . .
            > . .
            . - .
            """)).Build().pages[0];

        // The straight neighbour comes first, then the slanted ones.
        Assert.Equal("2,1;2,0;2,2", Next(1, 1, Up));
        // Straight below is the gap, so only the two slanted cells remain.
        Assert.Equal("0,0;0,2", Next(1, 1, Down));
        // Sideways, the slanted cells lie above and below the straight one. The lower one is the
        // gap and is left out.
        Assert.Equal("1,1;2,1", Next(1, 0, Right));
        Assert.Equal("", Next(0, 0, Down));
        // The cell that lets its pieces fall to the right is fed from the left edge.
        Assert.Equal([(1, 0, Right), (2, 0, Down), (2, 1, Down), (2, 2, Down)],
            page.grids.SelectMany(grid => grid.spawners.Where(spawner => spawner.direction != EliminateDirection.None).Select(spawner => (grid.hIndex, grid.wIndex, spawner.direction))));

        string Next(int row, int column, EliminateDirection side)
        {
            var grid = page.grids.Single(grid => grid.hIndex == row && grid.wIndex == column);
            // A side has parallel lists of rows and columns, in which -1 marks a neighbour that
            // isn't there.
            return string.Join(';', grid.nextGridsH[(int)side].nexts.Zip(grid.nextGridsW[(int)side].nexts).Where(next => next.First >= 0).Select(next => $"{next.First},{next.Second}"));
        }
    }
}
