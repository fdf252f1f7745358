using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels341To360 =>
    [
        Picture("A plug with two prongs", """
            --w---w--
            --w---w--
            .........
            .........
            .........
            .........
            -.......-
            --nn.nn--
            ---.n.---
            ---.n.---
            """, "w=cookie1 n=nut1 4 below=2/7,6/7,2/8,6/8"),

        Picture("A blue eye sheds a tear", """
            -nnnnnnn-
            nn-----nn
            --wwwww--
            -w.b33.w-
            w.33nb3.w
            -w.3b3.w-
            --wwwww--
            ---------
            ----b----
            ---533---
            --33533--
            ---535---
            """, page => page.SpawnBelowRoof(9, [2, 3, 4, 5, 6], FourColours).SpawnBelowRoof(8, [2, 3, 4, 5, 6], FourColours).SpawnBelowRoof(7, [1, 7], FourColours).SpawnBelowRoof(3, [4], FourColours).SpawnBelowRoof(2, [3, 4, 5], FourColours).SpawnBelowRoof(1, [2, 6], FourColours), "b=~blue1 w=~cookie1 n=cookie2 colours=3514 +Match3:50 rain=drop:2:10"),

        Picture("A target with a bomb in its bull's-eye", """
            --rrrrr--
            -rwwwwwr-
            rw41411wr
            rw14144wr
            rw44o41wr
            rw11411wr
            rw41414wr
            -rwwwwwr-
            --rrrrr--
            """, page => page.SpawnBelowRoof(6, [3, 4, 5], FiveColours).SpawnBelowRoof(5, [2, 6], FiveColours), "w=cookie1+entry o=bomb r=~red1 +Match4:40"),

        Picture("Two pandas come down the chimney", """
            ----k----
            ---kkk-.-
            --kkkkk.-
            -k.kkk.--
            kkkkkkk.k
            -ee.....-
            -.--....-
            -....ccc-
            -....ccc-
            -....ccc-
            """, Pandas([7], [5, 6, 7]), "k=~clay c=crate1 e=entry through 4 +DoughNut1:2"),

        Picture("A ship full of lemonade", """
            ---lll---
            ww-lll---
            ww-llllll
            ww-llllll
            .........
            .........
            .........
            -.......-
            --.....--
            """, "w=~cookie1 l=lemonade flow=^ 4"),

        Picture("The watering can is tipped over the tulips", """
            ww...nnn-
            www..nn-n
            -wwcccc-n
            --wcccc-n
            ---ccccnn
            ---cccc--
            eeeeeeeee
            .........
            .f.f.f.f.
            .........
            .f.f.f.f.
            """, "w=~cookie1 n=~nut1 c=crate1+entry f=flower e=entry 4"),

        Picture("A piggy bank on four feet", """
            -----.---
            .-......-
            -.....-.-
            -.......k
            -..pp...k
            -..pp...-
            -.......-
            -nn--nn--
            -nn--nn--
            """, "p=piggy n=nut1 k=~wafer +PiggyBank:16 through 4"),

        Picture("A sheep with popcorn wool", """
            ---ppppp-
            -nneeeepp
            n-nn....p
            nnnn....p
            -nn.....p
            --p.....p
            --pp...pp
            --ppppppp
            --n-n-n-n
            --n-n-n-n
            """, "n=~nut1 p=popcorn e=entry +Popcorn:60 4 through"),

        Picture("The roller coaster", """
            .........
            ..000....
            ..0c0....
            .00c0.000
            .0cc0.0c0
            00cc000c0
            cc.ccc.c0
            c...c...0
            .........
            """, page => page.Rails((3, 0), (3, 1), (5, 1), (5, 2), (7, 2), (7, 4), (3, 4), (3, 6), (5, 6), (5, 8), (1, 8)), "c=crate1 4"),

        Picture("The big wheel turns with eight cabins", """
            --..r..--
            -b..w..y-
            ....w....
            ...lll...
            gwwlllwwg
            ...lll...
            ....w....
            -y..w..b-
            --..r..--
            --c---c--
            -cc---cc-
            cc-----cc
            """, page => page.Belts("""
            ..>>>>v..
            .>^...>v.
            >^.....>v
            ^.......v
            ^.......v
            ^.......v
            ^<.....v<
            .^<...v<.
            ..^<<<<..
            .........
            .........
            .........
            """), "l=lamps r=red2 y=yellow2 g=green2 b=blue2 c=~crate1 w=~cookie1 4"),

        Picture("A fried egg", """
            .........
            .........
            .........
            .........
            ---wwww--
            -wwwwwww-
            wwwyyywww
            wwyyyyyww
            -wyyyyyww
            -wwyyywww
            -wwwwwww-
            --wwww---
            """, "w=cookie1 y=yellow1 4 through"),

        Picture("Five pigs wallow in the mud behind their fence", """
            -.......-
            .........
            ...mmm...
            .mmmmmmm.
            .mpmpmpm.
            .mmpmpmm.
            ...mmm...
            s.......s
            c.c.c.c.c
            ccccccccc
            c-c-c-c-c
            """, "s=~soap m=mud p=piggy c=~crate1 +PiggyBank:20 4"),

        Picture("The train climbs to the mountain's golden top", """
            ----y----
            ---w0w---
            --ww0ww--
            -www0www-
            -...0...-
            -...0...-
            ....0....
            ....0....
            .........
            .........
            """, page => page.Rails((2, 4), (8, 4)), "y=yellow2 w=cookie1 flow=^ 4"),

        Picture("A pirate ship with three guns", """
            ----n----
            -wwwnwww-
            -wwwnwww-
            -wwwnwww-
            ----n----
            .eeeeeee.
            .........
            .........
            .........
            ccucucucc
            -ccccccc-
            --ccccc--
            """, "u=~gunup c=crate1 w=~cookie1 n=~nut1 e=entry 4"),

        Picture("A Viking in his horned helmet", """
            w--ccc--w
            wwcccccww
            -wcycycw-
            -1441441-
            -4144144-
            -44-4-14-
            -1441441-
            -nnn4nnn-
            -nn141nn-
            -nnnnnnn-
            --nnnnn--
            ---nnn---
            """, page => page.SpawnBelowRoof(8, [1, 2, 3, 4, 5, 6, 7], FourColours), "w=~cookie1 n=nut1 c=crate2+entry y=~yellow1+entry through 4"),

        Picture("Pop goes the bubble gum", """
            -nnnnn---
            nnnnnnn--
            nneeeee--
            n...-..--
            n.......-
            n......--
            n....ppp-
            n...ppppp
            n...ppppp
            ....ppppp
            .....ppp-
            --...----
            """, "p=wafer n=cookie2 e=entry 4 below=2/10"),

        Picture("A striped tub runs over with popcorn", """
            ---p-p---
            -ppppppp-
            ppppppppp
            rwrwrwrwr
            rw1w1w1wr
            -w1w1w1w-
            -w.....w-
            -w.....w-
            -w.....w-
            --.....--
            """, "r=~red1 w=~cookie1 p=popcorn flow=^ 4 +Popcorn:36"),

        Picture("A globe on its stand", """
            --.....--
            -.gg....-
            .gggg..g.
            .ggg..ggg
            ..gg..ggg
            ..g....g.
            -..g....-
            --.....--
            ----c----
            --ccccc--
            """, "g=green1 c=~crate1 through 4"),

        Picture("A teddy with a jelly bear in its tummy", """
            -cc---cc-
            -ccccccc-
            -ceeeeec-
            -c.-.-.c-
            -c.www.c-
            --.wnw.--
            cc.abb.cc
            cc.bbb.cc
            --.bbb.--
            --.bbb.--
            cc.bbb.cc
            cc.bbb.cc
            """, "c=~cookie2 w=~cookie1 a=carpet2+bear3x6 b=carpet2 n=~nut1 e=entry 4 through"),

        Picture("Golden sand runs through the hourglass", """
            ggggggggg
            -ggggggg-
            --ggggg--
            ---ggg---
            ----.----
            ---...---
            --.....--
            -.......-
            .........
            .........
            """, "g=coin" + Gold),
    ];
}
