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
            """, page => page.Train(2, 0, (2, 1), (2, 2), (2, 3), (2, 4), (2, 5), (2, 6), (2, 7), (2, 8)), "w=cookie1 e=entry 4"),

        .. Picture("The train crosses the viaduct", """
            .........
            .........
            .........
            000000000
            ccccccccc
            cc--c--cc
            c---c---c
            c---c---c
            """, page => page.Train(4, 0, (4, 1), (4, 2), (4, 3), (4, 4), (4, 5), (4, 6), (4, 7), (4, 8)), "c=crate1 4"),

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

        .. Picture("A submarine puts up its periscope", """
            .....cc..
            .....c...
            .....c...
            ...ccc...
            ...ccc...
            w.wwwwww.
            wwwnwnwnw
            w.wwwwww.
            .........
            .........
            """, "w=cookie1 c=crate1 n=nut1 4"),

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

    /// <summary>Portals in so many columns, from the lowest row above a gap to the highest one below it.</summary>
    private static PageBuilder Lift(this PageBuilder page, int from, int to, int first, int columns)
    {
        for (int column = first; column < first + columns; column++) page.Portal((from, column), (to, column));
        return page;
    }
}
