namespace Levels;

// Animals whose outline is the board, from the duck pond to the hen house.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Creatures =>
    [
        .. Picture("A duck on a frozen pond", """
            --...----
            -..-.----
            cc....---
            ---..---.
            --...--..
            --.......
            -........
            iiiiiiiii
            iiiiiiiii
            """, "c=crate2 i=ice1 4"),

        .. Picture("A fish with shining scales", """
            --....---
            -..iii.-.
            .-.iiii..
            ..iiiii..
            ...iiii..
            -..iii.-.
            --....---
            """, "i=ice1 4"),

        .. Picture("A ladybird with four spots", """
            ---hhh---
            --.....--
            -...-...-
            .kk.-.kk.
            .kk.-.kk.
            ....-....
            .kk.-.kk.
            -kk.-.kk-
            --..-..--
            """, "h=cookie1 k=crate1 4"),

        .. Picture("A red crab with two claws", """
            cc.---.cc
            cc.---.cc
            ...---...
            -.......-
            ..-...-..
            .........
            ..kkkkk..
            -.......-
            ..-----..
            """, "c=red1 k=cookie2 through 4"),

        .. Picture("A panda with dark ears and eyes", """
            nnn---nnn
            nn.....nn
            .........
            .nn...nn.
            .nn...nn.
            ....-....
            .........
            -.......-
            --.....--
            """, "n=nut2 through 4"),

        .. Picture("A turtle stretches out its feet", """
            ---...---
            ..-...-..
            .........
            -.nnnnn.-
            -.nnnnn.-
            -.nnnnn.-
            .........
            ..-...-..
            ----.----
            """, "n=ivy2 4"),

        .. Picture("A butterfly shows its wings", """
            ...---...
            .aa.-.aa.
            .aa...aa.
            ....c....
            -...c...-
            ....c....
            .aa...aa.
            .aa.-.aa.
            ...---...
            """, "a=acorn c=crate1 4"),

        .. Picture("A pig up to its chin in mud", """
            tt-----tt
            ...---...
            .........
            ..-...-..
            ..ttttt..
            ..t-t-t..
            ..ttttt..
            m.......m
            mm.....mm
            """, "t=clay m=~mud through"),

        .. Picture("A striped balloon with its basket", """
            --.....--
            -.r.y.r.-
            .rr.y.rr.
            .rr.y.rr.
            ..r.y.r..
            -.......-
            --.....--
            ---...---
            --.ccc.--
            """, "r=red1 y=yellow1 c=crate2 4"),

        .. Picture("A nest full of eggs", """
            -.......-
            .........
            .........
            c.......c
            c..e.e..c
            cc.eee.cc
            -ccccccc-
            --ccccc--
            """, "e=egg c=crate1 4"),

        .. Picture("A hen house with two perches", """
            ----t----
            ---ttt---
            --ttttt--
            -ttttttt-
            .........
            .e.e.e.e.
            .........
            .........
            .e.e.e.e.
            """, "t=clay e=egg 4"),

        .. Picture("A ghost says boo", """
            ---...---
            -.......-
            -.-...-.-
            ..-...-..
            .........
            ....-....
            .........
            ccccccccc
            ccc.c.ccc
            .-.-.-.-.
            """, "c=cookie1 through 4"),

        .. Picture("A little monster from the arcade", """
            .--...--.
            ..-...-..
            -.......-
            ..-...-..
            .........
            .ccccccc.
            .ccc.ccc.
            .........
            ..-...-..
            """, "c=crate2 through"),

        .. Picture("A chick hatches: first the egg cracks, then it looks out", """
            ---...---
            --.....--
            -.......-
            .........
            c.c.c.c.c
            .c.c.c.c.
            .........
            -.......-
            --.....--
            =
            ---...---
            --.....--
            --.-.-.--
            --..b..--
            -.......-
            .........
            i.i.i.i.i
            -iiiiiii-
            --.....--
            """, "c=crate1 b=crate1 i=ice1 through 4"),

        .. Picture("A snail carries its house", """
            ------.-.
            -....-...
            ......-..
            ..sss.-..
            .s...s...
            .s...s...
            ..sss....
            .........
            iiiiiiiii
            """, "s=shell i=ice1 4"),

        .. Picture("A sunflower turns its head", """
            --.....--
            -.yy.yy.-
            .y.....y.
            .y.aaa.y.
            .y.aaa.y.
            .y.....y.
            -.yy.yy.-
            ---...---
            ..-...-..
            .........
            """, "y=yellow1 a=acorn through 4"),
    ];
}
