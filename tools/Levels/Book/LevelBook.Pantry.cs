namespace Levels;

// Things to eat, and what they are made with.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Pantry =>
    [
        .. Picture("An ice-cream cone with a cherry", """
            -...c...-
            ...iii...
            ..iiiii..
            ..iiiii..
            ...www...
            ...www...
            -...w...-
            -.......-
            --.....--
            """, "c=red2 i=clay w=nut1"),

        .. Picture("A lollipop on its stick", """
            -.......-
            ...aaa...
            ..abbba..
            ..abcba..
            ..abbba..
            ...aaa...
            -...s...-
            -...s...-
            -...s...-
            -.......-
            """, "a=ice1 b=. c=cookie3 s=crate1"),

        .. Picture("A jar of sweets", """
            --ttttt--
            --.....--
            -.......-
            ..a.b.a..
            ..b.a.b..
            ..a.b.a..
            ..b.a.b..
            -.......-
            --.....--
            """, "t=crate1 a=cookie1 b=ice1"),

        .. Picture("A gingerbread man", """
            ---...---
            --.aaa.--
            --.aea.--
            ...aaa...
            .aaabaaa.
            ....a....
            ...aba...
            ..aa.aa..
            ..a...a..
            .........
            """, "a=cookie1 e=ice1 b=ice1"),

        .. Picture("A knife and a fork beside the plate", """
            f.f.....k
            f.f.....k
            fff.pp..k
            .f.pppp.k
            .f.pppp.k
            .f..pp...
            .f......k
            .f......k
            .........
            """, "f=nut1 k=acorn p=clay"),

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
