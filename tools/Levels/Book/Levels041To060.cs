using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels041To060 =>
    [
        Picture("A birthday cake with three candles", """
            --v-v-v--
            --.-.-.--
            --kkkkk--
            --eeeee--
            --.....--
            kkkkkkkkk
            eeeeeeeee
            iiiiiiiii
            .........
            ccccccccc
            """, "v=column k=cookie2 i=ice1 c=~crate1 e=entry 4"),

        Level("A love letter: first the envelope, then the heart in it", level => level
            .Page("""
                . . . . 1 . . . .
                A . . 1 2 1 . . A
                . A . . . . . A .
                . . A . . . A . .
                . . . A . A . . .
                . . . . A . . . .
                . . . . . . . . .
                """, page => page.Random(FourColours).Spawn(FourColours).Target(ObstacleFive, 9)
                .Tell(Lessons.NextPage))
            .Page("""
                - . . - - - . c c
                . . . . - . . c c
                . . . . . . c . .
                . . . . . c . . .
                - . . . c . . . -
                - - . c . . . - -
                - c c . . . - - -
                c c - - . - - - -
                """, page => page.Spawn(FourColours).Random(FourColours).Target(Cookie2, 12))
            .Target(ObstacleFive, 9)
            .Target(Cookie2, 12)),

        Picture("Two bears take a shower", """
            ..iiiii--
            .--------
            .-3-3-3--
            .--------
            .--3-3---
            .--------
            c.......c
            c.3...3.c
            c3.d.d.3c
            c..3.3..c
            ccccccccc
            """, "c=crate1 i=ice1 d=doughnut doughnuts=2:>0,1,2,3,4,5,6,7,8 4 through"),

        Picture("An arrow points the way", """
            ---..----
            ---...---
            ---....--
            cccc....-
            ccc......
            cccc....-
            ---....--
            ---...---
            ---..----
            """, "c=crate2 4 through"),

        Picture("Three bears behind the castle gate", """
            c-c-c-c-c
            ccccccccc
            cceeeeecc
            cc.ddd.cc
            cclwwwlcc
            cclwwwlcc
            eelwwwlee
            .........
            .........
            .........
            """, "d=doughnut l=~chain w=cookie1 c=~crate1 e=entry doughnuts=3:>0,1,2,3,4,5,6,7,8 4"),

        Picture("A letter in a bottle", """
            ---ccc---
            ---eee---
            ---...---
            ---...---
            --.....--
            -..kkk..-
            -..kkk..-
            -..nnn..-
            -..nnn..-
            -..kkk..-
            -..kkk..-
            -.......-
            """, "k=cookie1 n=cookie2 c=~crate2 e=entry"),

        Picture("The coffee machine pours a bear into the mug", """
            --c41414c
            --c14d41c
            --c41414c
            --cc414cc
            --------c
            --k141k-c
            kkk414k-c
            k-k141k-c
            kkk414k-c
            --kkkkk-c
            ccccccccc
            """, page => page.Lift(7, 5, 3, 3).SpawnBelowRoof(5, [2, 6], FourColours).SpawnBelowRoof(4, [0, 1], FourColours).SpawnBelowRoof(0, [0, 1, 7], FourColours), "d=doughnut c=~crate1 k=cookie1 doughnuts=1:>0,1,2,3,4,5,6,7,8 4 +Match1:50"),

        Level("His green hair wants cutting: ivy lets nothing move until a match beside it cuts it back", level => level
            .Page("""
                - - g g g g g - -
                - g g g g g g g -
                g g G g g g G g g
                g G 5 4 1 4 5 G g
                g 4 1 k 4 k 1 4 g
                g 4 4 k 4 k 4 4 g
                - 1 4 4 1 4 4 1 -
                - 4 k 1 4 1 k 4 -
                - - 4 k k k 4 - -
                - - - 4 1 4 - - -
                """, page => page.Spawn(FiveColours).SpawnBelowRoof(6, [2, 3, 4, 5, 6], FiveColours).SpawnBelowRoof(5, [1, 7], FiveColours)
                .Legend('g', Match2, CoverGrass).Legend('G', Match2, CoverGrass2).Legend('k', Cookie2)
                .TeachSwap(Lessons.Hedge, (5, 4), (6, 4), (6, 3), (6, 5), (7, 3), (7, 4), (7, 5)))
            .Target(CoverGrass, 29)
            .Target(Match4, 40)),

        Level("The painter's palette: a pot opens only for its own colour", level => level
            .Page("""
                - - . . . . . - -
                - . . . . . . . -
                - . R R . B B . -
                . . 1 2 1 . . . .
                . Y Y 1 . . V V .
                . . . . . . . . .
                . . Q Q . - - . .
                . . . . . - - . .
                - - . . . . . - -
                """, page => Paint(page).Spawn(FiveColours)
                .TeachSwap(Lessons.PaintPot, (4, 3), (5, 3), (5, 2), (5, 4), (6, 2), (6, 3)))
            .Target(ObstacleColor, 10)),

        Picture("Father Christmas's red hat", """
            ----4114-
            ---11411-
            --1411-11
            --1141-ww
            -14114-ww
            -11411---
            -411411--
            wwwwwwww-
            wwwwwwww-
            """, "w=cookie1 4 rain=1:9:999 +Match1:110 through"),

        Picture("A sword with a golden hilt", """
            ----i----
            ---i.i---
            ---i.i---
            ---i.i---
            ---i.i---
            ---i.i---
            ---i.i---
            .........
            .........
            kkk...kkk
            ---...---
            ---kkk---
            """, "i=ice1 k=cookie2 4 through"),

        Picture("Dungarees with a pocket on the bib", """
            --y---y--
            --.---3--
            --33.33--
            --3rrr.--
            --.rrr3--
            -.33.33.-
            -33.33.3-
            -3.33.33-
            -.33-33.-
            -33.-3.3-
            -3.3-.33-
            -www-www-
            """, "y=yellow1 r=red1 w=crate1 4 below=2/10,6/10"),

        Picture("A cat with a golden bell on its collar", """
            5-------5
            55-----55
            155151551
            52n515n25
            52n252n25
            1551n1551
            515www515
            -51www15-
            --rrrrr--
            ----y----
            ---yyy---
            """, "n=cookie2 w=cookie1 r=red1 y=yellow1 +Match5:50 colours=1245"),

        Level("A palm full of coconuts", level => level
            .Page("""
                - . . . - . . . -
                . . . . . . . . .
                . N N N . N N N .
                . - N N . N N - .
                . - - 1 2 1 - - .
                - - - . 1 . - - -
                - - - . . . - - -
                - - . . . . . - -
                - . . . . . . . -
                """, page => page.Spawn(FourColours).Random(FourColours)
                .TeachSwap(Lessons.Coconut, (3, 4), (4, 4), (4, 3), (4, 5), (5, 3), (5, 5)))
            .Target(Coconut1, 10)),

        Picture("A golden cup with two handles", """
            -.......-
            yy.....yy
            y-.....-y
            yy.....yy
            -y.....y-
            --.....--
            ---...---
            ---...---
            --.....--
            --yyyyy--
            """, "y=cookie2 4 through"),

        Picture("An old key", """
            --.....--
            -c.....c-
            cc.---.cc
            cc.---.cc
            -c.....c-
            --c...c--
            ---i..---
            ---i..---
            ---i..cc-
            ---i..---
            ---...cc-
            ---...cc-
            """, "i=ice1 c=cookie1 4 through"),

        Picture("A bat spreads its wings", """
            3--5-5--3
            5i-535-i5
            iji-5-iji
            jij353jij
            ij35353ji
            3--353--3
            ----3----
            """, "i=5+ice1 j=3+ice1 colours=1235 +Match5:50 through"),

        Picture("A turtle stretches out its neck for the salad", """
            ---gg----
            --gggg-24
            -gggggg-2
            ggggggg42
            eeeeeee2-
            -242424--
            -424422--
            -22--42--
            """, "g=green1 e=entry rain=2:9:999 +Match2:40 4 below=1/4,2/5,3/6"),

        Picture("A tooth with a hole in it", """
            -kik-kik-
            lilililil
            ijijcciji
            kikccckik
            ilicclili
            232323232
            313131313
            -343-343-
            -23---32-
            -31---13-
            --3---3--
            """, "i=3+ice1 j=2+ice1 k=1+ice1 l=4+ice1 c=~cookie3 4 through"),

        Picture("An astronaut among the stars", """
            4-wwwww-4
            -wwwwwww-
            ww33533ww
            w3353353w
            w3533533w
            ww33533ww
            -wwwwwww-
            --41141--
            -41rby14-
            411rby411
            --41-41--
            4-nn-nn-4
            """, page => page.SpawnBelowRoof(9, [2, 3, 4, 5, 6], WithoutSprouts).SpawnBelowRoof(4, [2, 3, 4, 5, 6], WithoutSprouts), "w=cookie1 n=cookie2 r=~red1 b=~blue1 y=~yellow1 colours=1345 +Match4:40 through below=2/10"),
    ];
}
