using static EliminateModule.EliminateItemType;

namespace Levels;

// Sweets, drinks and what else one buys on a day out.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Sweetshop =>
    [
        .. Picture("Ice cream behind the frosted pane", """
            rwrwrwrwr
            eeeeeeeee
            .-.....-.
            .-.....-.
            .........
            iiiiiiiii
            .sss.sss.
            .sss.sss.
            kkkkkkkkk
            -k-----k-
            """, "r=~red1 w=~cookie1 e=entry i=ice1 s=scoops k=~crate1 4 through"),

        .. Picture("Cut down the sugar canes", """
            .........
            .......0.
            ...0...0.
            ...0.0.0.
            .0.0.0.0.
            .0.0.0.0.
            .0.0.0.0.
            ccccccccc
            """, page => page.CandyStripe(CandyStripeHardUp, 2, 1, 1).CandyStripe(CandyStripeHardUp, 4, 1, 3).CandyStripe(CandyStripeHardUp, 3, 1, 5).CandyStripe(CandyStripeHardUp, 5, 1, 7), "c=crate2 4"),

        .. Picture("Three bears behind bars of sugar", """
            .-.-.-.-.
            .........
            .d..d..d.
            .........
            c0c0c0c0c
            c0c0c0c0c
            c0c0c0c0c
            .........
            .........
            """, page => page.CandyStripe(CandyStripeHardDown, 2, 4, 1).CandyStripe(CandyStripeHardDown, 2, 4, 3).CandyStripe(CandyStripeHardDown, 2, 4, 5).CandyStripe(CandyStripeHardDown, 2, 4, 7), "d=doughnut c=~crate1 doughnuts=3:>0,1,2,3,4,5,6,7,8 4"),

        .. Picture("A cupcake with a cherry on top", """
            ----k----
            ---...---
            --iiiii--
            -iiiiiii-
            -iiiiiii-
            .........
            -.......-
            -acacaca-
            -acacaca-
            --cacac--
            """, "k=~cookie3 i=ice1 a=crate1 c=~cookie1 4 +Match1:15"),

        .. Picture("Three bridges of wafer, and no railing", """
            .d..d..d.
            .........
            ppppppppp
            .........
            .........
            qqqqqqqqq
            .........
            .........
            rrrrrrrrr
            """, "d=doughnut p=wafer q=wafer r=wafer doughnuts=3:>0,1,2,3,4,5,6,7,8 4"),

        .. Picture("A corked bottle of lemonade", """
            ---ccc---
            ---...---
            ---...---
            --.....--
            -.......-
            -iiiiiii-
            -iiiiiii-
            -iiiiiii-
            -.......-
            """, "c=cookie1 i=ice1 4"),

        .. Picture("A basket full of acorns", """
            --.....--
            -..---..-
            -.-----.-
            .........
            .aaa.aaa.
            .........
            ttttttttt
            -ttttttt-
            -ttttttt-
            """, "a=acorn t=clay through 4"),

        .. Picture("A gingerbread man with icing on his cuffs", """
            --.....--
            --.-.-.--
            --.....--
            ---...---
            i..ccc..i
            i..ccc..i
            --.....--
            --.....--
            --..-..--
            -ii.-.ii-
            """, "i=ice1 c=cookie2 through 4"),

        .. Picture("A snow globe with a white hill in it", """
            --.....--
            -.......-
            .........
            ....i....
            ...iii...
            ..jjjjj..
            -jjjjjjj-
            --.....--
            -ccccccc-
            """, "i=ice2 j=ice1 c=crate1 4"),
    ];
}
