/*
 * Builds boards on which pieces are carried about, each from a drawing, a string that says what
 * its letters mean and, as a rule, a function that adds the moving parts. The last line of a
 * drawing is row 0 and rows count upwards, so the coordinates in the function must move with the
 * drawing. Ring and Run turn a few numbers into a map of arrows by way of Arrows, and Belts takes
 * that map just as it takes one typed out by hand. Rails, Lift, Pipe and Cage extend PageBuilder
 * and hand a page back, so that calls can be chained.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Boards on which things move: belts, portals, rivers, doughnuts, trains and rockets.
internal static partial class LevelBook
{
    /// <summary>
    /// Each read builds the whole list afresh. The zeros mark cells that a builder call covers: at
    /// the castle, Rails((3, 0), (3, 8), (6, 8), (6, 2)) takes all of row 3, climbs column 8 and
    /// comes back along row 6 to column 2, just where the zeros stand. The mountain hut calls Train
    /// itself, since its stairs turn at each cell and corners would save nothing: (2, 2) is the
    /// start and twelve cells follow. A row added beneath a drawing raises each row number in its
    /// calls by one.
    /// </summary>
    private static IEnumerable<LevelDesign> Journeys =>
    [
        .. Picture("Three bears cross the road", """
            .........
            .d..d..d.
            .........
            rr.rr.rr.
            .........
            .yy.yy.yy
            .........
            gg.gg.gg.
            .........
            """, page => page.Belts(Run(5, 0, 8)).Belts(Run(3, 8, 0)).Belts(Run(1, 0, 8)), "d=doughnut r=red2 y=yellow2 g=green2 doughnuts=3:>0,1,2,3,4,5,6,7,8 4"),

        .. Picture("Starfish ride down the escalator", """
            s...s....
            -...s....
            --s...s..
            ---...s..
            ----s....
            -----..s.
            ------s..
            -------.s
            """, page => page.Belts("""
            >v.......
            .>v......
            ..>v.....
            ...>v....
            ....>v...
            .....>v..
            ......>v.
            .......>>
            """), "s=shell"),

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

        .. Picture("The train winds up to the castle", """
            c-c-c....
            ccccc....
            cc.cc....
            ..0000000
            ........0
            eeeeeee.0
            000000000
            eeeeeeeee
            .........
            .........
            """, page => page.Rails((3, 0), (3, 8), (6, 8), (6, 2)), "c=crate1 e=entry 4"),

        .. Picture("The mine train fetches crystals out of the mountain", """
            ----.----
            ---...---
            --.....--
            -..g.g..-
            -ggg.ggg-
            000000000
            .ggg.ggg.
            gggg.gggg
            .........
            .........
            """, page => page.Rails((4, 0), (4, 8)), "g=gem1 4"),

        .. Picture("Two trains race to the finish", """
            .......wk
            .......kw
            0000000wk
            eeeeeeekw
            .......wk
            .......kw
            0000000wk
            eeeeeeekw
            .......wk
            """, page => page.Rails((6, 0), (6, 6)).Rails((2, 0), (2, 6)), "w=cookie1 k=cookie2 e=entry 4"),

        .. Picture("Parcels ride down through the factory", """
            .--.--.--
            ..-..-..-
            .........
            r.b.y.g..
            ........b
            ..y.g.r.y
            b........
            y.r.b.g..
            .........
            """, page => page.Belts("""
            .........
            .........
            .........
            >>>>>>>>v
            ........v
            v<<<<<<<<
            v........
            >>>>>>>>>
            .........
            """), "r=red2 b=blue1 y=yellow2 g=green1 4"),

        .. Picture("A steam engine with a trunk on board", """
            ccc-ccccc
            -c---....
            -.---.--.
            -.---.--.
            .........
            .........
            .tt......
            .tt......
            rrrrrrrrr
            nn-nn-nn-
            nn-nn-nn-
            """, "t=trunk r=red1 c=~crate1 n=~nut1 4 through"),
    ];

    /// <summary>A belt around a rectangle.</summary>
    private static string Ring(int bottom, int left, int top, int right, bool clockwise = true) => Arrows(top, (row, column) =>
    {
        // Both flags are true at a corner. They also hold on the lines that carry an edge on past
        // the rectangle: in Ring(1, 1, 7, 7) the cell (0, 1) counts as down, though row 0 lies
        // beneath the belt.
        bool across = row == top || row == bottom, down = column == left || column == right;
        // The bounds come first to cut off those overlong edges, and the last test empties the
        // inside. A row above the top needs no test, because Arrows starts at the top row.
        if (row < bottom || column < left || column > right || !(across || down)) return '.';
        // Each test leaves out the far end of its edge, so a corner gets the arrow of the edge
        // that begins there. Clockwise in Ring(1, 1, 7, 7), (7, 1) gives >, (7, 7) gives v, (1, 7)
        // gives < and (1, 1) falls through to ^, which closes a loop of 24 cells. This needs
        // bottom below top and left before right.
        return clockwise
            ? row == top && column < right ? '>' : column == right && row > bottom ? 'v' : row == bottom && column > left ? '<' : '^'
            : row == top && column > left ? '<' : column == left && row > bottom ? 'v' : row == bottom && column < right ? '>' : '^';
    });

    /// <summary>A belt along a row. What it carries off its end comes back at its beginning.</summary>
    private static string Run(int row, int from, int to) =>
        Arrows(row, (there, column) => there != row || column < Math.Min(from, to) || column > Math.Max(from, to) ? '.' : from < to ? '>' : '<');

    /// <summary>
    /// Rows are reversed because the first line of a map is its highest row. The map has only top +
    /// 1 lines: Run(5, 0, 8) gives six for the nine rows of the bears, which fits only if the last
    /// line is laid on row 0. Signs are asked for from column 0 up to MAX_GRID_WIDTH, so a belt
    /// beyond that width is cut off without an error.
    /// </summary>
    private static string Arrows(int top, Func<int, int, char> sign) =>
        string.Join('\n', Enumerable.Range(0, top + 1).Reverse().Select(row => string.Concat(Enumerable.Range(0, EliminateConstant.MAX_GRID_WIDTH).Select(column => sign(row, column)))));

    /// <summary>A train at the first corner of its way, and rails through all the others.</summary>
    private static PageBuilder Rails(this PageBuilder page, params (int Row, int Column)[] corners)
    {
        // The start is put in first so that path[^1] has something to read in the loop. At least
        // one corner must be given, or corners[0] throws.
        var path = new List<(int Row, int Column)> { corners[0] };
        // Math.Sign gives -1, 0 or 1, so each step goes one cell nearer on both axes and the loop
        // ends on the corner itself. Under the lake, (5, 0), (0, 0), (0, 8), (5, 8) adds 5, 8 and
        // 5 cells. Neighbouring corners should share a row or a column: from (0, 0) to (2, 5) the
        // way would go slantwise through (1, 1) and (2, 2) first. A corner given twice running
        // adds nothing.
        foreach (var (row, column) in corners.Skip(1))
            while (path[^1] != (row, column)) path.Add((path[^1].Row + Math.Sign(row - path[^1].Row), path[^1].Column + Math.Sign(column - path[^1].Column)));
        // The start is passed on its own, so it is left out of the list: under the lake that makes
        // one start and 18 cells of rail, in the order of travel.
        return page.Train(corners[0].Row, corners[0].Column, [.. path.Skip(1)]);
    }

    /// <summary>Portals in so many columns, from the lowest row above a gap to the highest one below it.</summary>
    private static PageBuilder Lift(this PageBuilder page, int from, int to, int first, int columns)
    {
        // Lift(8, 6, 2, 3) joins row 8 to row 6 in columns 2, 3 and 4, which are the columns that
        // the top step and the middle one have in common. The result of Portal is dropped, so the
        // loop relies on Portal changing this very page.
        for (int column = first; column < first + columns; column++) page.Portal((from, column), (to, column));
        return page;
    }

    /// <summary>Portals in so many columns, through which alone pieces come to where they lead.</summary>
    private static PageBuilder Pipe(this PageBuilder page, (int Row, int Column) from, (int Row, int Column) to, int width)
    {
        // Both ends move along together, so unlike Lift the two may lie in different columns: from
        // (7, 0) to (3, 4) with width 2 joins (7, 0) to (3, 4) and (7, 1) to (3, 5). SpawnAt is
        // given the far end of each pair.
        for (int i = 0; i < width; i++)
            page.Portal((from.Row, from.Column + i), (to.Row, to.Column + i)).SpawnAt(to.Row, to.Column + i);
        // With a width of 0 the page comes back with nothing added.
        return page;
    }

    /// <summary>Walls around a cell, which stays open at the top.</summary>
    private static PageBuilder Cage(this PageBuilder page, int row, int column) =>
        page.Wall(Down, row, column).Wall(Left, row, column).Wall(Right, row, column);
}
