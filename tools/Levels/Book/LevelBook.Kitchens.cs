using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// In the bear's kitchen: hives, ovens, trunks, pails and tins, and what comes out of them.
internal static partial class LevelBook
{
    private static LevelDesign[] Kitchens =>
    [
        Level("Breakfast is laid: a jar that breaks spoils all around it", level => level
            .Page("""
                - 1 1 2 . . . . -
                . . J 1 ? . J . .
                . J J . M . J J .
                A A A A A A A A A
                - A . . . . . A -
                - A . . . . . A -
                - A . . . . . A -
                - A - - - - - A -
                """, page => page.Spawn(FiveColours).Legend('J', JamJar).Legend('M', MagicBottle).Legend('?', MysteryBag1)
                .TeachSwap(Lessons.JamJars, (6, 3), (7, 3), (7, 1), (7, 2), (6, 2), (6, 4), (6, 6), (5, 1), (5, 2), (5, 4), (5, 6), (5, 7)))
            .Generate(new() { destroyType = MysteryBag1, mustTypes = [Missle], mayCount = 1, mayTypes = [Horizon, Vertical], mayRates = [1, 1] })
            .Target(ObstacleFive, 17)
            .Target(JamJar, 6)),

        Level("Harvest festival: rockets that fly when they have enough of their colour", level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . . . . 1 . . . .
                0 . . 1 2 1 . . 0
                0 . . . . . . . 0
                C B A A A A A B C
                0 0 A . . . A 0 0
                """, page => page.Spawn(FiveColours)
                .Rocket(CollectRocketRedDown, 6, 3, 0).Rocket(CollectRocketBlueDown, 6, 3, 8)
                .Rocket(CollectRocketYellowRight, 8, 0, 0).Rocket(CollectRocketGreenLeft, 8, 0, 7)
                .TeachSwap(Lessons.Rockets, (4, 4), (3, 4), (3, 3), (3, 5), (2, 0), (3, 0), (2, 8), (3, 8), (0, 0), (0, 1), (0, 7), (0, 8)))
            .Target(ObstacleFive, 11)),
    ];
}
