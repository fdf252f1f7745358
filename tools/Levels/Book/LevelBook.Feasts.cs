using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// What is served: bottles, jugs, wafers, popcorn and sweets, in the shape of what they come in.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Feasts =>
    [
        .. Picture("A fridge: ice above, lemonade below", """
            .......
            .iiiii.
            .iiiii.
            .......
            ccc.ccc
            .......
            ..lll..
            ..lll..
            .......
            ..lll..
            ..lll..
            .......
            """, "i=ice1 c=~crate1 l=lemonade"),

        .. Picture("A great bottle with a label", """
            ---...---
            ---...---
            ---...---
            --.....--
            -.......-
            -..lll..-
            -..lll..-
            -.......-
            -ccccccc-
            -ccccccc-
            """, "l=lemonade c=green1 4"),

        .. Picture("A van delivers lemonade", """
            .......--
            .......--
            .......--
            lll.lll..
            lll.lll..
            .........
            .........
            -nn---nn-
            -nn---nn-
            """, "l=lemonade n=nut1 4"),

        .. Picture("A stall with a striped awning", """
            rcrcrcrcr
            rcrcrcrcr
            .........
            -.......-
            -lll.lll-
            -lll.lll-
            .........
            .........
            .........
            """, "l=lemonade r=gem1 c=clay flow=^ 4"),

        .. Picture("Jugs on the kitchen shelf", """
            ........
            ........
            jj.jj.jj
            jj.jj.jj
            wwwwwwww
            ........
            ........
            """, "j=jugs w=crate1 4"),

        .. Picture("An amphora with two handles", """
            --.....--
            -..---..-
            .........
            .-.....-.
            .-.....-.
            ..ccccc..
            -.......-
            -.jj.jj.-
            -.jj.jj.-
            --.....--
            --ccccc--
            ---...---
            """, "j=jugs c=clay through"),

        .. Picture("A pyramid of jugs on the shelf", """
            ........
            ........
            ...jj...
            ...jj...
            ........
            .jj..jj.
            .jj..jj.
            cccccccc
            """, "j=jugs c=crate1 4"),

        .. Picture("A bar of pink chocolate, half unwrapped", """
            .........
            .aaa.bbb.
            .aaa.bbb.
            .........
            .ddd.eee.
            .ddd.eee.
            .........
            sssssssss
            sssssssss
            """, "a=wafer b=wafer d=wafer e=wafer s=gem2 4"),

        .. Picture("A house of biscuit with a pink roof", """
            ---...---
            --.....--
            -.......-
            -.aaaaa.-
            .aaaaaaa.
            .........
            .cc...cc.
            .cc---cc.
            .cc---cc.
            """, "a=wafer c=cookie1 4"),

        .. Picture("A butterfly with wafer wings", """
            ...---...
            .aa.-.bb.
            .aaa.bbb.
            .aaa.bbb.
            ....c....
            ....c....
            .dd.c.dd.
            .dd...dd.
            ....-....
            """, "a=wafer b=wafer d=gem2 c=~acorn 4"),

        .. Picture("A bucket of popcorn", """
            -.......-
            ..p.p.p..
            .p.p.p.p.
            .........
            .........
            r.r.r.r.r
            r.r.r.r.r
            -.r.r.r.-
            -.r.r.r.-
            """, "p=popcorn r=gem1 +Popcorn:24 4"),

        .. Picture("The popcorn cart", """
            -.......-
            .........
            .ppp.ppp.
            ..p...p..
            .........
            ccccccccc
            -.......-
            -nn---nn-
            -nn---nn-
            """, "p=popcorn c=crate1 n=~nut1 +Popcorn:30 4"),

        .. Picture("A pig with a pink snout", """
            ..-...-..
            .........
            ..e...e..
            .........
            ..ggggg..
            ..g-g-g..
            ..ggggg..
            -.......-
            --.....--
            """, "e=~piggy g=gem2 through"),

        .. Picture("A piggy bank in the steel vault", """
            .........
            .sss.sss.
            .s.....s.
            .s..p..s.
            .s.p.p.s.
            .s.....s.
            .sss.sss.
            .........
            """, "p=piggy s=crate2 +PiggyBank:12 4"),

        .. Picture("Three little pigs, and a house for each", """
            -.--.--.-
            .........
            .........
            -p..p..p-
            .........
            aa.bb.ccc
            aa.bb.ccc
            .........
            """, "p=piggy a=~cookie1 b=~crate1 c=~clay +PiggyBank:15"),

        .. Picture("A bed with two pillows", """
            ccc...ccc
            .........
            .ee...ee.
            .........
            ..00000..
            ..00000..
            ..00000..
            .........
            c-------c
            """, page => page.Collector(Match3, 12, 4, 2, 5, 3), "e=pearl c=crate1"),

        .. Picture("A ghost under a bed sheet", """
            --.....--
            -.......-
            -..-.-..-
            .........
            .........
            .........
            .........
            .........
            .ccc.ccc.
            cc-ccc-cc
            """, page => page.Collector(Match1, 10, 5, 3, 3, 3), "c=cookie1 through"),

        .. Picture("Curtains on both sides of the star", """
            .........
            ....c....
            ...ccc...
            ..ccccc..
            ...ccc...
            ....c....
            .........
            .........
            """, page => page.Collector(Match2, 8, 6, 0, 2, 4).Collector(Match4, 8, 6, 7, 2, 4), "c=gem2 4"),

        .. Picture("A jar of jelly bears", """
            -cc...cc-
            -cc...cc-
            --.....--
            -.......-
            -..abb..-
            -..bbb..-
            -..bbb..-
            -..bbb..-
            -..bbb..-
            -..bbb..-
            -.......-
            """, "a=carpet2+bear3x6 b=carpet2 c=~crate2 4"),

        .. Picture("An octopus with arms of sugar", """
            --.....--
            -.......-
            ..-...-..
            .........
            0.0.0.0.0
            0.0.0.0.0
            0.0.0.0.0
            0.0.0.0.0
            .........
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 4, 0).CandyStripe(CandyStripeSoftDown, 3, 4, 2).CandyStripe(CandyStripeHardDown, 3, 4, 4).CandyStripe(CandyStripeSoftDown, 3, 4, 6).CandyStripe(CandyStripeHardDown, 3, 4, 8), "through"),

        .. Picture("An egg sunny side up, in its pan", """
            --.....--
            -.......-
            ..eeeee..
            ..eeyee..
            ..eeeee..
            -..eee..-
            --.....--
            ---c.c---
            ---c.c---
            ---c.c---
            """, "e=cookie1 y=~hive c=crate2 4"),

        .. Picture("A bunk bed with a jelly bear above and one below", """
            c......c
            c.abbb.c
            c.bbbb.c
            ccc..ccc
            c......c
            c.abbb.c
            c.bbbb.c
            ccc..ccc
            c------c
            """, "a=carpet2+bear4x2 b=carpet2 c=crate1 4"),

        .. Picture("A jelly bear has a heart to itself", """
            -..--..-
            ........
            ........
            .n.ab.n.
            .n.bb.n.
            -n.bb.n-
            --.bb.--
            ---..---
            """, "a=carpet2+bear2x4 b=carpet2 n=nut2"),
    ];
}
