namespace Levels;

// Large figures that fill the board: each is its own outline.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Gallery =>
    [
        .. Picture("The winner's cup", """
            .........
            .-yy.yy-.
            .-yy.yy-.
            .-yy.yy-.
            ..yyyyy..
            --.....--
            ---...---
            ---...---
            --.....--
            -ccccccc-
            """, "y=yellow1 c=crate1 4"),

        .. Picture("A camera looks at you", """
            -...-....
            .........
            ...ccc...
            ..c---c..
            ..c---c..
            ..c---c..
            ...ccc...
            .........
            """, "c=gem2 through 4"),

        .. Picture("A game for the journey, with a cross and two buttons", """
            .........
            .-------.
            .-------.
            .-------.
            .........
            ..c....r.
            .ccc..r..
            ..c......
            -.......-
            """, "c=crate2 r=red2 through 4"),

        .. Picture("A cassette with two reels", """
            .........
            .ccccccc.
            .c--.--c.
            .c--.--c.
            .ccc.ccc.
            .........
            -.......-
            """, "c=clay through 4"),

        .. Picture("Headphones with soft cushions", """
            --.....--
            -.......-
            ...---...
            ..-----..
            ccc---ccc
            ccc---ccc
            ccc---ccc
            ..-----..
            """, "c=gem1 4"),

        .. Picture("A sweet in its wrapper", """
            ..-----..
            ..-...-..
            .........
            ..ggggg..
            ..ggggg..
            .........
            ..-...-..
            ..-----..
            """, "g=gem1 4"),

        .. Picture("A ladybird with seven dots", """
            --..-..--
            ---...---
            -rrr-rrr-
            .r-r-r-r.
            .rrr-rrr.
            .r-r-r-r.
            -rrr-rrr-
            --.....--
            """, "r=red1"),

        .. Picture("A windmill turns its sails", """
            cc.---.cc
            ccc.-.ccc
            -ccc.ccc-
            --.....--
            -ccc.ccc-
            ccc...ccc
            cc.....cc
            --.....--
            --..-..--
            --..-..--
            """, "c=cookie1 4"),

        .. Picture("A goldfish in gold", """
            --...---.
            -..cc.-..
            ..ccccc.c
            .-ccccccc
            ..ccccc.c
            -..cc.-..
            --...---.
            """, "c=coin through" + Gold),

        .. Picture("A panda with dark ears", """
            nn.---.nn
            nn.....nn
            .........
            .nn...nn.
            .n-n.n-n.
            .nn...nn.
            ....n....
            -.......-
            --.....--
            """, "n=nut2 through 4"),

        .. Picture("A mouse with round ears", """
            ggg---ggg
            ggg.-.ggg
            ggg...ggg
            .........
            -..-.-..-
            -.......-
            --..e..--
            --.....--
            ---...---
            """, "g=gem1 e=~acorn through 4"),

        .. Picture("A helmet with two horns", """
            c-------c
            cc-...-cc
            cc.....cc
            -.......-
            -.......-
            ccccccccc
            -..---..-
            -..---..-
            """, "c=crate2 4"),

        .. Picture("A crab with its claws up", """
            cc.---.cc
            c-.---.-c
            c.e.-.e.c
            ..e.-.e..
            -.......-
            .ccccccc.
            -ccccccc-
            .-.-.-.-.
            """, "c=clay e=~egg 4"),

        .. Picture("A present with a big bow", """
            -rrr-rrr-
            -r-r.r-r-
            -.rr.rr-.
            .........
            ....r....
            rrr...rrr
            rrr...rrr
            ....r....
            .........
            """, "r=red1 4"),

        .. Picture("A steam engine under full steam", """
            ww.---...
            -ww--....
            -cc-.....
            .cc......
            .........
            ccccccccc
            -nn-nn-nn
            -nn-nn-nn
            """, "w=ice1 c=crate1 n=nut1 4"),

        .. Picture("A telephone with a dial", """
            ..ccccc..
            ccc...ccc
            cc.....cc
            --.....--
            -..nnn..-
            ..n---n..
            ..n---n..
            ..n---n..
            -..nnn..-
            .........
            """, "c=~crate1 n=nut1 through 4"),

        .. Picture("A bell with its clapper", """
            ----.----
            ---...---
            --.....--
            --.....--
            -.yyyyy.-
            -.......-
            -.......-
            .yyyyyyy.
            .........
            ---ccc---
            """, "y=yellow1 c=crate1 4"),
    ];
}
