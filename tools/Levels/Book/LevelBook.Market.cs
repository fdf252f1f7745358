namespace Levels;

// A flea market: stamps, films, machines and beasts, each in its own outline.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Market =>
    [
        .. Picture("A tennis racket", """
            --.....--
            -..-.-..-
            y.......y
            y..-.-..y
            y.......y
            -..-.-..-
            --.....--
            ---...---
            ---ccc---
            ---ccc---
            """, "y=nut1 c=acorn through 4"),

        .. Picture("A crocodile opens its mouth", """
            .........
            ggg...e..
            .........
            w.w.w....
            -----....
            w.w.w....
            .........
            ggg......
            .........
            """, "w=ice1 g=cookie1 e=crate1 through"),

        .. Picture("A snail and its house", """
            --...--.-
            -.....-.-
            -.sss..--
            ..s.s....
            ..sss....
            .........
            cccc.cccc
            """, "s=shell c=ice1 through"),

        .. Picture("A submarine with four portholes", """
            ---..----
            ---..----
            --.....--
            -.......-
            ..ww.ww.c
            ..ww.ww.c
            -.......-
            --.....--
            """, "w=yellow1 c=crate1 4"),
    ];
}
