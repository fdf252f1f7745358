using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels221To240 =>
    [
        Picture("A petrol pump counts the litres", """
            rrrrrr--n
            eeeeee-nn
            .mmm..-n-
            .mmm..-n-
            ......-n-
            ......-n-
            ......-n-
            ......nn-
            ......---
            cccccc---
            """, "m=~machine c=crate2 r=red1 n=~nut1 e=entry 4"),

        Picture("Two horns play a song", """
            ..ccccccc
            ..ccccccc
            ..c.....c
            ..c.....c
            ccc...ccc
            ccc...ccc
            .........
            0.......0
            """, page => page.Phonograph(Right, 0, 0, 2).Phonograph(Left, 0, 8, 2), "c=crate1 4"),

        Picture("A bag of chips", """
            -c-c-c-.-
            -c-c-c-c-
            .c.c.c.c.
            .c.c.c.c.
            .........
            r.......r
            rr.....rr
            rrr...rrr
            -rrrrrrr-
            -rrrrrrr-
            --rrrrr--
            """, "c=cookie1 r=red1 4 through"),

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

        Picture("A carrot fresh from the ground", """
            -g--g--g-
            -gg-g-gg-
            --ggggg--
            -eeeeeee-
            -cccc...-
            -....ccc-
            -cccc...-
            --..ccc--
            --cc...--
            ---.cc---
            ---cc.---
            ----.----
            """, "c=clay g=ivy1 e=entry 4"),

        Picture("Two notes of a song", """
            --.......
            --.......
            --ccccccc
            --..---..
            --..---..
            --..---..
            -...-....
            nnnn-nnnn
            nnnn-nnnn
            -nn---nn-
            """, "n=nut1 c=cookie1 4 through"),

        Picture("A submarine with its periscope", """
            ----..---
            ----.----
            ---...---
            ---...---
            -.......-
            .........
            .nn.nn.nn
            .nn.nn.nn
            .........
            -ccccccc-
            """, "n=honey c=nut2 4"),

        Level("A picture of the bear, in nine boxes", level => level
            .Page("""
                - . . . . . . . -
                . . . . J . . . .
                . . . 1 2 1 . . .
                . J . . 1 . . J .
                . . A A A A A . .
                . . A 0 0 0 A . .
                . . A 0 0 0 A . .
                . . A 0 0 0 A . .
                . . A A A A A . .
                """, page => page.Legend('J', JigsawBox).Spawn([.. FiveColours.Select(colour => new SpawnEntry(colour, 10)), new(JigsawBox, 4, AtLeast: 3, AtMost: 5, AsNeeded: true)])
                .Jigsaw(3, 3)
                .TeachSwap(Lessons.Jigsaw, (5, 4), (6, 4), (6, 3), (6, 5), (5, 1), (7, 4), (5, 7)))
            .Target(Jigsaw, 1)
            .Target(ObstacleFive, 16)),

        Picture("A lion with its mane", """
            --ccccc--
            -cc...cc-
            cc.....cc
            c..-.-..c
            c.......c
            c...n...c
            cc.nnn.cc
            -cc...cc-
            --ccccc--
            """, "c=clay n=~nut2 through 4"),

        Picture("Two fruit machines send rockets to the coconut island", """
            ......-gg
            .mmm..-gg
            .mmm..-gg
            ......-gg
            ......-gg
            .mmm..-gg
            .mmm..-gg
            ......-gg
            """, "m=~machine g=nut1 4"),

        Picture("A string of pearls", """
            .p.....p.
            p.......p
            p.......p
            .p.....p.
            ..p...p..
            ...ppp...
            ...ggg...
            ...ggg...
            ....g....
            .........
            """, "p=pearl g=gem1 4"),

        Picture("An eye with long lashes", """
            -.--.--.-
            -.......-
            ...iii...
            ..iinii..
            ..innni..
            ..iinii..
            -..iii..-
            ---...---
            """, "i=ice1 n=nut1 4 through"),

        Picture("The music holds four bombs asleep", """
            ---...---
            --.....--
            -.......-
            ...gggggg
            ...gggggg
            0b.b.b.b.
            ...gggggg
            ...gggggg
            .........
            gggg.gggg
            """, page => page.Phonograph(Right, 4, 0, 8), "b=bomb g=gem2 4"),

        Picture("A flamingo on one leg", """
            --...----
            -..-.----
            nn--..---
            n---..---
            --...----
            -........
            -.ppppppp
            -.ppppppp
            -.......-
            --.....--
            ----.----
            ---..----
            """, "p=gem1 n=nut1 4 through"),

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
            """, "m=acorn h=red1 through 4"),

        Picture("Three taps fill the ducks' bath", """
            .........
            .........
            .........
            ---------
            -p--p--p-
            ppppppppp
            ggggggggg
            -egegege-
            """, page => page.Lift(5, 3, 1, 1).Lift(5, 3, 4, 1).Lift(5, 3, 7, 1), "p=dry g=dry+glaze e=egg 4"),

        Picture("A pair of cherries", """
            -----gg--
            ----gggg-
            ----ggg--
            ---k-k---
            --k---k--
            -eee-eee-
            .........
            rrrr.rrrr
            rrrr-rrrr
            -rr---rr-
            """, "g=ivy1 k=~crate1 r=gem1 e=entry 4"),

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
            --.....--
            -.......-
            ..-...-..
            .---.---.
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
