using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels121To140 =>
    [
        Picture("The train crosses the viaduct", """
            .........
            .........
            .........
            000000000
            ccccccccc
            cc--c--cc
            c---c---c
            c---c---c
            """, page => page.Rails((4, 0), (4, 8)), "c=crate1 4"),

        Picture("A snake has swallowed seven eggs", """
            --2232122
            rr21-2323
            --o2132g2
            ------4g2
            -42234224
            2o12o22o2
            2g2------
            422422442
            -2o22o22o
            -------22
            --------2
            """, "g=green1 o=egg r=red1 4 through"),

        Picture("A palm bends in the storm", """
            -...-....
            .........
            ..-nnn...
            .--c--...
            ---c---..
            --cc---..
            --cc-----
            -cc------
            -cc------
            .........
            .........
            """, page => page.Wind(15, Blowing(11, ">>>>>>>>>")), "n=nut2 c=crate1 4 through"),

        Picture("A railway tunnel through the mountain", """
            ----w----
            ---www---
            --wwwww--
            --eeeee--
            -.......-
            -.......-
            .........
            000000000
            .........
            .........
            """, page => page.Rails((2, 0), (2, 8)), "w=cookie1 e=entry 4 below=4/8,3/7"),

        Picture("Chicks on every floor of the hen house", """
            ---ttt---
            --ttttt--
            -ttt.ttt-
            ttt...ttt
            eeeeeeeee
            -a.a.a.a-
            -eeeeeee-
            -.a.a.a.-
            -.......-
            -..---..-
            -..---..-
            """, page => page.Wall(Down, 5, 1, 7), "t=clay a=egg e=entry 4"),

        Picture("The train winds up to the castle", """
            c-c-c....
            ccccc....
            cc.cc....
            ..0000000
            ........0
            eeeeeee.0
            000000000
            eeeeeeeee
            .........
            .........
            """, page => page.Rails((3, 0), (3, 8), (6, 8), (6, 2)), "c=crate1 e=entry 4 below=0/8,2/8"),

        Picture("A red flower grows out of cupcakes", """
            -11r-1r1-
            1r11r1141
            11rlll11r
            -11lllr1-
            1r1lll141
            11r11r11r
            -11r2141-
            ----g----
            -2g-2-g2-
            --22g22--
            --.sss.--
            --.sss.--
            """, page => page.Tell(Lessons.ScoopsAndLamps,
                [.. from row in (int[])[7, 8, 9] from column in (int[])[3, 4, 5] select (row, column), .. from row in (int[])[0, 1] from column in (int[])[3, 4, 5] select (row, column)]),
                "l=lamps s=scoops r=red1 g=~green1 through 4"),

        Picture("Somebody has lost a mitten, and it is frozen", """
            ----iiii-
            ---iiiiii
            ---iiiiii
            ii-......
            ..-......
            ..-......
            .........
            -........
            --.......
            --ccccccc
            --ccccccc
            """, "i=ice1 c=cookie1 4"),

        Picture("A telephone with its receiver on", """
            -c.....c-
            ccc---ccc
            cc-----cc
            ---e-e---
            --e.e.e--
            -e.lll.e-
            -..lll..-
            e..lll..e
            .........
            .........
            """, "l=lamps c=crate1 e=entry 4"),

        Picture("The cupcake van opens its hatch", """
            .......--
            .......--
            .sss.....
            .sss...-.
            .........
            rrrrrrrrr
            rrrrrrrrr
            -nn---nn-
            """, "s=scoops r=red1 n=~nut1 4"),

        Picture("A bunch of grapes", """
            ----c----
            vvv-c-vvv
            -vvvcvvv-
            --eeeee--
            -55eeee5-
            55p55p55p
            -p55p55p-
            p55p55p55
            -5p55p55-
            --55p55--
            ---p55---
            ----5----
            """, "c=~crate1 v=ivy1 p=~purple1 e=entry colours=1235 +Match5:100"),

        Picture("A tractor with one great wheel", """
            1kkk1----
            1---1----
            4---4-x--
            224224224
            gttt22422
            tlllt2242
            tllltgggg
            tlllt--nn
            -ttt---nn
            """, "n=~nut2 t=~cookie2 k=~red1 g=green1 x=~crate1 l=lamps +Match2:25 through 4"),

        Picture("The train climbs to the mountain hut", """
            -------t-
            ------ttt
            ------k4k
            -----0kkk
            ----00g22
            ---00g22g
            --00g22g2
            -00g22g22
            00g22g22g
            0g22g22g2
            441441441
            .........
            """, page => page.Train(2, 0, (3, 0), (3, 1), (4, 1), (4, 2), (5, 2), (5, 3), (6, 3), (6, 4), (7, 4), (7, 5), (8, 5))
                .SpawnBelowRoof(9, [6, 7, 8], FourColours).SpawnBelowRoof(8, [6, 7, 8], FourColours).SpawnBelowRoof(7, [6, 7, 8], FourColours).SpawnBelowRoof(6, [5], FourColours).SpawnBelowRoof(5, [4], FourColours).SpawnBelowRoof(4, [3], FourColours)
                .SpawnBelowRoof(3, [2], FourColours).SpawnBelowRoof(2, [1], FourColours).SpawnBelowRoof(1, [0], FourColours), "t=~clay k=crate1 g=green1 4"),

        Picture("A tree full of bees", """
            --.....--
            -.......-
            ...h.h...
            .........
            ..h...h..
            -.......-
            --.....--
            ---nnn---
            ---nnn---
            --nnnnn--
            """, "h=~hive n=crate1 4 +Match6:16"),

        Picture("Three bears climb the apple tree", """
            --21221--
            -2122122-
            212212212
            -2212212-
            221221221
            -1221221-
            --c.d.c--
            --cd..c--
            --c..dc--
            --c...c--
            -cc...cc-
            """, page => page.ExitsAtEnds(DoughNut).SpawnBelowRoof(5, [1, 2, 6, 7], FourColours), "c=crate2 d=doughnut flow=^ doughnuts=3:> 4 +Match1:60"),

        Picture("An apple with a bite missing", """
            -----vv--
            ----cvv--
            ----c----
            -rrr1rrr-
            rreeeeer-
            r41121---
            r11a11---
            r12a141--
            rr1121.rr
            -rr114rr-
            --rr-rr--
            """, "c=~crate1 v=~ivy1 r=red1 a=acorn e=entry 4 through"),

        Picture("The flag on the eighteenth hole", """
            .........
            ...nrrr..
            ...nrrrr.
            ...nrrr..
            ...n.....
            ...n.....
            ...n.....
            lll-lllll
            lllllllll
            """, "n=~nut2 r=red2 l=lawn 4"),

        Picture("A swan on the lake", """
            -...-----
            c.-..----
            ---..----
            --..---..
            --..--...
            --...ww..
            ---..ww..
            iiiiiiiii
            .........
            .........
            """, "c=~crate1 w=cookie1 i=ice1 4 through"),

        Picture("A treasure on the sea bed", """
            233233233
            332332332
            3-ccccc-3
            2ccccccc3
            3yyyyyyy2
            3cccyccc3
            2ccccccc3
            332332332
            s2s323s2s
            """, "c=crate1 y=yellow1 s=shell 4 through"),

        Picture("A pineapple with its crown of leaves", """
            2---2---2
            -2-g2g-2-
            --2gg2g--
            ---g2g---
            --y4114--
            -3y34y1y-
            -y14431y-
            -44y34y4-
            -4y44y44-
            -y44143y-
            --1y41y--
            ---413---
            """, page => page.SpawnBelowRoof(7, [2, 3, 4, 5, 6], FourColours).SpawnBelowRoof(6, [1, 7], FourColours), "g=green1 y=yellow1 4 through +Match4:50"),
    ];
}
