/*
 * Describes boards by drawing and legend, and two of them also by wind, which a page function adds
 * because the drawing has no sign for it. Picture receives these parts and the spreads put its
 * designs into one list. The helper Blowing serves the two windy boards: it repeats one row of
 * signs until the wind map is as high as the drawing. The kite also calls Tell with a lesson
 * number and a list of cells, so it depends on the constants in Lessons.
 */
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Buildings, and what stands around them in all weathers.
internal static partial class LevelBook
{
    /// <summary>
    /// Blowing(11, ...) must follow the drawing: the kite and the palm both have eleven rows of
    /// nine cells, and its string has nine signs. Add a row to either and the 11 has to become 12.
    /// Things larger than a cell are drawn as full blocks: lamps and lawn three by three, the oven
    /// and each honey of the cable car two by two. Wafers that belong apart have letters of their
    /// own, as p, q and r in the first lighthouse, and its entry cells use e and E. Most boards are
    /// nine wide, the oven and the cable car eight.
    /// </summary>
    private static IEnumerable<LevelDesign> Buildings =>
    [
        .. Picture("The lighthouse is shining", """
            ---ppp---
            --elllE--
            --.lll.--
            --.lll.--
            -e.....e-
            --qqqqq--
            --eeeee--
            --.....--
            --rrrrr--
            -eeeeeee-
            iiiiiiiii
            iiiiiiiii
            """, "p=wafer q=wafer r=wafer l=lamps e=entry E=entry i=~ice1 4"),

        .. Picture("Flower boxes under both windows", """
            ----.----
            ---...---
            --.....--
            -.......-
            .........
            .--...--.
            .--...--.
            .ff...ff.
            .........
            ...kkk...
            ...kkk...
            """, "f=flower k=~crate1 4 through"),

        .. Picture("A kite in the wind", """
            ----.----
            ---..c---
            --...cc--
            -....ccc-
            .....cccc
            -ccc....-
            --cc...--
            ---c..---
            ----n----
            --nn-----
            ----nn---
            """, page => page.Wind(8, Blowing(11, ">>>>>>>>>")).Tell(Lessons.Wind, (6, 0), (6, 1), (6, 2), (6, 3), (6, 4)), "n=~nut1 c=cookie1 through 4"),

        .. Picture("A temple on four pillars", """
            ----.----
            ---...---
            --.....--
            -.......-
            .........
            .c.c.c.c.
            .c.c.c.c.
            .c.c.c.c.
            iiiiiiiii
            """, "c=crate1 i=ice1"),

        .. Picture("A snowman in a top hat", """
            ---c.c---
            --cc.cc--
            ---...---
            --.-.-.--
            --..n..--
            ---...---
            --.iii.--
            c.iinii.c
            -.iiiii.-
            -.iinii.-
            -.......-
            --.....--
            """, "c=~crate1 n=~cookie1 i=ice1 through 4"),

        .. Picture("A palm bends in the storm", """
            -...-....
            .........
            ..-nnn...
            .--c--...
            ---c---..
            --cc---..
            --cc-----
            -cc------
            -cc------
            .........
            .........
            """, page => page.Wind(8, Blowing(11, ">>>>>>>>>")), "n=nut2 c=crate1 4 through"),

        .. Picture("A lawn behind its garden fence", """
            .........
            .ccc.ccc.
            .c.....c.
            .c.lll.c.
            ...lll...
            .c.lll.c.
            .c.....c.
            .ccc.ccc.
            .........
            """, "l=lawn c=crate1 4"),

        .. Picture("A sprout in a pot full of earth", """
            ...---...
            ....-....
            ....-....
            -.......-
            ---...---
            -mmm.mmm-
            ccccccccc
            -ccc.ccc-
            -.......-
            """, "m=~mud c=cookie1 through 4"),

        .. Picture("A bucket hangs on its chain in the well", """
            ---...---
            --aaaaa--
            -aaaaaaa-
            .........
            -.--l--.-
            -.--l--.-
            -.-ccc-.-
            .........
            aa.aaa.aa
            a.aaa.aaa
            -.......-
            """, "l=~chain a=crate1 c=cookie1 4"),

        .. Picture("A sailing boat with two sails", """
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

        .. Picture("The witch's oven in the gingerbread house", """
            ---pp---
            --pppp--
            -qqqqqq-
            .w....w.
            .wjoojw.
            .w.oo.w.
            .w....w.
            ........
            ........
            """, "p=wafer q=wafer w=cookie1 o=~oven j=~jam +DoughNut:3 4"),

        .. Picture("A cable car on its rope", """
            ........
            ---..---
            ---..---
            -......-
            ........
            aa.aa.aa
            aa.aa.aa
            ........
            ........
            -cccccc-
            """, "a=honey c=crate3 4 through"),

        .. Picture("An invader from an old video game", """
            -c-----c-
            --c---c--
            -.......-
            ..-...-..
            .........
            c.......c
            c-c...c-c
            --cc-cc--
            """, "c=gem1 4 through"),

        .. Picture("A striped lighthouse by the sea", """
            ---yyy---
            --.....--
            --.....--
            ---ccc---
            ---...---
            ---ccc---
            ---...---
            --ccccc--
            .........
            .iiiiiii.
            """, "y=yellow1 c=crate1 i=ice1 4"),
    ];

    /// <summary>The same signs in so many rows.</summary>
    private static string Blowing(int rows, string signs) => string.Join('\n', Enumerable.Repeat(signs, rows));
}
