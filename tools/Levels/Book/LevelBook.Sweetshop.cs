/*
 * Lists level designs for sweets and other treats, each from a map and a legend; only the candy
 * cane needs page code as well, to lay its stripes over the cells marked 0. Digits without a
 * legend entry, as in the basket of acorns, put chosen pieces on the board. There no three equal
 * digits stand side by side in a row or column, so an edit can easily create a match that is there
 * from the start.
 */
using static EliminateModule.EliminateItemType;

namespace Levels;

// Sweets, drinks and what else one buys on a day out.
internal static partial class LevelBook
{
    /// <summary>
    /// The cane is made of three stripes that meet without overlapping. In each call come the cells
    /// beyond the start, then the row from the bottom, then the column: 7, 1, 3 goes up column 3
    /// from row 1 to row 8, 1, 9, 4 covers columns 4 and 5 of row 9, and 1, 8, 6 goes down from row
    /// 8 to row 7. That gives 8 + 2 + 2 = 12 cells, as many as the map has 0.
    /// </summary>
    private static IEnumerable<LevelDesign> Sweetshop =>
    [
        .. Picture("A cupcake with a cherry on top", """
            ----k----
            ---...---
            --iiiii--
            -iiiiiii-
            -iiiiiii-
            .........
            -.......-
            -acacaca-
            -acacaca-
            --cacac--
            """, "k=~cookie3 i=ice1 a=crate1 c=~cookie1 4 +Match1:15"),

        .. Picture("A corked bottle of lemonade", """
            ---ccc---
            ---...---
            ---...---
            --.....--
            -.......-
            -iiiiiii-
            -iiiiiii-
            -iiiiiii-
            -.......-
            """, "c=cookie1 i=ice1 4"),

        .. Picture("A basket full of acorns", """
            -4144244-
            44-----44
            41-----11
            14--a--44
            44-aaa-14
            414a4a441
            244244244
            ttttttttt
            -t4t4t4t-
            --ttttt--
            """, "a=acorn t=clay 4 through"),

        .. Picture("A gingerbread man with three buttons", """
            ---...---
            --.....--
            --.-.-.--
            --.....--
            ---...---
            cc..k..cc
            cc.....cc
            ---.k.---
            --.....--
            --..k..--
            -cc.-.cc-
            -cc.-.cc-
            """, "c=cookie1 k=cookie2 through 4"),

        .. Picture("A snow globe with a white hill in it", """
            --.....--
            -.......-
            .........
            ....i....
            ...iii...
            ..jjjjj..
            -jjjjjjj-
            --.....--
            -ccccccc-
            """, "i=ice2 j=ice1 c=crate1 4"),

        .. Picture("A candy cane with a bow", """
            --.....--
            -...00..-
            -..0..0..
            ...0..0..
            ...0.....
            rr.0.rr..
            rrr0rrr..
            rr.0.rr..
            ...0.....
            ...0.....
            -.......-
            """, page => page.CandyStripe(CandyStripeHardUp, 7, 1, 3).CandyStripe(CandyStripeHardRight, 1, 9, 4).CandyStripe(CandyStripeHardDown, 1, 8, 6), "r=red1 4"),

        .. Picture("A jar of mixed sweets", """
            -ccccccc-
            --.....--
            -.......-
            .r.y.g.b.
            .........
            .b.r.y.g.
            .........
            .g.b.r.y.
            -.......-
            """, "c=cookie2 r=red1 y=yellow1 g=green1 b=blue1 4"),
    ];
}
