/*
 * Makes boards with moving parts by giving Picture a page step besides the drawing and legend. The
 * step repeats in rows and columns what the drawing shows, so the two are edited as a pair.
 */
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// More boards that move: the airport's belts, the mine's lifts, rivers, trains and a lawn that grows.
internal static partial class LevelBook
{
    /// <summary>
    /// The candy poles end in row 4 and columns 1, 4 and 7, the top zeros of the drawing. The
    /// moat's Ring(1, 1, 7, 7) passes through all eight shells and around the crates. The train
    /// starts at (2, 2) and its twelve steps cover the other zeros, moving one cell right or up at
    /// a time.
    /// </summary>
    private static IEnumerable<LevelDesign> Rides =>
    [
        .. Picture("A merry-go-round on candy poles", """
            ----.----
            ---...---
            --.....--
            -.......-
            .........
            rwrwrwrwr
            -.......-
            -0..0..0-
            -0..0..0-
            -0..0..0-
            -0..0..0-
            ccccccccc
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 4, 1).CandyStripe(CandyStripeHardDown, 3, 4, 4).CandyStripe(CandyStripeHardDown, 3, 4, 7), "r=red1 w=cookie1 c=crate1 4 through"),

        .. Picture("A moat runs around the castle", """
            .........
            .s..s..s.
            ..c.c.c..
            ..ccccc..
            .scccccs.
            ..cc.cc..
            ..cc.cc..
            .s..s..s.
            .........
            """, page => page.Belts(Ring(1, 1, 7, 7)), "s=shell c=crate1 4"),

        .. Picture("The train climbs to the mountain hut", """
            hhh.....0
            h.h....00
            hhh...00.
            .....00..
            m...00.m.
            mm.00.mmm
            mm00.mmmm
            .........
            .........
            """, page => page.Train(2, 2, (2, 3), (3, 3), (3, 4), (4, 4), (4, 5), (5, 5), (5, 6), (6, 6), (6, 7), (7, 7), (7, 8), (8, 8)), "h=red1 m=green1 4"),
    ];
}
