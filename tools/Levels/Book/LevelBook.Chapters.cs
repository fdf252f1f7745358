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
    ];
}
