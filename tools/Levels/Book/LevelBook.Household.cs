using static EliminateModule.EliminateDirection;

namespace Levels;

// What stands, hangs and lies about in the house.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Household =>
    [
        .. Picture("A cello", """
            ---nnn---
            ----n----
            ----n----
            --..n..--
            -...n...-
            -.......-
            --.-.-.--
            -..-.-..-
            .........
            ccccccccc
            -ccccccc-
            --ccccc--
            """, "n=~nut1 c=crate1 4 through"),

        .. Picture("Jugs on two shelves", """
            ........
            jj.jj.jj
            jj.jj.jj
            cccccccc
            c......c
            ........
            jj....jj
            jj....jj
            cccccccc
            c......c
            """, "j=jugs c=crate1 4"),

        .. Picture("An alarm clock with two bells", """
            rr.---.rr
            rrr...rrr
            -.......-
            ....-....
            ....-....
            ....---..
            .........
            -.......-
            --.....--
            -cc---cc-
            cc-----cc
            """, "r=red1 c=crate1 4 through"),

        .. Picture("A sewing machine", """
            --r------
            .......--
            ........n
            ........n
            ..---...-
            .----...-
            .----...-
            .........
            ccccccccc
            ccccccccc
            """, "c=crate1 r=~red1 n=~nut1 4 through"),

        .. Picture("A first-aid box", """
            --.....--
            --.---.--
            .........
            .wwrrrww.
            .wrrrrrw.
            .wrrrrrw.
            .wwrrrww.
            .........
            .........
            """, "r=red1 w=cookie1 4 through"),

        .. Picture("A watering can leans over the flowers", """
            ----.....
            nn--.---.
            -nn......
            --.......
            ---......
            ---cccccc
            .f.f.f.f.
            .........
            .........
            """, "f=flower c=crate1 n=~nut1 4 through"),

        .. Picture("A hot iron", """
            ---.....-
            --..---..
            -------..
            ----.....
            --.......
            -...rr...
            .........
            ccccccccc
            """, "c=cookie2 r=red1 through 4"),

        .. Picture("A vase full of flowers", """
            -f.f.f.f-
            --.f.f.--
            --.....--
            ---...---
            --.....--
            -.......-
            -.......-
            -nnnnnnn-
            --.....--
            --nnnnn--
            """, "f=flower n=nut2 4 through"),

        .. Picture("A suitcase, packed for the journey", """
            --....--
            --.--.--
            n......n
            ........
            aa.tt.aa
            aa.tt.aa
            ........
            n......n
            """, "t=trunk a=~laundry n=nut1 +IceGenerator:1 through 4"),

        .. Picture("A comfortable armchair", """
            --.....--
            -.......-
            -.......-
            cc.....cc
            cc.....cc
            cc.....cc
            ccccccccc
            n-------n
            """, "c=clay n=~nut1 4 through"),

        .. Picture("An iron stove with two ovens", """
            ------.n-
            ------.--
            nn-nn-.--
            .........
            .........
            .oo...oo.
            .oo...oo.
            .........
            .n-----n.
            """, "o=~oven n=nut1 +DoughNut:6 4 through"),

        .. Picture("A television with two aerials", """
            n-------n
            -n-----n-
            --n---n--
            ccccccccc
            ceeeeeeec
            c.lll..nc
            c.lll...c
            c.lll..nc
            c.......c
            ccccccccc
            -n-----n-
            """, "n=~nut1 c=crate1 l=lamps e=entry through 4"),

        .. Picture("Ice cream on the kitchen scales", """
            ---sss---
            ---sss---
            .........
            .........
            --.....--
            -.......-
            -..lll..-
            -..lll..-
            -..lll..-
            .........
            """, page => page.Tell(Lessons.ScoopsAndLamps, (9, 3), (9, 4), (9, 5), (8, 3), (8, 4), (8, 5), (3, 3), (3, 4), (3, 5), (2, 3), (2, 4), (2, 5), (1, 3), (1, 4), (1, 5)), "s=scoops l=lamps 4 through"),

        .. Picture("The washing machine turns its drum after every move", """
            cccccccnc
            .........
            ..nnnnn..
            .neeeeen.
            n.s...s.n
            n.......n
            n.s...s.n
            .n.....n.
            ..nnnnn..
            """, page => page.Belts(Ring(2, 2, 4, 6)).Tell(Lessons.Belt, (2, 2), (2, 3), (2, 4), (2, 5), (2, 6), (3, 2), (3, 6), (4, 2), (4, 3), (4, 4), (4, 5), (4, 6)), "n=nut2 c=cookie1 s=shell e=entry 4"),

        .. Picture("A mug with a heart on it", """
            .......--
            .......--
            .hh.hh...
            .hhhhh.-.
            ..hhh..-.
            ...h.....
            .......--
            -.....---
            """, "h=cookie1 +Match1:30"),

        .. Picture("An hourglass: the sand lies below", """
            .........
            .........
            -.......-
            --.....--
            ---...---
            ---...---
            --.....--
            -..sss..-
            .sssssss.
            .sssssss.
            """, "s=cookie1"),

        .. Picture("A padlock with its keyhole", """
            --.....--
            -..---..-
            -..---..-
            -..---..-
            .........
            .yykkkyy.
            .yykkkyy.
            .yyykyyy.
            .yyykyyy.
            .........
            """, "k=nut2 y=yellow1 4 through"),

        .. Picture("The key to the gate", """
            --.....--
            -..y.y..-
            -.y---y.-
            -.y---y.-
            -..yyy..-
            --.....--
            ---...---
            ---...yy-
            ---...---
            ---...yy-
            """, "y=crate1 through 4"),

        .. Picture("A clock face: three o'clock", """
            --n...n--
            -.......-
            n...h...n
            ....h....
            ....hhh..
            .........
            n.......n
            -.......-
            --n.n.n--
            """, "n=nut1 h=crate1"),

        .. Picture("Three candles, and a badge burns on each", """
            b---b---b
            .---.---.
            ..-...-..
            .........
            -.......-
            ---...---
            ---...---
            --.....--
            -ccccccc-
            """, "b=~moves1 c=crate1 4 +Match2:20"),

        .. Picture("Two slices jump out of the toaster", """
            -...-...-
            -www-www-
            -www-www-
            .........
            .........
            ........c
            bbbbbbb.-
            bbbbbbb.-
            -c---c---
            """, "w=cookie1 b=blue1 c=~crate1 4 through"),

        .. Picture("A light bulb", """
            --.....--
            -.......-
            ...lll...
            ...lll...
            ...lll...
            .........
            -.......-
            --.....--
            ---ccc---
            ---ccc---
            ---ccc---
            ----c----
            """, "l=lamps c=crate1 4"),

        .. Picture("Doughnuts drip from the tap", """
            ---.....-
            -----.---
            ----...--
            ........n
            ........n
            ........n
            nnnn-----
            nnnn-----
            ....-----
            """, "n=nut1 doughnuts=2:1,2>0,1,2,3 4"),
    ];
}
