using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels081To100 =>
    [
        Level("A house with honey in its windows", level => level
            .Page("""
                - - - - 1 - - A -
                - - - 1 R 1 - A -
                - - 1 4 1 1 4 A -
                - 1 4 1 1 R 1 1 -
                1 R 1 R 4 R 1 R 1
                4 0 0 4 1 4 0 0 4
                4 0 0 4 1 4 0 0 1
                1 H 4 A A A 4 H 4
                4 1 4 A A A 4 1 4
                0 0 0 0 0 0 0 0 0
                """, page => page.Random(FourColours).Spawn(FourColours)
                .Legend('R', ObstacleColorRed1).Legend('H', ObstacleColorYellow1)
                .SpawnBelowRoof(6, [7], FourColours)
                .Block(Bottles, 4, 1).Block(Bottles, 4, 6)
                .Shape(Linker, """
                    - - - - . - - . -
                    - - - . . . - . -
                    - - . . . . . . -
                    - . . . . . . . -
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    x x x x x x x x x
                    """)
                .TeachSwap(Lessons.CratesAndCups, (5, 4), (4, 4), [(4, 3), (4, 5), .. from row in (int[])[3, 4] from column in (int[])[1, 2, 6, 7] select (row, column), .. Enumerable.Range(0, 9).Select(column => (0, column))]))
            .Target(Bottles, 8)
            .Target(Linker, 9)
            .Target(Match1, 70)),

        Picture("A basket full of acorns", """
            -4144244-
            44-----44
            41-----11
            14--a--44
            44-aaa-14
            414a4a441
            244244244
            ttttttttt
            -t4t4t4t-
            --ttttt--
            """, "a=acorn t=clay 4 through below=4/5,3/4"),

        Picture("A wristwatch on its strap", """
            ---c.c---
            ---c.c---
            --.....--
            -.......-
            -...n...-
            -...n....
            -...nnn.-
            -.......-
            --.....--
            ---ccc---
            ---ccc---
            """, "c=crate1 n=nut2 4"),

        Picture("A traffic light on its post", """
            --nnnn--
            --nrrn--
            --nrrn--
            --nyyn--
            --nyyn--
            --nggn--
            --nggn--
            --nnnn--
            ---..---
            ........
            ........
            ........
            """, "n=cookie2 r=red1 y=yellow1 g=green1 4 flow=^ through rain=missile:2:14"),

        Picture("A little green man from outer space", """
            --4---4--
            --2---2--
            --32232--
            -2252252-
            232232232
            3nn325nn3
            2nnn5nnn2
            -2nn2nn2-
            -2252252-
            --22-22--
            --52252--
            ---322---
            """, "n=cookie2 +Match2:65 through"),

        Picture("Two bears take the lift down the Eiffel Tower", """
            ----4----
            ----1----
            ---141---
            ---4d4---
            ---141---
            --aaaaa--
            --14d41--
            --41414--
            -ccccccc-
            -414-414-
            -141-141-
            414---414
            """, "d=doughnut a=crate1 c=crate2 doughnuts=2:>0,1,2,3,4,5,6,7,8 4"),

        Picture("An owl with ringed eyes", """
            c-------c
            ccc...ccc
            ooo...ooo
            o-o.y.o-o
            oooyyyooo
            cee.y.eec
            c.......c
            c.......c
            -.......-
            --yy-yy--
            """, "o=nut1 e=entry c=~cookie2 y=yellow1 4"),

        Picture("A bear comes down by parachute", """
            --44144--
            -414r414-
            1y1y1y1y1
            -2-----2-
            --2-d-2--
            ---313---
            ---3-3---
            ---------
            .........
            .........
            .........
            vvv...vvv
            """, "d=doughnut v=ivy2 r=red1 y=yellow1 doughnuts=1:>0,1,2,3,4,5,6,7,8 4 through"),

        Picture("A magnet", """
            --1r11r--
            -1r11r11-
            1r11211r1
            211r11r11
            11r---11r
            1r1---1r1
            www---www
            ---------
            --lllll--
            -lllllll-
            """, "r=red1 w=cookie1 l=~chain 4 through +Match1:100"),

        Picture("Three bombs in front of the safe", """
            wwwwwwwww
            wcccccccw
            wccnnnccw
            wccn-nccw
            wccnnnccw
            wcccccccw
            wwwwwwwww
            eeeeeeeee
            .........
            .........
            .b..b..b.
            """, "c=coin w=~crate1 n=~nut1 b=bomb e=entry" + Gold),

        Picture("A monster looks out of the lake", """
            -525-----
            52-25----
            25252----
            52-------
            25--25---
            52-2525-5
            25-5252-2
            jijijijij
            ijijijiji
            .........
            .........
            .........
            """, "i=3+ice1 j=1+ice1 colours=1235 through"),

        Picture("A parrot on its perch", """
            --....---
            -......--
            k.-....--
            kk......-
            k..rrr...
            -..rrrr..
            --..bbb..
            ccccccccc
            -----....
            -----.bb.
            ------bb.
            """, "r=red1 b=blue1 k=~cookie1 c=~crate1 4 through"),

        Picture("A bear jumps into the swimming pool", """
            ...------
            ...------
            .....d---
            cccccc---
            c-c------
            ccc------
            c-c------
            414141414
            hghghghgh
            ghghghghg
            hghghghgh
            ghghghghg
            """, page => page.SpawnBelowRoof(4, [0, 1, 2, 3, 4], Match1, Match2, Match4, Match5), "g=4+glaze h=1+glaze c=~crate1 d=doughnut colours=1245 doughnuts=1:>0,1,2,3,4,5,6,7,8 through"),

        Picture("Three bears ride up in the cable car", """
            nnn------
            --nnn----
            ----nnnnn
            ----n----
            -rrrrrrr-
            r33r3r33r
            rd3rdr3dr
            rrrrrrrrr
            r11411r11
            11r11411r
            -411r114-
            """, page => page.SpawnBelowRoof(6, [1, 2, 3, 5, 6, 7], FourColours).SpawnBelowRoof(5, [0, 8], FourColours).SpawnBelowRoof(2, [0, 2, 3, 5, 6, 8], FourColours), "r=~red1 d=doughnut n=~nut1 doughnuts=3:>0,1,2,3,4,5,6,7,8 4 +Match1:70"),

        Picture("A striped balloon with its basket", """
            --4rr14--
            -4y11r44-
            1141r1141
            144r114y1
            r4y1rr44r
            -y415114-
            --45114--
            --.---.--
            ---.-.---
            ---ccc---
            ---ccc---
            """, "r=red1 y=yellow2 c=~crate1 colours=1345 through +Match1:70"),

        Picture("Three bears run out of the leaning tower", """
            -----.d.-
            ----ttttt
            ----.....
            ----..d..
            ---ttttt-
            ---.....-
            ---..d..-
            --ttttt--
            --.....--
            --.....--
            vv22522vv
            """, "d=doughnut t=clay v=~ivy2 doughnuts=3:>0,1,2,3,4,5,6,7,8 4 through"),

        Picture("A red bow tie with yellow dots", """
            41-----14
            141---141
            41r1-1r14
            141kkk141
            r1rkkkr1r
            141kkk141
            41r1-1r14
            141---141
            41-----14
            """, "r=red1 k=cookie2 4"),

        Picture("A chick hatches from its speckled egg", """
            ---141---
            --14141--
            --4-4-4--
            --14r41--
            --41414--
            k-k4k4k-k
            kkkkkkkkk
            kkkkkkkkk
            kkkkkkkkk
            -kkkkkkk-
            --kkkkk--
            """, "r=~red1 k=cookie1 +Match4:20 4 through below=0/4,8/4"),

        Picture("Five bears come down the stairs", """
            -------d.
            -------t.
            -----d-..
            -----tt..
            ---d-....
            ---tt....
            -d-......
            -tt......
            d........
            t........
            .........
            """, "t=cookie1 d=doughnut doughnuts=5:>0,1,2,3,4,5,6,7,8 4"),

        Picture("A cake with one candle", """
            ----f----
            ----.----
            -.......-
            .........
            .nnnnnnn.
            .eeeeeee.
            .........
            .ccccccc.
            .eeeeeee.
            ppppppppp
            """, "f=yellow2 e=entry n=nut2 c=cookie2 p=~crate1 4 below=4/8"),
    ];
}
