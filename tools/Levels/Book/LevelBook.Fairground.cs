/*
 * Builds the designs for levels drawn as fairground rides and stalls. Reading the property
 * evaluates the whole list anew: each entry hands Picture a title, a drawing of the board and a
 * legend, and spreads the sequence that comes back into the result, in the order written. Where
 * characters can't say enough, a callback adds belts, rails, wind or exits to the page, placed on
 * the same grid as the drawing. Drawing, callback and legend thus describe one board between them,
 * and a row added to or taken from the drawing shifts what the callback's numbers point at.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Rides and stalls.
internal static partial class LevelBook
{
    /// <summary>
    /// Coordinates are row, then column, both from zero, with row 0 at the bottom of the drawing.
    /// Rails takes the corners of a track: (3, 0), (3, 1), (5, 1) runs one cell right, then two up,
    /// and the zeros in the roller coaster's drawing trace that same path. A belt drawing lies line
    /// for line over the board, so the big wheel's eight cabins all sit on arrows. Blowing gets 11
    /// for the pinwheel's 11 rows and one arrow for each of its 9 columns. Gold is appended without
    /// a space, so its text follows coin directly.
    /// </summary>
    private static IEnumerable<LevelDesign> Fairground =>
    [
        .. Picture("The big wheel turns with eight cabins", """
            --..r..--
            -b.....y-
            .........
            ...lll...
            g..lll..g
            ...lll...
            .........
            -y.....b-
            --c.r.c--
            -cc---cc-
            """, page => page.Belts("""
            ..>>>>v..
            .>^...>v.
            >^.....>v
            ^.......v
            ^.......v
            ^.......v
            ^<.....v<
            .^<...v<.
            ..^<<<<..
            .........
            """), "l=lamps r=red2 y=yellow2 g=green2 b=blue2 c=~crate1 4"),

        .. Picture("The roller coaster", """
            .........
            ..000....
            ..0c0....
            .00c0.000
            .0cc0.0c0
            00cc000c0
            cc.ccc.c0
            c...c...0
            .........
            """, page => page.Rails((3, 0), (3, 1), (5, 1), (5, 2), (7, 2), (7, 4), (3, 4), (3, 6), (5, 6), (5, 8), (1, 8)), "c=crate1 4"),

        .. Picture("Win a goldfish", """
            -rwrwrwr-
            rwrwrwrwr
            eeeeeeeee
            .b.b.b.b.
            ccccccccc
            .b.b.b.b.
            ccccccccc
            -.......-
            -.......-
            -.......-
            """, "r=~red1 w=~cookie1 b=fish2+carpet1 c=~crate1 e=entry 4"),

        .. Picture("The fruit machine pays out in gold", """
            --.....--
            -.......-
            g..mmm..g
            g..mmm..g
            gg.....gg
            gg.....gg
            ggg...ggg
            .ggggggg.
            ..ggggg..
            """, "m=~machine g=coin" + Gold),

        .. Picture("The pandas in the claw machine", """
            ccccccc
            ceeneec
            c.nnn.c
            c.n.n.c
            c.....c
            c..p..c
            cp..p.c
            c.....c
            """, page => page.Belts(Run(0, 5, 1)).Exits([1], DoughNut1), "c=crate1 n=~nut1 p=panda e=entry"),

        .. Picture("The wind turns the pinwheel", """
            .rrr.....
            ..rr....y
            ...r...yy
            ......yyy
            ....n....
            bbb......
            bb...g...
            b....gg..
            .....ggg.
            ----n----
            ----n----
            """, page => page.Wind(8, Blowing(11, ">>>>>>>>>")), "r=red1 b=blue1 y=yellow1 g=green1 n=~nut1 4"),

        .. Picture("Six chicks ride round a saucer", """
            --p..p--
            -......-
            ........
            p..uu..p
            ...uu...
            ........
            -......-
            --p..p--
            """, page => page.Belts("""
            ..>>>v..
            .>^..>v.
            >^....>v
            ^......v
            ^......v
            ^<....v<
            .^<..v<.
            ..^<<<..
            """), "p=egg u=~saucer"),

        .. Picture("The ghost train winds past the gargoyles", """
            .-.-.-.-.
            cg.cgc.gc
            .........
            000000000
            eeeeeeee0
            cgc.cgc.0
            ........0
            ee0000000
            eeeeeeeee
            cg.cgc.gc
            .........
            """, page => page.Rails((7, 0), (7, 8), (3, 8), (3, 2)), "g=~gargoyle c=crate1 e=entry"),

        .. Picture("Hit the pad, and the weight climbs to the bell", """
            ---yyy---
            --ww0ww--
            --..0..--
            -...0...-
            -.ww0ww.-
            -...0...-
            ....0....
            .........
            .........
            """, page => page.Rails((2, 4), (7, 4)), "y=yellow2 w=cookie1 4"),

        .. Picture("Golden sand runs through the hourglass", """
            ggggggggg
            -ggggggg-
            --ggggg--
            ---ggg---
            ----.----
            ---...---
            --.....--
            -.......-
            .........
            .........
            """, "g=coin" + Gold),

        .. Picture("Shoot the plank away: the penguin falls into the pool", """
            ---......
            ---..pp..
            ---..pp..
            r..cccccc
            .........
            ...w....w
            ...wiiiiw
            ...wiiiiw
            """, "p=penguin r=~gunright c=crate1 w=~cookie1 i=ice1 4"),

        .. Picture("Magic bottles in the witch's hat", """
            -----..--
            ----...--
            ---...---
            ---.v.---
            --.....--
            --.v.v.--
            -.......-
            -rrryrrr-
            .eeeeeee.
            .........
            ccccccccc
            """, "v=~bottle r=red2 y=yellow2 c=crate2 e=entry 4"),

        .. Picture("Ten pins, and the ball is ready", """
            .n.n.n.n.
            ..n.n.n..
            ...n.n...
            ....n....
            -.......-
            --.....--
            --.....--
            --.....--
            --.....--
            --..b..--
            """, "n=nut3 b=~ball 4"),

        .. Picture("Hit the lever and ring the bell", """
            ---.y.---
            ---.m.---
            ---...---
            ---.m.---
            ---...---
            ---.m.---
            ..n...n..
            .nnn.nnn.
            nnnn.nnnn
            ....v....
            """, "y=yellow1 m=moves1 n=nut2 v=column+ivy1 4"),
    ];
}
