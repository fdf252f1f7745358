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
                . . . . . . . . .
                . . . . J . . . .
                . . . 1 2 1 . . .
                . J . . 1 . . J .
                . . . . . . . . .
                A A . 0 0 0 . A A
                A A . 0 0 0 . A A
                A . . 0 0 0 . . A
                """, page => page.Legend('J', JigsawBox).Spawn([.. FiveColours.Select(colour => new SpawnEntry(colour, 10)), new(JigsawBox, 4, AtLeast: 3, AtMost: 5, AsNeeded: true)])
                .Jigsaw(2, 3)
                .TeachSwap(Lessons.Jigsaw, (4, 4), (5, 4), (5, 3), (5, 5), (4, 1), (6, 4), (4, 7)))
            .Target(Jigsaw, 1)
            .Target(ObstacleFive, 10)),

        Level("Goldfish in bowls: a fish whose bowl is hit swims to the next one", level => level
            .Page("""
                - . . . . . . . -
                . . . . 1 . . . .
                . . . 1 2 1 . . .
                . . b f F b b . .
                . . b b b f b . .
                . . . . . . . . .
                . . . . . . . . .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours)
                .Legend('b', FishBowlEmpty2, UnderGrass2).Legend('f', FishBowlWithFish2, UnderGrass1).Legend('F', FishBowlWithFish3, UnderGrass1)
                .TeachSwap(Lessons.FishBowls, (6, 4), (5, 4), (5, 3), (5, 5), (3, 2), (3, 3), (3, 4), (3, 5), (3, 6), (4, 2), (4, 3), (4, 4), (4, 5), (4, 6)))
            .Target(UnderGrass1, 10)),

        Level("A dance hall: four phonographs hold more and more dancers fast", level => level
            .Page("""
                . . . . . . . . .
                . . . . . . . . .
                0 U U U U . . . .
                1 . . . U U U U 0
                2 1 1 . . . . . .
                0 U U U U . . . .
                . . . . U U U U 0
                . . . . . . . . .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours)
                .Phonograph(EliminateDirection.Right, 6, 0, 3).Phonograph(EliminateDirection.Left, 5, 8, 3)
                .Phonograph(EliminateDirection.Right, 3, 0, 3).Phonograph(EliminateDirection.Left, 2, 8, 3)
                .TeachSwap(Lessons.Phonographs, (5, 0), (4, 0), (4, 1), (4, 2), (3, 0), (3, 1), (3, 2), (3, 3)))
            .Target(UnderGrass1, 16)),

        Level("Moles in the cheese: whoever is left alone comes back", level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . 0 0 . . . A A .
                . 0 0 . . . A A .
                . . . 1 . . A A .
                . . 1 2 1 . . . .
                . . . 0 0 . . . .
                . . . 0 0 . . . .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours)
                .Block(WhackAMole, 6, 1).Block(WhackAMole, 2, 3)
                .TeachSwap(Lessons.Moles, (4, 3), (3, 3), (3, 2), (3, 4), (1, 3), (1, 4), (2, 3), (2, 4)))
            .Target(WhackAMole, 8)
            .Target(ObstacleFive, 6)),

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
