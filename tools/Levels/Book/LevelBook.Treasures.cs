namespace Levels;

// Gold levels: nobody loses them, and every coin is the player's.
internal static partial class LevelBook
{
    private const string Gold = " colours=1235 rain=coin:20:16 +Coin:0";

    private static IEnumerable<LevelDesign> Treasures =>
    [
        .. Picture("A treasure chest, wide open", """
            .........
            ...ccc...
            ..ccccc..
            .ccccccc.
            w.......w
            w.......w
            w.......w
            wwwwwwwww
            """, "c=coin w=~crate1" + Gold),

        .. Picture("A golden tooth", """
            -...-...-
            .........
            .ccccccc.
            .ccccccc.
            .ccccccc.
            -..ccc..-
            -...-...-
            -..---..-
            -..---..-
            """, "c=coin" + Gold),

        .. Picture("Crack the safe", """
            .........
            .kkkkkkk.
            .kooooo..
            .koooook.
            .koooook.
            .kkkkkkk.
            ...b.b...
            .........
            """, "k=~crate2 o=coin b=~bomb" + Gold),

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

        .. Picture("A star of pure gold", """
            ----.----
            ---...---
            ..cc.cc..
            ..ccccc..
            -..ccc..-
            --.ccc.--
            -..c.c..-
            -.......-
            ...---...
            """, "c=coin" + Gold),

        .. Picture("A gold medal", """
            ..-----..
            ...---...
            -...-...-
            --.....--
            ---...---
            --.....--
            -..ccc..-
            ..ccccc..
            ..ccccc..
            ..ccccc..
            -..ccc..-
            --.....--
            """, "c=coin" + Gold),
    ];
}
