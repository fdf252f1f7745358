namespace Levels;

// Two and three pages, each with an outline of its own.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Chapters =>
    [
        .. Picture("An egg, and who hatches from it", """
            ---...---
            --.....--
            -.......-
            -.c...c.-
            -..c.c..-
            -...c...-
            --.....--
            =
            ---...---
            --.....--
            --.e.e.--
            ---.b.---
            -.......-
            w.w.w.w.w
            -wwwwwww-
            """, "c=crate1 e=crate1 b=cookie1 w=ice1 4"),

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

        .. Picture("The sun goes down, and the moon comes up", """
            --.....--
            -.yy.yy.-
            .yy...yy.
            ....y....
            .yy...yy.
            -.yy.yy.-
            --.....--
            =
            ---......
            --.....--
            -.mm..---
            ..mm..---
            -.mm..---
            --.....--
            ---.....-
            """, "y=cookie1 m=ice1 4"),

        .. Picture("First the lock, then the treasure in the chest", """
            --.....--
            --.---.--
            .........
            .cc.k.cc.
            .cc.k.cc.
            .........
            =
            .........
            ..t.t.t..
            .t.t.t.t.
            .........
            cccc.cccc
            c.......c
            """, "c=crate1 k=cookie2 t=cookie1 through", "c=crate1 k=nut2 t=yellow1 through 4"),

        .. Picture("A parcel inside a parcel inside a parcel", """
            .........
            cccc.cccc
            c...r...c
            crrr.rrrc
            c...r...c
            .........
            =
            -.......-
            -cc...cc-
            -c.r.r.c-
            -cc.r.cc-
            -.......-
            =
            --.....--
            --.....--
            --.kkk.--
            --.....--
            --.....--
            """, "c=crate1 r=ice1 k=cookie2 4"),
    ];
}
