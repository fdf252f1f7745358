/*
 * Builds the designs for levels drawn around food and drink, by spreading the sequence from each
 * Picture call into one list on every read of the property. The drawing places letters, and the
 * legend after it says what they stand for on that board alone: c is clay on the stall but crate1
 * on the bunk bed. Only the octopus needs a callback.
 */
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// What is served: bottles, jugs, wafers, popcorn and sweets, in the shape of what they come in.
internal static partial class LevelBook
{
    /// <summary>
    /// The octopus has no letters to explain, so its legend holds just a flag; the zeros mark the
    /// cells of five candy stripes, in columns 0, 2, 4, 6 and 8, hard and soft by turns. On the
    /// bunk bed the letter a stands once, at the top left of a bear of 4 by 2 cells, and b fills
    /// the other seven with the same carpet.
    /// </summary>
    private static IEnumerable<LevelDesign> Feasts =>
    [
        .. Picture("A wine glass, filled from the barrels", """
            --.....--
            -.......-
            -.bbbbb.-
            -.bbbbb.-
            -.......-
            --.....--
            ---...---
            ---...---
            ----h----
            ----h----
            ---hhh---
            --ggggg--
            """, "b=~barrel1 g=gem2 h=gem1 4 through"),

        .. Picture("A van delivers lemonade", """
            ......---
            ......---
            ......---
            lll.....-
            lll...--.
            lll...--.
            lll......
            .........
            -nn---nn-
            -nn---nn-
            """, "l=lemonade n=nut1 4 through"),

        .. Picture("A stall with a striped awning", """
            rcrcrcrcr
            rcrcrcrcr
            .........
            -.......-
            -lll.lll-
            -lll.lll-
            .........
            .........
            .........
            """, "l=lemonade r=gem1 c=clay flow=^ 4"),

        .. Picture("A butterfly with wafer wings", """
            ...---...
            .aa.-.bb.
            .aaa.bbb.
            .aaa.bbb.
            ....c....
            ....c....
            .dd.c.dd.
            .dd...dd.
            ....-....
            """, "a=wafer b=wafer d=gem2 c=~acorn 4"),

        .. Picture("An octopus with arms of sugar", """
            --.....--
            -.......-
            -.--.--.-
            -.......-
            .........
            .........
            0.0.0.0.0
            0.0.0.0.0
            0-0-0-0-0
            0-0-0-0-0
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 3, 0).CandyStripe(CandyStripeSoftDown, 3, 3, 2).CandyStripe(CandyStripeHardDown, 3, 3, 4).CandyStripe(CandyStripeSoftDown, 3, 3, 6).CandyStripe(CandyStripeHardDown, 3, 3, 8), "through"),

        .. Picture("A bunk bed with a jelly bear above and one below", """
            c......c
            c.abbb.c
            c.bbbb.c
            ccc..ccc
            c......c
            c.abbb.c
            c.bbbb.c
            ccc..ccc
            c------c
            """, "a=carpet2+bear4x2 b=carpet2 c=crate1 4"),
    ];
}
