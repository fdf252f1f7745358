/*
 * Builds one level through the Level call chain, in which blocks, linkers, the taught swap and the
 * targets all rely on the rows and columns of the page drawing.
 */
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Things larger than a cell.
internal static partial class LevelBook
{
    /// <summary>
    /// The lesson swaps (5, 4) with (4, 4): a 1 comes down between two others, and columns 3 to 5
    /// of row 4 match. Target 8 is two blocks of four cells with upper left corners at (4, 1) and
    /// (4, 6); 9 is the x cells of the bottom row. The lesson's list names these 17 cells and (4,
    /// 3) and (4, 5).
    /// </summary>
    private static LevelDesign[] Picnics =>
    [
        Level("A house with honey in its windows", level => level
            .Page("""
                - - - - . - - - -
                - - - . . . - - -
                - - . . . . . - -
                - . . . . . . . -
                . . . . 1 . . . .
                . 0 0 1 2 1 0 0 .
                . 0 0 . . . 0 0 .
                . . . A A A . . .
                . . . A A A . . .
                0 0 0 0 0 0 0 0 0
                """, page => page.Random(FourColours).Spawn(FourColours)
                .Block(Bottles, 4, 1).Block(Bottles, 4, 6)
                .Shape(Linker, """
                    - - - - . - - - -
                    - - - . . . - - -
                    - - . . . . . - -
                    - . . . . . . . -
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    x x x x x x x x x
                    """)
                .TeachSwap(Lessons.CratesAndCups, (5, 4), (4, 4), [(4, 3), (4, 5), .. from row in (int[])[3, 4] from column in (int[])[1, 2, 6, 7] select (row, column), .. Enumerable.Range(0, 9).Select(column => (0, column))]))
            .Target(Bottles, 8)
            .Target(Linker, 9)),
    ];
}
