using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels101To120 =>
    [
        Picture("The die shows a six", """
            -.......-
            .nn...nn.
            .nn...nn.
            .........
            .nn...nn.
            .nn...nn.
            .........
            .nn...nn.
            .nn...nn.
            -.......-
            """, "n=cookie2"),

        Picture("A nest full of eggs", """
            -.......-
            .........
            .........
            c.......c
            c..e.e..c
            cc.eee.cc
            -ccccccc-
            --ccccc--
            """, "e=egg c=crate1 4"),

        Picture("One lift goes up, the other one down", """
            ....-....
            ....-....
            cccc-....
            ....-cccc
            ....-....
            ....-....
            cccc-....
            ....-cccc
            ....-....
            ....-....
            """, page => page.ExitsAtEnds(DoughNut), "c=crate1 flow=vvvvv^^^^ doughnuts=4:1,2,6,7> 4"),

        Picture("A lollipop with a red swirl", """
            -.......-
            -..rrr..-
            ..r...r..
            .r..r..r.
            .r.r...r.
            .r..rrr..
            ..r......
            -..rrr..-
            ----c----
            ----c----
            ----c----
            """, "r=red2 c=~crate1 4"),

        Picture("Three guns are aimed at the castle", """
            h...c-c-c
            n...c-c-c
            h...ccccc
            n...ccccc
            h...c...c
            n...c...c
            ....c...c
            .........
            """, "h=row+ivy1 n=~nut1 c=crate1 4 through"),

        Picture("A snail carries its house", """
            .-.------
            ...--...-
            -..-.sss.
            -...s...s
            -...s.s.s
            -...s...s
            -....sss.
            .........
            iiiiiiiii
            """, "s=shell i=ice1 4 through"),

        Picture("The dresser is full of cups and honey", """
            .........
            .........
            .........
            uuuuuuuuu
            ceeeeeeec
            c.aa.aa.c
            c.aa.aa.c
            c.......c
            ccccccccc
            -c-----c-
            """, "u=cups a=honey c=~crate1 e=entry 4"),

        Picture("The sheep is waiting for fresh turf", """
            -wwwww---
            wweeewwnn
            w.....n-n
            ww...wnnn
            -wwwwwwn-
            -n-n-n-n-
            eeeeeeeee
            ...ttt...
            nnn...nnn
            tttn.nttt
            """, "n=~nut1 w=cookie1 t=~turf3 e=entry 4 +Grass:78"),

        Picture("A sunflower turns its head", """
            -.yy.yy.-
            .yy...yy.
            .y.aaa.y.
            ...aaa...
            .y.aaa.y.
            .yy...yy.
            -.yy.yy.-
            ---...---
            ..-...-..
            -.......-
            ---...---
            """, "y=yellow1 a=acorn 4 through"),

        Picture("Lightning strikes out of a thundercloud", """
            --313----
            -3232323-
            323232323
            jijijijij
            -23-ijij-
            ----y4y--
            ---y4y---
            --y4y4y--
            ----4y4--
            ---4yy---
            --41-----
            --4------
            """, "y=yellow1 i=3+ice1 j=2+ice1 rain=drop:6:9 4 through"),

        Picture("Down two holes to the squirrel's store", """
            .........
            .........
            .........
            .........
            ---------
            -..---..-
            ....-....
            aaaa-aaaa
            .aa.-.aa.
            """, page => page.Portal((5, 1), (3, 1)).Portal((5, 2), (3, 2)).Portal((5, 6), (3, 6)).Portal((5, 7), (3, 7)), "a=acorn 4"),

        Picture("A whale dives, and only its tail is left", """
            53-----35
            3535-5353
            -3535353-
            ---535---
            ---353---
            ---535---
            --53535--
            jijijijij
            ijijijiji
            2s23s32s2
            32s232s23
            """, "i=3+ice1 j=2+ice1 s=shell colours=1235 through"),

        Picture("The washing machine turns its drum after every move", """
            wnnnwwwnw
            wwwwwwwww
            wwwnnnwww
            wwneeenww
            wne.s.enw
            wn.....nw
            wn..s..nw
            wwn...nww
            wwwnnnwww
            -w-----w-
            """, page => page.Belts(Ring(3, 3, 5, 5)).Tell(Lessons.Belt, (3, 3), (3, 4), (3, 5), (4, 3), (4, 4), (4, 5), (5, 3), (5, 4), (5, 5)), "n=nut1 w=cookie1 s=~drop e=entry 4"),

        Picture("The hen watches her eggs ride round", """
            ..e...e..
            ...rr....
            ..www...e
            eyw-w.ww.
            ..wwwwww.
            e..wwwwwe
            ...wwww..
            .ggggggg.
            ..e...e..
            """, page => page.Belts(Ring(0, 0, 8, 8)), "w=cookie1 r=~red1 y=~yellow1 e=egg g=glaze 4 through"),

        Picture("Four bears behind the castle's chains", """
            c-c-c-c-c
            cdcdcdcdc
            clclclclc
            e.......e
            .........
            .........
            """, "c=crate1 d=doughnut l=chain e=entry doughnuts=4:>0,1,2,3,4,5,6,7,8 4"),

        Picture("Parcels ride down through the factory", """
            .--.--.--
            ..-..-..-
            .........
            r.b.y.g..
            ........b
            ..y.g.r.y
            b........
            y.r.b.g..
            .........
            """, page => page.Belts("""
            .........
            .........
            .........
            >>>>>>>>v
            ........v
            v<<<<<<<<
            v........
            >>>>>>>>>
            .........
            """), "r=red2 b=blue1 y=yellow2 g=green1 4"),

        Picture("A boot with a thick sole", """
            .....----
            rrrrr----
            eeeee----
            .....----
            .....----
            ......---
            ........-
            .........
            .........
            ccccccccc
            ccc--cccc
            """, "r=red2 c=crate2 e=entry 4"),

        Picture("A kite in the wind", """
            ----.----
            ---..c---
            --...cc--
            -....ccc-
            .....cccc
            -ccc....-
            --cc...--
            ---c..---
            ----n----
            --nn-----
            ----nn---
            """, page => page.Wind(8, Blowing(11, ">>>>>>>>>")).Tell(Lessons.Wind, (6, 0), (6, 1), (6, 2), (6, 3), (6, 4)), "n=~nut1 c=cookie1 through 4"),

        Picture("A digger on its tracks", """
            -aaaa----
            -a--a....
            -a--..--.
            bbb-..--.
            bbb-.....
            b-b-.....
            ---......
            w.w.w.w.w
            .w.w.w.w.
            """, page => page.Belts(Ring(0, 0, 1, 8)), "a=~crate1 b=~cookie1 w=nut2 through"),

        Picture("A gold medal on its ribbon", """
            rr-----rr
            rr-----rr
            -rr---rr-
            -rr---rr-
            --rr-rr--
            --eeeee--
            -33ggg13-
            -3ggrgg3-
            -1ggrgg1-
            -3ggrgg3-
            -31ggg33-
            --33133--
            """, "g=coin r=~red1 e=entry" + Gold),
    ];
}
