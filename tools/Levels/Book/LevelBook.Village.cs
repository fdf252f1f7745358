/*
 * Tells its stories as level designs, each from a map and a legend, with page code where portals,
 * walls or a lift join or divide the board. In the bear levels the doughnuts entry repeats what
 * the map shows: the number before the colon equals the count of d cells, and the columns after
 * the arrow name where they may go. Three bears need doughnuts=3, and for the two towers the
 * columns are 5,6,7,8, the feet of the right one. The safe borrows Gold from the Treasures list
 * and so changes with it.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Stories from a village of bears: who is shut in and wants out, what is about to go off, what is buried.
internal static partial class LevelBook
{
    /// <summary>
    /// Rows count from 0 at the bottom. The tower portals lead from row 2, the foot of the left
    /// tower, to row 3 of the right one, column 0 to 5 and so on. The birdcage loop stops at column
    /// 7 because eight walls divide nine columns, and 3 and 4 fit the four full rows from row 3 up.
    /// Lift(5, 3, 0, 9) spans the empty row 4 over all nine columns. In the clock 5=moves3 gives a
    /// digit a legend entry of its own, while the campfire's 1 and 4 have none and never stand
    /// three in a line.
    /// </summary>
    private static IEnumerable<LevelDesign> Village =>
    [
        // Bears who want to get out

        .. Picture("A bear moves from tower to tower", """
            .--.-----
            ....-----
            ....-----
            ..d.-----
            cccc-.--.
            ....-....
            ....-cccc
            -----....
            -----....
            """, page => page.Portal((2, 0), (3, 5)).Portal((2, 1), (3, 6)).Portal((2, 2), (3, 7)).Portal((2, 3), (3, 8)), "d=doughnut c=crate2 doughnuts=1:>5,6,7,8 +Match1:30 4"),

        .. Picture("Three bears behind the castle gate", """
            c-c-c-c-c
            ccccccccc
            cceeeeecc
            cc.ddd.cc
            cclwwwlcc
            cclwwwlcc
            eelwwwlee
            .........
            .........
            """, "d=doughnut l=~chain w=cookie1 c=~crate1 e=entry doughnuts=3:>0,1,2,3,4,5,6,7,8 4"),

        .. Picture("Two bears in a birdcage: specials tear the bars down", """
            ---...---
            ---.-.---
            --.....--
            -.......-
            .........
            ..d...d..
            .........
            .........
            .v..b..v.
            wwwwwwwww
            kkkkkkkkk
            """, page => { for (int column = 0; column < 8; column++) page.Wall(Right, 3, column, 4); }, "d=doughnut b=bomb v=column w=cookie1 k=cookie2 doughnuts=2:>0,1,2,3,4,5,6,7,8 4"),

        .. Picture("Three bears in their tree house", """
            --.....--
            -.......-
            ....w....
            ...www...
            ..wwwww..
            ..wdddw..
            ..ccccc..
            -.......-
            ---...---
            ---...---
            ---...---
            """, "d=doughnut w=cookie1 c=crate1 doughnuts=3:>0,1,2,3,4,5,6,7,8 4"),

        .. Picture("A bear in the chamber of the pyramid", """
            ----t----
            ---ttt---
            --ttttt--
            --t.d.t--
            -tt...tt-
            -ttttttt-
            ttttttttt
            .........
            .........
            .........
            """, "d=doughnut t=clay doughnuts=1:>0,1,2,3,4,5,6,7,8 4"),

        .. Picture("Two bears sit in a sailing boat", """
            ----.----
            ----..---
            ----...--
            ----....-
            ----.....
            ..d...d..
            ccccccccc
            -ccccccc-
            .........
            iiiiiiiii
            .........
            """, "d=doughnut c=cookie1 i=ice1 doughnuts=2:>0,1,2,3,4,5,6,7,8 through 4"),

        // About to go off

        .. Picture("A birthday cake with three candles", """
            --v-v-v--
            --kkkkk--
            --eeeee--
            --.....--
            kkkkkkkkk
            eeeeeeeee
            iiiiiiiii
            .........
            ccccccccc
            """, "v=column k=cookie2 i=ice1 c=~crate1 e=entry 4"),

        .. Picture("Three bombs in front of the safe", """
            wwwwwwwww
            wcccccccw
            wcccncccw
            wccnnnccw
            wcccncccw
            wcccccccw
            wwwwwwwww
            eeeeeeeee
            ..c...c..
            .b..b..b.
            """, "c=coin w=~crate1 n=~nut1 b=bomb e=entry" + Gold),

        .. Picture("Three cannons aim at the castle", """
            ----c-c-c
            ----ccccc
            h...cc-cc
            w...ccccc
            h...ccccc
            w...c---c
            h...c---c
            w........
            .........
            """, "h=row c=cookie1 w=~crate1 4 through"),

        .. Picture("Put out the campfire with water balloons", """
            ----1----
            ---11----
            ---144-1-
            -1-414-1-
            -1141144-
            1411r1141
            114ryr114
            -11yyy41-
            --1eee1--
            cc.....cc
            -ccc.ccc-
            cc-ccc-cc
            """, "r=red1 y=yellow1 c=crate1 w=drop rain=drop:6:12 e=entry 4 through"),

        .. Picture("Rockets for the moon, overgrown with ivy", """
            --...yy--
            -..yyy..-
            ..yyy....
            ..yy.....
            ..yyy....
            ...yyy...
            .....yy..
            .........
            .........
            .m.m.m.m.
            ggggggggg
            """, "y=yellow1 m=missile+ivy1 g=ivy1 4"),

        .. Picture("Bombs for the cellar: they fall through when the floor breaks", """
            ----.----
            ---...---
            --.....--
            -.......-
            ..b.b.b..
            ..ccccc..
            .........
            ---------
            .........
            .kkkkkkk.
            .kkkkkkk.
            .kkkkkkk.
            """, page => page.Lift(5, 3, 0, 9), "b=bomb c=crate1 k=nut2 4"),

        // Places, and what is hidden in them

        .. Picture("A grandfather clock has more time in it", """
            ----.----
            --.....--
            -.nnnnn.-
            -n..w..n-
            -n..w..n-
            -n..5w.n-
            -n.....n-
            -.nnnnn.-
            --..w..--
            --..w..--
            --.www.--
            -.......-
            """, "n=nut2 w=cookie2 5=moves3 4"),
    ];
}
