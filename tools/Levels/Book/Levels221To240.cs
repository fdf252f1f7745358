using static EliminateModule.EliminateDirection;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels221To240 =>
    [
        Picture("The sausage dog runs on the treadmill, and never gets its sausage", """
            ........t
            ...www..r
            w..nwwn.r
            w..nwww.r
            wwwwww...
            wwwwww...
            ww..ww...
            .........
            .-------.
            ..m...m..
            """, page => page.Belts(Ring(0, 0, 2, 8, clockwise: false)), "w=clay n=~nut1 m=~moves1 t=~chain r=~red1 1345 through +Match1:55"),

        Picture("Fish and chips, wrapped in the newspaper", """
            y-y---y-y
            y-y-y-y-y
            y-y-y-y-y
            eeeeeeeee
            .........
            c..bbb..c
            cc.fbf.cc
            cc.bbb.cc
            ccc...ccc
            ccccccccc
            """, "y=yellow1+entry c=~cookie1 b=bowl1+carpet1 f=fish1+carpet1 e=entry 1245"),

        Picture("A jukebox plays the first song", """
            --rrrrr--
            -rryyyrr-
            rryeeeyrr
            ge.....eg
            g..lll..g
            g..lll..g
            g..lll..g
            g.......g
            g.0.....g
            gg.....gg
            -ggggggg-
            """, page => page.Phonograph(Right, 2, 2, 1), "r=~red1 y=~yellow1 g=gem1 l=lamps e=entry 4"),

        Picture("A chewing gum machine: what falls in comes out below", """
            --.....--
            -.......-
            .........
            .........
            -.......-
            --.....--
            -rrrrrrr-
            -r.mmm.r-
            -r.mmm.r-
            -r.....r-
            -rrr.rrr-
            --.....--
            """, page => page.Portal((6, 2), (4, 2)).Portal((6, 6), (4, 6)), "m=~machine r=red1 1235"),

        Picture("Two moles gnaw at the carrot", """
            -g--g--g-
            -gg-g-gg-
            --ggggg--
            eecccccee
            ..ccccc..
            ..ccccc..
            aa.ccc.aa
            aa.ccc.aa
            ...ccc...
            ....c....
            .........
            """, "a=moles g=~green1 c=clay e=entry 2345"),

        Picture("The wind has turned the umbrella inside out", """
            r-------b
            rr-----bb
            rrr-y-bbb
            rrryyybbb
            eeeeneeee
            ....n....
            ....n....
            .n..n....
            .nnnn....
            .........
            """, page => page.Wind(15, Blowing(10, ">>>>>>>>>")), "r=red1+entry y=yellow1+entry b=blue1+entry n=nut1 e=entry 4"),

        Picture("A snowflake against the blue sky", """
            --33w33--
            -w3www3w-
            33w3w3w33
            533www335
            3w33w33w3
            wwwwwwwww
            3w33w33w3
            533www335
            33w3w3w33
            -w3www3w-
            --33w33--
            """, "w=cookie1 +Match3:70"),

        Picture("A picture of the bear on a mobile phone", """
            -nn---nn-
            -eeeeeee-
            -.......-
            -..b.b..-
            -.......-
            -..000..-
            -..000..-
            -..000..-
            -.......-
            -r.g.k.y-
            -nnn-nnn-
            -nnnnnnn-
            """, page => page.Jigsaw(6, 3), "n=nut1 b=~box r=~red1 g=~green1 k=~blue1 y=~yellow1 e=entry 4 rain=box:9:6 +Jigsaw:1"),

        Picture("A lion with its mane", """
            --ccccc--
            -ck141kc-
            ck41414kc
            ck1-2-1kc
            ck14141kc
            ck4nnn4kc
            ck41n14kc
            -ck414kc-
            --ccccc--
            """, "c=clay k=cookie2 n=~nut2 1245 through"),

        Picture("A whale has swallowed two tins of fish", """
            -dd-dd---
            d--d--d--
            ---d-----
            -.....--.
            .......-.
            .-.......
            ..tt.tt..
            ..tt.tt..
            .........
            wwwwwwwww
            """, "d=~drop t=tin w=ice1 through 2345"),

        Picture("A string of pearls", """
            .ppppppp.
            p.......p
            p.......p
            .p.....p.
            ..p...p..
            ...pgp...
            ...ggg...
            ...ggg...
            ....g....
            .........
            """, "p=pearl g=~yellow1 1345"),

        Picture("Doughnuts in the oven, and honey on the shelf", """
            aa.....aa
            aa.....aa
            ccc...ccc
            ---...---
            uu.....vv
            .........
            ..oo.oo..
            ..oo.oo..
            .........
            ..-----..
            """, "a=honey u=cups v=cups c=~crate1 o=~oven 1235 +DoughNut:6 through"),

        Picture("The cock crows, and two chicks wake up", """
            -----rr--
            --..rrrr-
            -b..wwww-
            gb..wkwyy
            gbg.ww...
            gbg.wwwyy
            gbgwwwwr-
            -bg....r-
            -.......-
            -.o...o.-
            --.....--
            ---y-y---
            """, page => page.SpawnBelowRoof(4, [3, 4, 5, 6]).Phonograph(Right, 7, 6, 2), "r=~red1 g=~green1 b=~blue1 y=~yellow1 w=~cookie1 k=~cookie3 o=egg 4 +Match4:40 below=5/10,6/10"),

        Picture("A flamingo to swim on, and pearls below it", """
            --gggg---
            -ggggg---
            nn--gg---
            n---gg---
            ---gg--gg
            --ggggggg
            --ggggggg
            --ggggggg
            .........
            .p..p..p.
            .........
            .........
            """, "g=gem1 n=~nut1 p=pearl 4 flow=^ through"),

        Picture("A sailing boat in a changing wind", """
            ----m----
            ---.m.---
            --..m..--
            -...m...-
            ....m....
            ---.m.---
            h.......h
            hh.....hh
            -hhhhhhh-
            """, page => page.Wind(15, Blowing(9, ">>>>>>>>>")), "m=acorn h=crate2 through 2345 below=4/7"),

        Picture("A pelican has goldfish in its beak", """
            -...-----
            .....----
            ..-..yyyy
            ....kkkkk
            ..kkbfbfb
            -...-bfb-
            -..------
            -......--
            ........-
            -.......-
            --y-y----
            --yy-yy--
            """, "k=carpet1 b=bowl2+carpet1 f=fish2+carpet1 y=~yellow1 1245 through"),

        Picture("A pair of cherries", """
            ----ggg--
            ---gggg--
            ---k-k---
            --k---k--
            -ee---ee-
            e11e-e11e
            1.11-11.1
            11.1-1.11
            rrrr-rrrr
            -rr---rr-
            """, "g=~2+ivy1 k=crate1 r=red1 e=entry 1235"),

        Picture("The river carries the puzzle's pieces round its frame", """
            b..b..b..
            .........
            ..kkkkk.b
            b.k000k..
            ..k000k..
            ..k000k.b
            b.kkkkk..
            .........
            ..b..b..b
            """, page => page.Belts(Ring(0, 0, 8, 8)).Jigsaw(5, 3), "b=~box k=gem1 rain=box:4:2 +Jigsaw:1"),

        Picture("Bees guard the honeycomb", """
            h......h
            ..aaaa..
            ..aaaa..
            .aahhaa.
            .aahhaa.
            ..aaaa..
            ..aaaa..
            h......h
            ll....ll
            ........
            """, "a=honey h=~hive l=chain 1245 +Match6:28"),

        Picture("A pot of gold under its rainbow", """
            --rrrrr--
            -ryyyyyr-
            rybbbbbyr
            rybeeebyr
            ryb...byr
            eee...eee
            .........
            ..ccccc..
            ..ccccc..
            ..ppppp..
            ...ppp...
            """, "r=~red1 y=~green1 b=~blue1 e=entry c=coin p=~crate1" + Gold),
    ];
}
