/*
 * Describes boards of two pages in a single drawing, where a line with only '=' ends one page and
 * begins the next. Picture gets the whole string with one legend, and the spreads join the results
 * into one list. The story of each title depends on the order: what is drawn above the '=' comes
 * first.
 */
namespace Levels;

// Two and three pages, each with an outline of its own.
internal static partial class LevelBook
{
    /// <summary>
    /// One legend covers both pages, so c means the same before and after the '=', and changing it
    /// alters both. Letters such as w and e in the hat picture occur on the second page only, yet
    /// stand in the same legend. The pages needn't be equally high: the hat has 8 rows, the rabbit
    /// 11. Their width stays at nine.
    /// </summary>
    private static IEnumerable<LevelDesign> Chapters =>
    [
        .. Picture("Abracadabra: first the hat, then the rabbit in it", """
            --.....--
            --.....--
            --.....--
            --.....--
            --ccccc--
            --.....--
            .........
            .........
            =
            --w---w--
            --w---w--
            --w---w--
            --wwwww--
            --wewew--
            --wwwww--
            ..eeeee..
            -.......-
            -.......-
            -ccccccc-
            --.....--
            """, "c=crate2 w=~cookie1 e=entry 4"),

        .. Picture("First the hen, then the egg", """
            --cc-----
            --...--..
            c..-.-...
            --.......
            --.......
            --..ccc..
            ---.....-
            ----.-.--
            ---..-..-
            =
            ---...---
            --.....--
            -.......-
            -.c..c..-
            -cc.cc.c-
            iiiiiiiii
            -iiiiiii-
            --iiiii--
            ---...---
            --.....--
            """, "c=crate1 i=ice1 4 through"),

        .. Picture("First the blossom, then the apple", """
            --..-..--
            -...-...-
            -.......-
            ...ccc...
            ...ccc...
            ...ccc...
            -.......-
            -...-...-
            --..-..--
            =
            -----..--
            ----..---
            -..-.-..-
            .........
            ..kkkkk..
            ..kckck..
            ..kkkkk..
            -.......-
            --..-..--
            """, "c=crate1 k=cookie1 4 through"),
    ];
}
