using EliminateModule;

namespace Levels;

/// <summary>Where the walls of a page stop its pieces.</summary>
internal sealed class PageWalls
{
    private readonly HashSet<((int, int), (int, int))> walls = [];

    public PageWalls(EliminatePageData page)
    {
        foreach (var wall in page.grids.SelectMany(grid => grid.clapBoards).Where(wall => wall.direction != EliminateDirection.None))
        {
            walls.Add(((wall.gridH, wall.gridW), (wall.nextGridH, wall.nextGridW)));
            walls.Add(((wall.nextGridH, wall.nextGridW), (wall.gridH, wall.gridW)));
        }
    }

    public bool Between((int Row, int Column) from, (int Row, int Column) to)
    {
        if (from.Row == to.Row || from.Column == to.Column)
            return walls.Contains((from, to));
        // A slide is cut off when both ways around the corner are.
        var (over, under) = ((to.Row, from.Column), (from.Row, to.Column));
        return (Between(from, over) || Between(over, to)) && (Between(from, under) || Between(under, to));
    }
}
