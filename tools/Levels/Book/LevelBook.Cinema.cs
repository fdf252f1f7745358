using static EliminateModule.EliminateItemType;

namespace Levels;

// An evening out: popcorn, lemonade, saucers, cannons, piggy banks and what else one meets there.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Cinema =>
    [
        .. Picture("A bag of popcorn, nearly full", """
            .........
            ..p.p.p..
            .p.p.p.p.
            .sssssss.
            .s.s.s.s.
            ..sssss..
            ..s.s.s..
            .........
            """, "p=popcorn s=crate1 +Popcorn:30", "p=popcorn s=red1 +Popcorn:36", "p=popcorn s=. +Popcorn:50"),

        .. Picture("The popcorn machine pops in its glass", """
            .ggggggg.
            .g.....g.
            .g.p.p.g.
            .g..p..g.
            .g.p.p.g.
            .ggggggg.
            ..w...w..
            .........
            """, "g=ice1 p=popcorn w=nut1 +Popcorn:25", "g=crate1 p=popcorn w=. +Popcorn:25", "g=clay p=popcorn w=acorn +Popcorn:25"),

        .. Picture("Three piggy banks on the shelf", """
            .........
            .........
            .p..p..p.
            sssssssss
            ..s...s..
            .........
            .........
            """, "p=piggy s=crate1 +PiggyBank:15", "p=piggy s=ice1 +PiggyBank:20", "p=piggy s=cookie1 +PiggyBank:20"),

        .. Picture("The piggy bank behind bars", """
            .bbbbbbb.
            .b..b..b.
            .b..b..b.
            .b.pbp.b.
            .b..b..b.
            .bbbbbbb.
            .........
            .........
            """, "b=crate1 p=piggy +PiggyBank:15", "b=ivy1 p=piggy +PiggyBank:15", "b=nut1 p=piggy +PiggyBank:18"),

        .. Picture("A pig family counts its savings", """
            ..p...p..
            .........
            .cc...cc.
            .cc.p.cc.
            .cc...cc.
            .........
            .........
            """, "c=yellow1 p=piggy +PiggyBank:20", "c=crate1 p=piggy +PiggyBank:20", "c=gem1 p=piggy +PiggyBank:25"),

        .. Picture("Lemonade at the stand", """
            sssssssss
            s.s.s.s.s
            .........
            lll...lll
            lll...lll
            ccccccccc
            .........
            .........
            """, "s=red1 l=lemonade c=.", "s=cookie1 l=lemonade c=.", "s=. l=lemonade c=crate1"),

        .. Picture("Six bottles under the bridge", """
            .bbbbbbb.
            bb.....bb
            b.......b
            ...lll...
            ...lll...
            .........
            .........
            """, "b=crate1 l=lemonade", "b=nut1 l=lemonade", "b=ice1 l=lemonade", "b=gem1 l=lemonade"),

        .. Picture("A crate of lemonade for the team", """
            .........
            .lll.lll.
            .lll.lll.
            ..a...a..
            ...a.a...
            ....a....
            .........
            """, "l=lemonade a=cookie2", "l=lemonade a=egg", "l=lemonade a=shell"),

        .. Picture("A flying saucer over the town", """
            ...aa...
            ...aa...
            ........
            h..hh..h
            h..hh..h
            hhhhhhhh
            ........
            """, "a=~saucer h=crate3", "a=~saucer h=shell", "a=~saucer h=cookie3", "a=~saucer h=egg"),

        .. Picture("Two saucers carry a cow away", """
            aa.....aa
            aa.....aa
            .........
            ..c...c..
            ..ccccc..
            ..ccccc..
            ..c...c..
            .........
            """, "a=~saucer c=crate3", "a=~saucer c=shell", "a=~saucer c=egg", "a=~saucer c=flower"),

        .. Picture("Jugs on the kitchen dresser", """
            .........
            .aa.aa...
            .aa.aa...
            sssssssss
            ....aa.aa
            ....aa.aa
            sssssssss
            .........
            """, "a=jugs s=.", "a=jugs s=carpet1", "a=jugs s=ice1"),

        .. Picture("A cupboard with four jugs in each corner", """
            aa.....aa
            aa.....aa
            ...ccc...
            ..ccccc..
            ...ccc...
            aa.....aa
            aa.....aa
            .........
            """, "a=jugs c=cookie1", "a=jugs c=red1", "a=jugs c=clay", "a=jugs c=carpet1"),

        .. Picture("Cannons on the harbour wall", """
            .........
            g..g..g..
            www.ww.ww
            .........
            .s.s.s...
            sssssss..
            .sssss...
            .........
            """, "g=gunup w=. s=crate1", "g=gunup w=cookie1 s=.", "g=gundown w=. s=nut1", "g=gundown w=. s=ice1"),

        .. Picture("A broadside from the pirate ship", """
            ....m....
            ...mmm...
            ..mmmmm..
            ....m....
            .hhhhhhh.
            .hghghgh.
            ..hhhhh..
            .........
            .........
            """, "m=ice1 h=crate1 g=gunup", "m=. h=nut1 g=gunup", "m=. h=gem1 g=gunleft", "m=red1 h=. g=gunup"),

        .. Picture("Cannons guard the four gates", """
            ....g....
            .aaa.aaa.
            .a.....a.
            .........
            g...c...g
            .........
            .a.....a.
            .aaa.aaa.
            ....g....
            """, "a=crate1 g=gunup c=cookie3", "a=ivy1 g=gunleft c=egg", "a=clay g=gunup c=gem2"),

        .. Picture("Curtain up", """
            ccccccccc
            ccc...ccc
            cc.....cc
            c.......c
            c..a.a..c
            .........
            .bbbbbbb.
            .........
            """, "c=red1 a=flower b=.", "c=purple1 a=cookie2 b=crate1", "c=clay a=egg b=.", "c=ivy1 a=popcorn b=. +Popcorn:18"),

        .. Picture("A film reel runs out", """
            ..aaaa...
            .a.aa.a..
            aaaaaaaa.
            aaa..aaa.
            aaaaaaaa.
            .a.aa.a.f
            ..aaaafff
            .......ff
            .........
            """, "a=crate1 f=ice1", "a=nut1 f=purple1", "a=clay f=gem1"),
    ];
}
