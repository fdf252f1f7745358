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
            322q22322
            2322q2232
            g2322q22g
            gg2322qgg
            2ggggggg2
            -2q22322-
            --2q223--
            """, page => page.SpawnBelowRoof(7, [1, 2, 3, 5, 6, 7], FourColours), "w=~cookie1 n=~cookie2 q=~green1 g=gem1 4 +Match2:100"),

        Picture("Two jelly bears sleep under the parasol", """
            ---wrw---
            -wrwrwrw-
            rwrwrwrwr
            ----n----
            ----n----
            eeeeneeee
            ....n....
            jkkknjkkk
            kkkknkkkk
            .........
            """, "r=~red1 w=~cookie1 n=~nut1 j=carpet2+bear4x2 k=carpet2 e=entry 4 through"),

        Picture("A cook in his tall white hat", """
            -ppp-ppp-
            ppppppppp
            ppppppppp
            -ppppppp-
            --ppppp--
            -4141414-
            -44-4-44-
            -1441441-
            -4nn4nn4-
            -4144144-
            --41141--
            """, "p=popcorn n=nut1 +Popcorn:36 flow=^ 4"),

        Picture("A bone, and a kennel at either side", """
            -...-...-
            .........
            ...c.c...
            --.ccc.--
            --.ccc.--
            --kc.ck--
            --.ccc.--
            --.ccc.--
            ...c.c...
            .........
            -...-...-
            """, "c=cookie1 k=kennel1 through 4 below=2/4,6/4,4/2"),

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
            -v55355v-
            -5ww5ww5-
            -5nw5nw5-
            -355v553-
            55355v553
            050305050
            0v05050v0
            0-0-0-0-0
            0-0-0-0-0
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 3, 0).CandyStripe(CandyStripeSoftDown, 3, 3, 2).CandyStripe(CandyStripeHardDown, 3, 3, 4).CandyStripe(CandyStripeSoftDown, 3, 3, 6).CandyStripe(CandyStripeHardDown, 3, 3, 8), "w=~cookie1 n=~cookie2 v=~purple1 +Match5:60 through"),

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
            """, "w=~cookie1 r=~red1 g=egg c=crate1 n=~nut1 e=entry 4"),

        Picture("A gentleman in a bowler hat", """
            --nnnnn--
            --nnnnn--
            --nnnnn--
            nnnnnnnnn
            -.......-
            -.-...-.-
            .........
            ..nn.nn..
            .nnnnnnn.
            nn.....nn
            -.......-
            --.....--
            """, "n=nut1 flow=^ 4"),

        Picture("The ambulance has its blue light on", """
            -b-b-----
            wwwwwww--
            wwwrwww..
            wwrrrww-.
            wwwrwww..
            eeeeeeeee
            .........
            .........
            -nn---nn-
            -nn---nn-
            """, "w=cookie1+entry r=~red1+entry b=~blue1 n=~nut1 e=entry 4"),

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
            """, "h=wafer p=popcorn r=~red2 w=cookie1 e=entry +Popcorn:24 4"),

        Picture("A dress for the ball", """
            --..-..--
            .........
            .........
            --.....--
            ---ppp---
            --.....--
            --.....--
            -ggggggg-
            -.......-
            hhhhhhhhh
            .........
            """, "p=wafer g=gem1 h=gem2 4"),

        Picture("The unicorn has a golden horn", """
            -----y---
            -----y---
            ---.-y---
            --p....--
            -pp.-....
            -pp......
            pp.......
            pp...--..
            pp...----
            pp....---
            pp.....--
            p......--
            """, "p=wafer y=~yellow1 +Match1:45 +Match4:45 4"),

        Picture("The lighthouse is shining", """
            ---ppp---
            --4lll4--
            --4lll1--
            --1lll4--
            -4414144-
            --qqqqq--
            --41411--
            -1211211-
            -rrrrrrr-
            323232332
            33ii33ii3
            iiiiiiiii
            """, page => page.SpawnBelowRoof(5, [2, 3, 4, 5, 6], FourColours).SpawnBelowRoof(2, [1, 2, 3, 4, 5, 6, 7], FourColours), "p=wafer q=wafer r=wafer l=lamps i=~ice1 4 below=3/10"),

        Picture("Three rockets, and the stars they will burst into", """
            ----y----
            ---yyy---
            -r..y..b-
            rrr...bbb
            .r.....b.
            ....0....
            .0..0..0.
            .0.....0.
            .........
            .........
            .........
            """, page => page.Rocket(CollectRocketRedUp, 8, 4, 1).Rocket(CollectRocketYellowUp, 8, 5, 4).Rocket(CollectRocketBlueUp, 8, 4, 7), "r=red2 y=yellow2 b=blue2 4 below=4/9,3/8"),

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
            .........
            ccccccccc
            """, "v=~bottle r=red2 y=yellow2 c=crate2 e=entry 4"),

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
            """, "u=~saucer i=ice1 p=piggy +PiggyBank:24 4"),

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
            """, "p=popcorn n=~nut1 e=entry +Popcorn:48 4 below=8/8,3/9,3/10"),

        Picture("The pirate flag flies in the wind", """
            y--------
            c........
            c........
            c.wwwwww.
            c.w-ww-w.
            c.wwwwww.
            c..wwww..
            c..w--w..
            c........
            c........
            c--------
            c--------
            """, "c=~crate1 y=~yellow1 w=cookie1 4"),

        Picture("Three penguins on the winners' podium", """
            ........
            ...pp...
            .pppp...
            .ppccpp.
            .ccccpp.
            .cccccc.
            ........
            ........
            ........
            ........
            """, "p=penguin c=crate1 4"),
    ];
}
