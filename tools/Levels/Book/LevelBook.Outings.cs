using static EliminateModule.EliminateDirection;

namespace Levels;

// Out of doors: sports, seasons and feasts; turf, mud, badges and gargoyles have their first levels here.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Outings =>
    [
        .. Picture("A football pitch waits for its turf", """
            -.......-
            .........
            aaa...aaa
            .........
            ...lll...
            ...lll...
            .........
            -.......-
            """, "a=~turf3 l=lawn 4"),

        .. Picture("Turf for both sides of the garden path", """
            .........
            .a..-..a.
            .a..-..a.
            .a.l-l.a.
            ...l-l...
            ...l-l...
            ....-....
            cc..-..cc
            """, "a=~standingturf3 l=lawn c=~crate1 4", "a=~standingturf3 l=lawn c=~flower 4"),

        .. Picture("A golf green, rolled out around the hole", """
            --.....--
            -.aaa...-
            .........
            ...l.l...
            ...l-l...
            ...lll...
            .........
            -...aaa.-
            --.....--
            """, "a=~turf3 l=lawn 4"),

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
            """, "m=~mud c=cookie1", "m=~mud c=gem2", "m=~mud c=egg"),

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
            """, "p=~moves1 c=cookie1 h=~ice1", "p=~moves1 c=gem1 h=~acorn 4", "p=~moves3 c=nut2 h=~crate2 4"),

        .. Picture("A chequered flag, and a badge for each of the first three", """
            .........
            .........
            .p..p..p.
            .........
            c.c.c.c.c
            .c.c.c.c.
            c.c.c.c.c
            .........
            """, "p=~moves1 c=crate1", "p=~moves3 c=clay", "p=~moves1 c=red1"),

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
            """, "g=~gargoyle c=gem1", "g=~gargoyle c=yellow1 4", "g=~gargoyle c=pearl 4"),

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
            """, "g=~gargoyle c=crate1 k=gem1", "g=~gargoyle c=nut1 k=acorn"),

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
            """, "g=~gargoyle c=cookie1 through", "g=~gargoyle c=clay through", "g=~gargoyle c=red1 through"),

        .. Picture("A robot stretches out its arms", """
            ---...---
            ---e.e---
            --.....--
            .........
            ..ccccc..
            --c.k.c--
            --ccccc--
            --.....--
            --..-..--
            --..-..--
            """, "e=ice1 c=crate1 k=cookie2", "e=red1 c=blue1 k=yellow1 4", "e=egg c=gem1 k=acorn 4"),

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
            """, "c=ice1 4", "c=blue1 4", "c=nut1 4"),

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
            """, "k=crate2 c=ice1 through", "k=crate2 c=nut1 through", "k=acorn c=egg through"),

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
            """, "c=crate1 through 4", "c=red1 through 4", "c=nut1 through 4"),

        .. Picture("Two slices pop out of the toaster", """
            -ttt-ttt-
            -ttt-ttt-
            .........
            c.......c
            cc.....cc
            c.......c
            .........
            .........
            """, "t=cookie1 c=crate1 flow=^ 4", "t=cookie2 c=blue1 flow=^ 4", "t=clay c=nut2 flow=^ 4"),

        .. Picture("A witch's hat with a golden buckle", """
            ----.----
            ---..----
            ---...---
            ---...---
            --.....--
            --pp.pp--
            -.pyyyp.-
            .........
            pp.....pp
            """, "p=cookie1 y=ice1", "p=purple1 y=yellow1", "p=nut2 y=gem1 4"),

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
            """, "c=crate1 r=cookie1 y=ice1", "c=crate1 r=red1 y=yellow1", "c=nut2 r=gem1 y=pearl"),

        .. Picture("A reindeer with a red nose", """
            .-.---.-.
            c..---..c
            c..---..c
            -.......-
            --.....--
            --.e.e.--
            --.....--
            --.rrr.--
            --.rrr.--
            ---...---
            """, "c=cookie1 e=crate1 r=ice1", "c=crate1 e=nut1 r=red1", "c=acorn e=nut2 r=gem1"),

        .. Picture("Two banks, and a bridge of planks between them", """
            ...---...
            ...---...
            kk.---.kk
            ...ccc...
            ...ccc...
            kk.---.kk
            ...---...
            ...---...
            """, "c=crate2 k=cookie1 4", "c=nut1 k=ice1 4", "c=clay k=gem1 4"),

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
            """, "g=cookie1 doughnuts=2:3,4,5>2,3,4,5,6 through", "g=gem1 doughnuts=3:3,4,5>2,3,4,5,6 through", "g=red1 doughnuts=2:3,4,5>2,3,4,5,6 through"),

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
            """, "c=crate1 doughnuts=3:3,4,5>2,3,4,5,6 through 4", "c=nut2 doughnuts=3:3,4,5>2,3,4,5,6 through 4", "c=clay doughnuts=4:3,4,5>2,3,4,5,6 through 4"),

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
            """, "c=cookie1 through", "c=crate1 through 4", "c=acorn through 4"),

        .. Picture("A trophy with two handles", """
            -.......-
            .........
            .-.....-.
            .-.yyy.-.
            ...yyy...
            --.yyy.--
            ---...---
            ---...---
            --ccccc--
            """, "y=cookie1 c=crate1 4", "y=yellow1 c=crate1 4", "y=gem1 c=nut2 4"),

        .. Picture("A bell and its clapper", """
            ----.----
            ---...---
            --.....--
            --.....--
            -.......-
            -.yy.yy.-
            .yyy.yyy.
            .........
            ---...---
            ---kkk---
            """, "y=cookie1 k=crate1", "y=yellow1 k=crate1 4", "y=clay k=nut2 4"),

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
            """, "e=ice1 c=crate1 4", "e=red1 c=purple1", "e=egg c=nut2 4"),

        .. Picture("A goal with a ball in its net", """
            .........
            .........
            cc.....cc
            c.-.-.-.c
            c.......c
            c.-.k.-.c
            c.......c
            c.-.-.-.c
            """, "c=cookie1 k=cookie3 4", "c=nut1 k=egg 4", "c=clay k=pearl 4"),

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
            """, page => page.Wall(Up, 4, 1, 2).Wall(Up, 4, 4).Wall(Up, 4, 6, 2), "c=cookie2 n=ice1", "c=red2 n=nut1", "c=gem2 n=clay"),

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
