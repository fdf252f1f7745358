/*
 * Builds level designs from text maps. Each Picture call takes a title, a map with one character
 * per cell, and a string that says what the map's letters hold and adds settings such as flow=^ or
 * through. Picture gives back a sequence, so the two dots spread its designs into one list, in the
 * order written. A letter has meaning only inside its own picture: g is gem2 in the kite but
 * green1 in the globe.
 */
namespace Levels;

// What lies in a shop window: to eat, to wear and to play with.
internal static partial class LevelBook
{
    /// <summary>
    /// Each read runs the whole expression again and builds a new list. The closing quotes set the
    /// indentation that is stripped from a map, so they must move together with its rows, which are
    /// nine characters wide here. A plus inside an entry joins two things in one cell:
    /// b=bowl1+carpet1 and f=fish1+carpet1 put carpet1 under bowl and fish alike. The lamp gives
    /// wafer two letters because ppppqqq shows a field of four beside one of three, where a single
    /// letter would show one run of seven.
    /// </summary>
    private static IEnumerable<LevelDesign> ShopWindow =>
    [
        .. Picture("Two goldfish swim in the cocktail", """
            ------.--
            -----.---
            .........
            .........
            -bfbbbfb-
            --bbbbb--
            ---bbb---
            ----b----
            ----n----
            ----n----
            --nnnnn--
            """, "b=bowl1+carpet1 f=fish1+carpet1 n=~nut1 through 4"),

        .. Picture("A kite with a long tail", """
            ----.----
            ---g..---
            --gg...--
            -ggg....-
            ddddddddd
            -....www-
            --...ww--
            ---..w---
            ----.----
            -----n---
            ----n----
            ---nn----
            """, "d=dyebag n=~nut1 g=gem2 w=cookie1 4"),

        .. Picture("A globe on its stand", """
            --.....--
            -.gg....-
            .gggg..g.
            .ggg..ggg
            ..gg..ggg
            ..g....g.
            -..g....-
            --.....--
            ----c----
            --ccccc--
            """, "g=green1 c=~crate1 through 4"),

        .. Picture("A spinning top", """
            ----n----
            ---nnn---
            ----n----
            --.....--
            -.......-
            ddddddddd
            .........
            ggggggggg
            -.......-
            --.....--
            ---...---
            ----n----
            """, "d=dyebag g=gem2 n=~nut1 through 4"),

        .. Picture("Popcorn lifts the lid off its pot", """
            ---nnn---
            --nnnnn--
            ---ppp---
            -p-ppp-p-
            -ppppppp-
            nn.....nn
            n-.....-n
            n-.....-n
            nn.....nn
            -.......-
            --.....--
            """, "n=~crate1 p=popcorn flow=^ 4 +Popcorn:36"),

        .. Picture("A table lamp with a fringe", """
            ---...---
            --.....--
            --.....--
            -.......-
            -ppppqqq-
            ggggggggg
            ----c----
            ----c----
            ----c----
            --ccccc--
            """, "c=~crate1 p=wafer q=wafer g=gem2 through 4"),

        .. Picture("A dress for the ball", """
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

        .. Picture("A lifebuoy", """
            --wwwww--
            -..www..-
            ...www...
            ...---...
            www---www
            www---www
            ...---...
            ...www...
            -..www..-
            --wwwww--
            """, "w=cookie1 through 4"),
    ];
}
