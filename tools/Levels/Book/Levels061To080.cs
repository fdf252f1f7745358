/*
 * Adds twenty designs to LevelBook, nearly all of them as a drawing with a legend string; only the
 * anchor is spelled out through Level, because it lists its own spawn entries and a taught swap. A
 * legend belongs to its own entry, so the same letter changes meaning from level to level: c is
 * cookie1, crate1 or clay here. Boards divided by = share one legend, so a letter keeps its
 * meaning through all three boards of the dragon's hedge. Legend words such as flow=^, rain= and
 * doughnuts= set rules for the level rather than the content of a cell.
 */
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    /// <summary>
    /// The number after doughnuts= agrees with the d cells wherever these are drawn, and the list
    /// after &gt; names columns, not cells of the last line. The jeans have two d and list
    /// 0,1,2,3,5,6,7,8: columns 3 and 5 end above the last line, and 4 is left out since the gap
    /// between the legs cuts it short. The volcano flows upward, so its hint marks row 0, the
    /// bottom row, in columns 0 to 8. In the anchor, 8 plus 7 c cells make the goal of 15, and the
    /// taught swap brings the w at (6, 4) between those at (7, 3) and (7, 5).
    /// </summary>
    private static IEnumerable<LevelDesign> Levels061To080 =>
    [
        Picture("A grandfather clock has more time in it", """
            ---441---
            -4414114-
            11nnnnn41
            4n..w..n4
            4n..w..n4
            1n..5w.n1
            1n.....n1
            44nnnnn44
            --4.w.4--
            --4www4--
            --14141--
            -1441144-
            """, "n=nut2 w=~cookie3 5=moves3 1245"),

        Picture("Doughnuts drip from the tap", """
            ---.....-
            -----.---
            ----...--
            ........n
            ........n
            ........n
            nnnn-----
            nnnn-----
            ....-----
            ....-----
            """, "n=~nut1 doughnuts=3:1,2>0,1,2,3 2345 through +Match3:40"),

        Picture("A crab with open claws", """
            rr-----rr
            r-------r
            rr.---.rr
            eee---eee
            -..n.n..-
            ...e.e...
            .........
            .........
            c-c-c-c-c
            """, page => page.SpawnBelowRoof(7, [0, 8]).SpawnBelowRoof(6, [0, 1, 7, 8]), "c=~cookie1 r=red1 n=~nut1 e=entry 1345 through rain=1:6:999"),

        Picture("Two bears slide down the legs of the jeans", """
            -cccyccc-
            -.d...d.-
            -.......-
            -.......-
            -...-...-
            -...-...-
            ....-....
            ...---...
            iii---iii
            iii---iii
            """, page => page.SpawnBelowRoof(8, [1, 2, 3, 4, 5, 6, 7]), "c=~crate1 y=~yellow1 i=ice1 d=doughnut doughnuts=2:>0,1,2,3,5,6,7,8 345"),

        Picture("A pinball machine with three stars to hit", """
            --......-
            -........
            ...n...-.
            ..nnn..-.
            ...n...-.
            .n...n.-.
            nnn.nnn-.
            .n...n.-.
            .......-.
            kk...kk-.
            -kk.kk--b
            """, "n=nut3 k=~cookie2 b=bomb 2345 +Match3:30"),

        Picture("A snake sunbathes: wake it, and the sand turns green", """
            441144114
            41HHHHHHH
            14414114H
            HHHHHHHHH
            H44144144
            HHHHHHHH4
            441441441
            g41c4c14g
            """, "H=turf1 c=~cookie1 g=lawn 1453 +Match4:70"),

        Picture("A broken heart: make it whole again", """
            -1.1-.1.-
            1.1.1w1.1
            .1.1w1.1.
            1.1w1.1.1
            .1.1w1.1.
            1.1.1w1.1
            -1.1w1.1-
            --1w1.1--
            ---ww.---
            ----w----
            """, "w=cookie2 +Match1:25 1345"),

        Picture("Two bears live in the acorn", """
            ----w----
            --aaaaa--
            -aaaaaaa-
            -eeeeeee-
            -.......-
            -..d.d..-
            -.......-
            --.....--
            ---...---
            """, "a=acorn+entry w=~crate1 e=entry d=doughnut doughnuts=2:>1,2,3,4,5,6,7 1245"),

        Picture("A panda hides in the bamboo", """
            snn---nns
            snn...nns
            s.......s
            s.nn.nn.s
            snn...nns
            s...k...s
            s.......s
            s.......s
            s-.....-s
            """, "n=nut1 s=standingturf3 k=~cookie2 4 +Match2:65 below=1/6,2/6,6/6,7/6"),

        Picture("A snow globe with a white hill in it", """
            --.....--
            -.......-
            .........
            ....i....
            ...iii...
            ..jjjjj..
            -jjjjjjj-
            --.....--
            -ccccccc-
            """, "i=ice2 j=ice1 c=~crate1 1345"),

        Picture("The moon goes down, and the sun comes up", """
            ---5525--
            -5w525---
            -553w----
            5w552----
            553-5----
            3w5535---
            5535-----
            5w52w5--5
            -552553w5
            --2w5w55-
            ---5355--
            =
            4---4---4
            -1--1--1-
            ---------
            --14.41--
            -4414144-
            -1441441-
            ccccccccc
            335353533
            5c3c3c3c5
            353353353
            """, "w=cookie2 c=cookie1 through"),

        Picture("Two bears are locked up in the rook of the chessboard", """
            cc--c--cc
            335533553
            -3353553-
            --33553--
            --55335--
            --33553--
            --5d533--
            --53-d5--
            -ccc-ccc-
            c.c.c.c.c
            """, page => page.SpawnBelowRoof(8, [0, 1, 2, 3, 4, 5, 6, 7, 8]), "c=clay 2345 through d=doughnut doughnuts=2:>2,3,4,5,6"),

        Picture("An elephant in its festive blanket", """
            ---......
            -........
            ....rryyr
            ..-.yrryy
            ....rryyr
            .-.......
            .-..--..-
            .-..--..-
            ..-------
            """, "r=red1 y=yellow1 1345"),

        Picture("The lava rises in a volcano", """
            ccccccc--
            -cccccc--
            --cccc---
            ---141---
            --n414n--
            --n141n--
            -mn414nm-
            -mn141nm-
            mnn414nnm
            mn41414nm
            n4141414n
            414141414
            """, page => page.Tell(Lessons.Rising, [.. from column in Enumerable.Range(0, 9) select (0, column)]), "n=crate1 m=crate2 c=~cookie1 flow=^ 1345"),

        Picture("Shake the oak: the squirrels have hidden acorns all over it", """
            --12234--
            -aa212aa-
            2aa4a2aa3
            232aaa223
            1442a2422
            aa22322aa
            -a24414a-
            ---ttt---
            ---ttt---
            414414414
            """, "a=acorn t=~crate1 through below=3/0,4/0,5/0"),

        Level("An anchor, and water balloons to wash the biscuits off it", level => level
            .Page("""
                - - - . . . - - -
                - - - . - . - - -
                - . . . . . . . -
                - . . . . . . . -
                - . . w 1 w . . -
                - - - . w . - - -
                . - - . . . - - .
                . . . . . . . . .
                . w . . . . . w .
                c c c c . c c c c
                - c c c c c c c -
                - - . . . . . - -
                """, page => page
                .Spawn([.. FourColours.Select(colour => new SpawnEntry(colour, 10)), new(WaterBalloon, 6, AtMost: 24)])
                .TeachSwap(Lessons.WaterBalloon, (6, 4), (7, 4), (7, 3), (7, 5)))
            .Target(Cookie2, 15)),

        Picture("A mud mask, and cucumber slices on the eyes", """
            ---iii---
            --iiiii--
            -iiiiiii-
            --mmmmm--
            -mggmggm-
            .mggmggm.
            .mmmmmmm.
            ..mrrrm..
            ...mmm...
            .........
            .........
            """, "i=ice1 m=mud g=2+ivy1 r=~red1 flow=^ 1235"),

        Picture("Put out the campfire with water balloons", """
            ----1----
            ---11----
            ---141-1-
            -1-441-1-
            -1411414-
            1414r1141
            114ryr414
            -44yyy14-
            --1eee4--
            cc.....cc
            -aaa.aaa-
            cc-ccc-cc
            """, "r=red1 y=yellow1 c=crate1 a=crate2 rain=drop:6:12 e=entry 1245 through"),

        Picture("Through the hedge, past the dragon, into its treasure chamber", """
            .........
            .........
            -ghghghg-
            ghghghghg
            hghghghgh
            eeeeeeeee
            .........
            =
            2-------2
            22-223-22
            322332233
            24k223k42
            34k232k42
            232332233
            -2k323k3-
            -2322322-
            -c2c3c2c-
            --ccccc--
            =
            .v.....v.
            ....y....
            .byyyyyb.
            .yyyyyyy.
            ....b....
            """, "v=column b=bomb g=2+ivy2 h=3+ivy2 e=entry k=cookie2 c=cookie1 y=yellow1 2345 rain=4:5:999"),

        Picture("A racing car on four fat tyres", """
            -3355335-
            ---335---
            nn35335nn
            nn33553nn
            ---335---
            --3kkk5--
            --3kbk3--
            nn53353nn
            nn53535nn
            nn35353nn
            ---335---
            -3355335-
            """, "n=nut1 b=~red1 k=~cookie1 3514 through below=1/8,7/8"),
    ];
}
