namespace Levels;

// Houses, towers and what stands around them.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Village =>
    [
        .. Picture("A little house with a smoking chimney", """
            ......s..
            .....s...
            ....r.c..
            ...rrrc..
            ..rrrrr..
            .rrrrrrr.
            ..w...w..
            ..w.d.w..
            ..w.d.w..
            """, "s=ice1 r=cookie1 c=crate1 w=crate1 d=."),

        .. Picture("A stone bridge over the brook", """
            .........
            bbbbbbbbb
            bb..b..bb
            b.......b
            b..www..b
            .wwwwwww.
            .........
            .........
            """, "b=nut1 w=blue1"),

        .. Picture("A pyramid with a secret chamber", """
            ----.----
            ---.a.---
            --.aaa.--
            -.aa.aa.-
            .aa.t.aa.
            .........
            .........
            .........
            """, "a=crate1 t=cookie3"),

        .. Picture("Steps up to a temple", """
            ....r....
            ..rrrrr..
            .rrrrrrr.
            ..p.p.p..
            ..p.p.p..
            ..p.p.p..
            .sssssss.
            sssssssss
            .........
            """, "r=ice1 p=crate1 s=."),
    ];
}
