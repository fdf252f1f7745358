using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Boards that work like a machine: chutes, locks, lanes, lifts and belts, with their way drawn by gaps and walls.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Engines =>
    [
        .. Picture("A pinball table: doughnuts find their way between the pegs", """
            .........
            -..-.-..-
            .........
            ..-...-..
            c.c.c.c.c
            -..-.-..-
            c.c.c.c.c
            .........
            """, "c=crate1 doughnuts=2:2,4,6>0,1,2,3,4,5,6,7,8 4", "c=nut1 doughnuts=2:2,4,6>0,1,2,3,4,5,6,7,8 4", "c=gem1 doughnuts=3:2,4,6>0,1,2,3,4,5,6,7,8 4"),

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
            """, "c=cookie1 4", "c=clay 4", "c=jam 4"),

        .. Picture("Doughnuts for the house come down its chimney", """
            -----...-
            ---.-...-
            --......-
            -.......-
            .cccc....
            .....ccc.
            .cccc....
            .........
            """, "c=crate1 doughnuts=2:5,6,7>4,5,6,7,8 4", "c=cookie1 doughnuts=2:5,6,7>4,5,6,7,8 4", "c=gem1 doughnuts=3:5,6,7>4,5,6,7,8 4"),

        .. Picture("A swimming pool with four lanes", """
            .........
            .........
            bb.bb.bb.
            .........
            .bb.bb.bb
            .........
            bb.bb.bb.
            .........
            """, page => page.Wall(Right, 1, 2, 6).Wall(Right, 1, 5, 6), "b=blue1", "b=clay"),

        .. Picture("Four rooms, and a door in each wall", """
            .........
            .cc...cc.
            .cc...cc.
            .........
            .........
            .........
            .kk...kk.
            .kk...kk.
            .........
            """, page => page.Wall(Right, 0, 3, 3).Wall(Right, 6, 3, 3).Wall(Right, 0, 4, 3).Wall(Right, 6, 4, 3).Wall(Up, 5, 1, 2).Wall(Up, 5, 6, 2).Wall(Up, 2, 1, 2).Wall(Up, 2, 6, 2), "c=cookie2 k=ice1", "c=nut1 k=crate2", "c=gem1 k=egg"),

        .. Picture("A bookshelf with four boards", """
            .........
            .rb.yg.r.
            .rb.yg.r.
            .........
            .gy.br.g.
            .gy.br.g.
            .........
            .........
            """, page => page.Wall(Down, 5, 1, 2).Wall(Down, 5, 4, 2).Wall(Down, 5, 7).Wall(Down, 2, 1, 2).Wall(Down, 2, 4, 2).Wall(Down, 2, 7), "r=red1 b=blue1 y=yellow1 g=green1"),

        .. Picture("A cage, and the bars are walls", """
            .........
            .........
            ..ccccc..
            ..ccccc..
            ..ccccc..
            ..ccccc..
            .........
            .........
            """, page => page.Wall(Right, 2, 1, 4).Wall(Right, 2, 2, 4).Wall(Right, 2, 3, 4).Wall(Right, 2, 4, 4).Wall(Right, 2, 5, 4).Wall(Right, 2, 6, 4), "c=cookie1", "c=egg"),

        .. Picture("A garden maze with its prize in the middle", """
            .........
            .........
            ..-----..
            ..-.....-
            ..-.kkkk.
            ....kkkk.
            -...kkkk.
            ..-------
            .........
            .........
            """, "k=cookie1 through", "k=gem1 through", "k=pearl through"),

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
            """, page => page.Belts(Ring(1, 1, 7, 7)), "a=cookie2 through", "a=egg through 4", "a=acorn through 4"),

        .. Picture("A figure of eight made of two belts", """
            --.....--
            --a.a.a--
            --..-..--
            --a.-.a--
            --..a..--
            --a.-.a--
            --..-..--
            --a.a.a--
            --.....--
            """, page => page.Belts(Ring(4, 2, 7, 6)).Belts(Ring(0, 2, 3, 6, clockwise: false)), "a=cookie2 through 4", "a=nut2 through 4"),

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
            """, "k=cookie1", "k=yellow1", "k=gem1"),

        .. Picture("Two towers, joined by a bridge", """
            ...---...
            ...---...
            ...---...
            .........
            ..ccccc..
            ..ccccc..
            .........
            ...---...
            kk.---.kk
            kk.---.kk
            """, "c=cookie1 k=crate1 4", "c=ice1 k=nut1 4", "c=gem1 k=red1 4"),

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
            """, page => page.Belts(Ring(2, 2, 6, 6)), "b=blue1 through 4", "b=~pail +Popsicle:15 through", "b=cookie2 through"),

        .. Picture("Three lifts: the first goes up, the second down, the third up again", """
            ..-...-..
            ..-...-..
            cc-...-cc
            ..-...-..
            ..-kkk-..
            ..-kkk-..
            ..-...-..
            ..-...-..
            """, "c=cookie1 k=crate1 flow=^^^vvv^^^ 4"),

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
            """, "c=ice1 k=cookie1 through", "c=clay k=nut1 through"),
    ];
}
