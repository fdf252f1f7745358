using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels321To340 =>
    [
        Picture("A pink sofa", """
            --.....--
            -.......-
            -.......-
            p.......q
            pp.....qq
            pprrrssqq
            aarrrssbb
            aattttubb
            -n-----n-
            """, "p=wafer q=wafer r=wafer s=wafer t=wafer u=wafer a=wafer b=wafer n=~nut1 12345"),

        Picture("A toadstool with white spots", """
            --ppppp--
            -ppmpppp-
            ppppppmpp
            pwppwppwp
            eeeeeeeee
            -.......-
            --.....--
            --.....--
            -.a...a.-
            .aaa.aaa.
            .........
            """, "p=wafer w=pearl m=~moves1 a=acorn e=entry 1235 through"),

        Picture("Two pandas in a barrel go over the waterfall", """
            .........
            ..p...p..
            .bbbbbbb.
            .bbbbbbb.
            3..3.3..3
            ---------
            3.33.33.3
            3w3.w.3w3
            w3.w3w.3w
            """, page => page.Exits([0, 1, 2, 3, 4, 5, 6, 7, 8], DoughNut1).Lift(4, 2, 0, 9), "p=panda b=~barrel1 w=~blue1 4 +DoughNut1:2 +Match3:40"),

        Picture("Tulips above the turf, and moles below it", """
            h.f.f.f.h
            .........
            lllllllll
            ttttttttt
            eeeeeeeee
            ....m....
            .aa.m.aa.
            .aa.m.aa.
            ....m....
            """, page => page.Wall(Right, 0, 3, 4).Wall(Right, 0, 4, 4), "h=~hive f=flower l=~lawn t=~turf3 a=moles m=~mud e=entry 1345"),

        Picture("The gnome's beard grows after every move", """
            ----r----
            ---rrr---
            --rrrrr--
            -rrrrrrr-
            -eeeeeee-
            -.-...-.-
            -.......-
            mm.....mm
            mmmwwwmmm
            mmmmmmmmm
            -mmmmmmm-
            --mmmmm--
            """, "r=red1 m=~moss w=cookie1 e=entry 1345 below=4/10,2/8,3/9"),

        Picture("A tart with a heart of jam", """
            --c.c.c--
            -c.....c-
            c..j.j..c
            ..jjjjj..
            c..jjj..c
            ....j....
            c.......c
            -c.....c-
            --c.c.c--
            """, "c=cookie1 j=jam+jamspot 2345"),

        Picture("The curtains are open, and tulips stand on the sill", """
            kkkkkkkkk
            k00---00k
            k00---00k
            k00---00k
            k00---00k
            k0012100k
            wwwwwwwww
            eeeeeeeee
            .........
            .........
            .........
            """, page => page.Collector(Match2, 8, 9, 1, 2, 5).Collector(Match3, 8, 9, 6, 2, 5), "k=gem1 w=~cookie1 e=entry 123 through below=1/9"),

        Picture("A mouse has found a cheese", """
            -ww---ww-
            wppw-wppw
            wppwwwppw
            -ww-w-ww-
            nnwwwwwnn
            -wwwwwww-
            nnwwpwwnn
            ---www---
            y4414y44y
            44-441414
            4141y4-44
            y4414414y
            """, "n=nut1 p=clay w=~mud y=~yellow1 flow=^ through 1245 rain=missile:1:6"),

        Picture("The wind turns the pinwheel", """
            .rrr.....
            ..rr....y
            ...r...yy
            ......yyy
            ....n....
            bbb......
            bb...g...
            b....gg..
            .....ggg.
            ----n----
            ----n----
            """, page => page.Wind(15, Blowing(11, ">>>>>>>>>")), "r=red2 b=blue2 y=yellow1 g=green1 n=~nut1 4"),

        Picture("The fruit machine pays out in gold", """
            -ccccccc-
            -ceeeeecr
            -c.mmm.cr
            -c.mmm.cc
            -c.....c-
            -c.....c-
            cc.....cc
            cgggggggc
            cgggggggc
            ccccccccc
            """, "m=~machine g=coin c=~crate1 r=~red1 e=entry" + Gold),

        Picture("Jack jumps out of his box", """
            -rrr-bbb-
            rrrrrbbbb
            yeeeeeeey
            -..-.-..-
            -...r...-
            --.....--
            ---...---
            --.....--
            .........
            c.00000.c
            c.00000.c
            ddddddddd
            """, page => page.Collector(Match1, 10, 2, 2, 5, 2), "r=~red1 b=~blue1 y=~yellow1 c=crate1 d=crate1 e=entry 1345 through"),

        Picture("A panda rides in the kangaroo's pouch", """
            ----4-4--
            ----141--
            ----4-414
            ----1414-
            --41414--
            --14141rr
            -1.14www-
            -4141wpw-
            4.41.www-
            .14.41---
            4--.41.4-
            """, page => page.Exits([3, 4, 5, 6, 7], DoughNut1), "w=cookie2 r=~red2 p=panda +DoughNut1:1 1245 through"),

        Picture("A bed with a jelly bear in it", """
            --ccccc--
            -ccccccc-
            cppeeeppc
            cpp...ppc
            ceeeeeeec
            -qqqqqqq-
            -kkkkkkk-
            -kakkkkk-
            -kkkkkkk-
            ccccccccc
            c-------c
            """, "c=~crate1 p=~wafer e=entry q=carpet2 k=carpet1 a=carpet1+bear4x2 2345"),

        Picture("A penguin floats in a lifebuoy", """
            --rwwr--
            -rrwwrr-
            rreeeerr
            ww....ww
            ww.pp.ww
            rr.pp.rr
            errwwrre
            3rrwwrr3
            43rwwr33
            33434334
            32343323
            """, "w=cookie1 r=~red1 p=penguin e=entry 4 below=2/9,3/9,4/9,5/9 rain=1:5:999"),

        Picture("Two goldfish swim in the cocktail", """
            ------.--
            -----.---
            .........
            .........
            .kkkkkkk.
            -bfbbbfb-
            --bbbbb--
            ---bbb---
            ----b----
            ----n----
            ----n----
            --nnnnn--
            """, "k=carpet2 b=bowl2+carpet1 f=fish1+carpet1 n=~gem1 through 1245"),

        Picture("The fridge is full of ice lollies", """
            wwwwwww-
            wiiiiiw-
            wipipiwr
            wiiiiiwr
            wwwwwww-
            weeeeewr
            w.....wr
            w.....w-
            wgggggw-
            wwwwwww-
            c-----c-
            """, page => page.SpawnBelowRoof(9, [1, 2, 3, 4, 5]), "w=~cookie1 i=ice1 r=~red1 c=~crate1 p=~pail g=~glaze e=entry 1345 +Popsicle:6"),

        Picture("A punk in dark glasses", """
            ---ggg---
            ---ggg---
            --.ggg.--
            -.......-
            .........
            wjjwwwjjw
            .jjeeejj.
            .ee...ee.
            ..w...w..
            -..www..-
            --.....--
            """, "j=jugs e=entry w=~cookie2 g=gem1 1345 below=3/8,3/9"),

        Picture("Sacks full of presents under the Christmas tree", """
            ----y----
            ---22g---
            --22r22--
            -21g2212-
            --g22g2--
            -g22r22g-
            gr2g22gr2
            ----n----
            bb.....bb
            bb.....bb
            bbkkkkkbb
            """, "y=yellow1 g=green1 r=red1 k=carpet1 b=bag+carpet1 n=~nut1 through 4 below=4/9"),

        Picture("The witch's gingerbread house", """
            ---ppp---
            --ppppp--
            -rrpppss-
            tttuuuvvv
            weeeeeeew
            wbkakkkbw
            w.kkkkk.w
            w.iiiii.w
            oo.iii.oo
            oo.iii.oo
            w.iiiii.w
            .........
            """, "p=wafer+entry v=wafer+entry r=wafer+entry s=wafer+entry t=wafer+entry u=wafer+entry w=~cookie3 b=~cookiebox o=~oven a=carpet2+ice2+bear3x6 k=carpet2+ice2 i=carpet2+ice2 e=entry +Letter:1 +WaferBiscuits:24 +UnderGrass1:26 2345"),

        Picture("The popcorn cart", """
            rwrwrwrwr
            rwrwrwrwr
            eeeeeeeee
            ....p....
            ...ppp...
            ..ppppp..
            ..eeeee..
            .ccccccc.
            -nn---nn-
            -nn---nn-
            """, "r=~red1 w=~cookie1 c=~crate1 p=popcorn n=~nut1 e=entry 1235 +Popcorn:30"),
    ];
}
