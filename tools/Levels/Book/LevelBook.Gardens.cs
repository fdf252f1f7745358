using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Lawns, locks, carpets, doughnuts, stones, walls and portals.
internal static partial class LevelBook
{
    private static LevelDesign[] Gardens =>
    [
        Level("A heart that turns green: matches carry the lawn along", level => level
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

        Level("A garden gate with locks: a locked piece matches, but can't move", level => level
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

        Level("A butterfly pinned down by locks spreads green wings", level => level
            .Page("""
                - . - - - - - . -
                . . . - - - . . .
                . l . . - . . l .
                . . . . s . . . .
                . . . s s s . . .
                . . . . s . . . .
                . l . . - . . l .
                . . . - - - . . .
                - . - - - - - . -
                """, page => page.Random(FourColours).Spawn(FourColours))
            .Target(Grass, 54)),

        Level("A carpet to be beaten: match above each piece of it", level => level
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

        Level("A diamond with a double heart under ice; the second time it hides a bomb",
            level => Diamond(level, "U"),
            level => Diamond(level, "b")),

        Level("Three chutes for doughnuts, with cookies on their bars", level => level
            .Page("""
                - . . d . . -
                . . . . . . .
                . . . . . . .
                . c . c . c .
                . c . c . c .
                . c . c . c .
                . . . . . . .
                - . . . . . -
                """, page => page.Spawn(FiveColours)
                .SpawnIn([2, 3, 4], WithDoughnuts(2))
                .Picture([2, 3, 4], DoughNut)
                .Exits([1, 2, 3, 4, 5], DoughNut)
                .Tell(Lessons.Doughnut, (7, 3)))
            .Target(DoughNut, 3)
            .Target(Cookie2, 9)),

        Level("A quarry: the lower the stone, the more it takes", level => level
            .Page("""
                . . . . . . . . .
                . . . . . . . . .
                . . . . 1 . . . .
                . . . 1 2 1 . . .
                . . . . A . . . .
                . . . A B A . . .
                . A A B C B A A .
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.Stone, (4, 4), (3, 4), (3, 3), (3, 5), (2, 4)))
            .Target(ObstacleFive, 11)),

        Level("Four carpets between walls, joined by one corridor", level => level
            .Page("""
                u u . . . . . u u
                u u . . . . . u u
                u u . . . . . u u
                . . . . . . . . .
                . . . . . . . . .
                u u . . . . . u u
                u u . . . . . u u
                u u . . . . . u u
                """, page => page.Spawn(FiveColours)
                .Wall(Right, 0, 1, 3).Wall(Right, 0, 3, 3).Wall(Right, 0, 4, 3).Wall(Right, 0, 6, 3)
                .Wall(Right, 5, 1, 3).Wall(Right, 5, 3, 3).Wall(Right, 5, 4, 3).Wall(Right, 5, 6, 3)
                .Tell(Lessons.Wall, (0, 3), (1, 3), (2, 3), (0, 4), (1, 4), (2, 4), (0, 5), (1, 5), (2, 5)))
            .Target(UnderGrass1, 24)),

        Level("Two islands, the lower one frozen, and nine portals between them", level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . . . . . . . . .
                . . . . . . . . .
                - - - - - - - - -
                . . . . . . . . .
                . i i i i i i i .
                . i i i i i i i .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours).Tell(Lessons.Portal, (5, 4), (3, 4)).Lift(5, 3, 9))
            .Target(CoverIce1, 14)),

        Level("A doughnut works whose portals cross over", level => level
            .Page("""
                . . d . - . d . .
                . . . . - . . . .
                . . . . - . . . .
                . . . . - . . . .
                - - - - - - - - -
                . . . . - . . . .
                . A . A - A . A .
                A . A . - . A . A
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
            .Target(DoughNut, 2)
            .Target(ObstacleFive, 8)),
    ];

    private static void Diamond(LevelBuilder level, string heart) => level
        .Page($"""
            - - - - . - - - -
            - - - . . . - - -
            - - . u u u . - -
            - . U U U U U . -
            . u U U {heart} U U u .
            - . u q U U U . -
            - - 1 u q u . - -
            - - - . . . - - -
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
                - - - . . . - - -
                - - . . . . . - -
                - . . . x . . . -
                . x . x . x . x .
                - . . . x . . . -
                - - . . . . . - -
                - - - . . . - - -
                - - - - . - - - -
                """))
        .Target(UnderGrass1, 23)
        .Target(CoverIce1, heart == "U" ? 7 : 6);

    /// <summary>The usual colours and now and then a doughnut, as long as some are wanted.</summary>
    private static SpawnEntry[] WithDoughnuts(int atMost) =>
        [.. FiveColours.Select(colour => new SpawnEntry(colour, 10)), new(DoughNut, 8, AtLeast: 1, AtMost: atMost, AsNeeded: true)];
}
