namespace Levels;

// Sweets, games and pictures from the wall of the nursery.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Playroom =>
    [
        .. Picture("A wedge of cheese, full of holes", """
            ------...
            ----.....
            --.......
            .....-...
            ..-......
            .....--..
            ..-..--..
            yy..y..yy
            yyyy.yyyy
            """, "y=cookie1 through", "y=yellow1 through", "y=clay through"),

        .. Picture("A biscuit with a bite missing", """
            --.....--
            -..c..---
            .c...c---
            .......--
            .c.c.c...
            .......c.
            ..c..c...
            -...c...-
            --.....--
            """, "c=crate2", "c=nut2", "c=cookie3"),

        .. Picture("A sweet in its wrapper", """
            .--...--.
            ..-...-..
            .........
            ..rrrrr..
            .........
            ..rrrrr..
            ..-...-..
            .--...--.
            """, "r=cookie2", "r=red1", "r=gem1"),

        .. Picture("A slice of pizza with salami", """
            ccccccccc
            .........
            -.r...r.-
            -...r...-
            --.r.r.--
            --.....--
            ---.r.---
            ---...---
            ----.----
            """, "c=cookie1 r=red1 flow=^", "c=crate1 r=gem1 flow=^", "c=barrel1 r=jam flow=^"),

        .. Picture("A cupcake with a cherry on top", """
            ----r----
            ---...---
            --.....--
            -.nn.nn.-
            .nnn.nnn.
            .........
            -c.c.c.c-
            -c.c.c.c-
            --.....--
            """, "r=cookie2 n=ice1 c=crate1", "r=red1 n=nut1 c=crate1", "r=egg n=gem1 c=nut2"),

        .. Picture("Pancakes with butter on top", """
            ---yy.---
            .........
            .ccc.ccc.
            .........
            .ccccccc.
            .........
            .ccc.ccc.
            .........
            """, "y=ice1 c=cookie1", "y=yellow1 c=cookie1", "y=yellow1 c=clay"),

        .. Picture("A roll of sushi", """
            --.....--
            -.cc.cc.-
            .c.....c.
            .c..n..c.
            ...nrn...
            .c..n..c.
            .c.....c.
            -.cc.cc.-
            --.....--
            """, "c=crate1 n=ice1 r=cookie2", "c=crate1 n=nut1 r=red2"),

        .. Picture("A bar chart: every year is better", """
            .........
            .......g.
            .....y.g.
            ...b.y.g.
            .r.b.y.g.
            .r.b.y.g.
            .........
            """, "r=red1 b=blue1 y=yellow1 g=green1", "r=gem1 b=nut1 y=clay g=acorn"),

        .. Picture("A flag flies from its pole", """
            c........
            c.rrrrr..
            c.nnnnn..
            c.rrrrr..
            c........
            c........
            c........
            cc.......
            """, "c=crate1 r=red1 n=nut1", "c=crate1 r=cookie1 n=ice1", "c=nut2 r=gem1 n=clay"),

        .. Picture("A broken heart", """
            -...-...-
            ....-....
            .rr..-rr.
            .rr.-.rr.
            ..r-..r..
            -.r.-.r.-
            --..-..--
            ---.-.---
            """, "r=cookie1", "r=red1", "r=jam"),

        .. Picture("One mask laughs, the other cries", """
            ....-....
            c..c-c..c
            ....-....
            ....-....
            r..r-.rr.
            .rr.-r..r
            ....-....
            -..---..-
            """, "c=crate1 r=cookie1", "c=nut2 r=red1", "c=acorn r=gem1"),

        .. Picture("A green snake with a red tongue", """
            .........
            .gggggg..
            .g.......
            .ggg.gg..
            ......g..
            .ggg.gg.r
            .........
            .........
            """, "g=green1 r=red1"),

        .. Picture("A chessboard, half set up", """
            ........
            ........
            ........
            c.c.c.c.
            .c.c.c.c
            c.c.c.c.
            .c.c.c.c
            ........
            """, "c=crate1", "c=nut1", "c=barrel2 +Match5:30"),

        .. Picture("A dotted path leads to the X", """
            .........
            .c.......
            ...c.....
            .....c...
            ....c....
            ..c..r.r.
            ...c..r..
            .....r.r.
            .........
            """, "c=crate1 r=cookie2", "c=nut1 r=red2"),

        .. Picture("A waterfall between two rocks", """
            .........
            cc.bb..cc
            c..bbb..c
            ....bb...
            ...bbb...
            .........
            .bbbbbbb.
            ..bbbbb..
            """, "c=crate1 b=blue1"),

        .. Picture("A campfire", """
            .........
            ....r....
            ...rr....
            ..rryr...
            ..ryyrr..
            ...yyy...
            .........
            c.ccccc.c
            .cc...cc.
            """, "r=red1 y=yellow1 c=crate1"),

        .. Picture("A planet and its ring", """
            ---...---
            --.....--
            -..c....-
            -.....c.-
            yyyy.yyyy
            -.......-
            -..c.c..-
            --.....--
            ---...---
            """, "y=cookie1 c=crate2", "y=yellow1 c=nut2", "y=gem1 c=egg"),

        .. Picture("The sword in the stone", """
            ....y....
            ...yyy...
            ....b....
            ....b....
            ....b....
            ccc.b.ccc
            cccc.cccc
            .........
            """, "y=cookie1 b=ice1 c=crate1", "y=yellow1 b=blue1 c=crate1", "y=egg b=gem1 c=clay"),

        .. Picture("A palette with six colours", """
            --......-
            -.rr.bb..
            .......gg
            .yy..--..
            .....--..
            .pp.....-
            -...nn.--
            --....---
            """, "r=red1 b=blue1 g=green1 y=yellow1 p=purple1 n=nut1", "r=red2 b=blue2 g=green2 y=yellow2 p=purple2 n=egg"),

        .. Picture("A spinning top", """
            ----.----
            ----.----
            --.....--
            .........
            rr.yyy.rr
            .........
            -bb...bb-
            --.....--
            ---...---
            ----.----
            """, "r=cookie1 y=ice1 b=crate1", "r=red1 y=yellow1 b=blue1", "r=gem1 y=nut1 b=clay"),

        .. Picture("Ten pins and a bowling ball", """
            .......
            n.n.n.n
            .n.n.n.
            ..n.n..
            ...n...
            .......
            .......
            ...k...
            .......
            """, "n=cookie2 k=crate3", "n=nut1 k=crate3", "n=egg k=shell"),

        .. Picture("A pencil with a rubber at its end", """
            --r.r.r--
            --.....--
            --y.y.y--
            --y.y.y--
            --y.y.y--
            --.....--
            --.....--
            ---...---
            ---.c.---
            ----c----
            """, "r=red1 y=yellow1 c=crate1", "r=crate1 y=cookie1 c=crate1"),

        .. Picture("A ladder leans on the wall", """
            .cc...cc.
            .c.....c.
            .ccc.ccc.
            .c.....c.
            .ccc.ccc.
            .c.....c.
            .ccc.ccc.
            .c.....c.
            .........
            """, "c=crate1 4", "c=nut1", "c=acorn 4"),

        .. Picture("A stack of three presents", """
            ---...---
            --.rrr.--
            --.....--
            -.......-
            -.bb.bb.-
            -.bb.bb.-
            .........
            .yyy.yyy.
            .yyy.yyy.
            """, "r=cookie1 b=ice1 y=crate1", "r=red1 b=blue1 y=yellow1", "r=gem1 b=nut1 y=clay"),

        .. Picture("Mother and child go for a walk", """
            --..-----
            -....----
            -.rr.-..-
            -.rr.....
            ......bb.
            .rrrr.bb.
            .rrrr....
            --.--.bb.
            --.--.bb.
            """, "r=red1 b=blue1 through"),

        .. Picture("A cinema ticket, torn in two", """
            ....-....
            .cc..-cc.
            .cc.-.cc.
            .....-...
            .cc.-.cc.
            .cc..-cc.
            ....-....
            """, "c=cookie1", "c=red1", "c=popcorn +Popcorn:48"),

        .. Picture("A sofa with two cushions", """
            -.......-
            -.......-
            -.rr.bb.-
            ..rr.bb..
            c.......c
            cc.....cc
            ccccccccc
            c-------c
            """, "r=cookie1 b=ice1 c=crate1", "r=red1 b=blue1 c=crate1", "r=gem1 b=egg c=clay"),
    ];
}
