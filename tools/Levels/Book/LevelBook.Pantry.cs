namespace Levels;

// Things to eat, and what they are made with.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Pantry =>
    [
        .. Picture("A burger with everything", """
            -.......-
            ..aaaaa..
            .aaaaaaa.
            .ggggggg.
            .mmmmmmm.
            .........
            .aaaaaaa.
            .........
            -.......-
            """, "a=nut1 g=green1 m=glaze"),
    ];
}
