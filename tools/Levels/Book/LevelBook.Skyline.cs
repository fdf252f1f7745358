namespace Levels;

// Houses and towers, what drives, sails and flies, and the sky above.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Skyline =>
    [
        .. Picture("A castle with an open gate", """
            .-.-.-.-.
            .........
            .ww...ww.
            .ww...ww.
            .........
            cc.....cc
            cc.---.cc
            c..---..c
            ...---...
            """, "w=ice1 c=crate1"),

        .. Picture("A clock tower over the roofs", """
            ----.----
            ---...---
            --.nnn.--
            --.n.n.--
            --.nnn.--
            --.....--
            --.....--
            .........
            rrr...rrr
            rrr...rrr
            """, "n=yellow1 r=gem1 through 4"),

        .. Picture("A car from the side", """
            --.....--
            -.ww.ww.-
            -.ww.ww.-
            .........
            .........
            rr.rrr.rr
            -oo---oo-
            -oo---oo-
            """, "w=ice1 r=cookie1 o=crate1 4", "w=gem1 r=yellow1 o=acorn 4"),

        .. Picture("An aeroplane from above", """
            ----.----
            ---...---
            ---...---
            .........
            .rr...rr.
            .rr...rr.
            ---...---
            ---...---
            --..t..--
            --.ttt.--
            """, "r=red1 t=blue1 4"),

        .. Picture("A sailing boat with two sails", """
            ----m----
            ---.m.---
            --..m..--
            -...m...-
            ....m....
            ---.m.---
            h.......h
            hh.....hh
            -hhhhhhh-
            """, "m=acorn h=red1 through 4"),

        .. Picture("A moon and the star beside it", """
            --.......
            -.....---
            ....-----
            y...-----
            y..--.y..
            yy.--yyy.
            y..--.y..
            y...-----
            ....-----
            -.....---
            --.......
            """, "y=yellow1 through 4"),
    ];
}
