/*
 * Builds the designs for levels whose board outline is itself the figure. Each entry needs just a
 * title, a drawing and a legend, and the sequence Picture returns is spread into the list.
 */
namespace Levels;

// Large figures that fill the board: each is its own outline.
internal static partial class LevelBook
{
    /// <summary>
    /// The list is built afresh on every read. Letters hold for one drawing only: r is red1 on the
    /// ladybird but gem1 on the travel game, so a copied row needs its legend checked.
    /// </summary>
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

        .. Picture("A horseshoe magnet with crystal poles", """
            --.....--
            -.......-
            .........
            ...---...
            ...---...
            ggg---ggg
            ggg---ggg
            ggg---ggg
            """, "g=gem1 4"),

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
