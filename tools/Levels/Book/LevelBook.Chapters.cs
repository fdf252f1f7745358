namespace Levels;

// Two and three pages, each with an outline of its own.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Chapters =>
    [
        .. Picture("Abracadabra: first the hat, then the rabbit in it", """
            --.....--
            --.....--
            --.....--
            --.....--
            --ccccc--
            --.....--
            .........
            .........
            =
            --w---w--
            --w---w--
            --w---w--
            --wwwww--
            --wewew--
            --wwwww--
            ..eeeee..
            -.......-
            -.......-
            -ccccccc-
            --.....--
            """, "c=crate2 w=~cookie1 e=entry 4"),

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
