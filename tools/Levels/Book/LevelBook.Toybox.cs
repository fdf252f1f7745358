/*
 * Yields the umbrella board from one map and its legend, with drop cells scattered around a
 * purple1 canopy and acorn for the handle.
 */
namespace Levels;

// Toys, clothes and small things from the cupboard.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Toybox =>
    [
        .. Picture("An umbrella in the rain", """
            d..d..d..
            ...uuu..d
            ..uuuuu..
            .uuuuuuu.
            u..u.u..u
            ....h....
            ....h....
            ..h.h....
            ..hhh....
            """, "d=drop u=purple1 h=~acorn"),
    ];
}
