using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels061To080 =>
    [
        Picture("A grandfather clock has more time in it", """
            ---141---
            -1441441-
            44nnnnn44
            4n..w..n4
            1n..w..n1
            4n..5w.n4
            1n.....n1
            44nnnnn44
            --4.w.4--
            --1www1--
            --41414--
            -4414144-
            """, "n=nut3 w=cookie3 5=moves3 4"),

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
            """, "n=nut1 doughnuts=3:1,2>0,1,2,3 4 through"),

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
            """, page => page.SpawnBelowRoof(7, [0, 8], FourColours).SpawnBelowRoof(6, [0, 1, 7, 8], FourColours), "c=cookie1 r=red1 n=~nut1 e=entry 4 through"),

        Picture("Two bears slide down the legs of the jeans", """
            -cccyccc-
            -.d...d.-
            -.......-
            -.......-
            -...-...-
            -...-...-
            -...-...-
            ....-....
            iii---iii
            iii---iii
            iii---iii
            """, page => page.SpawnBelowRoof(9, [1, 2, 3, 4, 5, 6, 7], FourColours), "c=crate1 y=~yellow1 i=ice1 d=doughnut doughnuts=2:>0,1,2,3,5,6,7,8 4"),

        Picture("A bucket hangs on its chain in the well", """
            ----a----
            --aaaaa--
            aaaaaaaaa
            -eeeleee-
            -.--l--.-
            -.-c3c-.-
            -.-ccc-.-
            -.-----.-
            aaaaaaaaa
            -3233233-
            -3323232-
            -2332323-
            """, page => page.SpawnBelowRoof(8, [2, 3, 4, 5, 6], FourColours).SpawnBelowRoof(3, [2, 3, 4, 5, 6], FourColours).SpawnBelowRoof(2, [1, 2, 3, 4, 5, 6, 7], FourColours), "l=~chain a=crate1 c=~cookie1 e=entry 4 below=4/10,2/9"),

        Picture("A crown with three jewels, and a badge on each point", """
            p---p---p
            ..-...-..
            .........
            .........
            .r..b..g.
            .........
            yyyy.yyyy
            """, "p=~moves1 r=red2 b=blue2 g=green2 y=yellow1 4"),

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
            """, "w=cookie2 +Match1:25 4"),

        Picture("Two bears live in the acorn", """
            ----w----
            -aaaaaaa-
            aaaaaaaaa
            -eeeeeee-
            -.......-
            -..d.d..-
            -.......-
            --.....--
            ---...---
            """, "a=acorn+entry w=~crate1 e=entry d=doughnut doughnuts=2:>1,2,3,4,5,6,7 4"),

        Picture("A panda hides in the bamboo", """
            nnn---nnn
            nn.....nn
            .........
            .nn...nn.
            .nn...nn.
            ....-....
            .........
            -.......-
            --.....--
            """, page => page.Wall(Right, 2, 0, 4).Wall(Right, 1, 2, 6).Wall(Right, 1, 5, 6).Wall(Right, 2, 7, 4), "n=nut2 through 4 below=2/7,6/7"),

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
            """, "i=ice2 j=ice1 c=crate1 4"),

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
            ----4----
            -4-----4-
            ---414---
            --14414--
            -44-4-14-
            414414414
            -4c441c4-
            --4ccc1--
            ---414---
            -4-----4-
            ----4----
            """, "w=cookie2 c=cookie1 through"),

        Picture("Two bears are locked up in the rook of the chessboard", """
            cc--c--cc
            cc--c--cc
            414414144
            -4414144-
            --14144--
            --4d441--
            --144d4--
            --44144--
            --41-41--
            -ccc-ccc-
            ccccccccc
            """, page => page.SpawnBelowRoof(8, [0, 1, 2, 3, 4, 5, 6, 7, 8], FourColours), "c=clay 4 through d=doughnut doughnuts=2:>2,3,4,5,6"),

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
            """, "r=red1 y=yellow1 4"),

        Picture("The lava rises in a volcano", """
            ccccccc--
            -cccccc--
            --cccc---
            ---141---
            --n414n--
            --n141n--
            -nn414nn-
            -nn141nn-
            nnn414nnn
            nn41414nn
            n4141414n
            414141414
            """, page => page.Tell(Lessons.Rising, [.. from column in Enumerable.Range(0, 9) select (0, column)]), "n=nut1 c=cookie1 flow=^ 4"),

        Picture("A teapot with its lid on", """
            ----.----
            ---...---
            .-nn.nn--
            .........
            -......-.
            --..n..-.
            --.......
            --n...n--
            --nnnnn--
            """, "n=nut2 4 through"),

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

        Picture("A pig up to its chin in mud", """
            tt-----tt
            ...---...
            .........
            ..-...-..
            ..ttttt..
            ..t-t-t..
            ..ttttt..
            .........
            .mmm.mmm.
            """, "t=clay m=~mud"),

        Picture("Put out the campfire with water balloons", """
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
            """, "r=red1 y=yellow1 c=crate1 rain=drop:6:12 e=entry 4 through"),

        Picture("A bear has moved into the birdhouse", """
            ---rrr---
            --rrrrr--
            -rrrrrrr-
            rrrrrrrrr
            -eeeeeee-
            -..kkk..-
            -..kdk..-
            -..kkk..-
            -.......-
            -ccccccc-
            ---ccc---
            ---ccc---
            """, page => page.SpawnBelowRoof(10, [3, 4, 5], FourColours).SpawnBelowRoof(9, [2, 3, 4, 5, 6], FourColours), "r=red1 k=cookie2 c=~crate1 e=entry d=doughnut doughnuts=1:>1,2,3,4,5,6,7 4 below=1/8"),

        Picture("A racing car on four fat tyres", """
            -11r11r1-
            ---1r1---
            nn-114-nn
            nn1r11rnn
            ---1r1---
            --4kkk1--
            --1kbkr--
            nn11r11nn
            nnr1141nn
            nn1r11rnn
            ---1r1---
            -1411r11-
            """, "n=nut1 r=~red1 b=~blue1 k=~cookie2 4 through below=1/8,7/8"),
    ];
}
