using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels381To400 =>
    [
        Picture("A frog with a broad mouth", """
            -www-www-
            -wnw-wnw-
            -2q22322-
            322q23322
            2322q2232
            g2322q22g
            gg2322qgg
            2ggggggg2
            -2q32322-
            --2q223--
            """, page => page.SpawnBelowRoof(7, [1, 2, 3, 5, 6, 7]), "w=~cookie1 n=~cookie2 q=~green1 g=~gem1 4 +Match2:100"),

        Picture("Two jelly bears and a lemonade under the parasol", """
            ---wrw---
            -wrwrwrw-
            rwrwrwrwr
            ----n----
            ----n----
            eeeeneeee
            ....n....
            jkkknjkkk
            kkkknkkkk
            ...lll...
            ...lll...
            .........
            """, "r=~red1 w=~cookie1 n=~nut1 j=carpet2+bear4x2 k=carpet2 l=lemonade e=entry 1245 through"),

        Picture("A cook in his tall white hat", """
            -ppp-ppp-
            ppppppppp
            ppppppppp
            -ppppppp-
            --ppppp--
            -4141414-
            -44-4-44-
            -1141441-
            -4nn4nn4-
            -4144141-
            --41141--
            """, "p=popcorn n=~nut1 +Popcorn:36 flow=^ 1345"),

        Picture("The penguin fishes all day, and catches a tin", """
            ...pp...
            ...pp...
            k.......
            ........
            iiiiriii
            bqbaabqb
            bfbaabfb
            """, "p=~penguin k=~pail i=ice1 r=~rope1 b=~bowl1 f=~fish1 q=pearl a=talltin 345"),

        Picture("The sword in the stone", """
            ---yyy---
            ----y----
            -yyyyyyy-
            ---eee---
            ---iii---
            ---iii---
            ---iii---
            --.....--
            n.......n
            nn.....nn
            nn.....nn
            nnnnnnnnn
            """, "y=~yellow1 i=ice1 n=gem2 e=entry 4 through"),

        Picture("An octopus with arms of sugar", """
            --5355v--
            -vd535dv-
            -5ww5ww3-
            -5nw5nw5-
            -335v553-
            55d55v5d3
            050305050
            0v05050v0
            0-0-0-0-0
            0-0-0-0-0
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 3, 0).CandyStripe(CandyStripeSoftDown, 3, 3, 2).CandyStripe(CandyStripeHardDown, 3, 3, 4).CandyStripe(CandyStripeSoftDown, 3, 3, 6).CandyStripe(CandyStripeHardDown, 3, 3, 8), "w=~cookie1 n=~cookie2 v=~purple1 +Match5:50 through d=~drop"),

        Picture("The Easter bunny brings a basket full of eggs", """
            --ww-ww--
            --ww-ww--
            --ww-ww--
            -wwwwwww-
            -w-www-w-
            -wwwrwww-
            eeeeeeeee
            .........
            .........
            gg.ggg.gg
            ccccccccc
            -nnnnnnn-
            """, "w=~cookie1 r=~red1 g=egg c=crate1 n=~nut1 e=entry 1245"),

        Picture("Odd socks on the washing line", """
            ttttttttt
            rr---bb--
            rr---bb--
            rr---bb--
            wrrw-wbbw
            wrrw-wbbw
            eeeeeeeee
            .........
            .........
            .f..f..f.
            .........
            """, page => page.Wind(15, Blowing(11, ">>>>>>>>>")), "t=~rope1 r=red1+entry b=blue1+entry w=~cookie1+entry f=flower e=entry 1345 through"),

        Picture("The biscuit factory never stops", """
            -c-----c-
            -c-----c-
            rrrrrrrrr
            eeeeeeeee
            .oo...oo.
            .oo.b.oo.
            .........
            w.b.w.b.w
            .........
            w.w.b.w.w
            """, page => page.Belts(Ring(0, 0, 2, 8)), "c=~red1 r=~red1 o=oven b=cookiebox w=cookie2 e=entry 1235"),

        Picture("A bell made of gold", """
            ----g----
            ---ggg---
            -ggg.ggg-
            -g.....g-
            -g.....g-
            -g.....g-
            -g.....g-
            -g.....g-
            ggggggggg
            ---ggg---
            """, "g=coin" + Gold),

        Picture("The clown has popcorn hair", """
            ----h----
            ---hhh---
            --hhhhh--
            ppeeeeepp
            pp-...-pp
            p.......p
            ....r....
            .w.....w.
            .wwwwwww.
            -.......-
            --.....--
            """, "h=wafer p=popcorn r=~red2 w=cookie1 e=entry +Popcorn:24 1345"),

        Picture("The snail has pearls in its shell", """
            -ggg-----
            gpppg-w-w
            gphpg-w-w
            gpppgwwww
            -ggggwww-
            wwwwwwww-
            .........
            .........
            .........
            .........
            """, "g=gem1 p=pearl h=shell w=~wafer flow=^ 2345"),

        Picture("The unicorn's mane has all colours", """
            -----h---
            -----h---
            ---.-h---
            --r....--
            -rr.-....
            -yy......
            yy.......
            gg...--..
            gg...----
            bb....---
            bb.....--
            b......--
            """, "r=red1 y=yellow1 g=green1 b=blue1 h=shell+entry 4 below=5/8"),

        Picture("The lighthouse is shining", """
            ---ppp---
            --4lll4--
            --4lll1--
            --1lll4--
            -4414144-
            --qqqqq--
            --41441--
            -1211211-
            -rrrrrrr-
            323232332
            33ii33ii3
            iiiiiiiii
            """, page => page.SpawnBelowRoof(5, [2, 3, 4, 5, 6]).SpawnBelowRoof(2, [1, 2, 3, 4, 5, 6, 7]), "p=wafer q=wafer r=wafer l=lamps i=ice1 4 below=3/10"),

        Picture("Three rockets, two cannons, and the stars they will burst into", """
            ----y----
            ---yyy---
            -rr.y.bb-
            rrr...bbb
            .r.....b.
            ....0....
            .0..0..0.
            .0.....0.
            .........
            u.......u
            .........
            """, page => page.Rocket(CollectRocketRedUp, 8, 4, 1).Rocket(CollectRocketYellowUp, 8, 5, 4).Rocket(CollectRocketBlueUp, 8, 4, 7), "r=red2 y=yellow2 b=blue2 u=~gunup 1345 below=4/9,3/8"),

        Picture("Magic bottles in the witch's hat", """
            -----..--
            ----...--
            ---...---
            ---.v.---
            --.....--
            --.v.v.--
            -.......-
            -rrryrrr-
            .eeeeeee.
            c.......c
            ccccccccc
            """, "v=~bottle r=~red2 y=~yellow2 c=crate2 e=entry 1245"),

        Picture("A saucer steals four pigs", """
            ---uu---
            ---uu---
            --i..i--
            --i..i--
            -i....i-
            -i....i-
            i......i
            .pp..pp.
            ........
            """, "u=~saucer i=ice1 p=piggy +PiggyBank:24 1235"),

        Picture("A poodle fresh from the hairdresser", """
            --ppp----
            -ppppp---
            -ppppp-pp
            -eeepp-pp
            ..-.pp--e
            n.e.pp--.
            --..ee...
            --.......
            --.......
            --..--..-
            --pp--pp-
            --pp--pp-
            """, "p=popcorn n=~nut1 e=entry +Popcorn:48 2345 below=8/8,3/9,3/10"),

        Picture("The pirate flag is up", """
            y--------
            cmwwwwwmm
            cwwwwwwwm
            cwmmwmmwm
            cwwwmwwwm
            cmwwwwwmm
            cmwmwmwmm
            ceeeeeeee
            c........
            c........
            c........
            c........
            """, "c=~crate1 y=~yellow1 m=~mud+entry w=cookie1+ice1+entry e=entry 1345"),

        Level("Four hundred! Fireworks, and then a cake for everybody", level => level
            .Page("""
                R - R Y Y Y B B B
                R - R Y - Y B - B
                R R R Y - Y B - B
                . . R Y - Y B - B
                . . R Y Y Y B B B
                . . . . . . . . .
                . . . . . . . . .
                . . 0 . . 0 . . 0
                . . 0 . . 0 . . 0
                . . . . . . . . .
                """, page => Paint(page).Random(FourColours).Spawn(FourColours).Target(ObstacleColor, 33)
                .Rocket(CollectRocketRedUp, 6, 2, 2).Rocket(CollectRocketYellowUp, 8, 2, 5).Rocket(CollectRocketBlueUp, 8, 2, 8)
                .SpawnBelowRoof(9, [0, 2, 3, 4, 5, 6, 7, 8]).SpawnBelowRoof(8, [0, 2, 3, 5, 6, 8]).SpawnBelowRoof(7, [0, 1, 2, 3, 5, 6, 8])
                .SpawnBelowRoof(6, [0, 1, 2, 3, 5, 6, 8]).SpawnBelowRoof(5, [2, 3, 4, 5, 6, 7, 8]).SpawnBelowRoof(4, [2, 3, 4, 5, 6, 7, 8]))
            .Page("""
                - - v - b - v - -
                - - 0 0 0 0 0 - -
                - - . . . . . - -
                - - . . . . . - -
                - g g g g g g g -
                - . . . . . . . -
                - . . . . . . . -
                G G G G G G G G G
                . . . . . . . . .
                . . . . . . . . .
                """, page => page.Legend('g', GemStone1).Legend('G', Cookie1).Random(FourColours).Spawn(FourColours).Target(GemStone1, 7).Target(WaferBiscuits, 5)
                .Shape(WaferBiscuits, "---------\n--xxxxx--\n---------\n---------\n---------\n---------\n---------\n---------\n---------\n---------")
                .SpawnBelowRoof(7, [2, 3, 4, 5, 6]).SpawnBelowRoof(4, [1, 2, 3, 4, 5, 6, 7]).SpawnBelowRoof(1, [0, 1, 2, 3, 4, 5, 6, 7, 8]))
            .Target(ObstacleColor, 33)
            .Target(GemStone1, 7)
            .Target(WaferBiscuits, 5)),
    ];
}
