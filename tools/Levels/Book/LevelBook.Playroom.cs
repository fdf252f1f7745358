namespace Levels;

// Sweets, games and pictures from the wall of the nursery.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Playroom =>
    [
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
            """, "c=cookie3"),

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
            """, "c=crate2 r=gem1 flow=^ 4"),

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
            """, "r=cookie2 n=ice1 c=crate1"),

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
            """, "c=crate1 n=ice1 r=cookie2"),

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
            """, "c=crate1 r=cookie1 n=ice1"),

        .. Picture("One mask laughs, the other cries", """
            ....-....
            c..c-c..c
            ....-....
            ....-....
            r..r-.rr.
            .rr.-r..r
            ....-....
            -..---..-
            """, "c=nut2 r=red1", "c=acorn r=gem1"),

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
            """, "c=nut1 r=red2"),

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
            """, "y=cookie1 c=crate2", "y=gem1 c=egg"),

        .. Picture("The sword in the stone", """
            ....y....
            ...yyy...
            ....b....
            ....b....
            ....b....
            ccc.b.ccc
            cccc.cccc
            .........
            """, "y=egg b=gem1 c=clay"),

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
            """, "c=acorn 4"),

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
            """, "r=gem1 b=nut1 y=clay"),

        .. Picture("A cinema ticket, torn in two", """
            ....-....
            .cc..-cc.
            .cc.-.cc.
            .....-...
            .cc.-.cc.
            .cc..-cc.
            ....-....
            """, "c=cookie1 4"),

        .. Picture("A sofa with two cushions", """
            -.......-
            -.......-
            -.rr.bb.-
            ..rr.bb..
            c.......c
            cc.....cc
            ccccccccc
            c-------c
            """, "r=gem1 b=egg c=clay"),
    ];
}
