namespace Levels;

// A flea market: stamps, films, machines and beasts, each in its own outline.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Market =>
    [
        .. Picture("A tennis racket", """
            --.....--
            -.......-
            y.-.-.-.y
            y.......y
            y.-.-.-.y
            y.......y
            -.......-
            --yyyyy--
            ---...---
            ---ccc---
            ---ccc---
            """, "y=nut1 c=acorn through 4"),
    ];
}
