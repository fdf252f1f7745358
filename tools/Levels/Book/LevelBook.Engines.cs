using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Boards that work like a machine: chutes, locks, lanes, lifts and belts, with their way drawn by gaps and walls.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Engines =>
    [
        .. Picture("A funnel: everything falls through one narrow neck", """
            .........
            .........
            -.......-
            --.....--
            ---...---
            ---...---
            --.....--
            -ccccccc-
            ccccccccc
            """, "c=jam 4"),

        .. Picture("Doughnuts for the house come down its chimney", """
            -----...-
            ---.-...-
            --......-
            -.......-
            .cccc....
            .....ccc.
            .cccc....
            .........
            """, "c=cookie1 doughnuts=2:5,6,7>4,5,6,7,8 4", "c=gem1 doughnuts=3:5,6,7>4,5,6,7,8 4"),

        .. Picture("A bookshelf with four boards", """
            .........
            .rb.yg.r.
            .rb.yg.r.
            .........
            .gy.br.g.
            .gy.br.g.
            .........
            .........
            """, page => page.Wall(Down, 5, 1, 2).Wall(Down, 5, 4, 2).Wall(Down, 5, 7).Wall(Down, 2, 1, 2).Wall(Down, 2, 4, 2).Wall(Down, 2, 7), "r=red1 b=blue1 y=yellow1 g=green1 4"),

        .. Picture("A race track: the belt goes round once and again", """
            -.......-
            .a.a.a.a.
            .........
            .a.---.a.
            ...---...
            .a.---.a.
            .........
            .a.a.a.a.
            -.......-
            """, page => page.Belts(Ring(1, 1, 7, 7)), "a=cookie2 through"),

        .. Picture("A staircase down to the treasure", """
            ...------
            ...------
            .....----
            .....----
            .......--
            .......--
            .........
            .....kkkk
            .....kkkk
            .....kkkk
            """, "k=cookie1"),

        .. Picture("A waterwheel with eight buckets", """
            -..b.b..-
            ..b...b..
            .........
            b...-...b
            ...---...
            b...-...b
            .........
            ..b...b..
            -..b.b..-
            """, page => page.Belts(Ring(2, 2, 6, 6)), "b=blue1 through 4", "b=cookie2 through"),

        .. Picture("An airlock between two chambers", """
            .........
            .........
            .ccccccc.
            ----.----
            ---...---
            ---...---
            ----.----
            .........
            .kkkkkkk.
            .kkkkkkk.
            .........
            """, "c=ice1 k=cookie1 through"),
    ];
}
