using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// The fair by lantern light: jigsaws, goldfish, phonographs, moles and pandas.
internal static partial class LevelBook
{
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

        Level("Pandas take the belt to the gates", level => level
            .Page("""
                . . p . . . p . .
                . . . . . . . . .
                . K . . K . . K .
                . . . . . . . . .
                k . K . . . K . k
                . . . . K . . . .
                . K . . . . . K .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours).Legend('p', DoughNut1)
                .SpawnIn([1, 7], [.. FiveColours.Select(colour => new SpawnEntry(colour, 10)), new(DoughNut1, 3, AtLeast: 2, AtMost: 3, AsNeeded: true)])
                .Picture([1, 7], DoughNut1)
                .Belts("""
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                > > > v - v < < <
                """)
                .Exits([3, 5], DoughNut1))
            .Target(DoughNut1, 3)
            .Target(Cookie2, 10)),
    ];
}
