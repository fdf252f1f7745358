namespace Levels;

// Houses and towers, what drives, sails and flies, and the sky above.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Skyline =>
    [
        .. Picture("A cable car on its rope", """
            ........
            ---..---
            ---..---
            -......-
            ........
            .aa..aa.
            .aa..aa.
            ........
            cccccccc
            -......-
            """, "a=honey c=crate5 4 through"),

        .. Picture("A cargo ship full of cookie boxes", """
            -aaa-aa--
            -aaa-bb..
            aaaaabb..
            eeeeeee..
            .........
            ........n
            n.......n
            -nnnnnnn-
            """, "a=~crate1 b=cookiebox e=entry n=nut1 4 +Cookie2:12"),

        .. Picture("A helicopter in the air", """
            .........
            ----.----
            -.....--c
            .......-c
            .........
            .........
            ........c
            -......--
            -n----n--
            nnnnnnnn-
            """, "n=nut1 c=~crate1 through 4"),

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
    ];
}
