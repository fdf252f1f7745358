using static EliminateModule.EliminateDirection;

namespace Levels;

// Out of doors: sports, seasons and feasts; turf, mud, badges and gargoyles have their first levels here.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Outings =>
    [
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
            """, "g=cookie1 doughnuts=2:3,4,5>2,3,4,5,6 through 4"),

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
            """, "c=crate1 doughnuts=3:3,4,5>2,3,4,5,6 through 4"),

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
            """), "c=cookie1", "c=blue1", "c=acorn"),
    ];
}
