using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels141To160 =>
    [
        Picture("A hedgehog with spines of crystal", """
            ---ggggg-
            --ggggggg
            -244ggggg
            -4-44gggg
            n44144244
            414414424
            441441441
            -4414424-
            -24---41-
            """, page => page.SpawnBelowRoof(4, [5, 6, 7], FourColours), "g=gem1 n=~nut1 4 below=3/6,3/7"),

        Picture("The ghost train drives into the monster's mouth", """
            n-------n
            nn.....nn
            .........
            ..--.--..
            ..--.--..
            .........
            .ggggggg.
            000000000
            .ggggggg.
            eeeeeeeee
            .........
            -.......-
            """, page => page.Rails((4, 0), (4, 8)), "g=gem1 n=~nut1 e=entry 4 through"),

        Picture("A cassette with two reels", """
            332332332
            3ccccccc3
            2ccccccc3
            332332332
            3lll-lll3
            2lll-lll3
            3lll-lll2
            3eee2eee3
            --32332--
            """, "l=lamps c=cookie1 e=entry 4 through"),

        Picture("Three bears run out of the crocodile's mouth", """
            -22-----
            -2n2---2
            2g22g22g
            32232232
            2232-t-t
            d151----
            d511511-
            d115----
            2322-t-t
            32232232
            -2g22g2-
            """, page => page.ExitsAt([(6, 3), (5, 3), (4, 6), (3, 3), (2, 3)], DoughNut), "t=~egg g=green1 n=~nut1 d=doughnut rows=> doughnuts=3:> colours=1235"),

        Picture("A hive hangs from its branch", """
            ccccccccc
            ----c----
            ---244---
            --24424--
            -yyyyyyy-
            -4424424-
            4yyyyyyy2
            424424424
            2yyyhyyy4
            -424-244-
            --44-44--
            """, page => page.SpawnBelowRoof(8, [3, 4, 5], FourColours).SpawnBelowRoof(7, [2, 6], FourColours).SpawnBelowRoof(6, [1, 7], FourColours).SpawnBelowRoof(4, [0, 8], FourColours), "y=yellow1 h=~hive c=~crate1 4 +Match6:7"),

        Picture("A glass slipper", """
            -------gg
            ------ggg
            -----....
            -rr-.....
            -ee......
            .........
            .....gg-g
            ggggg---g
            --------g
            """, "g=gem1 r=red1 e=entry through 4 below=6/6,7/7"),

        Picture("The toy train runs around the Christmas tree", """
            .0000000.
            .0e2e2e0.
            .02.t.20.
            .0.ttt.0.
            .0ttttt0.
            .0eenee0.
            .0.2.2.0.
            ..2...2..
            """, page => page.Rails((1, 1), (7, 1), (7, 7), (1, 7)), "t=green1 n=~crate1 e=entry 4"),

        Picture("The bakery opens: doughnuts for everybody", """
            ----r--r-
            ---rrr-r-
            -rrrrrrr-
            rrrrrrrrr
            .........
            ..oo.oo..
            b.oo.oo.b
            .........
            .........
            .........
            """, "r=clay o=~oven b=cookiebox +DoughNut:6 +Cookie2:6 4"),

        Picture("Two bears are snowed in: dig out their hut", """
            ------k--
            ----t-k--
            --ttttt--
            ttttttttt
            -eeeeeee-
            -.-...-.-
            -.d...d.-
            i...c...i
            ii..c..ii
            iiiiiiiii
            .........
            """, "t=~clay k=~crate1 c=~crate1 i=ice1 e=entry d=doughnut 4 doughnuts=2:>0,1,2,3,4,5,6,7,8"),

        Picture("A pirate shows his gold teeth", """
            --rrrrr--
            -rrrrrrr-
            rrrrrrrrr
            nnnnnnnnn
            e--eennne
            3--32nnn3
            2ee233233
            2.......2
            33ggggg32
            -23ggg32-
            --32332--
            """, "g=coin r=~red1 n=~nut1 e=entry" + Gold),

        Picture("A magnifying glass", """
            --....---
            -......--
            ...ggg..-
            ..ggg...-
            ..gg....-
            ........-
            -......n-
            --....nnn
            ------nnn
            -------n-
            """, "g=gem2 n=crate1 4"),

        Picture("Two balls for the pyramid of cups", """
            .........
            .........
            ....u....
            ...uuu...
            ..uuuuu..
            .uuuuuuu.
            kkkkkkkkk
            -.......-
            -b.....b-
            """, "u=cups k=~crate1 b=ball 4"),

        Picture("Two trains race to the finish", """
            .......wk
            .......kw
            0000000wk
            eeeeeeekw
            .......wk
            .......kw
            0000000wk
            eeeeeeekw
            .......wk
            """, page => page.Rails((6, 0), (6, 6)).Rails((2, 0), (2, 6)), "w=cookie1 k=cookie2 e=entry 4"),

        Picture("Abracadabra: first the hat, then the rabbit in it", """
            --.....--
            --.....--
            --.....--
            --.....--
            --ccccc--
            --.....--
            .........
            .........
            =
            --w---w--
            --w---w--
            --w---w--
            --wwwww--
            --wewew--
            --wwwww--
            ..eeeee..
            -.......-
            -.......-
            -ccccccc-
            --.....--
            """, "c=crate2 w=~cookie1 e=entry 4"),

        Picture("An umbrella in the rain", """
            d..d..d..
            ...uuu..d
            ..uuuuu..
            .uuuuuuu.
            u..u.u..u
            ....h....
            ....h....
            ..h.h....
            ..hhh....
            """, "d=drop u=purple1 h=~acorn colours=1235"),

        Picture("The bear has his mouth full of honey", """
            cc----cc
            cc....cc
            ........
            ..-..-..
            ..kkkk..
            .kknnkk.
            .kkkkkk.
            .kkaakk.
            ...aa...
            -......-
            --....--
            """, "a=honey c=crate1 k=~cookie1 n=~nut1 4 through below=1/9,6/9"),

        Picture("A car with its lights on", """
            --11r11--
            -1ijiji1-
            41jijij14
            1rijijir1
            141141141
            lll...lll
            lllppplll
            lllppplll
            141141141
            nn-----nn
            """, "l=lamps i=~3+ice1 j=~2+ice1 r=~red1 p=~cookie1 n=~nut1 through 4"),

        Picture("A catapult loaded with biscuits", """
            ..-----..
            ..-----..
            ...bbb...
            ..-----..
            ..-----..
            ...---...
            .........
            -.......-
            ---...---
            ---ccc---
            ---ccc---
            ---ccc---
            """, "c=cookie1 b=cookiebox 3 through"),

        Picture("A fire burns in the fireplace", """
            kkkkkkkkk
            kkkkkkkkk
            k-------k
            k---1---k
            k--1.1--k
            k-1.4.1-k
            k-.414.-k
            k1.141.1k
            k.41.14.k
            k1.414.1k
            vvwwwwwvv
            """, page => page.SpawnBelowRoof(7, [4], FourColours).SpawnBelowRoof(6, [3, 5], FourColours).SpawnBelowRoof(5, [2, 6], FourColours).SpawnBelowRoof(3, [1, 7], FourColours),
                "k=~clay w=crate3 v=crate2 +Match1:25 4"),

        Picture("An ice-cream cone with a waffle pattern", """
            --.....--
            -.......-
            ...sss...
            ...sss...
            .........
            -ccccccc-
            --ccccc--
            --ccccc--
            ---ccc---
            ----c----
            """, "s=scoops c=crate1 4"),
    ];
}
