using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels301To320 =>
    [
        Picture("An alarm clock with two bells", """
            rr.---.rr
            rrr...rrr
            -.......-
            ....-....
            ....-....
            ....---..
            .........
            -.......-
            -.......-
            -cc---cc-
            cc-----cc
            """, "r=red1 c=crate1 4 through"),

        Picture("Thumbs up", """
            ---..----
            ---...---
            ---...---
            --....---
            ssw......
            ssw.....-
            ssw......
            ssw.....-
            ssw......
            ssw....--
            """, "s=crate1 w=cookie1 4"),

        Picture("A picture on its easel", """
            ----.----
            -.......-
            -.......-
            -.......-
            -..000..-
            -b.000.b-
            -b.000.b-
            -.......-
            ccccccccc
            --.-.-.--
            -..-.-..-
            ..--.--..
            """, page => page.Jigsaw(7, 3), "b=~box c=crate1 rain=box:25:6 +Jigsaw:1 through 4 below=1/3,2/3,3/3,4/3"),

        Picture("A picnic basket with two crates of lemonade", """
            ---nnn---
            --n---n--
            -n-----n-
            -n-----n-
            nnnnnnnnn
            weeeeeeew
            c.......c
            w.......w
            clll.lllc
            wlll.lllw
            cwcwcwcwc
            -cwcwcwc-
            """, "l=lemonade n=~nut1 w=cookie1 c=crate1 e=entry 4 through"),

        Picture("A cactus in flower", """
            ----g----
            ---mmm---
            m--mmm--m
            m--mmm--m
            mmmmmmmmm
            ---mmm---
            ---mmm---
            ccccccccc
            -eeeeeee-
            -.......-
            -.......-
            --.....--
            """, "m=~moss g=~gem1 c=crate2 e=entry through 4"),

        Picture("The bath runs over", """
            -----yyyy
            -----3--y
            --------y
            c33.3eeec
            c.s33.s.c
            ciiiiiiic
            -ccccccc-
            -n-----n-
            ggggggggg
            3.33.33.3
            """, "s=~soap c=clay i=~ice1 g=glaze y=~yellow1 n=~nut1 e=entry 4 through"),

        Picture("A saucer over the cornfield", """
            --....--
            -......-
            -..aa..-
            ...aa...
            ...ii...
            ..iiii..
            .iiiiii.
            cccccccc
            cccccccc
            """, "a=~saucer i=ice1 c=yellow2 4"),

        Picture("A hamburger with fresh lettuce", """
            --nnnnn--
            -nnnnnnn-
            nnnnnnnnn
            eeeeeeeee
            .........
            ttttttttt
            ccccccccc
            eeeeeeeee
            .........
            nnnnnnnnn
            -nnnnnnn-
            """, "n=cookie1 t=~ivy2 c=nut1+entry e=entry 4 below=1/8,2/9"),

        Picture("A parking sign shows a white P", """
            -3bb33b3-
            32wwww33b
            b3ww2ww23
            33ww3ww3b
            bbww3ww23
            33wwww332
            b2ww332b3
            33ww3b332
            -3ww233b-
            ----n----
            ----n----
            """, page => page.SpawnBelowRoof(8, [4], FourColours).SpawnBelowRoof(4, [4], FourColours), "w=cookie1 n=~nut1 b=blue1 4 through"),

        Picture("A game for the journey, with a cross and four buttons", """
            .........
            .wwdwdww.
            .wwwwwww.
            .wwdddww.
            .eeeeeee.
            ..c...r..
            .ccc.r.r.
            ..c...r..
            .........
            -..ccc..-
            """, "c=crate2 r=gem1 w=cookie1 d=cookie2 e=entry 4"),

        Picture("A red bus with two decks", """
            -1321311-
            412112321
            1--1--113
            1--2--143
            rrrrrr321
            rrrrrr211
            1--1--134
            1--1--441
            rrrrrr123
            113114131
            -nn---nn-
            -nn---nn-
            """, page => page.SpawnBelowRoof(5, [0, 3], FourColours).SpawnBelowRoof(2, [0, 1, 2, 3, 4, 5], FourColours), "r=red1 n=~nut1 4 through"),

        Picture("A sausage dog on its short legs", """
            ------cc-
            -----wcnc
            c----wccn
            c----wcc-
            cccccccc-
            cccccccc-
            cccccccc-
            -cc--cc--
            .........
            .........
            .........
            """, "c=crate1 n=~nut1 w=cookie1 4 flow=^"),

        Picture("The tiger shows its stripes", """
            44-----44
            414nnn414
            -441n414-
            nn14414nn
            44-144-44
            nn44144nn
            44wwpww44
            nnwwwwwnn
            -4wwnww4-
            --4www4--
            """, "n=cookie2 w=cookie1 p=~clay 4 through rain=4:5:999 +Match4:100"),

        Picture("A shopping trolley full of jugs", """
            cc-------
            -c.......
            -c.......
            -c.......
            -c.jj.jj.
            -c.jj.jj.
            --.......
            --wjjwjjw
            --wjjwjjw
            --ccccccc
            --c----c-
            --n----n-
            """, "j=jugs w=cookie2 c=~crate1 n=~nut2 through 4"),

        Picture("A padlock with its keyhole", """
            --.....--
            -..---..-
            -..---..-
            -..---..-
            .........
            ..ykkky..
            .yykkkyy.
            .yyykyyy.
            ..yykyy..
            .........
            .........
            """, "k=nut2 y=yellow1 4 through"),

        Picture("A cart full of barrels", """
            441414334
            144142133
            414bbb113
            44bbbbb12
            3bbbbbbb3
            4cccccccc
            -ccccccc-
            -nnn-nnn-
            -n-n-n-n-
            -nnn-nnn-
            """, "b=barrel1 c=crate1 n=~nut1 4"),

        Picture("The monster has a bolt in its neck", """
            -nnnnnnn-
            -nnnnnnn-
            -ngggggn-
            -gw-g-wg-
            -ggggggg-
            -geeeeeg-
            -gwwwwwg-
            cgggggggc
            --.....--
            .........
            .........
            """, "n=~nut1 g=green1 c=~crate1 w=~cookie1 e=entry flow=^ through 4"),

        Picture("A lemonade to go, with a sugar straw", """
            -----0---
            -----0---
            -----0---
            ccccc0ccc
            -eeee0ee-
            -.......-
            -.......-
            -.lll...-
            -.lll...-
            --.....--
            --.....--
            """, page => page.CandyStripe(CandyStripeHardUp, 4, 6, 5), "l=lemonade c=crate2 e=entry 4"),

        Picture("A radio with two loud speakers", """
            -------.-
            -.......-
            -.-----.-
            .........
            .........
            .jj...jj.
            .jjwwwjj.
            .jjwwwjj.
            .jj...jj.
            .........
            .........
            """, "j=jugs w=~cookie1 through 4"),

        Picture("The television has lost its picture", """
            .-------.
            -.-----.-
            --.---.--
            .........
            .0000..b.
            .0000..b.
            .0000..b.
            .........
            .........
            ccccccccc
            -c-----c-
            """, page => page.Jigsaw(6, 1, 4, 3), "b=~box c=crate1 rain=box:25:6 +Jigsaw:1 through 4"),
    ];
}
