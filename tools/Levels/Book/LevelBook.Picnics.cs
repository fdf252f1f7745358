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

        Level("The ice-cream parlour: scoops and lamps want their own colours", level => level
            .Page("""
                . . . . . . . . .
                . . . . . . . . .
                . 0 0 0 . 0 0 0 .
                . 0 0 0 . 0 0 0 .
                . . . . . . . . .
                . . . 0 0 0 . . .
                . . . 0 0 0 . . .
                - . . 0 0 0 . . -
                - - . . . . . - -
                """, page => page.Spawn(FourColours).Random(FourColours)
                .Block(Icecream, 6, 1).Block(Icecream, 6, 5)
                .Block(Bulb, 3, 3, lamps => lamps.typeState = EliminateConstant.BULB_NEW_STATE_TAG | 32 | 16 << 6 | 8 << 12 | 4 << 18)
                .Tell(Lessons.ScoopsAndLamps, (5, 1), (5, 2), (5, 3), (6, 1), (6, 2), (6, 3),
                    (1, 3), (1, 4), (1, 5), (2, 3), (2, 4), (2, 5), (3, 3), (3, 4), (3, 5)))
            .Target(Icecream, 12)
            .Target(Bulb, 6)),

        Level("The little railway winds past cookies and crates", level => level
            .Page("""
                . . . . . . . . .
                . . . . . . . . .
                0 0 0 0 0 0 . . .
                . . 1 1 2 0 . . .
                . k k k 1 0 0 0 .
                . k k k . . . 0 .
                . . . . . A A A .
                . . . . . A A A .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours)
                .Train(6, 0, (6, 1), (6, 2), (6, 3), (6, 4), (6, 5), (5, 5), (4, 5), (4, 6), (4, 7), (3, 7))
                .TeachSwap(Lessons.Railway, (4, 4), (5, 4), (5, 3), (5, 2), (6, 0), (6, 1), (6, 2), (6, 3), (6, 4), (6, 5), (5, 5), (4, 5), (4, 6), (4, 7), (3, 7)))
            .Target(Train, 1)
            .Target(Cookie2, 6)
            .Target(ObstacleFive, 6)),
    ];
}
