/*
 * Holds one drawing, a lawn inside a ring of eight a, with two strings to read it by.
 */
namespace Levels;

// Plants, weather and the sky.
internal static partial class LevelBook
{
    /// <summary>
    /// The strings differ only in a, crate1 or flower, so a change to the drawing touches both.
    /// </summary>
    private static IEnumerable<LevelDesign> Meadow =>
    [
        .. Picture("A toadstool ring in the lawn", """
            -.......-
            ...a.a...
            .a..s..a.
            ...sss...
            .a..s..a.
            ...a.a...
            -.......-
            """, "a=crate1 s=lawn 4", "a=flower s=lawn 4"),
    ];
}
