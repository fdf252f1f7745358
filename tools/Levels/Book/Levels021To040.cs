using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels021To040 =>
    [
        Picture("Twenty-one, nailed together from crates", """
            .........
            .cccc..c.
            ....c.cc.
            ....c..c.
            .cccc..c.
            .c.....c.
            .c.....c.
            .cccc.ccc
            .........
            """, "c=crate1 4 +Match3:40"),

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
            """, "c=crate1 i=ice1 4 +Match4:45"),

        Picture("A white rabbit with long ears", """
            --ii-ii--
            --ii-ii--
            --ii-ii--
            --ii-ii--
            -.......-
            .........
            ..-...-..
            ....c....
            i...-...i
            ii.....ii
            --.....--
            """, "i=ice1 c=~cookie1 4 through +Match3:45"),

        Picture("A tulip, and its stem is a roll of turf", """
            --1-1-1--
            -5415145-
            -115.411-
            --5...5--
            ---1s1---
            l--lsl--l
            ll-lsl-ll
            -llnlmll-
            --.ccc.--
            """, "c=~cookie1 s=standingturf3 l=2+lawn m=4+lawn n=5+lawn colours=1425 through"),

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
            """, "k=~cookie3 i=ice1 a=crate1 c=~cookie1 4 +Match1:15 below=4/9"),

        Picture("Three bears in their tree house", """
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

        Picture("Doughnuts fall through the floors of a tower", """
            -.-.-.-.-
            -.......-
            --.....--
            --cccc.--
            --.....--
            --.cccc--
            --.....--
            --cccc.--
            --.....--
            -.......-
            """, "c=crate1 doughnuts=3:3,5>2,3,4,5,6 through 4"),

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
            """, "m=~mud c=cookie1 through 4"),

        Picture("A clown fish blows bubbles", """
            -3-------
            ---11----
            3-1c41--1
            -11c11-11
            1-4c14c14
            141c41c4-
            411c11c11
            -14c14-14
            --1c41--1
            ---41----
            """, "c=cookie1 through 4 +Match1:80"),

        Picture("Two bears sit in a sailing boat", """
            ----.----
            ----...--
            --.-....-
            -..-.....
            .........
            ----.----
            ..d...d..
            ccccccccc
            --ccccc--
            3i3i3i3i3
            .3.3.3.3.
            """, "d=doughnut c=crate1 i=ice1 doughnuts=2:>0,1,2,3,4,5,6,7,8 through 4"),

        Picture("A temple on four pillars", """
            ----.----
            ---...---
            --.....--
            -.......-
            kkkkkkkkk
            -cececec-
            -c.c.c.c-
            -c.c.c.c-
            e.......e
            iiiiiiiii
            """, "c=crate1 i=ice1 k=cookie1 e=entry 4"),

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
            """, "c=crate2 r=cookie2 4"),

        Picture("A butterfly with yellow dots on its wings", """
            --n---n--
            141n-n141
            4114n4114
            1141n1411
            -411n114-
            --14n41--
            -141n141-
            1411n1141
            4114n4114
            -14---41-
            """, page => page.SpawnBelowRoof(8, [2, 6], FourColours), "n=cookie2 through 4 +Match1:80 +Match4:45"),

        Picture("A snowman in a top hat", """
            ---kkk---
            --kkkkk--
            --3k3k3--
            --33433--
            ---533---
            --41141--
            --mmk1m--
            ciipi1ijc
            -ijikipi-
            -pijijii-
            335343353
            433533433
            """, page => page.SpawnBelowRoof(10, [3, 4, 5], WithoutSprouts).SpawnBelowRoof(9, [2, 4, 6], WithoutSprouts), "k=cookie2 c=~crate1 i=3+ice1 j=5+ice1 p=4+ice1 m=3+ice2 through colours=1345"),

        Picture("Three candles, and a badge burns on each", """
            -4--4--4-
            -b--b--b-
            -1--.--1-
            -1--.--1-
            4454.4454
            -445.454-
            ---455---
            ---544---
            --44544--
            -ccccccc-
            """, "b=~moves1 c=crate1 colours=4152 +Match4:45 through"),

        Picture("The sun wears dark glasses", """
            ----4----
            -4-----4-
            ---414---
            -4144144-
            -nnnnnnn-
            4nnnennn4
            -4144144-
            -1414141-
            -44nnn14-
            ---414---
            -4-----4-
            ----4----
            """, "n=cookie2 e=entry 4 +Match4:40 through"),

        Picture("A gentleman lifts his hat: what slides out lands on his head", """
            --35335--
            --53353--
            --33533--
            533533533
            ---------
            --44144--
            -4414414-
            44n441n41
            414414414
            1nnn4nnn4
            -n14414n-
            --44144--
            """, page => page.Tell(Lessons.Portal, (8, 4), (6, 4)).Lift(8, 6, 3, 3).SpawnBelowRoof(6, [2, 6], FiveColours).SpawnBelowRoof(5, [1, 7], FiveColours).SpawnBelowRoof(4, [0, 8], FiveColours), "n=cookie2 +Match4:50 +Match3:50"),

        Picture("An hourglass: the sand lies below", """
            .........
            .........
            .........
            -..sss..-
            --..s..--
            ---.s.---
            ---...---
            --..s..--
            -...s...-
            ..sssss..
            .sssssss.
            """, "s=cookie1"),

        Picture("A question mark drips on its dot", """
            -.......-
            ccc......
            ccc---...
            ccc---...
            -----....
            ---.....-
            ---....--
            ---...---
            ---------
            ---...---
            ---...---
            ---xxx---
            """, page => page.Lift(4, 2, 3, 3), "c=cookie1 x=~crate1 +Match1:30 through 4"),

        Picture("A top hat with a ribbon", """
            --mm-mn--
            --jr-ri--
            --ir-ri--
            --ijiij--
            --jkiki--
            --iirii--
            kkkkkkkkk
            -5535355-
            -1141141-
            -1411411-
            -5353553-
            -5355355-
            """, page => page.SpawnBelowRoof(4, [1, 2, 3, 4, 5, 6, 7], WithoutSprouts), "i=3+ice1 j=5+ice1 m=3+ice2 n=5+ice2 r=1+ice1 k=~cookie2 colours=1345"),
    ];
}
