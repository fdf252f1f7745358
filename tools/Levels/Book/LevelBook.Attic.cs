/*
 * Holds drawn boards that have one legend each, so drawing and legend can be tuned together
 * without regard to other variants. Picture reads both and yields designs, which the spreads put
 * into a single list in the order written here. Besides letters, the legends carry settings for
 * the board as a whole, such as "through" or "+Chicken:1".
 */
using static EliminateModule.EliminateDirection;

namespace Levels;

// Things that one finds in the attic: games, papers, pens and machines.
internal static partial class LevelBook
{
    /// <summary>
    /// Words of a legend are separated by spaces, and their order is free: "through 4" and "4
    /// through" both occur. An entry with '=' belongs to a letter of the drawing, the other words
    /// to none. A letter may also be given '.', as w in the cat with green eyes, which leaves an
    /// ordinary cell there while the drawing still shows the shape. The lamps of the cuckoo clock
    /// fill a block of three by three cells, so l can't be moved cell by cell. In the clock and the
    /// acorn, the row of entry cells lies directly beneath the filled top and has to move along
    /// when that top grows or shrinks.
    /// </summary>
    private static IEnumerable<LevelDesign> Attic =>
    [
        .. Picture("A wooden bucket for drops", """
            --.....--
            -.-----.-
            .-------.
            www...www
            .........
            -.......-
            -wwwwwww-
            --.....--
            --.....--
            --wwwww--
            """, "w=crate1 +Match3:25 through 4"),

        .. Picture("The cuckoo clock strikes", """
            ----c----
            ---ccc---
            --cckcc--
            -ccc.ccc-
            eeeeeeeee
            ...lll...
            .w.lll.w.
            .w.lll.w.
            .w.....w.
            .a.....a.
            .........
            """, "k=egg c=crate1 l=lamps w=~cookie1 a=~acorn e=entry 4 +Chicken:1"),

        .. Picture("A ship in a corked bottle", """
            -....----
            ..gn..---
            .ggng.---
            .ggngg..w
            ...n....w
            .ccccc..w
            ..ccc.---
            ......---
            -....----
            """, "g=gem1 c=crate1 n=~nut1 w=cookie1 4"),

        .. Picture("An acorn as large as the board", """
            ----w----
            -aaaaaaa-
            aaaaaaaaa
            -eeeeeee-
            -.......-
            -.......-
            --.....--
            --.....--
            ---...---
            ----.----
            """, "a=acorn w=~crate1 e=entry 4"),

        .. Picture("An umbrella in the rain", """
            d..d..d..
            ...uuu..d
            ..uuuuu..
            .uuuuuuu.
            u..u.u..u
            ....h....
            ....h....
            ..h.h....
            ..hhh....
            """, "d=drop u=purple1 h=~acorn"),

        .. Picture("A cat with green eyes", """
            .-------.
            ..-----..
            .........
            .gg...gg.
            .gg...gg.
            .........
            ww.nnn.ww
            -...n...-
            --.....--
            """, "g=green1 n=cookie2 w=. 4"),

        .. Picture("A sword with a golden hilt", """
            ----i----
            ---i.i---
            --i...i--
            --i...i--
            --i...i--
            --i...i--
            --i...i--
            k.......k
            kkk...kkk
            ---...---
            ---...---
            --kkkkk--
            """, "i=ice1 k=cookie2 4 through"),

        .. Picture("An old key", """
            --.....--
            -c.....c-
            cc.---.cc
            cc.---.cc
            -c.....c-
            --c...c--
            ---i..---
            ---i..---
            ---i..cc-
            ---i..---
            ---...cc-
            ---...cc-
            """, "i=ice1 c=cookie1 4 through"),
    ];
}
