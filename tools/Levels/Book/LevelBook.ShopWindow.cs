namespace Levels;

// What lies in a shop window: to eat, to wear and to play with.
internal static partial class LevelBook
{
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

        .. Picture("A fork and a knife", """
            w.w.w..ww
            w.w.w..ww
            w.w.w..ww
            wwwww..ww
            .www...ww
            ..w.....w
            ..w.....w
            ..w.....w
            ..w.....w
            .........
            """, "w=cookie1 4"),

        .. Picture("A ring with a precious stone", """
            --ggggg--
            --ggggg--
            ---ggg---
            -.wwwww.-
            .ww...ww.
            .w.....w.
            .w.....w.
            .ww...ww.
            ..wwwww..
            -.......-
            --.....--
            """, "g=gem1 w=cookie1 4"),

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

        .. Picture("A painted Easter egg", """
            ---...---
            --.....--
            -.......-
            -ggggggg-
            .w.w.w.w.
            w.w.w.w.w
            ggggggggg
            .........
            -.......-
            --.....--
            ---...---
            """, "g=gem1 w=cookie1 4"),

        .. Picture("A radish with green leaves", """
            --t-t-t--
            --t-t-t--
            --t-t-t--
            --.....--
            -.......-
            .........
            ggggggggg
            .........
            .........
            -hhhhhhh-
            ---hhh---
            ----h----
            """, "t=standingturf3 g=gem2 h=gem1 4"),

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

        .. Picture("A guitar", """
            ---nnn---
            ----n----
            ----n----
            ----n----
            --..n..--
            -...n...-
            --..n..--
            -.......-
            ...---...
            .........
            .ccccccc.
            -ccccccc-
            """, "n=~nut1 c=cookie2 through 4"),

        .. Picture("A pair of scissors", """
            w.......w
            ww.....ww
            .ww...ww.
            ..ww.ww..
            ...www...
            ..nn.nn..
            nnnn.nnnn
            n--n.n--n
            n--n.n--n
            nnnn.nnnn
            .........
            """, "w=cookie1 n=nut1 through 4"),
    ];
}
