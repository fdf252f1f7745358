/*
 * Builds a list of level designs, each from a title, a text drawing of the board and a legend that
 * says what the letters stand for. Picture turns these into designs, and the spread puts whatever
 * it returns into one list. The digger, the Ferris wheel and the easel also hand over a page step,
 * which adds belts or a jigsaw by row and column, so the numbers and the drawing have to change
 * together.
 */
using static EliminateModule.EliminateItemType;

namespace Levels;

// What a good toy shop has in its window: vehicles, tools, hats and fruit, large enough to fill the board.
internal static partial class LevelBook
{
    /// <summary>
    /// Rows count up from 0 at the last line of a drawing, columns from 0 at the left; a line added
    /// at the foot therefore shifts the numbers below. The digger's Ring(0, 0, 1, 8) is only two
    /// rows high, so all 18 cells of its last two lines are belt. The Ferris wheel's Ring(3, 1, 9,
    /// 7) runs through its eight a cells, such as row 9, columns 3 and 5. Jigsaw(7, 3) names the
    /// upper left cell of the three by three zeros.
    /// </summary>
    private static IEnumerable<LevelDesign> Models =>
    [
        .. Picture("A red bus with two decks", """
            -.......-
            .........
            .--.--.--
            .--.--.--
            .rrrrrrr.
            .........
            .--.--.--
            .--.--.--
            .rrrrrrr.
            .........
            -nn---nn-
            -nn---nn-
            """, "r=red1 n=~nut1 4 through"),

        .. Picture("A digger on its tracks", """
            -aaa-----
            aa-a-----
            a--a.....
            b--a.--..
            bb-a.....
            bbb......
            --.......
            w.w.w.w.w
            .w.w.w.w.
            """, page => page.Belts(Ring(0, 0, 1, 8)), "a=~crate1 b=~cookie1 w=nut2 through"),

        .. Picture("Half an avocado with its stone", """
            ---...---
            --m...m--
            --m...m--
            -m.....m-
            -m.nnn.m-
            m..nnn..m
            m..nnn..m
            m.......m
            -m.....m-
            --mm.mm--
            """, "m=~moss n=nut2 4"),

        .. Picture("A tractor with one great wheel", """
            -....----
            -.--.--x-
            -.--.--x-
            .........
            .........
            .........
            lll......
            lll...nn-
            lll---nn-
            """, "n=nut2 x=~crate1 l=lamps through 4"),

        .. Picture("A fire in the fireplace", """
            ccc...ccc
            c.......c
            c...r...c
            c..rrr..c
            c..ryr..c
            c.ryyyr.c
            c.......c
            c.nnnnn.c
            """, "c=~clay r=red2 y=yellow1 n=~crate1 4"),

        .. Picture("A Ferris wheel turns", """
            --.....--
            -..a.a..-
            .........
            .a.---.a.
            ...---...
            .a.---.a.
            .........
            -..a.a..-
            --.....--
            -cc---cc-
            cc-----cc
            """, page => page.Belts(Ring(3, 1, 9, 7)), "a=cookie2 c=crate1 through"),

        .. Picture("A picture on its easel", """
            ----.----
            .........
            .b.....b.
            .b.000.b.
            .b.000.b.
            .b.000.b.
            .........
            cccc.cccc
            .........
            -..-.-..-
            ..--.--..
            """, page => page.Jigsaw(7, 3), "b=~box c=crate1 rain=box:25:6 +Jigsaw:1 through 4"),
    ];
}
