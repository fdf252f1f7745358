/*
 * Builds board designs from character drawings in which bombs, balls or fruit machines lie among
 * blocks, and gives them to LevelBook as one sequence, made afresh at each read.
 */
using static EliminateModule.EliminateDirection;

namespace Levels;

// What lies ready to go off, and what holds it back.
internal static partial class LevelBook
{
    /// <summary>
    /// Rows count from 0 at the bottom, columns from 0 at the left: Phonograph(Right, 4, 0, 8)
    /// starts on the 0 of 0b.b.b.b., with 8 columns to its right. Move the 0 and the call together.
    /// </summary>
    private static IEnumerable<LevelDesign> Charges =>
    [
        .. Picture("Two colour balls in one cage", """
            .........
            .........
            kkkkkkkkk
            k.......k
            k..aba..k
            k.......k
            kkkkkkkkk
            .........
            .........
            """, "a=~ball+ivy1 b=. k=crate2"),

        .. Picture("Two fruit machines send rockets to the coconut island", """
            ......-gg
            .mmm..-gg
            .mmm..-gg
            ......-gg
            ......-gg
            .mmm..-gg
            .mmm..-gg
            ......-gg
            """, "m=~machine g=nut1 4"),

        .. Picture("The music holds four bombs asleep", """
            ---...---
            --.....--
            -.......-
            ...gggggg
            ...gggggg
            0b.b.b.b.
            ...gggggg
            ...gggggg
            .........
            gggg.gggg
            """, page => page.Phonograph(Right, 4, 0, 8), "b=bomb g=gem2 4"),
    ];
}
