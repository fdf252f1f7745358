

namespace Levels;

// Things out of a large house, each as large as the board.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Curios =>
    [
        .. Picture("A letter with a seal", """
            c.......c
            cc.....cc
            .cc...cc.
            ..cc.cc..
            ...cjc...
            .........
            .........
            """, "c=cookie2 j=~gem1 4"),

        .. Picture("A present tied with a broad ribbon", """
            -jj---jj-
            -jjj-jjj-
            ---jjj---
            ....j....
            ....j....
            jjjjjjjjj
            ....j....
            ....j....
            ....j....
            """, "j=clay through 4"),

        .. Picture("A cut diamond", """
            --ggggg--
            -ggeeegg-
            gg.....gg
            .........
            -ggggggg-
            --ggggg--
            ---ggg---
            ----g----
            """, "g=gem1 e=entry 4"),

        .. Picture("Noughts and crosses", """
            x.xooo...
            .x.o.o...
            x.xooo...
            ...x.xooo
            ....x.o.o
            ...x.xooo
            ooo...x.x
            o.o....x.
            ooo...x.x
            """, "x=gem1 o=nut1 4"),

        .. Picture("A pair of scales", """
            ....n....
            .nnnnnnn.
            .n..n..n.
            ggg.n.ggg
            ggg.n.ggg
            ....n....
            ....n....
            ..nnnnn..
            .........
            """, "n=crate1 g=gem1 4"),

        .. Picture("A little red car", """
            --.....--
            -.--.--.-
            -.--.--.-
            ccc...ccc
            .........
            ccccccccc
            -nn---nn-
            -nn---nn-
            """, "c=clay n=nut1 through 4"),

        .. Picture("A house as children draw it", """
            ----c----
            ---ccc---
            --cc.cc--
            -cc...cc-
            cc.....cc
            -.......-
            -.--.--.-
            -.--.--.-
            -.......-
            -.......-
            """, "c=clay through 4"),

        .. Picture("A sharpened pencil", """
            ..ccccc..
            ..yyyyy..
            ..yyyyy..
            ..yyyyy..
            ..yyyyy..
            ..wwwww..
            ...www...
            ....n....
            .........
            """, "c=~clay y=yellow1 w=cookie1 n=~nut2 4"),

        .. Picture("A magnet with white poles", """
            .ww...ww.
            .rr...bb.
            .rr...bb.
            .rr...bb.
            .rr...bb.
            .rrr.bbb.
            ..rr.bb..
            .........
            .........
            """, "w=~nut1 r=red1 b=blue1 4"),

        .. Picture("A bell with two bands", """
            ----.----
            --.....--
            --.....--
            -.yyyyy.-
            -.......-
            -.......-
            .yyyyyyy.
            .........
            .........
            ---nnn---
            """, "y=cookie2 n=~nut1 4"),

        .. Picture("A crescent moon and its star", """
            ..ccccc..
            .cccc....
            cccc...g.
            ccc...ggg
            ccc....g.
            cccc.....
            .cccc...c
            ..cccccc.
            .........
            """, "c=cookie1 g=~yellow1 4"),

        .. Picture("A coat of arms", """
            ccccg....
            ccccg....
            ccccg....
            ggggggggg
            ....gdddd
            -...gddd-
            --..gdd--
            ---.gd---
            ----g----
            """, "c=red1 d=blue1 g=~crate1 4"),

        .. Picture("A bow tie", """
            ..-----..
            c..---..c
            cc.....cc
            cc..g..cc
            cc.....cc
            c..---..c
            ..-----..
            """, "c=clay g=~gem1 4"),

        .. Picture("A basket with a handle", """
            --.....--
            -..---..-
            -.-----.-
            .........
            k.k.k.k.k
            .k.k.k.k.
            k.k.k.k.k
            .........
            -.......-
            """, "k=cookie2 through 4"),

        .. Picture("A clown with a red nose", """
            ---c.c---
            --.....--
            g.......g
            g..-.-..g
            g.......g
            ...rrr...
            ...rrr...
            .n.....n.
            ..nnnnn..
            -.......-
            """, "c=~crate1 g=gem1 r=red1 n=~nut1 through 4"),

        .. Picture("A postage stamp", """
            -.-.-.-.-
            .........
            -.ccccc.-
            ..c...c..
            -.c.g.c.-
            ..c...c..
            -.ccccc.-
            .........
            -.-.-.-.-
            """, "c=cookie2 g=~gem1 4"),

        .. Picture("The city by night", """
            ----...--
            ----.y.--
            ..--...--
            .y--.y.-.
            ..--...-.
            .y...y...
            .........
            .y.y.y.y.
            .........
            .y.y.y.y.
            .........
            """, "y=yellow1 4"),

        .. Picture("Left foot, right foot", """
            -...-----
            ....-...-
            ....-....
            ccc.-....
            ....-.ccc
            -...-....
            -...-...-
            -ccc-...-
            -ccc-ccc-
            -----ccc-
            """, "c=clay 4"),

        .. Picture("Watch out", """
            ----c----
            ---ccc---
            ---c.c---
            --c.n.c--
            --c.n.c--
            -c..n..c-
            -c.....c-
            c...n...c
            c.......c
            ccccccccc
            """, "c=clay n=~nut1 4"),

        .. Picture("The ace of clubs", """
            c........
            ...ccc...
            ...ccc...
            .ccc.ccc.
            .ccccccc.
            .ccc.ccc.
            ....c....
            ...ccc...
            ........c
            """, "c=nut1"),

        .. Picture("A spanner full of nuts", """
            -..---..-
            -..---..-
            -.......-
            --.....--
            ---ccc---
            ---ccc---
            ---ccc---
            ---ccc---
            --.....--
            -...-...-
            -.......-
            --.....--
            """, "c=nut2 through 4"),

        .. Picture("A traffic light: stop, wait, go", """
            -.......-
            -..rrr..-
            -..rrr..-
            -..yyy..-
            -..yyy..-
            -..ggg..-
            -..ggg..-
            -.......-
            ---...---
            ---...---
            """, "r=red1 y=yellow1 g=green1 4"),

        .. Picture("The winner's cup, full of acorns", """
            .........
            .-.....-.
            .-aa.aa-.
            .-aa.aa-.
            ..aaaaa..
            --.....--
            ---...---
            ---...---
            --.....--
            -ccccccc-
            """, "a=acorn c=crate1 4"),

        .. Picture("A horseshoe magnet with crystal poles", """
            --.....--
            -.......-
            .........
            ...---...
            ...---...
            ggg---ggg
            ggg---ggg
            ggg---ggg
            """, "g=gem1 4"),

        .. Picture("A ladybird with eight dots", """
            --.---.--
            ---...---
            -.......-
            .rrr.rrr.
            .r-r.r-r.
            .rrr.rrr.
            .r-r.r-r.
            .rr...rr.
            -.......-
            --.....--
            """, "r=red1 through 4"),

        .. Picture("A game for the journey, with a cross and four buttons", """
            .........
            .-------.
            .-------.
            .-------.
            .........
            ..c...r..
            .ccc.r.r.
            ..c...r..
            .........
            -..ccc..-
            """, "c=crate2 r=gem1 through 4"),
    ];
}
