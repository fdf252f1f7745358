/*
 * Adds twenty more designs to LevelBook in three notations. Picture puts the whole level into a
 * drawing and a legend string. Level takes a callback that chains Page calls and then states the
 * goals; it serves boards that set their own colours, legend letters or taught swap in code.
 * Parcels reads like Picture but ends with an item type and a list of contents. Within a drawing,
 * a line with only = starts another board under the same legend, where a Level chains a second
 * Page call instead. Letters are case-sensitive: the turtle uses n for nut1 and N for nut2.
 */
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    /// <summary>
    /// The goal numbers of the Level entries are written by hand and agree with the drawings, so
    /// count again after changing a cell: nine A give ObstacleFive 9, 22 i give CoverIce1 22
    /// (stated for the page and again for the level), 29 g give CoverGrass 29 and 14 N give
    /// Coconut1 14. Taught swaps rely on exact cells too. In the palette, row 5 reads 1 2 1 in
    /// columns 2 to 4 and a 1 lies at (4, 3); swapping (4, 3) with (5, 3) lines up three 1s right
    /// under the R pots at (6, 2) and (6, 3).
    /// </summary>
    private static IEnumerable<LevelDesign> Levels041To060 =>
    [
        Picture("A pistachio cake with three candles to blow out", """
            --v-v-v--
            --4-4-4--
            --kkkkk--
            --eeeee--
            --22442--
            kkkkkkkkk
            eeeeeeeee
            242424422
            224424242
            uuuuuuuuu
            """, "v=column k=~cookie1 u=carpet2 e=entry 1245 +Match2:60"),

        Level("A love letter: first the envelope, then the heart that melts in it", level => level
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
                - i i - - - i i -
                i . . i - i . . i
                i . . . i . . . i
                i . . . . . . . i
                i . . . . . . . i
                - i . . . . . i -
                - - i . . . i - -
                - - - i . i - - -
                - - - - i - - - -
                """, page => page.Spawn(FourColours).Random(FourColours).Target(CoverIce1, 22))
            .Target(ObstacleFive, 9)
            .Target(CoverIce1, 22)),

        Picture("A whale, and what it has drunk comes out at the top", """
            -3-3-3-3-
            3-.3-3.-3
            ----3----
            ---------
            --33233--
            -2355323-
            5k53353k3
            232253235
            3cc322cc2
            -2ccccc5-
            --55335--
            """, "k=~cookie2 c=~cookie1 through 2345 +Match3:70"),

        Picture("An hourglass: whoever digs in the sand finds time", """
            .........
            .........
            .........
            -..ccc..-
            --..c..--
            ---.c.---
            ---...---
            --..c..--
            -..cbc..-
            ..ccccc..
            .cbcccbc.
            """, "c=cookie1 b=~moves1"),

        Picture("Three bears behind the gate of the castle in the moat", """
            a-a---a-a
            aaaa-aaaa
            aaaaaaaaa
            a.eeeee.a
            a..ddd..a
            a.lllll.a
            a.lllll.a
            a.lllll.a
            e3.....3e
            223322332
            """, page => page.Wall(Right, 2, 1, 3).Wall(Right, 2, 6, 3).SpawnBelowRoof(6, [1, 7]), "d=doughnut l=~chain a=~crate2 e=entry doughnuts=3:>0,1,2,3,4,5,6,7,8 1235 +Match3:50"),

        Picture("A beavers' dam: break it, and the lake pours into the dry valley", """
            332433432
            343344342
            242334434
            323443223
            ccccccccc
            -aaaaaaa-
            -ooooooo-
            --ooooo--
            --ooooo--
            -ooooooo-
            ooooooooo
            """, "c=crate1 a=crate2 o=dry 2345"),

        Picture("Two bears in a gumball machine want to come out of its slot", """
            ---ccc---
            --eeeee--
            -.......-
            ...d.d...
            .........
            -.......-
            --.....--
            ---------
            --51551--
            --1k.k1--
            -cc151cc-
            """, page => page.Lift(4, 2, 2, 5).SpawnBelowRoof(0, [1, 7]), "c=~crate1 k=~cookie2 d=doughnut e=entry doughnuts=2:>2,3,4,5,6 +Match1:35"),

        Level("His green hair wants cutting: ivy lets nothing move until a match beside it cuts it back", level => level
            .Page("""
                - - g g g g g - -
                - g g g g g g g -
                g g g g g g g g g
                g g 5 4 1 4 5 g g
                g 4 1 k 4 k 1 4 g
                g 4 4 k 4 k 4 4 g
                - 1 4 5 1 5 4 1 -
                - 4 k 1 4 1 k 4 -
                - - 4 k k k 4 - -
                - - - 4 1 4 - - -
                """, page => page.Spawn(FiveColours).SpawnBelowRoof(6, [2, 3, 4, 5, 6]).SpawnBelowRoof(5, [1, 7])
                .Legend('g', Match2, CoverGrass).Legend('k', Cookie2)
                .TeachSwap(Lessons.Hedge, (5, 4), (6, 4), (6, 3), (6, 5), (7, 3), (7, 4), (7, 5)))
            .Target(CoverGrass, 29)
            .Target(Match4, 40)),

        Level("The painter's palette: a pot opens only for its own colour", level => level
            .Page("""
                - - . . . . . - -
                - . . . . . . . -
                - . R R . B B . -
                . . 1 2 1 . . . .
                . Y Y 1 . . Q Q .
                . . . . . . . . .
                . Y R R Y - - . .
                . . . . . - - . .
                - - . . . . . - -
                """, page => Paint(page).Random(FourColours).Spawn(FourColours)
                .TeachSwap(Lessons.PaintPot, (4, 3), (5, 3), (5, 2), (5, 4), (6, 2), (6, 3)))
            .Target(ObstacleColor, 12)),

        Parcels("Under the Christmas tree, there is something in every parcel", """
            ----4----
            ---321---
            --22132--
            --24223--
            -2422412-
            -3324122-
            234122342
            224112242
            ppp424ppp
            -pp224pp-
            """, "p=~crate1 4 +Match2:75 +Match1:45", ObstacleOne, [Missle, Horizon, Vertical, Bomb]),

        Picture("Pull the sword out of the stone, and the crown is yours", """
            ....s....
            ....s....
            ..kkkkk..
            ...iii...
            ...iii...
            ..ciiic..
            .cciiicc.
            .ccciccc.
            ..ccccc..
            =
            4---4---4
            11-414-41
            144141441
            4r4b4g4r4
            411414144
            iiiiiiiii
            """, "s=~cookie2 k=~cookie1 i=ice1 c=crate1 r=~red1 b=~blue1 g=~green1 4"),

        Picture("Sleeping Beauty is a bear: cut the hedge around her castle", """
            1-1---1-1
            151---131
            533-1-553
            553315335
            3553d5355
            335533553
            gh35535hg
            hghghghgh
            ghghghghg
            .........
            .........
            """, "g=2+ivy2 h=3+ivy2 d=doughnut 3512 doughnuts=1:>0,1,2,3,4,5,6,7,8"),

        Picture("A cat with a golden bell on its collar", """
            5-------5
            55-----55
            155115511
            12n5512n1
            52n1552n5
            1551n5115
            551www151
            -15www51-
            --rrrrr--
            ----y----
            ---yyy---
            """, "n=~cookie2 w=~cookie1 r=red1 y=yellow1 +Match5:50 1245"),

        Level("A palm full of coconuts", level => level
            .Page("""
                - . . . - . . . -
                . N N . . . N N .
                . N N N . N N N .
                . - N N . N N - .
                . - - 1 2 1 - - .
                - - - . 1 . - - -
                - - - . . . - - -
                - - . . . . . - -
                - . . . . . . . -
                """, page => page.Spawn(FourColours).Random(FourColours)
                .TeachSwap(Lessons.Coconut, (3, 4), (4, 4), (4, 3), (4, 5), (5, 3), (5, 5)))
            .Target(Coconut1, 14)),

        Picture("A football pitch after the rain: both goals lie in mud", """
            --lllll--
            .mmmmmmm.
            ..mmmmm..
            .........
            ...ccc...
            ..c.s.c..
            ..csssc..
            ..c.s.c..
            ...ccc...
            .........
            ..mmmmm..
            .mmmmmmm.
            """, "l=~chain m=~mud c=~cookie1 s=lawn 1345"),

        Picture("The key lies under the doormat", """
            --ccccc--
            -c11441c-
            c1453314c
            c1355331c
            c4414114c
            c41441y1c
            c1141441c
            c4414144c
            vuvuvuvuv
            uvuvuvuvu
            """, "c=~crate1 y=~yellow1 u=carpet1 v=carpet2 12345 below=2/8,3/8,4/8,5/8,6/8,1/7,7/7"),

        Picture("A bat spreads its wings", """
            5--5-5--5
            3i-335-i3
            iji-5-iji
            jij535jij
            ij55353ji
            3--353--3
            ----5----
            """, "i=5+ice1 j=3+ice2 1235 +Match5:50 through"),

        Picture("A turtle stretches out its neck for the salad", """
            ---nn----
            --nnnn-24
            -nNnnNn-2
            nNNnnNN42
            eeeeeee2-
            -242424--
            -424422--
            -22--42--
            """, "n=nut1 N=nut2 e=entry rain=2:9:999 +Match2:40 1245 below=1/4,2/5,3/6"),

        Picture("A tooth with a hole in it", """
            -231-132-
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
            """, "i=3+ice1 j=2+ice2 k=1+ice2 l=4+ice2 c=~cookie3 4 through"),

        Picture("An astronaut among the stars", """
            4-wwwww-4
            -wwwwwww-
            ww33535ww
            w3355335w
            w3553533w
            ww33535ww
            -wwwwwww-
            --44114--
            -41rby41-
            441rby141
            --41-14--
            4-nn-nn-4
            """, page => page.SpawnBelowRoof(9, [2, 3, 4, 5, 6]).SpawnBelowRoof(4, [2, 3, 4, 5, 6]), "w=cookie1 n=~crate1 r=~red1 b=~blue1 y=~yellow1 1345 through below=2/10"),
    ];
}
