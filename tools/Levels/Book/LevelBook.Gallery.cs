namespace Levels;

// Large figures that fill the board: each is its own outline.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Gallery =>
    [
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

        .. Picture("A cassette with two reels", """
            .........
            .........
            .ccccccc.
            .c--.--c.
            .c--.--c.
            .ccc.ccc.
            .........
            -.......-
            """, "c=cookie2 through 4"),

        .. Picture("Headphones with soft cushions", """
            --.....--
            -.......-
            .........
            ...---...
            ...---...
            ggg---ggg
            ggg---ggg
            ggg---ggg
            """, "g=gem1 4"),

        .. Picture("A wooden arrow points the way", """
            ----.----
            ----..---
            .......--
            .gggg...-
            .gggg....
            .gggg...-
            .......--
            ----..---
            ----.----
            """, "g=crate2 4"),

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

        .. Picture("Trousers with a belt", """
            .........
            ccc.c.ccc
            .........
            .........
            ....-....
            ...---...
            ...---...
            kkk---kkk
            kkk---kkk
            """, "c=cookie1 k=cookie2 4"),

        .. Picture("A warm mitten with a purple cuff", """
            -....----
            ......---
            ......---
            ......-..
            ......-..
            ......-..
            .........
            .........
            ........-
            gggggg---
            hhhhhh---
            hhhhhh---
            """, "g=gem1 h=gem2 4"),

        .. Picture("A helmet with two horns", """
            n-------n
            nn-...-nn
            nnn...nnn
            -nn...nn-
            --.....--
            -.......-
            -ccc.ccc-
            -cc.-.cc-
            -cc---cc-
            """, "n=cookie1 c=~crate2 4"),

        .. Picture("A crab with its claws up", """
            cc.---.cc
            c..---..c
            ..e.-.e..
            ..e.-.e..
            -.......-
            .ccc.ccc.
            -ccc.ccc-
            .-.-.-.-.
            """, "c=clay e=~egg through 4"),

        .. Picture("A present with a big bow", """
            -rrr-rrr-
            -r-r.r-r-
            -.rr.rr.-
            .........
            ....r....
            rrr...rrr
            rrr...rrr
            ....r....
            .........
            """, "r=red1 4"),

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
