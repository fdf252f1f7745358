namespace Levels;

// What lies in a shop window: to eat, to wear and to play with.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> ShopWindow =>
    [
        .. Picture("A knight from the chessboard", """
            ---.-----
            ---....--
            --......-
            -..-....-
            .........
            ...-.....
            ..---....
            ----.....
            ---.....-
            --......-
            -nnnnnnn-
            -kkkkkkk-
            """, "n=nut1 k=crate2 4"),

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

        .. Picture("A shoe with a high heel", """
            gg-------
            ggg------
            gggg-----
            ........-
            .........
            ..-......
            .---.....
            .----wwww
            .-----www
            """, "g=gem1 w=cookie1 4"),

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

        .. Picture("A bowl of rice with chopsticks", """
            ------n-n
            -----n-n-
            --wwwwww-
            -wwwwwww-
            wwwwwwwww
            .........
            .........
            -.......-
            -.......-
            --.....--
            ---ccc---
            """, "w=cookie1 n=~nut1 c=~crate1 flow=^ 4"),

        .. Picture("A ring with a precious stone", """
            ...ggg...
            ..ggggg..
            ...ggg...
            ..wwwww..
            .ww...ww.
            .w.....w.
            .w.....w.
            .ww...ww.
            ..wwwww..
            .........
            """, "g=gem2 w=cookie1 4"),

        .. Picture("A dress for the ball", """
            --.---.--
            --.---.--
            --..-..--
            --.....--
            --.....--
            ---ppp---
            --.....--
            -.......-
            -ggggggg-
            .........
            ggggggggg
            """, "p=wafer g=gem1 4"),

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
    ];
}
