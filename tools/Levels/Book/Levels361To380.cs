using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels361To380 =>
    [
        Picture("An Easter egg with a white zigzag, and two bags of paint", """
            ---155---
            --15515--
            -1551551-
            -5515515-
            w515w155w
            ww5www5ww
            1www5www5
            44w441w41
            414414414
            144d.d144
            -41...44-
            --44144--
            """, "w=cookie1 d=dyebag colours=1345 +Match4:100"),

        Picture("No entry, says the sign", """
            --1r11r--
            -1r11511-
            1r11r11r1
            511511r11
            1wwwwwwwr
            1wwwwwww1
            r11r11511
            11r11r11r
            -511r11r-
            --1r11r--
            ----c----
            ----c----
            """, "w=cookie1 r=red1 c=~crate1 colours=1345 +Match1:130"),

        Picture("Half an avocado with its stone", """
            ---ggg---
            --geeeg--
            --g242g--
            -g24242g-
            -g2nnn1g-
            g24nnn42g
            g24nnn44g
            g4242424g
            -g22414g-
            --ggggg--
            """, "g=~turf1 n=nut3 e=entry 4"),

        Picture("Three pigs tucked up in bed", """
            cc-----cc
            ccccccccc
            eeeeeeeee
            wpwwpwwpw
            c0000000c
            c0000000c
            c0000000c
            eeeeeeeee
            .........
            .........
            cc-----cc
            """, page => page.Collector(Match1, 10, 6, 1, 7, 3), "c=~crate1 w=cookie1 e=entry p=piggy +PiggyBank:15 4"),

        Picture("First the caterpillar, then the butterfly", """
            n---n----
            -n-n-----
            ggggg----
            g-g-gw-w-
            gggggwgwg
            g...gwgwg
            .........
            .........
            .........
            .........
            =
            ...---...
            .aa.-.bb.
            .aaa.bbb.
            .aaa.bbb.
            ....c....
            ....c....
            .dd.c.dd.
            .dd...dd.
            ....-....
            """, "n=~nut1 g=green1 w=~cookie1 a=wafer b=wafer d=~gem2 c=~acorn flow=^ 4"),

        Picture("Hi, says the speech bubble", """
            -.......-
            .........
            .w.w.www.
            .w.w..w..
            .www..w..
            .w.w..w..
            .w.w.www.
            .........
            -.......-
            --...----
            --..-----
            """, "w=cookie2 4"),

        Picture("A hot dog with a line of mustard", """
            ---r11---
            --r11r1--
            ww21y12ww
            ww1ryy1ww
            ww121yrww
            wwr1yy1ww
            ww1yy21ww
            wwry112ww
            ww1yy1rww
            ww21yy1ww
            --1r1rr--
            ---r1r---
            """, "w=cookie1 y=~yellow1 r=~red1 4 +Match1:60"),

        Picture("The bandit hides his face behind a kerchief", """
            --cc-cc--
            --ccccc--
            --33133--
            ccccccccc
            -244y442-
            -4-4y4-4-
            r2112112r
            -1w1w1w1-
            -11r1r11-
            --1w1w1--
            ---1w1---
            ----2----
            """, "c=cookie2 r=red1 w=cookie1 y=yellow1 flow=^ 4"),

        Picture("The ace of spades lies on the table", """
            nwwwwwwww
            wwwwnwwww
            wwwnnnwww
            wwnnnnnww
            wnnnnnnnw
            wnnwnwnnw
            wwwwnwwww
            wwwnnnwww
            wwwwwwwwn
            .........
            .........
            .........
            """, "w=~cookie1 n=nut1 flow=^ colours=1345"),

        Picture("A roller, and paint for the wall", """
            rrrrrrr--
            rrrrrrrcc
            rrrrrrr-c
            3224414-c
            2d322d4-c
            1131442-c
            3114144-c
            ----cccc-
            ----c----
            ---www---
            ---www---
            ---www---
            """, page => page.SpawnBelowRoof(8, [0, 1, 2, 3, 4, 5, 6], FourColours), "r=red1+entry c=~crate1 w=~wafer d=dyebag 4"),

        Picture("A spinning top", """
            ----n----
            ----n----
            --.....--
            -.......-
            ddddddddd
            .........
            ggggggggg
            -eeeeeee-
            --.....--
            ---...---
            ----.----
            ----n----
            """, "d=dyebag e=entry g=gem2 n=~nut1 through 4"),

        Picture("Puppies perform in the circus tent", """
            ----y----
            ---wcw---
            --cwcwc--
            -wcwcwcw-
            cwcwcwcwc
            cweeeeewc
            cw.....wc
            cw.k.k.wc
            cw.....wc
            cw.....wc
            """, "y=~yellow1 w=~wafer c=cookie1 k=kennel1 e=entry 4"),

        Picture("A penguin sits on the swing", """
            cccccccc
            cen--nec
            c.n--n.c
            c.nppn.c
            c.nppn.c
            c.wwww.c
            c2g2242c
            2422g224
            g22422g2
            22g22422
            2422g224
            """, page => page.SpawnBelowRoof(3, [0, 7], FourColours), "p=penguin n=~nut1 w=~cookie1 c=~crate1 g=~green1 4 e=entry +Match2:80"),

        Picture("The cat is after the vases", """
            n---n....
            nnnnn....
            n-n-n....
            nnrnnjjjj
            -nnn-jjjj
            ccccccccc
            eeneeeeee
            ..n......
            ..nn.....
            ...n.....
            .........
            """, "j=jugs n=nut1 r=~red1 c=~crate1 e=entry 4 below=0/9"),

        Picture("A cow with a pink muzzle", """
            w-------w
            ww-...-ww
            -.......-
            nn......n
            nnn.....n
            -..-.-.n-
            -.....nn-
            -eeeeeee-
            -ppppppp-
            -p-ppp-p-
            -ppppppp-
            --.....--
            """, "w=~cookie1 n=nut2 p=wafer e=entry through 4"),

        Picture("Three little pigs, and a house for each", """
            -r--s--t-
            rrrsssttt
            apabpbepe
            a.ab.be.e
            .........
            .........
            .........
            .........
            """, "a=~cookie1 b=~crate1 e=~clay p=piggy r=~wafer s=~wafer t=~wafer +PiggyBank:15 flow=^ 4"),

        Picture("The crane lifts a trunk", """
            --cc-----
            -ccccccc-
            --cc--r--
            --cc--r--
            --cc-tt--
            --cc-tt--
            .........
            .........
            .........
            .........
            """, "c=crate1 r=~nut1 t=trunk flow=^ 4 +IceGenerator:1"),

        Picture("A helicopter carries six barrels on its rope", """
            wwwwwww--
            --ene--rr
            -ccccc--r
            c--cccccc
            ccccccc--
            -ccccc---
            eeeneeeee
            ...n.....
            ..bbb....
            ..bbb....
            .........
            .........
            """, "w=cookie1+entry r=~red1 c=crate1+entry n=~nut1+entry b=~barrel1 e=entry 4"),

        Picture("Popcorn in front of the big screen", """
            rrrrrrrrr
            rwwwnwwwr
            rwwwnnwwr
            rwwwnnnwr
            rwwwnnwwr
            rwwwnwwwr
            eeeeeeeee
            .........
            p.p.p.p.p
            ccccccccc
            eeeeeeeee
            .........
            """, "r=~red1 w=~cookie1 n=~cookie2 e=entry p=popcorn c=~crate1 +Popcorn:36 4"),

        Picture("A button with four holes", """
            --nnnnn--
            -neeeeen-
            n.......n
            n..-r-..n
            n..rrr..n
            n..-r-..n
            n.......n
            -n.....n-
            --nnnnn--
            """, "n=nut1 r=red1 e=entry through 4"),
    ];
}
