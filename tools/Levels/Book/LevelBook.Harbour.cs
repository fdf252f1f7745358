namespace Levels;

// Ships and other vehicles, and what lives in the sea.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Harbour =>
    [
        .. Picture("An anchor on its chain", """
            ....r....
            ...r.r...
            ....r....
            ..aaaaa..
            ....a....
            a...a...a
            aa..a..aa
            .aaaaaaa.
            ...aaa...
            """, "r=acorn a=blue1"),
    ];
}
