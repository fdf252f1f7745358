/*
 * Collects drawn boards in one list by spreading the result of each Picture call. Most need only a
 * drawing and a legend; the washing machine also passes a function that lays belts on the page,
 * placed between the drawing and its two legends.
 */
namespace Levels;

// Houses that work: what bakes, washes, pays out or is packed in boxes.
internal static partial class LevelBook
{
    /// <summary>
    /// The belt is given in coordinates, not in the drawing, so the two must be changed together.
    /// Ring(2, 2, 5, 5) lies one cell outside the four d cells, which fill rows and columns 3 to 4,
    /// counted from zero. Both legends put a thing of two by two cells there, laundry or honey.
    /// Each picture with a hive also has a +Match6 entry in its legend.
    /// </summary>
    private static IEnumerable<LevelDesign> Bakery =>
    [
        .. Picture("Bees in a sunflower", """
            ...p.p...
            ..ppppp..
            .pp.h.pp.
            .pph.hpp.
            ..ppppp..
            ...p.p...
            .........
            .........
            """, "p=yellow1 h=~hive 4 +Match6:12"),

        .. Picture("Three hives under the roof of the bee house", """
            ....r....
            ..rrrrr..
            .rrrrrrr.
            .........
            .h..h..h.
            .........
            .sssssss.
            .........
            """, "r=ice1 h=~hive s=nut1 4 +Match6:15"),

        .. Picture("A tower of tins at the fair", """
            ........
            ...tt...
            ...tt...
            ..tttt..
            ..tttt..
            ........
            bbb..bbb
            ........
            """, "t=tin b=crate1"),

        .. Picture("The washing machine turns", """
            .aaaaaa.
            .a....a.
            a......a
            a..dd..a
            a..dd..a
            a......a
            .a....a.
            .aaaaaa.
            """, page => page.Belts(Ring(2, 2, 5, 5)), "a=ice1 d=laundry", "a=clay d=honey"),

        .. Picture("Jam jars on two long shelves", """
            .........
            .j.j.j.j.
            sssssssss
            .........
            j.j.j.j.j
            sssssssss
            .........
            .........
            """, "j=jam s=~nut1"),

        .. Picture("A chandelier over the ballroom", """
            ....a....
            ....a....
            .aaaaaaa.
            lll.a.lll
            lll...lll
            lll...lll
            .........
            ..ddddd..
            .........
            """, "a=crate1 l=lamps d=."),
    ];
}
