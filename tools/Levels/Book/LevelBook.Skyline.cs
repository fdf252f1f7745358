/*
 * Gives the level designs of buildings, vehicles and an invader, each written as a map with a
 * legend and spread into one list. No picture here places anything by coordinates, so a row or
 * column can be added without renumbering, as long as the map stays rectangular.
 */
namespace Levels;

// Houses and towers, what drives, sails and flies, and the sky above.
internal static partial class LevelBook
{
    /// <summary>
    /// The cable car is eight columns wide and the others nine. Its honey stands in three blocks of
    /// two by two, and the dots between them keep the blocks apart: aa.aa.aa. Letters follow the
    /// picture and not the item, so r is crate1 in the temple gate but red1 in the aeroplane.
    /// </summary>
    private static IEnumerable<LevelDesign> Skyline =>
    [
        .. Picture("A cable car on its rope", """
            ........
            ---..---
            ---..---
            -......-
            ........
            aa.aa.aa
            aa.aa.aa
            ........
            ........
            -cccccc-
            """, "a=honey c=crate3 4 through"),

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

        .. Picture("A great gate before the temple", """
            n-------n
            nrrrrrrrn
            -rreeerr-
            -rrrrrrr-
            -rr---rr-
            -rr---rr-
            -rr---rr-
            eeeeeeeee
            .........
            .........
            """, "r=crate1 n=~nut1 e=entry 4"),

        .. Picture("An invader from an old video game", """
            -c-----c-
            --c---c--
            -.......-
            ..-...-..
            .........
            c.......c
            c-c...c-c
            --cc-cc--
            """, "c=gem1 4 through"),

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
