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
            .........
            .........
            .........
            --rrrrr--
            -rrrrrrr-
            rrrrrrrrr
            rrrrrrrrr
            rwwwwwwwr
            rrrrrrrrr
            rrrrrrrrr
            -rrrrrrr-
            --rrrrr--
            """, "r=~red1 w=cookie1 4 +Match1:25"),

        Picture("A chessboard", """
            ........
            ........
            ........
            wbwbwbwb
            bwbwbwbw
            wbwbwbwb
            bwbwbwbw
            wbwbwbwb
            bwbwbwbw
            wbwbwbwb
            bwbwbwbw
            """, "w=cookie1 b=nut1 4"),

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
            geeegwgwg
            .....eeee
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
            """, "n=~nut1 g=green1 w=~cookie1 a=wafer b=wafer d=~gem2 c=~acorn e=entry 4"),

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

        Picture("A white shirt with a red tie", """
            --ww-ww--
            -wwwrwww-
            wwwwrwwww
            wwwrrrwww
            --wrrrw--
            --wrrrw--
            --wrrrw--
            --wwrww--
            .........
            .........
            .........
            .........
            """, "w=cookie1 r=~red1 4 flow=^ through +Match1:30"),

        Picture("The bandit hides his face behind a kerchief", """
            --ccccc--
            --ccccc--
            ccccccccc
            -kkkkkkk-
            -kk-k-kk-
            -rrrrrrr-
            -rrrrrrr-
            --rrrrr--
            ---rrr---
            .........
            .........
            .........
            """, "c=~cookie2 k=~clay r=red1 4 flow=^ through"),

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

        Picture("A paintbrush full of red paint", """
            ---ccc---
            ---c-c---
            ---ccc---
            --ccccc--
            -sssssss-
            -wwwwwww-
            -wwwwwww-
            -rrrrrrr-
            -r-rr-rr-
            .........
            .d.....d.
            .........
            """, "c=~crate1 s=~crate2 w=cookie1 r=red1 d=~dyebag 4 flow=^ through"),

        Picture("A spinning top", """
            ----n----
            ----n----
            ----n----
            -.......-
            ddddddddd
            .........
            ggggggggg
            -.......-
            --.....--
            ---...---
            ----.----
            ----n----
            """, "d=dyebag g=gem2 n=~nut1 through 4"),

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

        Picture("A dumbbell", """
            -jj---jj-
            -jj---jj-
            cjjcccjjc
            cjjcccjjc
            -jj---jj-
            -jj---jj-
            .........
            .........
            .........
            .........
            """, "j=jugs c=~crate1 4 flow=^ through"),

        Picture("A hammer", """
            -hhhhhh--
            hhhhhhhh-
            hhhhhhhhh
            -hhhhh-hh
            ---cc---h
            ---cc----
            ---cc----
            ---cc----
            ---cc----
            .........
            .........
            .........
            """, "h=~cookie2 c=crate1 4 flow=^ through +Match2:50"),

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
            ---n---rr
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
            """, "w=cookie1 r=~red1 c=crate1 n=~nut1 b=~barrel1 e=entry through 4"),

        Picture("Popcorn in front of the big screen", """
            rrrrrrrrr
            rwwwnwwwr
            rwwwnnwwr
            rwwwnnnwr
            rwwwnnwwr
            rwwwnwwwr
            eeeeeeeee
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
