using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Levels 11 to 20: lawns, locks, carpets, doughnuts, stones, walls and portals.
internal static partial class LevelBook
{
    private static LevelDesign[] Gardens =>
    [
        Level("A heart that turns green: matches carry the lawn along", 23, (31, 45), level => level
            .Page("""
                - . . - . . -
                . . . . . . .
                . . . 1 . . .
                . . 1 q 1 . .
                - . s s s . -
                - - . s . - -
                - - - . - - -
                """, page => page.Spawn(FourColours).Random(FourColours)
                .Legend('q', Match2, Grass)
                .TeachSwap(Lessons.Lawn, (4, 3), (3, 3), (3, 2), (3, 4)))
            .Target(Grass, 29)),

        Level("A garden gate with locks: a locked piece matches, but can't move", 22, (18, 33), level => level
            .Page("""
                . . . . . . .
                . l . l . l .
                1 . . . . . .
                2 j j l l l .
                . . . . . . .
                . l . l . l .
                . . . . . . .
                """, page => page.Spawn(FiveColours)
                .Legend('j', Match1, Locker)
                .TeachSwap(Lessons.Chain, (4, 0), (3, 0), (3, 1), (3, 2)))
            .Target(Match2, 20)
            .Target(Match4, 20)),

        Level("A butterfly pinned down by locks spreads green wings", 29, (31, 55), level => level
            .Page("""
                . . - - - - - . .
                . . . - - - . . .
                . l . . - . . l .
                . . . . s . . . .
                . . . s s s . . .
                . . . . s . . . .
                . l . . - . . l .
                . . . - - - . . .
                . . - - - - - . .
                """, page => page.Random(FourColours).Spawn(FourColours))
            .Target(Grass, 58)),

        Level("A carpet to be beaten: match above each piece of it", 17, (14, 27), level => level
            .Page("""
                - . . . . . . -
                . . u u u u . .
                . u u U U u u .
                . u U U U U u .
                . u U U U U u .
                . u u U U u u .
                . . p q p u . .
                - . . 1 . . . -
                """, page => page.Spawn(FiveColours)
                .Legend('p', Match1, UnderGrass1).Legend('q', Match2, UnderGrass1)
                .TeachSwap(Lessons.Carpet, (0, 3), (1, 3), (1, 2), (1, 4)))
            .Target(UnderGrass1, 32)),

        Hard("A diamond with a double heart under ice; the second time it hides a bomb", 17, (9, 21),
            level => Diamond(level, "U"),
            level => Diamond(level, "b")),

        Level("Three chutes for doughnuts", 29, (34, 55), level => level
            .Page("""
                - . . d . . -
                . . . . . . .
                . . . . . . .
                . . . . . . .
                . . . . . . .
                . . . . . . .
                - . . . . . -
                """, page => page.Spawn(FiveColours)
                .SpawnIn([2, 3, 4], WithDoughnuts(2))
                .Picture([2, 3, 4], DoughNut)
                .Exits([1, 2, 3, 4, 5], DoughNut)
                .Tell(Lessons.Doughnut, (6, 3)))
            .Target(DoughNut, 4)),

        Level("A quarry: the lower the stone, the more it takes", 18, (19, 31), level => level
            .Page("""
                . . . . . . . . .
                . . . . . . . . .
                . . . . 1 . . . .
                . . . 1 2 1 . . .
                . . . . A . . . .
                . . . A B A . . .
                . . A B C B A . .
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.Stone, (4, 4), (3, 4), (3, 3), (3, 5), (2, 4)))
            .Target(ObstacleFive, 9)),

        Level("Four flower beds between walls, joined by one path", 22, (24, 43), level => level
            .Page("""
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours)
                .Wall(Right, 0, 1, 3).Wall(Right, 0, 3, 3).Wall(Right, 0, 4, 3).Wall(Right, 0, 6, 3)
                .Wall(Right, 5, 1, 3).Wall(Right, 5, 3, 3).Wall(Right, 5, 4, 3).Wall(Right, 5, 6, 3)
                .Tell(Lessons.Wall, (0, 3), (1, 3), (2, 3), (0, 4), (1, 4), (2, 4), (0, 5), (1, 5), (2, 5)))
            .Target(Match1, 36)
            .Target(Match5, 36)),

        Level("Two islands and nine portals between them", 21, (16, 29), level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                - - - - - - - - -
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                - . . . . . . . -
                """, page =>
                {
                    page.Spawn(FiveColours).Tell(Lessons.Portal, (5, 4), (3, 4));
                    for (var column = 0; column < 9; column++)
                        page.Portal((5, column), (3, column));
                })
            .Target(Match2, 28)
            .Target(Match3, 28)),

        SuperHard("A doughnut works whose portals cross over", 36, (14, 35), level => level
            .Page("""
                . . d . - . d . .
                . . . . - . . . .
                . . . . - . . . .
                . . . . - . . . .
                - - - - - - - - -
                . . . . - . . . .
                . A . B - B . A .
                . . C . - . C . .
                . . . . - . . . .
                """, page =>
                {
                    page.Spawn(FiveColours)
                        .SpawnIn([1, 7], WithDoughnuts(3))
                        .Picture([1, 7], DoughNut)
                        .Exits([0, 1, 2, 3, 5, 6, 7, 8], DoughNut);
                    foreach (var column in (int[])[0, 1, 2, 3, 5, 6, 7, 8])
                        page.Portal((5, column), (3, 8 - column));
                })
            .Target(DoughNut, 3)
            .Target(ObstacleFive, 6)),
    ];

    private static void Diamond(LevelBuilder level, string heart) => level
        .Page($"""
            - - - - . - - - -
            - - - . u . - - -
            - - . u u u . - -
            - . U U U U U . -
            . u U U {heart} U U u .
            - . u q U U U . -
            - - 1 u q u . - -
            - - - . u . - - -
            - - - - . - - - -
            """, page => page.Spawn(FiveColours).Legend('q', Match1, UnderGrass1)
            .Put(heart == "U" ? CoverIce2 : UnderGrass2, """
                - - - - . - - - -
                - - - . . . - - -
                - - . . . . . - -
                - . . . . . . . -
                . . . . x . . . .
                - . . . . . . . -
                - - . . . . . - -
                - - - . . . - - -
                - - - - . - - - -
                """)
            .Put(CoverIce1, """
                - - - - . - - - -
                - - - . x . - - -
                - - . . . . . - -
                - . . . x . . . -
                . x . x . x . x .
                - . . . x . . . -
                - - . . . . . - -
                - - - . x . - - -
                - - - - . - - - -
                """))
        .Target(UnderGrass1, 25)
        .Target(CoverIce1, heart == "U" ? 9 : 8);

    /// <summary>The usual colours and now and then a doughnut, as long as some are wanted.</summary>
    private static SpawnEntry[] WithDoughnuts(int atMost) =>
        [.. FiveColours.Select(colour => new SpawnEntry(colour, 10)), new(DoughNut, 8, AtLeast: 1, AtMost: atMost, AsNeeded: true)];
}
