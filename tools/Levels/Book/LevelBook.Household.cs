using static EliminateModule.EliminateDirection;

namespace Levels;

// What stands, hangs and lies about in the house.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Household =>
    [
        .. Picture("A mug with a heart on it", """
            .......--
            .......--
            .hh.hh...
            .hhhhh.-.
            ..hhh..-.
            ...h.....
            .......--
            -.....---
            """, "h=cookie2"),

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
            -.......-
            -..---..-
            -..---..-
            .........
            y..kkk..y
            y..kkk..y
            y...k...y
            y..kkk..y
            yy.....yy
            """, "y=gem1 k=nut2 through"),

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

        .. Picture("A teapot with a flower on it", """
            ---...---
            .-.....--
            .........
            ...f.f..-
            -...f...-
            -..f.f..-
            -.......-
            --ccccc--
            """, "f=flower c=nut2"),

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
            """, "b=~moves1 c=crate1 4 +Match4:20"),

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
    ];
}
