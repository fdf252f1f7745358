using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Boards on which things move: belts, portals, rivers, doughnuts, trains and rockets.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Journeys =>
    [
        .. Picture("A rocket lifts off", """
            ----.----
            ---r.r---
            --r...r--
            --.....--
            --.....--
            --.....--
            -.......-
            .........
            ..-yyy-..
            .--yyy--.
            ----y----
            """, "r=red1 y=yellow1 4"),

        .. Picture("A railway tunnel through the mountain", """
            ----w----
            ---www---
            --wwwww--
            --eeeee--
            -.......-
            -.......-
            .........
            000000000
            .........
            .........
            """, page => page.Rails((2, 0), (2, 8)), "w=cookie1 e=entry 4"),

        .. Picture("Two trunks in the luggage net", """
            .........
            .tt...tt.
            .tt...tt.
            crrrrrrrc
            c.......c
            c.......c
            cwwwwwwwc
            cwwwwwwwc
            """, "t=trunk r=~rope1 c=~crate1 w=cookie1 4"),

        .. Picture("Bags go round at the airport", """
            -.......-
            .b.r.r.y.
            .........
            .r.wnw.b.
            ...nwn...
            .b.wnw.r.
            .........
            .y.r.y.b.
            -.......-
            """, page => page.Belts(Ring(1, 1, 7, 7)), "b=~bag r=red2 y=yellow2 n=nut2 w=gem1 4"),

        .. Picture("By train under the lake", """
            .........
            .........
            0iiiiiii0
            0iiiiiii0
            0.iiiii.0
            0..iii..0
            0.......0
            000000000
            """, page => page.Rails((5, 0), (0, 0), (0, 8), (5, 8)), "i=ice1 4"),

        .. Picture("The train crosses the viaduct", """
            .........
            .........
            .........
            000000000
            ccccccccc
            cc--c--cc
            c---c---c
            c---c---c
            """, page => page.Rails((4, 0), (4, 8)), "c=crate1 4"),

        .. Picture("A dish of dumplings goes round and round", """
            .........
            .a.a.a.a.
            .........
            .a.bbb.a.
            ...bbb...
            .a.bbb.a.
            .........
            .a.a.a.a.
            .........
            """, page => page.Belts(Ring(1, 1, 7, 7)), "a=egg b=glaze"),

        .. Picture("A waterfall over three steps", """
            .....----
            .....----
            .....----
            ---------
            --.....--
            --iiiii--
            --iiiii--
            ---------
            ----.....
            ----ccccc
            ----.....
            """, page => page.Lift(8, 6, 2, 3).Lift(4, 2, 4, 3), "i=ice1 c=crate1 4"),

        .. Picture("A waterfall from pool to pool", """
            .......--
            .......--
            .......--
            ---------
            --.......
            --ttttttt
            --.......
            ---------
            ee.....--
            nnnnnnn--
            .......--
            """, page => page.Lift(8, 6, 2, 5).Lift(4, 2, 2, 5), "t=clay n=nut2 e=entry 4"),

        .. Picture("A doll's house: every room has its colour", """
            ----.-..-
            ---.....-
            --.....--
            -.......-
            .........
            .rr...bb.
            .rr...bb.
            .........
            .yy...gg.
            .yy...gg.
            ...---...
            """, page => page.Wall(Down, 4, 1, 2).Wall(Down, 4, 6, 2).Wall(Down, 1, 1, 2).Wall(Down, 1, 6, 2), "r=red1 b=blue1 y=yellow1 g=green1 4"),

        .. Picture("A merry-go-round on candy poles", """
            ----.----
            ---...---
            --.....--
            -.......-
            .........
            rwrwrwrwr
            -.......-
            -0..0..0-
            -0..0..0-
            -0..0..0-
            -0..0..0-
            ccccccccc
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 4, 1).CandyStripe(CandyStripeHardDown, 3, 4, 4).CandyStripe(CandyStripeHardDown, 3, 4, 7), "r=red1 w=cookie1 c=crate1 4 through"),

        .. Picture("A moat runs around the castle", """
            .........
            .s..s..s.
            ..c.c.c..
            ..ccccc..
            .scccccs.
            ..cc.cc..
            ..cc.cc..
            .s..s..s.
            .........
            """, page => page.Belts(Ring(1, 1, 7, 7)), "s=shell c=crate1 4"),

        .. Picture("The train climbs to the mountain hut", """
            hhh.....0
            h.h....00
            hhh...00.
            .....00..
            m...00.m.
            mm.00.mmm
            mm00.mmmm
            .........
            .........
            """, page => page.Train(2, 2, (2, 3), (3, 3), (3, 4), (4, 4), (4, 5), (5, 5), (5, 6), (6, 6), (6, 7), (7, 7), (7, 8), (8, 8)), "h=red1 m=green1 4"),
    ];

    /// <summary>A belt around a rectangle.</summary>
    private static string Ring(int bottom, int left, int top, int right, bool clockwise = true) => Arrows(top, (row, column) =>
    {
        bool across = row == top || row == bottom, down = column == left || column == right;
        if (row < bottom || column < left || column > right || !(across || down)) return '.';
        return clockwise
            ? row == top && column < right ? '>' : column == right && row > bottom ? 'v' : row == bottom && column > left ? '<' : '^'
            : row == top && column > left ? '<' : column == left && row > bottom ? 'v' : row == bottom && column < right ? '>' : '^';
    });

    /// <summary>A belt along a row.</summary>
    private static string Run(int row, int from, int to) => Arrows(row, (there, column) => there == row && column != to ? from < to ? '>' : '<' : '.');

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
}
