/*
 * Gives special items a board in their own shape, through Picture calls that need only a drawing
 * and a legend. Honey and moles are drawn as two by two groups of one letter, popcorn as single
 * cells.
 */
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Each special thing in a board that has its shape: bowls for fish, hives for honey, a kennel for the whole pack.
internal static partial class LevelBook
{
    /// <summary>
    /// The honey pot's four lines of aa hold two groups on each side, one above the other, so lines
    /// are added or removed in pairs. In the fish bowl both b and f carry +carpet1, which puts
    /// carpet under all ten cells.
    /// </summary>
    private static IEnumerable<LevelDesign> Parlour =>
    [
        .. Picture("A honey pot with the lid off", """
            -......-
            --....--
            -......-
            .aa..aa.
            .aa..aa.
            .aa..aa.
            .aa..aa.
            -......-
            --....--
            """, "a=honey"),

        .. Picture("A bowl of goldfish on the table", """
            --.....--
            -.......-
            .........
            ..bfbfb..
            ..bbfbb..
            .........
            -.......-
            --.....--
            ccccccccc
            """, "b=bowl2+carpet1 f=fish2+carpet1 c=crate1 through"),

        .. Picture("Popcorn in front of the big screen", """
            .........
            .-------.
            .-------.
            .-------.
            .........
            .........
            p.p.p.p.p
            ccccccccc
            .........
            ccccccccc
            """, "p=popcorn c=~crate1 +Popcorn:36 through 4"),

        .. Picture("Moles in their hill", """
            ----.----
            ---...---
            --.....--
            -.......-
            -.aa.aa.-
            ..aa.aa..
            .........
            gggg.gggg
            """, "a=moles g=green1"),
    ];
}
