namespace Levels;

// Ships and other vehicles, and what lives in the sea.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Harbour =>
    [
        .. Picture("A sailing boat", """
            ....m....
            ...sm....
            ..ssmss..
            .sssmsss.
            ....m....
            hhhhhhhhh
            .hhhhhhh.
            ..hhhhh..
            .........
            """, "m=crate1 s=ice1 h=cookie1"),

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
