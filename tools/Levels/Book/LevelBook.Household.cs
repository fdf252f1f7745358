/*
 * Builds the designs for levels drawn as things about the house. Each entry passes Picture a
 * title, a drawing and a legend, and the sequence that comes back is spread into the list, so the
 * order written is the order produced; the whole list is made again on every read. Nearly all is
 * said by drawing and legend, and only the washing machine needs a callback, for its belt and
 * lesson. Letters are bound afresh for each drawing: s is soap in the bath, scoops at tea, a drop
 * in the washing machine and cookie1 in the hourglass.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// What stands, hangs and lies about in the house.
internal static partial class LevelBook
{
    /// <summary>
    /// Ring(3, 3, 5, 5) lays the washing machine's belt between rows and columns 3 and 5, counted
    /// from zero at the bottom left, and Tell marks the nine cells of that square, its centre (4,
    /// 4) included. A piece of several cells needs its full area drawn: the pram's bear is 4 by 2,
    /// so j marks its top left cell and seven k fill the rest with the same carpet. Several letters
    /// may share one item, as the four sets of cups do. A plus inside an entry stacks layers, while
    /// a separate +Match1:30 pairs an item with a number.
    /// </summary>
    private static IEnumerable<LevelDesign> Household =>
    [
        .. Picture("A teapot with its lid on", """
            ----.----
            ---...---
            .-nn.nn--
            .........
            -......-.
            --.....-.
            --.......
            --n...n--
            --nnnnn--
            """, "n=nut2 4 through"),

        .. Picture("A plug with two prongs", """
            --w---w--
            --w---w--
            --w---w--
            .........
            .........
            .........
            .........
            -.......-
            ---nnn---
            ----n----
            ----n----
            """, "w=cookie1 n=nut1 4"),

        .. Picture("The iron glides over the washing", """
            ---......
            --..---..
            -..-----.
            -........
            .........
            .........
            ccccccccc
            aaaabaaaa
            aaaabaaaa
            """, "c=crate3 a=laundry b=talllaundry 4 through"),

        .. Picture("A large jar, and its jam will stick to everything", """
            --rrrrr--
            --eeeee--
            -.......-
            .........
            .j.j.j.j.
            .........
            ..ppppp..
            ..ppppp..
            ..ppppp..
            .........
            .j.j.j.j.
            -.......-
            """, "r=~red1 e=entry j=jam p=glaze through"),

        .. Picture("The bath runs over", """
            .........
            .s.....s.
            c.......c
            cciiiiicc
            -ciiiiic-
            -ccccccc-
            --c---c--
            ggggggggg
            ggggggggg
            """, "s=~soap c=clay i=~ice1 g=glaze 4 through"),

        .. Picture("A shopping trolley full of jugs", """
            cc-------
            -c.......
            -c.......
            -c.jj.jj.
            -c.jj.jj.
            --.......
            --wjjwjjw
            --wjjwjjw
            --ccccccc
            --c------
            --ccccccc
            --n----n-
            """, "j=jugs w=cookie2 c=~crate1 n=~nut2 through 4"),

        .. Picture("Towels and sheets in the linen cupboard", """
            ---...---
            -.......-
            .........
            kaa.b.aak
            kaa.b.aak
            kkkk.kkkk
            kb.aa.b.k
            kb.aa.b.k
            kkkkkkkkk
            -k-----k-
            """, "k=crate1 a=laundry b=talllaundry 4"),

        .. Picture("Coffee for all four tables on the terrace", """
            rwrwrwrwr
            eeeeeeeee
            .........
            .aaa.bbb.
            .aaa.bbb.
            .........
            .ddd.fff.
            .ddd.fff.
            .........
            """, "r=~red1 w=~cookie1 e=entry a=cups b=cups d=cups f=cups 4"),

        .. Picture("Tea is served around the cake", """
            .........
            .........
            w.uuuuu.w
            ..usssu..
            w.usssu.w
            ..uuuuu..
            w.......w
            .........
            .........
            """, "u=cups s=~scoops w=~cookie1 4"),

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

        .. Picture("The washing machine turns its drum after every move", """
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

        .. Picture("A first-aid box", """
            ---...---
            --.---.--
            .........
            .b.rrr.b.
            ...rrr...
            .rrrrrrr.
            .rrrrrrr.
            .rrrrrrr.
            ...rrr...
            .b.rrr.b.
            .........
            """, "r=red1 b=bottle 4 through"),

        .. Picture("A light bulb glows", """
            --.....--
            -.......-
            .........
            ...lll...
            ...lll...
            ...lll...
            -.......-
            --.....--
            --ccccc--
            ---...---
            --ccccc--
            ---ccc---
            """, "l=lamps c=crate1 4"),

        .. Picture("A teapot with a heart", """
            ---.n.---
            --.....--
            .-.......
            ..c...c-.
            -.cc.cc-.
            --ccccc..
            --.ccc.--
            --..c..--
            --.....--
            """, "n=~nut1 c=gem2 4 through"),

        .. Picture("A jelly bear in its pram", """
            -www-----
            wwwww---c
            wwwww--cc
            wwwwweeee
            eeeee....
            ..jkkk...
            -.kkkk..-
            --.....--
            -nn---nn-
            -nn---nn-
            """, "w=cookie1 c=~crate1 n=~nut1 j=carpet1+bear4x2 k=carpet1 e=entry 4"),

        .. Picture("Knife and fork", """
            .-.-.--..
            i-i-i-...
            i-i-i-..i
            i-i-i-..i
            .....-..i
            .....-..i
            -...--..i
            -ccc--...
            -ccc--ccc
            -ccc--ccc
            -ccc--ccc
            """, "i=ice1 c=crate1 4 through"),

        .. Picture("A spanner fits a nut at either end", """
            -..---..-
            ...---...
            ...nnn...
            ...nnn...
            .........
            -.......-
            ---...---
            ---...---
            --.....--
            --.nnn.--
            --.nnn.--
            --.....--
            """, "n=crate2 4"),
    ];
}
