/*
 * Draws two small boards from letters alone, with no page code, so map and legend hold the whole
 * design.
 */
namespace Levels;

// What a child draws with a few strokes.
internal static partial class LevelBook
{
    /// <summary>
    /// The honey of the question mark fills a block of two by two cells; the light's colours fill
    /// three by two each, with a free column on both sides.
    /// </summary>
    private static IEnumerable<LevelDesign> Sketches =>
    [
        .. Picture("A question mark", """
            .........
            ..aaaa...
            .aa..aa..
            .....aa..
            ....aa...
            ...aa....
            .........
            ...bb....
            ...bb....
            """, "a=purple1 b=honey"),

        .. Picture("A traffic light: stop, wait, go", """
            -.......-
            -..rrr..-
            -..rrr..-
            -..yyy..-
            -..yyy..-
            -..ggg..-
            -..ggg..-
            -.......-
            ---...---
            ---...---
            """, "r=red1 y=yellow1 g=green1 4"),
    ];
}
