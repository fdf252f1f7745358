/*
 * Draws animals, faces and a few other shapes as boards and yields their designs in the order
 * written. The text reaches Picture with its indentation removed, because a raw string drops the
 * whitespace that stands before its closing quotes; a row indented less than those quotes does not
 * compile. The legend then gives the letters their material, while the dots and dashes need no
 * entry. Rows here are nine characters wide and boards are eight to eleven rows high, so a dropped
 * character would shift the rest of its row to the left.
 */
namespace Levels;

// Animals and faces whose outline is the board, from the duck pond to the hen house.
internal static partial class LevelBook
{
    /// <summary>
    /// The reindeer alone needs a page step, as its lesson names cells by number. With row 0 at the
    /// bottom of eleven rows, the first query pairs rows 1 to 3 with columns 3 to 5, the nine l
    /// cells of the nose; the second pairs rows 5 and 6 with columns 1 to 3 and 5 to 7, the twelve
    /// s cells. That makes 21 cells in all. Adding or removing a row beneath them moves the letters
    /// but not these numbers, so the queries must then be changed too.
    /// </summary>
    private static IEnumerable<LevelDesign> Creatures =>
    [
        .. Picture("An owl with ringed eyes", """
            ..-----..
            .........
            ooo...ooo
            o-o...o-o
            ooo...ooo
            ....b....
            -...b...-
            -.......-
            --.....--
            """, "o=nut1 b=acorn"),

        .. Picture("A broad smile", """
            --.....--
            -.......-
            ..c...c..
            ..c...c..
            .........
            .r.....r.
            .rr...rr.
            -.rrrrr.-
            --.....--
            """, "c=crate2 r=cookie1"),

        .. Picture("A duck on a frozen pond", """
            --...----
            -..-.----
            cc....---
            ---..---.
            --...--..
            --.......
            -........
            iiiiiiiii
            iiiiiiiii
            """, "c=crate2 i=ice1 4"),

        .. Picture("A panda with dark ears and eyes", """
            nnn---nnn
            nn.....nn
            .........
            .nn...nn.
            .nn...nn.
            ....-....
            .........
            -.......-
            --.....--
            """, "n=nut2 through 4"),

        .. Picture("A turtle stretches out its feet", """
            ---...---
            ..-...-..
            .........
            -.nnnnn.-
            -.nnnnn.-
            -.nnnnn.-
            .........
            ..-...-..
            ----.----
            """, "n=ivy2 4"),

        .. Picture("A butterfly shows its wings", """
            ...---...
            .aa.-.aa.
            .aa...aa.
            ....c....
            -...c...-
            ....c....
            .aa...aa.
            .aa.-.aa.
            ...---...
            """, "a=acorn c=crate1 4"),

        .. Picture("A pig up to its chin in mud", """
            tt-----tt
            ...---...
            .........
            ..-...-..
            ..ttttt..
            ..t-t-t..
            ..ttttt..
            .........
            .mmm.mmm.
            """, "t=clay m=~mud"),

        .. Picture("A striped balloon with its basket", """
            --.....--
            -.r.y.r.-
            ..r.y.r..
            ..r.y.r..
            ..r.y.r..
            -.r.y.r.-
            --.....--
            ---...---
            --.ccc.--
            """, "r=red1 y=yellow1 c=crate2 4"),

        .. Picture("A nest full of eggs", """
            -.......-
            .........
            .........
            c.......c
            c..e.e..c
            cc.eee.cc
            -ccccccc-
            --ccccc--
            """, "e=egg c=crate1 4"),

        .. Picture("A snail carries its house", """
            .-.------
            ...--...-
            -..-.sss.
            -...s...s
            -...s.s.s
            -...s...s
            -....sss.
            .........
            iiiiiiiii
            """, "s=shell i=ice1 4 through"),

        .. Picture("A sunflower turns its head", """
            -.yy.yy.-
            .yy...yy.
            .y.aaa.y.
            ...aaa...
            .y.aaa.y.
            .yy...yy.
            -.yy.yy.-
            ---...---
            ..-...-..
            -.......-
            ---...---
            """, "y=yellow1 a=acorn 4 through"),

        .. Picture("The reindeer's nose lights up", """
            c-c---c-c
            ccc---ccc
            -c-----c-
            eeeeeeeee
            .sss.sss.
            .sss.sss.
            .........
            ...lll...
            ...lll...
            -..lll..-
            -.......-
            """, page => page.Tell(Lessons.ScoopsAndLamps,
                [.. from row in (int[])[1, 2, 3] from column in (int[])[3, 4, 5] select (row, column), .. from row in (int[])[5, 6] from column in (int[])[1, 2, 3, 5, 6, 7] select (row, column)]),
                "l=lamps s=scoops c=~crate1 e=entry 4"),
    ];
}
