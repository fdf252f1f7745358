using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Things larger than a cell.
internal static partial class LevelBook
{
    private static LevelDesign[] Picnics =>
    [
        Level("A table laid with cups and honey", level => level
            .Page("""
                - - . . . . . - -
                - . . . . . . . -
                . . . . 1 . . . .
                . 0 0 1 2 1 0 0 .
                . 0 0 . . . 0 0 .
                0 0 0 0 0 0 0 0 0
                - A - - - - - A -
                - A - - - - - A -
                - A - - - - - A -
                """, page => page.Random(FourColours).Spawn(FourColours)
                .Block(Bottles, 5, 1).Block(Bottles, 5, 6)
                .Shape(Linker, """
                    - - . . . . . - -
                    - . . . . . . . -
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    x x x x x x x x x
                    - . - - - - - . -
                    - . - - - - - . -
                    - . - - - - - . -
                    """)
                .TeachSwap(Lessons.CratesAndCups, (6, 4), (5, 4), [(5, 3), (5, 5), .. from row in (int[])[4, 5] from column in (int[])[1, 2, 6, 7] select (row, column), .. Enumerable.Range(0, 9).Select(column => (3, column))]))
            .Target(Bottles, 8)
            .Target(Linker, 9)),
    ];
}
