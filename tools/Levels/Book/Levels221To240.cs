using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels221To240 =>
    [
        Picture("A petrol pump counts the litres", """
            rrrrrr-k-
            eeeeee-kk
            .----.--n
            .----.--n
            ......--n
            ......--n
            ......--n
            ......n-n
            ......nnn
            cccccc---
            """, "c=crate2 r=red1 n=~nut1 k=~cookie1 e=entry 4 through"),

        Picture("A horn plays into the microphone", """
            --ccccc--
            --ccccc--
            n-ccccc-n
            n-eeeee-n
            n-.....-n
            n-.....-n
            n-.....-n
            n--0..--n
            nn-----nn
            -nnnnnnn-
            ----n----
            --nnnnn--
            """, page => page.Phonograph(Right, 4, 3, 1), "c=cookie1 n=~nut1 e=entry 4 through below=2/9,2/10"),

        Picture("A bag of chips", """
            -y---y---
            -y-4-y-4-
            -y-y-y-y-
            .y.y.y.y.
            .y.y.y.y.
            r.......r
            rr.....rr
            rrr...rrr
            rrrrrrrrr
            -.......-
            """, "y=yellow1 r=red1 4 through below=1/6,3/6,5/6,7/6,1/7,5/7,1/8,5/8"),

        Picture("An alchemist's flask", """
            --.....--
            ---.m.---
            ---...---
            ---...---
            --.....--
            -.......-
            -ggggggg-
            ggggggggg
            ggggggggg
            """, "m=~bottle g=gem1 4"),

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
            """, "a=moles g=~green1 c=clay e=entry 4"),

        Picture("Two notes of a song", """
            -----....
            --.......
            --.......
            --...--..
            --..---..
            --..---..
            -...--...
            nnnn-nnnn
            nnnn-nnnn
            -nn---nn-
            """, "n=nut1 4 through"),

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
            """, page => page.Jigsaw(6, 3), "n=~nut1 b=~box r=red1 g=green1 k=blue1 y=yellow1 e=entry 4 rain=box:9:6 +Jigsaw:1"),

        Picture("A lion with its mane", """
            --ccccc--
            -cc141cc-
            cc44141cc
            c41-4-41c
            c1414414c
            c41nnn41c
            cc41n14cc
            -cc414cc-
            --ccccc--
            """, "c=clay n=~nut2 4 through"),

        Picture("A whale blows its fountain", """
            -ww-ww---
            w--w--w--
            ---w-----
            -.....--.
            .......-.
            .-.......
            .........
            .........
            wwwwwwwww
            """, "w=ice1 through 4"),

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
            """, "p=pearl g=gem1 4"),

        Picture("A slice of pizza with salami", """
            -bbbbbbb-
            ccccccccc
            244244244
            4rr442442
            -rr42rr2-
            -4424rr4-
            --2rr24--
            --4rr44--
            ---244---
            ---442---
            ----2----
            """, page => page.SpawnBelowRoof(9, [1, 2, 3, 4, 5, 6, 7], FourColours).SpawnBelowRoof(8, [0, 1, 2, 3, 4, 5, 6, 7, 8], FourColours), "b=cookie2 c=cookie1 r=red1 4"),

        Picture("The cock crows at daybreak", """
            -----rr--
            --..rrrr-
            -b..wwww-
            gb..wkwyy
            gbg.ww...
            gbg.wwwyy
            gbgwwwwr-
            -bg....r-
            -.......-
            -.......-
            --.....--
            ---y-y---
            """, page => page.SpawnBelowRoof(4, [3, 4, 5, 6], FourColours).Phonograph(Right, 7, 6, 2), "r=~red1 g=~green1 b=~blue1 y=~yellow1 w=cookie1 k=cookie3 4 +Match4:30 below=5/10,6/10"),

        Picture("A flamingo to swim on", """
            --pppp---
            -ppppp---
            nn--pp---
            n---pp---
            ---pp--pp
            --ppppppp
            --ppppppp
            --ppppppp
            .........
            .........
            .........
            .........
            """, "p=gem1 n=~nut1 4 flow=^ through"),

        Picture("A sailing boat with two sails", """
            ----m----
            ---.m.---
            --..m..--
            -...m...-
            ....m....
            ---.m.---
            h.......h
            hh.....hh
            -hhhhhhh-
            """, "m=acorn h=red1 through 4 below=4/7"),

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
            """, "k=carpet1 b=bowl2+carpet1 f=fish2+carpet1 y=~yellow1 4 through"),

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
            """, "g=~2+ivy1 k=crate1 r=red1 e=entry 4"),

        Picture("A robot with a fruit machine in its tummy", """
            ----.----
            --.....--
            --.-.-.--
            --.....--
            ---...---
            .........
            .-.mmm.-.
            .-.mmm.-.
            a-.....-a
            --bbbbb--
            --..-..--
            -aa---aa-
            """, "m=machine a=crate1 b=crate2 4"),

        Picture("A pumpkin with a carved grin", """
            ---gg----
            -.......-
            ..-...-..
            .---.---.
            .........
            .........
            .........
            .-.-.-.-.
            .-------.
            ..-.-.-..
            -ccccccc-
            --ccccc--
            """, "g=~green1 c=clay 4 through"),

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
            """, "r=~red1 y=~yellow1 b=~blue1 e=entry c=coin p=~crate1" + Gold),
    ];
}
