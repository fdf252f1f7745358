/*
 * Builds twenty level designs for the shared LevelBook class, each from a title, a board drawn in
 * characters, an optional page callback and a legend string. The drawing gives one character to
 * each cell, and the legend says what the letters hold, while digits need no entry here. The
 * callback adds what a drawing cannot show, such as walls, lifts, hints and spawn points under a
 * roof. Reading the property runs all the Picture calls again and yields a new list, so a caller
 * that needs the same designs twice must keep the result.
 */
using static EliminateModule.EliminateDirection;

namespace Levels;

internal static partial class LevelBook
{
    /// <summary>
    /// Rows in the callbacks count from 0 at the bottom line, columns from 0 at the left. In the
    /// rain level of 11 lines, Wall(Right, 4, 3, 7) thus spans rows 4 to 10, the seven window
    /// lines, down the middle of the eight columns, and SpawnBelowRoof(5, ...) feeds the row right
    /// under the k line in row 6. Lift(8, 6, 3, 3) joins row 8 to row 6 across the empty row 7 in
    /// columns 3 to 5. The legend's below= reverses the pair to column/row: 4/9 is the cell under
    /// the cherry. A line added at the bottom shifts all these numbers.
    /// </summary>
    private static IEnumerable<LevelDesign> Levels021To040 =>
    [
        Picture("A snail carries its house across the lawn", """
            -ttt-----
            t5m5t-n-o
            c3c5c-414
            c5cmc-141
            cmccc-411
            c53353144
            sssssssss
            sssssssss
            """, "+Match5:30 c=~cookie1 t=cookie1+lawn n=4+lawn o=1+lawn s=lawn m=3+lawn 1345 below=1/6,2/6,3/6,2/2,3/2,4/2"),

        Picture("A duck on a frozen pond", """
            --...----
            -..-.----
            cc....---
            ---..---.
            --...--..
            --.......
            -........
            -iiiiiiii
            -iiiiiii-
            """, "c=~crate1 i=ice1 1345 +Match4:35"),

        Picture("A picnic: the blanket lies below the biscuits", """
            --.....--
            -.......-
            .uxuxuxu.
            .xuyyyux.
            .uxyyyxu.
            .xuxuxux.
            -.......-
            -.......-
            """, "u=carpet1 x=~cookie1+carpet1 y=~crate1+carpet1 +UnderGrass1:28 1235"),

        Picture("A tulip, and its stem is a roll of turf", """
            --1-1-1--
            -5415145-
            -115g411-
            --5ggg5--
            ---1s1---
            l--lsl--l
            ll-lsl-ll
            -llnlmll-
            --..c..--
            """, "c=~cookie1 g=lawn s=standingturf3 l=2+lawn m=4+lawn n=5+lawn 1425 through"),

        Picture("A cupcake with a cherry on top", """
            ----k----
            ---...---
            --iiiii--
            -iiiiiii-
            -iiiiiii-
            .........
            .........
            -.......-
            -acacaca-
            -acacaca-
            --cacac--
            """, "k=~cookie3 i=ice1 a=~crate1 c=~cookie1 1345 +Match1:25 below=4/9"),

        Picture("Three bears in their tree house", """
            --34242--
            -4422442-
            2242w2421
            232www243
            32wwwww42
            42wdddw21
            ..ccccc..
            -.......-
            ---...---
            ---...---
            ---...---
            """, "d=doughnut w=~cookie1 c=~crate2 doughnuts=3:>0,1,2,3,4,5,6,7,8 4 +Match2:45"),

        Picture("The rain drums on the window, and the flowers watch", """
            --2113--
            -331232-
            32332233
            32231331
            kkkkkkkk
            22132323
            33232312
            --------
            -1-11-1-
            -2-22-2-
            cccccccc
            """, page => page.Wall(Right, 4, 3, 7).SpawnBelowRoof(5, [0, 1, 2, 3, 4, 5, 6, 7]), "k=~cookie1 c=~crate1 1235 rain=3:8:999 +Match3:90 through"),

        Picture("A sprout in a pot full of earth", """
            -22---22-
            2.22-22.2
            22.2-2.22
            -.2.2.2.-
            ---2.2---
            ---.2.---
            -mmm.mmm-
            ccccccccc
            -ccc.ccc-
            -c.....c-
            --.....--
            """, "m=~mud c=cookie1 through 2345 +Match2:30"),

        Picture("A clown fish blows bubbles", """
            -3-------
            ---11----
            3-1i41--1
            -41i14-11
            1-4i14i14
            441i41i41
            411i14i44
            -44i41-14
            --1i41--1
            ---11----
            """, "i=~ice1 through 1345 +Match1:80"),

        Picture("Two bears sit in a sailing boat", """
            ----.----
            ----...--
            --.-....-
            -..-.....
            .........
            ----.----
            ..d...d..
            -ccccccc-
            --aaaaa--
            iiiiiiiii
            .3.3.3.3.
            """, "d=doughnut c=~crate1 a=~crate2 i=~ice1 doughnuts=2:>0,1,2,3,4,5,6,7,8 through 1345 +Match3:55"),

        Picture("A temple on four pillars, with a carpet on its stairs", """
            ----.----
            ---...---
            --.....--
            -.......-
            kkkkkkkkk
            -cececec-
            -c.c.c.c-
            -c.c.c.c-
            e.......e
            uuuuuuuuu
            """, "c=crate1 u=carpet1 k=~cookie1 e=entry 1245"),

        Picture("A smiley winks", """
            --.44.4--
            -.44.44.-
            .4c.44.44
            44c44ccc.
            4.44.44.4
            .r4.44.r4
            4rr44.rr.
            -.rrrrr.-
            --4.44.--
            """, "c=~crate2 r=cookie2 1345"),

        Picture("A purple butterfly with yellow dots on its wings", """
            --n---n--
            535n-n355
            5453n3545
            3535n5353
            -543n345-
            --55n53--
            -553n553-
            5345n3455
            5533n3353
            -53---33-
            """, page => page.SpawnBelowRoof(8, [2, 6]), "n=~cookie2 through 5324 +Match5:80 +Match3:45"),

        Picture("A cactus: break it, and the desert turns green", """
            553313355
            3355s3533
            s335s553s
            s553s335s
            s335s533s
            sssssssss
            4414s1441
            14c1s14c4
            1144s4114
            cg41441gc
            """, "s=turf1 c=~cookie1 g=lawn 1345 +Match5:75"),

        Picture("Three candles, and a badge burns on each", """
            -4--4--4-
            -b--b--b-
            -1--.--1-
            -1--.--1-
            5445.4454
            -545.544-
            ---445---
            ---554---
            --44544--
            -cacacac-
            """, "b=~moves1 c=crate2 a=crate1 4152 +Match1:35 through"),

        Picture("The sun wears dark glasses", """
            ----4----
            -4-----4-
            ---114---
            -4414414-
            -nnnnnnn-
            4nnnennn1
            -4n414n1-
            -1414144-
            14c141c14
            --4ccc4--
            -4-----4-
            ----4----
            """, "n=cookie2 e=entry c=~crate1 1345 +Match4:50 through"),

        Picture("A gentleman lifts his hat: what slides out lands on his head", """
            --35531--
            --35353--
            --53351--
            3353b3553
            ---------
            --uwvwu--
            -vuwuwuv-
            uvn414nvu
            141411441
            1nnn4nnn1
            -n41144n-
            --44141--
            """, page => page.Tell(Lessons.Portal, (8, 4), (6, 4)).Lift(8, 6, 3, 3).SpawnBelowRoof(6, [2, 6]).SpawnBelowRoof(5, [1, 7]).SpawnBelowRoof(4, [0, 8]), "n=~cookie2 b=bomb u=4+carpet1 v=1+carpet1 w=2+carpet1"),

        Picture("Red boots are made for jumping into puddles", """
            www--www-
            114--511-
            511--154-
            441--451-
            1454-5141
            4114-4115
            hxxx-hxxx
            aaaaaaaaa
            mmmmmmmmm
            m3mm3mm3m
            3m3m3m3m3
            """, page => page.SpawnBelowRoof(9, [0, 1, 2, 5, 6, 7]), "w=~cookie1 h=crate2 x=crate1 a=dry m=~mud 1345 +Match3:40"),

        Picture("A question mark drips on its dot", """
            -.......-
            .........
            sss---...
            sss--....
            ----.....
            ---.....-
            ---ccc---
            ---ttt---
            ---------
            ---...---
            ---...---
            ---...---
            """, page => page.Lift(4, 2, 3, 3), "s=lawn c=~cookie1 t=turf3 1235"),

        Picture("A bear is frozen in an ice cube: thaw him", """
            4-.-4-.-4
            -.......-
            .jjjjjjj.
            .iiiiiii.
            .ii.d.ii.
            .iii.iii.
            .iiiiiii.
            .jjjjjjj.
            -3.3.3.3-
            """, "i=ice1 j=ice2 d=doughnut doughnuts=1:>1,2,3,4,5,6,7 through 1345"),
    ];
}
