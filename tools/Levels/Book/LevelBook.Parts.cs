using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// What several designs have in common.
internal static partial class LevelBook
{
    /// <summary>The same signs in so many rows.</summary>
    private static string Blowing(int rows, string signs) => string.Join('\n', Enumerable.Repeat(signs, rows));

    /// <summary>A belt around a rectangle.</summary>
    private static string Ring(int bottom, int left, int top, int right, bool clockwise = true) => Arrows(top, (row, column) =>
    {
        bool across = row == top || row == bottom, down = column == left || column == right;
        if (row < bottom || column < left || column > right || !(across || down)) return '.';
        return clockwise
            ? row == top && column < right ? '>' : column == right && row > bottom ? 'v' : row == bottom && column > left ? '<' : '^'
            : row == top && column > left ? '<' : column == left && row > bottom ? 'v' : row == bottom && column < right ? '>' : '^';
    });

    private static string Arrows(int top, Func<int, int, char> sign) =>
        string.Join('\n', Enumerable.Range(0, top + 1).Reverse().Select(row => string.Concat(Enumerable.Range(0, EliminateConstant.MAX_GRID_WIDTH).Select(column => sign(row, column)))));

    /// <summary>A train at the first corner of its way, and rails through all the others.</summary>
    private static PageBuilder Rails(this PageBuilder page, params (int Row, int Column)[] corners)
    {
        var path = new List<(int Row, int Column)> { corners[0] };
        foreach (var (row, column) in corners.Skip(1))
            while (path[^1] != (row, column)) path.Add((path[^1].Row + Math.Sign(row - path[^1].Row), path[^1].Column + Math.Sign(column - path[^1].Column)));
        return page.Train(corners[0].Row, corners[0].Column, [.. path.Skip(1)]);
    }

    /// <summary>Portals in so many columns, from the lowest row above a gap to the highest one below it.</summary>
    private static PageBuilder Lift(this PageBuilder page, int from, int to, int first, int columns)
    {
        for (int column = first; column < first + columns; column++) page.Portal((from, column), (to, column));
        return page;
    }

    private static PageBuilder Paint(PageBuilder page) => page
        .Legend('R', ObstacleColorRed1)
        .Legend('Q', ObstacleColorGreen1)
        .Legend('B', ObstacleColorCyan1)
        .Legend('Y', ObstacleColorYellow1)
        .Legend('V', ObstacleColorPupple1);

    private const string Gold = " 1235 rain=coin:20:16 +Coin:0";

    /// <summary>They come in at the first columns and leave at the others.</summary>
    private static Action<PageBuilder> Pandas(int[] from, int[] gates) => page => page
        .SpawnIn(from, [.. page.EachColour, new(DoughNut1, 8, AtLeast: 1, AtMost: 2, AsNeeded: true)]).Picture(from, DoughNut1).Exits(gates, DoughNut1);
}
