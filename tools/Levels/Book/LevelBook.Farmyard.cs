/*
 * Builds the designs for levels drawn from farm life. Each entry gives Picture a title, a drawing
 * and a legend, and the sequence it returns is spread into the list, which is built again whenever
 * the property is read. Portals, a wall and wind can't be drawn as characters, so a callback adds
 * them by row and column, and those numbers hold only while the drawing keeps its rows.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;

namespace Levels;

// What happens in a farmyard and around it.
internal static partial class LevelBook
{
    /// <summary>
    /// Rows count from zero at the bottom. In the squirrel's store row 4 is all gaps, so portals
    /// lead from row 5 to the four open cells of row 3, such as (5, 1) to (3, 1); without them the
    /// lower part would be cut off. The hen house wall starts at row 3, column 0, and its 9 is the
    /// board's width. In a legend, a plus inside an entry stacks layers, as in clay+lawn.
    /// </summary>
    private static IEnumerable<LevelDesign> Farmyard =>
    [
        .. Picture("Down two holes to the squirrel's store", """
            .........
            .........
            .........
            .........
            ---------
            -..---..-
            ....-....
            aaaa-aaaa
            .aa.-.aa.
            """, page => page.Portal((5, 1), (3, 1)).Portal((5, 2), (3, 2)).Portal((5, 6), (3, 6)).Portal((5, 7), (3, 7)), "a=acorn 4"),

        .. Picture("Chicks on every floor of the hen house", """
            ----t----
            ---ttt---
            --ttttt--
            -ttttttt-
            .........
            .a..a..a.
            eeeeeeeee
            .a..a..a.
            .........
            """, page => page.Wall(Down, 3, 0, 9), "t=clay a=egg e=entry 4"),

        .. Picture("The wind turns the sails of the mill", """
            w.......w
            ww.....ww
            .ww...ww.
            ..ww.ww..
            ...wcw...
            ..wwcww..
            .wwcccww.
            ww.ccc.ww
            --.ccc.--
            --ccccc--
            """, page => page.Wind(8, Blowing(10, ">>>>>>>>>")), "w=cookie1 c=~crate1 4 through"),

        .. Picture("Four hives on top of the honey cupboard", """
            -h.hh.h-
            ........
            ........
            ........
            aacaacaa
            aacaacaa
            cccccccc
            aacaacaa
            aacaacaa
            cc----cc
            """, "h=~hive a=honey c=~crate1 4 +Match6:12"),

        .. Picture("The new house gets its lawn", """
            ----r----
            ---rrr---
            --rrrrr--
            -rrrrrrr-
            ..cl.lc..
            ..cl.lc..
            ..cl.lc..
            .........
            ttt...ttt
            .........
            """, "r=clay+lawn c=crate1+lawn l=lawn t=~turf3 4"),

        .. Picture("A wheelbarrow full of tulips", """
            --...----
            -.f.f.---
            .f.f.f.--
            .......--
            c.f.f.c--
            c.....ccc
            ccccccc--
            -ccccc---
            nn--c----
            nn--c----
            """, "f=flower c=crate1 n=~nut1 4"),

        .. Picture("A cow with a pink muzzle", """
            w-------w
            ww-...-ww
            -.......-
            nn......n
            nnn.....n
            -..-.-.n-
            -.....nn-
            -eeeeeee-
            -ppppppp-
            -p-ppp-p-
            -ppppppp-
            --.....--
            """, "w=~cookie1 n=nut2 p=wafer e=entry through 4"),
    ];
}
