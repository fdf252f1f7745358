using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Things larger than a cell.
internal static partial class LevelBook
{
    private static LevelDesign[] Picnics =>
    [
        Level("A picnic: crates of honey that fall, and cups on a cloth", level => level
            .Page("""
                - . . . . . . -
                . 0 0 . . 0 0 .
                . 0 0 1 . 0 0 .
                . . . 2 1 . . .
                . . . 1 . . . .
                . 0 0 0 0 0 0 .
                . 0 0 0 0 0 0 .
                - . . . . . . -
                """, page => page.Random(FourColours).Spawn(FourColours)
                .Block(Bottles, 6, 1).Block(Bottles, 6, 5)
                .Shape(Linker, """
                    . . . . . . . .
                    . . . . . . . .
                    . . . . . . . .
                    . . . . . . . .
                    . . . . . . . .
                    . x x x x x x .
                    . x x x x x x .
                    . . . . . . . .
                    """)
                .TeachSwap(Lessons.CratesAndCups, (4, 4), (4, 3), (5, 3), (3, 3), (5, 1), (5, 2), (6, 1), (6, 2), (1, 1), (1, 2), (1, 3), (1, 4), (1, 5), (1, 6), (2, 1), (2, 2), (2, 3), (2, 4), (2, 5), (2, 6)))
            .Target(Bottles, 8)
            .Target(Linker, 12)),
    ];
}
