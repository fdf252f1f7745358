using static EliminateModule.EliminateDirection;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels341To360 =>
    [
        Picture("A present in flowered paper, tied with string", """
            .........
            .........
            .........
            .rr...rr.
            .r.rrr.r.
            ppppthhhh
            ppppthhhh
            ttttttttt
            iiiitjjjj
            iiiitjjjj
            """, "r=red1 p=wafer+entry h=wafer+entry i=wafer j=wafer t=~rope1 1345"),

        Picture("A trunk full of memories in the jewel box", """
            ........
            ........
            gppppppg
            gp....pg
            gp.tt.pg
            gp.tt.pg
            gs....sg
            gggggggg
            """, "g=~red1 p=pearl s=shell t=trunk 1245"),

        Picture("A stamp with the bear's head", """
            .-.-.-.-.
            .........
            -.......-
            .b.000.b.
            -..000..-
            .b.000.b.
            -.......-
            .ggggggg.
            -ggggggg-
            .-.-.-.-.
            """, page => page.Jigsaw(6, 3), "g=gem1 b=~box rain=box:25:6 +Jigsaw:1 through 4"),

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
            """, Pandas([7], [5, 6, 7]), "k=~clay c=crate1 e=entry through 1235 +DoughNut1:2"),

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
            """, "w=cookie1 l=lemonade flow=^ 4"),

        Picture("The watering can is tipped over the tulips", """
            w----nnn-
            ww--n---n
            -ww-ccccn
            d-wwccccn
            ---wccccn
            d---cccc-
            eeeeeeeee
            .........
            .f.f.f.f.
            .........
            .........
            """, "w=~blue1 n=~nut1 c=gem1+entry f=flower d=~drop+entry e=entry 4"),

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
            """, "p=piggy n=~clay k=~wafer +PiggyBank:16 through 12345"),

        Picture("A puppy in sheep's clothing", """
            ---ppppp-
            -nneeeepp
            n-nn....p
            nnnn....p
            -nn.....p
            --p.....p
            --pp.k.pp
            --ppppppp
            --n-n-n-n
            --n-n-n-n
            """, "n=~mud p=popcorn k=~kennel1 e=entry +Popcorn:60 2345 through"),

        Picture("A storm in a teacup, and a ship in distress", """
            --w------
            --ww-----
            --www----
            .ccccc.--
            ..ccc....
            .......-.
            .......-.
            .........
            -.....---
            kkkkkkkkk
            -kkkkkkk-
            """, page => page.Wind(15, Blowing(11, ">>>>>>>>>")), "w=~cookie1+entry c=crate2+entry k=clay 1345 through"),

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
            """), "l=lamps r=red2 y=yellow2 g=green2 b=blue2 c=~gem1 w=~cookie1 4"),

        Picture("Ketchup and a fried egg with a yolk of chicks", """
            .........
            .v.....v.
            .........
            .........
            ---wwww--
            -wwwwwww-
            wwwyyywww
            wwygggyww
            -wyyyyyww
            -wwyyywww
            -wwwwwww-
            --wwww---
            """, "w=~cookie1 y=yellow1 g=egg v=~bottle 1345 through"),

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
            """, "s=~soap m=mud p=piggy c=~crate1 +PiggyBank:20 1245"),

        Picture("The train winds up the hill past the tulips", """
            --.....--
            -.......-
            -..000..-
            ...0f.f..
            ...0000..
            .f..f.0f.
            ..00000..
            .f..f..f.
            ccccccccc
            """, page => page.Rails((2, 2), (2, 6), (4, 6), (4, 3), (6, 3), (6, 5)), "f=flower c=~crate1 2345"),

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
            """, "u=~gunup c=crate1 w=~cookie1 n=~nut1 e=entry 1235"),

        Picture("Rapunzel lets down her hair, and three bears climb down the tower", """
            ----c----
            ---ccc---
            --ccccc--
            -gdededg-
            --jjyjj--
            .-jjyjj-.
            ..jjyjj..
            ..jjyjj..
            ....y....
            .........
            .........
            .........
            """, page => page.Wall(Right, 6, 3, 2).Wall(Right, 6, 4, 2), "c=~clay g=~gargoyle e=entry j=ivy1 y=yellow1 d=doughnut doughnuts=3:>0,1,2,3,4,5,6,7,8 1245"),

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
            """, "p=wafer n=cookie2 e=entry 1345 below=2/10"),

        Picture("Visitors from space come to tea", """
            --.ss.--
            --.ss.--
            -......-
            gggggggg
            -gggggg-
            --eeee--
            --....--
            ........
            uu.hh.vv
            uu.hh.vv
            ........
            ww----ww
            """, "s=~saucer g=gem2 u=cups v=cups h=honey w=~crate1 e=entry 1245 through"),

        Picture("Let the whole planet grow green", """
            --.....--
            -.gg....-
            .gggg..g.
            .ggg..ggg
            ..gg..ggg
            ..g....g.
            -..g....-
            --.....--
            """, "g=lawn 1345"),

        Picture("In the doll is a doll, and in that one a pearl", """
            --rrrrr--
            -rreeerr-
            -..-.-..-
            -.......-
            -rr...rr-
            --.....--
            -gg...gg-
            gg.....gg
            gg.kkk.gg
            -gg...gg-
            --ggggg--
            =
            -yyyyy-
            yyeeeyy
            y.-.-.y
            .......
            -yy.yy-
            gg...gg
            g.....g
            g.....g
            -ggggg-
            =
            .......
            .......
            ..ggg..
            ..gog..
            ..ggg..
            .......
            .......
            """, "g=gem1+entry y=yellow1+entry r=red1+entry o=pearl k=~chain e=entry 4 through rain=1:4:999 rain=4:4:999"),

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
