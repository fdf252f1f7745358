using static EliminateModule.EliminateItemType;

namespace Levels;

// An evening out: popcorn, lemonade, saucers, cannons, piggy banks and what else one meets there.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Cinema =>
    [
        .. Picture("The popcorn machine pops in its glass", """
            .ggggggg.
            .g.....g.
            .g.p.p.g.
            .g..p..g.
            .g.p.p.g.
            .ggggggg.
            ..w...w..
            .........
            """, "g=crate1 p=popcorn w=. +Popcorn:25"),

        .. Picture("Three piggy banks on the shelf", """
            .........
            .........
            .p..p..p.
            sssssssss
            ..s...s..
            .........
            .........
            """, "p=piggy s=ice1 +PiggyBank:20"),

        .. Picture("The piggy bank behind bars", """
            .bbbbbbb.
            .b..b..b.
            .b..b..b.
            .b.pbp.b.
            .b..b..b.
            .bbbbbbb.
            .........
            .........
            """, "b=nut1 p=piggy +PiggyBank:18"),

        .. Picture("Lemonade at the stand", """
            sssssssss
            s.s.s.s.s
            .........
            lll...lll
            lll...lll
            ccccccccc
            .........
            .........
            """, "s=. l=lemonade c=crate1"),

        .. Picture("Six bottles under the bridge", """
            .bbbbbbb.
            bb.....bb
            b.......b
            ...lll...
            ...lll...
            .........
            .........
            """, "b=ice1 l=lemonade"),

        .. Picture("A flying saucer over the town", """
            ...aa...
            ...aa...
            ........
            h..hh..h
            h..hh..h
            hhhhhhhh
            ........
            """, "a=~saucer h=shell"),

        .. Picture("Jugs on the kitchen dresser", """
            .........
            .aa.aa...
            .aa.aa...
            sssssssss
            ....aa.aa
            ....aa.aa
            sssssssss
            .........
            """, "a=jugs s=."),

        .. Picture("Curtain up", """
            ccccccccc
            ccc...ccc
            cc.....cc
            c.......c
            c..a.a..c
            .........
            .bbbbbbb.
            .........
            """, "c=clay a=egg b=."),
    ];
}
