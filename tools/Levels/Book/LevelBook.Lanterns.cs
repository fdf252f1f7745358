/*
 * Sets up one jigsaw board, whose guided swap and targets must agree with the drawing.
 */
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// The fair by lantern light: jigsaws, goldfish, phonographs, moles and pandas.
internal static partial class LevelBook
{
    /// <summary>
    /// Jigsaw(3, 3) names the top left of the nine zeros, and the 16 A around them make the second
    /// target. Swapping (5, 4) with (6, 4) lines up three 1s in row 6; the lesson then lists the
    /// three J.
    /// </summary>
    private static LevelDesign[] Lanterns =>
    [
        Level("A picture of the bear, in nine boxes", level => level
            .Page("""
                - . . . . . . . -
                . . . . J . . . .
                . . . 1 2 1 . . .
                . J . . 1 . . J .
                . . A A A A A . .
                . . A 0 0 0 A . .
                . . A 0 0 0 A . .
                . . A 0 0 0 A . .
                . . A A A A A . .
                """, page => page.Legend('J', JigsawBox).Spawn([.. FiveColours.Select(colour => new SpawnEntry(colour, 10)), new(JigsawBox, 4, AtLeast: 3, AtMost: 5, AsNeeded: true)])
                .Jigsaw(3, 3)
                .TeachSwap(Lessons.Jigsaw, (5, 4), (6, 4), (6, 3), (6, 5), (5, 1), (7, 4), (5, 7)))
            .Target(Jigsaw, 1)
            .Target(ObstacleFive, 16)),
    ];
}
