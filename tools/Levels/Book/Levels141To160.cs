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
            """, "g=gem1 n=~nut1 4"),

        Picture("The mine train fetches crystals out of the mountain", """
            ----.----
            ---...---
            --.....--
            -..g.g..-
            -ggg.ggg-
            000000000
            .ggg.ggg.
            gggg.gggg
            .........
            .........
            """, page => page.Rails((4, 0), (4, 8)), "g=gem1 4"),

        Picture("A cassette with two reels", """
            233233233
            3ccccccc2
            3ccccccc3
            233233233
            3lll-lll2
            3lll-lll3
            2lll-lll3
            3eee2eee2
            --33233--
            """, "l=lamps c=crate1 e=entry 4 through"),

        Picture("Three bears run out of the crocodile's mouth", """
            --223----
            -22-22---
            223223322
            21221223g
            32232-t-t
            d2322----
            d3221----
            d2232----
            22122-t-t
            212232232
            -ggggggg-
            """, page => page.ExitsAtEnds(DoughNut), "t=~egg g=green1 d=doughnut rows=> doughnuts=3:> 4"),

        Picture("Honey from the hive on the branch", """
            221221223
            ---yyy---
            --eeeee--
            -4414424-
            -4244244-
            yyyy2yyyy
            441441442
            4aa4-4aa4
            1aa2h4aa4
            442442442
            -yyy4yyy-
            --44144--
            """, "y=~yellow1 h=~hive a=honey e=entry 4 +Match6:9 through"),

        Picture("A glass slipper", """
            -------gg
            ------ggg
            -----....
            ---......
            -........
            ......-.g
            ggggg---g
            --------g
            """, "g=gem1 through 4"),

        Picture("The toy train runs around the Christmas tree", """
            .0000000.
            .0.....0.
            .0..t..0.
            .0.ttt.0.
            .0ttttt0.
            .0..n..0.
            .0.....0.
            .........
            """, page => page.Rails((1, 1), (7, 1), (7, 7), (1, 7)), "t=green1 n=~crate1 4"),

        Picture("The bakery opens: doughnuts for everybody", """
            ------r--
            -rrrrrrr-
            rrrrrrrrr
            .........
            ..oo.oo..
            b.oo.oo.b
            .........
            .........
            .........
            """, "r=clay o=~oven b=cookiebox +DoughNut:6 +Cookie2:6 4"),

        Picture("The ship is stuck in the ice", """
            --..w..--
            -..www..-
            ..wwwww..
            ....d.d..
            ccccccccc
            -ccccccc-
            iiiiiiiii
            iiiiiiiii
            .........
            """, "w=~cookie1 d=doughnut c=crate1 i=ice1 4 doughnuts=2:>0,1,2,3,4,5,6,7,8"),

        Picture("A pirate shows his gold teeth", """
            --rrrrr--
            -rrrrrrr-
            rrrrrrrrr
            nnnnnnnnn
            e--eennne
            3--32nnn3
            2ee233233
            33ggggg32
            -23ggg32-
            --32332--
            """, "g=coin r=~red1 n=~nut1 e=entry" + Gold),

        Picture("A magnifying glass", """
            --...----
            -.....---
            ..ggg..--
            ..g.g..--
            ..ggg..--
            -......--
            --...nnn-
            -----nnnn
            ------nnn
            """, "g=gem1 n=crate1 4"),

        Picture("Two boats race before the wind", """
            --1----4-
            -14---41-
            141--414-
            cccc-cccc
            3cc232cc3
            jijijijij
            323232323
            232323232
            """, "c=crate2 i=3+ice1 j=2+ice1 4 through"),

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
            """, "d=drop u=purple1 h=~acorn"),

        Picture("A cable car on its rope", """
            ........
            ---..---
            ---..---
            -......-
            ........
            aa.aa.aa
            aa.aa.aa
            ........
            ........
            -cccccc-
            """, "a=honey c=crate3 4 through"),

        Picture("A car with its lights on", """
            --.....--
            -.-----.-
            ..-----..
            .........
            .........
            lll...lll
            lllccclll
            lllccclll
            .........
            nn-----nn
            """, "l=lamps c=~crate1 n=~nut1 through 4"),

        Picture("Biscuits from the snack machine", """
            nnnnnnnnn
            neeeeeenn
            nb.b.b.ny
            n......nn
            nb.b.b.nr
            n......nr
            n......nr
            nwwwwwwnn
            nnnnnnnnn
            n-----nnn
            n-----nnn
            nnnnnnnnn
            """, "b=cookiebox n=~nut1 r=~red1 y=~yellow1 e=entry 4 w=cookie1 +Cookie2:24 through"),

        Picture("The biscuit factory packs what the ovens bake", """
            -.-----.-
            -.-----.-
            .........
            .b..b..b.
            .........
            ..oo.oo..
            .boo.oob.
            .........
            .b..b..b.
            .........
            """, page => page.Belts(Ring(1, 1, 6, 7)), "b=cookiebox o=~oven +DoughNut:6 +Cookie2:24 4"),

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
