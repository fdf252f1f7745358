using static EliminateModule.EliminateDirection;

namespace Levels;

// Out of doors: sports, seasons and feasts; turf, mud, badges and gargoyles have their first levels here.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Outings =>
    [
        .. Picture("Turf for both sides of the garden path", """
            .........
            .a..-..a.
            .a..-..a.
            .a.l-l.a.
            ...l-l...
            ...l-l...
            ....-....
            cc..-..cc
            """, "a=~standingturf3 l=lawn c=~crate1 4"),

        .. Picture("Something good behind a wall of mud", """
            -.......-
            .........
            .mmm.mmm.
            .m.ccc.m.
            .m.ccc.m.
            .m.ccc.m.
            .mmm.mmm.
            .........
            -.......-
            """, "m=~mud c=cookie1"),

        .. Picture("A watch with four badges gives time back", """
            ---...---
            --..p..--
            -.......-
            ..ccccc..
            .pc.h.cp.
            ..c.hhc..
            ..ccccc..
            -.......-
            --..p..--
            ---...---
            """, "p=~moves1 c=gem1 h=~acorn"),

        .. Picture("A chequered flag, and a badge for each of the first three", """
            .........
            .........
            .p..p..p.
            .........
            c.c.c.c.c
            .c.c.c.c.
            c.c.c.c.c
            .........
            """, "p=~moves1 c=crate1", "p=~moves3 c=clay"),

        .. Picture("Gargoyles on two church towers", """
            ..-----..
            ..-----..
            g.-...-.g
            .........
            ...ccc...
            .g.c.c.g.
            ...ccc...
            ...---...
            ...---...
            """, "g=~gargoyle c=pearl 4"),

        .. Picture("Four gargoyles hold up the bridge", """
            .........
            .........
            ccccc.ccc
            .........
            .g.---.g.
            .g.---.g.
            ...---...
            k..---..k
            kk.---.kk
            """, "g=~gargoyle c=crate1 k=gem1"),

        .. Picture("Gargoyles stare into the courtyard", """
            ....-....
            .g..-..g.
            .........
            ..ccccc..
            --ccccc--
            ..ccccc..
            .........
            .g..-..g.
            ....-....
            """, "g=~gargoyle c=clay through"),

        .. Picture("A spade for the flower bed", """
            --.....--
            ---...---
            ---...---
            ---...---
            -.......-
            -.ccccc.-
            -.ccccc.-
            --.ccc.--
            ---...---
            """, "c=ice1 4", "c=blue1 4"),

        .. Picture("A skull grins with all its teeth", """
            --.....--
            -.......-
            .........
            ..--.--..
            ..--.--..
            ....k....
            -.......-
            -cc.c.cc-
            -cc.c.cc-
            --.....--
            """, "k=crate2 c=ice1 through", "k=acorn c=egg through 4"),

        .. Picture("A birdhouse with a round hole", """
            ----.----
            ---...---
            --.....--
            -.......-
            -..---..-
            -..---..-
            -.......-
            -.ccccc.-
            ---ccc---
            ---ccc---
            """, "c=nut1 through 4"),

        .. Picture("Two slices pop out of the toaster", """
            -ttt-ttt-
            -ttt-ttt-
            .........
            c.......c
            cc.....cc
            c.......c
            .........
            .........
            """, "t=cookie1 c=crate1 flow=^ 4", "t=cookie2 c=blue1 flow=^ 4"),

        .. Picture("A bauble for the tree", """
            ---ccc---
            --.....--
            -.......-
            .r..r..r.
            .rr.r.rr.
            .........
            .yyyyyyy.
            -.......-
            --.....--
            """, "c=nut2 r=gem1 y=pearl"),

        .. Picture("Two banks, and a bridge of planks between them", """
            ...---...
            ...---...
            kk.---.kk
            ...ccc...
            ...ccc...
            kk.---.kk
            ...---...
            ...---...
            """, "c=crate2 k=cookie1 4", "c=clay k=gem1 4"),

        .. Picture("A doughnut with pink icing", """
            --.....--
            -.......-
            ...ggg...
            ..g---g..
            ..g---g..
            ..g---g..
            ...ggg...
            -.......-
            --.....--
            """, "g=cookie1 doughnuts=2:3,4,5>2,3,4,5,6 through"),

        .. Picture("Doughnuts fall through the floors of a tower", """
            --.....--
            --.....--
            --cccc.--
            --.....--
            --.cccc--
            --.....--
            --cccc.--
            --.....--
            .........
            """, "c=crate1 doughnuts=3:3,4,5>2,3,4,5,6 through 4", "c=clay doughnuts=4:3,4,5>2,3,4,5,6 through 4"),

        .. Picture("A guitar with a round sound hole", """
            ---...---
            ---...---
            ---...---
            --.....--
            -.......-
            -.cc.cc.-
            ..c---c..
            ..c---c..
            ..cc.cc..
            -.......-
            """, "c=acorn through 4"),

        .. Picture("A bat with spread wings", """
            ---.-.---
            .--...--.
            ...e.e...
            .........
            cc.....cc
            c..ccc..c
            .--ccc--.
            ---.c.---
            ----.----
            """, "e=egg c=nut2 4"),

        .. Picture("A goal with a ball in its net", """
            .........
            .........
            cc.....cc
            c.-.-.-.c
            c.......c
            c.-.k.-.c
            c.......c
            c.-.-.-.c
            """, "c=clay k=pearl"),

        .. Picture("A tennis court with its net", """
            .........
            .c.....c.
            .........
            .c.....c.
            nnnn.nnnn
            .c.....c.
            .........
            .c.....c.
            .........
            """, page => page.Wall(Up, 4, 1, 2).Wall(Up, 4, 4).Wall(Up, 4, 6, 2), "c=cookie2 n=ice1", "c=red2 n=nut1"),

        .. Picture("A river in three bends", """
            .........
            .ccccc...
            .........
            ------...
            .........
            ...ccccc.
            .........
            ...------
            .........
            .ccccc...
            .........
            """, page => page.Flow("""
            >>>>>>>>v
            >>>>>>>vv
            >>>>>>vvv
            ------vvv
            v<<<<<<<v
            vv<<<<<<v
            vvv<<<<<<
            vvv------
            v>>>>>>>>
            v>>>>>>>>
            >>>>>>>>>
            """), "c=cookie1", "c=blue1", "c=clay"),
    ];
}
