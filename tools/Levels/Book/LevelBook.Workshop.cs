namespace Levels;

// Pictures with large things in them.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Workshop =>
    [
        .. Picture("A window with four panes", """
            .........
            .aa.f.aa.
            .aa.f.aa.
            ffffffff.
            .aa.f.aa.
            .aa.f.aa.
            ....f....
            .........
            """, "a=honey f=ice1"),

        .. Picture("A street lamp with moths about it", """
            .m.....m.
            ...lll...
            ...lll...
            ...lll...
            .m..p..m.
            ....p....
            ....p....
            ..ppppp..
            .........
            """, "m=ice1 l=lamps p=crate1"),

        .. Picture("A tea table, laid for the neighbours", """
            -.......-
            .........
            ..ccccc..
            ..ccccc..
            .........
            s.s...s.s
            s.s...s.s
            -.......-
            """, "c=wafer s=cookie2"),

        .. Picture("A heart of wafer", """
            -.......-
            ..aa.aa..
            .aaaaaaa.
            .aaaaaaa.
            ..aaaaa..
            ...aaa...
            ....a....
            .b.....b.
            .b.....b.
            """, "a=wafer b=popcorn +Popcorn:12"),

        .. Picture("Steps of wafer up to the jam", """
            ......j..
            .....aaa.
            .....aaa.
            ...bbb...
            ...bbb...
            .ccc.....
            .ccc.....
            .........
            """, "a=wafer b=cups c=wafer j=piggy +PiggyBank:8"),

        .. Picture("A flying saucer over the cornfield", """
            ....aa...
            ....aa...
            ...l..l..
            ..l....l.
            .........
            c.c.c.c.c
            c.c.c.c.c
            ccccccccc
            """, "a=~saucer l=. c=yellow2"),

        .. Picture("A moss-grown wall and its pots", """
            .........
            ..p...p..
            .........
            ww.www.ww
            .www.www.
            ww.www.ww
            .........
            .........
            """, "p=mosspot w=crate1"),

        .. Picture("A cannon on each tower", """
            .a.....a.
            .t.....t.
            .t.....t.
            .ttt.ttt.
            .t.t.t.t.
            .........
            .........
            """, "a=gunup t=cookie2"),
    ];
}
