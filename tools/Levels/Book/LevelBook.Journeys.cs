using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Boards on which things move: belts, portals, rivers, doughnuts, trains and rockets.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Journeys =>
    [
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

        .. Picture("Two belts turn like cogwheels", """
            .........
            .a.a.....
            .........
            .a.a.....
            .....b.b.
            .........
            .....b.b.
            .........
            cc.....cc
            """, page => page.Belts(Ring(5, 1, 7, 3)).Belts(Ring(2, 5, 4, 7, clockwise: false)), "a=egg b=egg c=cookie1"),

        .. Picture("A long belt carries the harvest home", """
            .........
            .aa.aa.a.
            .........
            .bb.bb.b.
            .........
            .aa.aa.a.
            .........
            .........
            """, page => page.Belts(Run(6, 0, 8)).Belts(Run(4, 8, 0)).Belts(Run(2, 0, 8)), "a=cookie2 b=crate1"),

        .. Picture("A moat that flows around the keep", """
            .........
            .........
            ..aaaaa..
            ..ab.ba..
            ..a...a..
            ..ab.ba..
            ..aaaaa..
            .........
            .........
            """, page => page.Belts(Ring(1, 1, 7, 7, clockwise: false)), "a=crate1 b=cookie2"),

        .. Picture("A waterfall from pool to pool", """
            .........
            .........
            .........
            ---------
            .aaaaaaa.
            .aaaaaaa.
            .........
            ---------
            .bbbbbbb.
            .........
            .........
            """, page => page.Lift(8, 6, 9).Lift(4, 2, 9), "a=ice1 b=crate1", "a=clay b=nut1"),

        .. Picture("A lift to the cellar: what falls out here comes in there", """
            ....-....
            ....-.aa.
            .bb.-.aa.
            .bb.-....
            ....-....
            .aa.-.bb.
            .aa.-.bb.
            ....-....
            """, page => page.Portal((0, 0), (7, 5)).Portal((0, 1), (7, 6)).Portal((0, 2), (7, 7)).Portal((0, 3), (7, 8)), "a=cookie1 b=crate1"),

        .. Picture("Doughnuts roll down between the ovens", """
            .........
            .........
            .aa.b.aa.
            .aa.b.aa.
            ....b....
            .aa.b.aa.
            .aa.b.aa.
            .........
            """, "a=honey b=clay doughnuts=2:3,4,5>3,4,5"),

        .. Picture("The train through the wood", """
            t..t.t..t
            .........
            000000000
            .........
            t.t..t.tt
            .tt..tt..
            .........
            """, page => page.Train(4, 0, (4, 1), (4, 2), (4, 3), (4, 4), (4, 5), (4, 6), (4, 7), (4, 8)), "t=ivy1"),

        .. Picture("Rockets at both ends of the meadow", """
            .........
            .........
            0.......0
            0..mmm..0
            ..mmmmm..
            ..mmmmm..
            ...mmm...
            .........
            """, page => page.Rocket(CollectRocketRedUp, 8, 5, 0).Rocket(CollectRocketBlueUp, 8, 5, 8), "m=gem1"),

        .. Picture("Four rockets for the new year", """
            .........
            0.0...0.0
            0.0...0.0
            .........
            .ccc.ccc.
            .ccc.ccc.
            .........
            """, page => page.Rocket(CollectRocketRedUp, 7, 5, 0).Rocket(CollectRocketYellowUp, 7, 5, 2).Rocket(CollectRocketGreenUp, 7, 5, 6).Rocket(CollectRocketPuppleUp, 7, 5, 8), "c=acorn"),

        .. Picture("A concert: four horns point to the middle", """
            ....0....
            .........
            ..ccccc..
            ..c...c..
            0.c...c.0
            ..c...c..
            ..ccccc..
            .........
            ....0....
            """, page => page.Phonograph(Down, 8, 4, 1).Phonograph(Up, 0, 4, 1).Phonograph(Right, 4, 0, 1).Phonograph(Left, 4, 8, 1), "c=nut1"),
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

    /// <summary>Portals in all columns, from the lowest row above a gap to the highest one below it.</summary>
    private static PageBuilder Lift(this PageBuilder page, int from, int to, int columns)
    {
        for (int column = 0; column < columns; column++) page.Portal((from, column), (to, column));
        return page;
    }
}
