/*
 * Collects the coin levels, each a map whose legend ends with the shared settings in Gold. The
 * ring with the diamond is the exception: it is made of gem1 and brings its own settings, 4 and
 * through. Some maps also fix single pieces by digit or, for the funnel, join two separate parts
 * of the board with page code.
 */
namespace Levels;

// Gold levels: nobody loses them, and every coin is the player's.
internal static partial class LevelBook
{
    /// <summary>
    /// Must begin with a space, since it is glued to the last legend entry: "c=coin" + Gold gives
    /// "c=coin colours=1235 ...", while without the space the item name would run into colours. The
    /// bombs in front of the safe, in the Village list, use it too, so a change here reaches that
    /// level as well.
    /// </summary>
    private const string Gold = " colours=1235 rain=coin:20:16 +Coin:0";

    /// <summary>
    /// The funnel's Lift(6, 4, 3, 3) bridges the empty fourth line: row 6 from the bottom lies just
    /// above the gap, row 4 just below it, and the three columns from 3 onward are the ones where
    /// the p cells stand. The medal's digits are 1 and 3, both among colours=1235, and no three
    /// equal ones lie in a line.
    /// </summary>
    private static IEnumerable<LevelDesign> Treasures =>
    [
        .. Picture("Coins run through the funnel into the sack", """
            .........
            .........
            .........
            ---------
            ---ppp---
            --ccccc--
            -ccccccc-
            -ccccccc-
            --ccccc--
            """, page => page.Lift(6, 4, 3, 3), "p=dry c=coin" + Gold),

        .. Picture("Gold lies at the bottom of five shafts", """
            .........
            .........
            .........
            .........
            .-.-.-.-.
            .-.-.-.-.
            c-c-c-c-c
            c-c-c-c-c
            c-c-c-c-c
            """, "c=coin" + Gold),

        .. Picture("A sack full of money", """
            --..-..--
            ---...---
            --kkkkk--
            -eeeoeee-
            ..oooooo.
            .o..o....
            ..ooooo..
            ....o..o.
            .oooooo..
            -...o...-
            """, "o=coin k=~crate1 e=entry" + Gold),

        .. Picture("A pot of gold under its rainbow", """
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

        .. Picture("A pirate shows his gold teeth", """
            --rrrrr--
            -rrrrrrr-
            rrrrrrrrr
            eeeeneeen
            ..-..nnn.
            ..-..nnn.
            .........
            .ggggggg.
            -.ggggg.-
            --.....--
            """, "g=coin r=~red1 n=~nut1 e=entry" + Gold),

        .. Picture("A ring with a great diamond", """
            --ggggg--
            --ggggg--
            ---ggg---
            --eeeee--
            -.......-
            ...---...
            ...---...
            ...---...
            ...---...
            -.......-
            --.....--
            """, "g=gem1 e=entry 4 through"),

        .. Picture("A gold medal on its ribbon", """
            rr-----rr
            -rr---rr-
            --rr-rr--
            ---rrr---
            --eeeee--
            -1ggggg1-
            13ggrgg11
            31grrgg31
            11ggrgg13
            13ggrgg11
            -1ggggg3-
            --11311--
            """, "g=coin r=~red1 e=entry" + Gold),

        .. Picture("A bell made of gold", """
            ----g----
            ---ggg---
            --g...g--
            --g...g--
            -g.....g-
            -g.....g-
            -g.....g-
            g.......g
            ggggggggg
            ---ggg---
            ----g----
            """, "g=coin" + Gold),
    ];
}
