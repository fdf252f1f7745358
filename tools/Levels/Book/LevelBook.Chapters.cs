namespace Levels;

// Two and three pages, each with an outline of its own.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Chapters =>
    [
        .. Picture("A caterpillar, and the butterfly it becomes", """
            e.-..-..-
            .........
            .cc.cc.cc
            .cc.cc.cc
            .........
            -..-..-..
            =
            ...---...
            .aa.-.aa.
            .aa.b.aa.
            ....b....
            .........
            .aa.b.aa.
            .aa.-.aa.
            """, "e=egg c=clay a=gem1 b=nut2 4"),

        .. Picture("A flower pot, and what grows in it", """
            .........
            ccccc.ccc
            -.......-
            -.s.s.s.-
            --.s.s.--
            --.....--
            =
            --..-..--
            -.pp.pp.-
            ..p.y.p..
            -.pp.pp.-
            --.....--
            gg..s..gg
            -gg.s.gg-
            """, "c=clay s=egg p=gem1 y=pearl g=green1 through 4"),
    ];
}
