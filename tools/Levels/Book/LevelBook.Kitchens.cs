/*
 * Sets up one board with its drawing, guided first swap, bag contents and targets, all of which
 * depend on the same cells.
 */
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// In the bear's kitchen: hives, ovens, trunks, pails and tins, and what comes out of them.
internal static partial class LevelBook
{
    /// <summary>
    /// The targets count the drawing: 17 A and 6 J. Swapping (6, 3) with (7, 3) brings a third 1
    /// beside those at (7, 1) and (7, 2); the remaining cells of the lesson are the jars, the bag
    /// and the bottle.
    /// </summary>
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
    ];
}
