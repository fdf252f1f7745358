/*
 * Builds the hand-laid levels that bring in lawns, chains, carpets, doughnuts, stones, walls,
 * portals, bottles and linkers. Each Level call sets a page, whose callback adds what the drawing
 * can't show, and then chains on the targets. Legend gives a letter a colour plus a layer, so that
 * a covered piece can still take part in the taught match. WithDoughnuts serves the stocking
 * level: it returns a spawn list of the four colours, each with 10, and a doughnut with 8, at
 * least 1 and at most the number passed in, which SpawnIn applies to columns 2, 3 and 4.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Lawns, locks, carpets, doughnuts, stones, walls and portals.
internal static partial class LevelBook
{
    /// <summary>
    /// Targets follow from the drawings. The fir tree has 55 cells, 12 of them q or s from the
    /// start, which leaves 43 for Grass; the stairs count u, p and q together for 16. In the last
    /// level the zeros are filled by calls: Block at (4, 1) and (4, 6) covers two squares of four
    /// cells, hence 8 Bottles, and the x row in Shape gives 9 Linker. Rows count up from zero at
    /// the bottom, so Wall(Right, 2, 0, 3) stands beside the ice in rows 2 to 4. Exits takes
    /// columns, not cells.
    /// </summary>
    private static LevelDesign[] Gardens =>
    [
        Level("A fir tree turns green: matches carry the lawn along", level => level
            .Page("""
                - - - - . - - - -
                - - - . . . - - -
                - - . . . . . - -
                - - - . . . - - -
                - - . . . . . - -
                - . . . . . . . -
                - - . . 1 . . - -
                - . . 1 q 1 . . -
                . . . . s . . . .
                - - - - s - - - -
                s s s s s s s s s
                """, page => page.Spawn(FourColours).Random(FourColours)
                .Legend('q', Match2, Grass)
                .Portal((8, 2), (6, 2), visible: false).Portal((8, 6), (6, 6), visible: false).Portal((5, 1), (3, 1), visible: false).Portal((5, 7), (3, 7), visible: false)
                .Portal((2, 0), (0, 0), visible: false).Portal((2, 1), (0, 1), visible: false).Portal((2, 2), (0, 2), visible: false).Portal((2, 3), (0, 3), visible: false)
                .Portal((2, 5), (0, 5), visible: false).Portal((2, 6), (0, 6), visible: false).Portal((2, 7), (0, 7), visible: false).Portal((2, 8), (0, 8), visible: false)
                .TeachSwap(Lessons.Lawn, (4, 4), (3, 4), (3, 3), (3, 5)))
            .Target(Grass, 43)),

        Level("A crane lifts cookies on its chain", level => level
            .Page("""
                . . . . 3 2 . . .
                . . . . 1 3 4 . .
                - . . - - j l - -
                - . . - - j l - -
                - . . - c c c c -
                - . . - c . . c -
                - . . - c . . c -
                - . . - c c c c -
                . . . . - - - - -
                . . . . - - - - -
                """, page => page.Spawn(FourColours).Random(FourColours)
                .Legend('j', Match1, Locker)
                .TeachSwap(Lessons.Chain, (8, 4), (8, 5), (7, 5), (6, 5)))
            .Target(Match4, 20)
            .Target(Cookie2, 12)),

        Level("A carpet runs down the stairs", level => level
            .Page("""
                u u u - - - - - -
                . . u - - - - - -
                . . u p q p - - -
                . . . . 1 u - - -
                . . . . . u u u u
                . . . . . . . . u
                . . . . . . . . u
                . . . . . . . . u
                """, page => page.Spawn(FourColours).Random(FourColours)
                .Legend('p', Match1, UnderGrass1).Legend('q', Match2, UnderGrass1)
                .TeachSwap(Lessons.Carpet, (4, 4), (5, 4), (5, 3), (5, 5)))
            .Target(UnderGrass1, 16)),

        Level("Three doughnuts for the Christmas stocking", level => level
            .Page("""
                . . d d d 1 . - -
                . . . . 1 2 1 - -
                c c c c c c c - -
                c c c c c c c - -
                - . . . . . - - -
                - . . . . . - - -
                - . . . . . . . -
                - . . . . . . . .
                - . . . . . . . .
                """, page => page.Random(FourColours).Spawn(FourColours)
                .SpawnIn([2, 3, 4], WithDoughnuts(2))
                .Picture([2, 3, 4], DoughNut)
                .Exits([1, 2, 3, 4, 5], DoughNut)
                .Tell(Lessons.Doughnut, (8, 2), (8, 3), (8, 4)))
            .Target(DoughNut, 3)
            .Target(Cookie2, 14)),

        Level("A lorry full of crates", level => level
            .Page("""
                . . . . . . - - -
                A A A A A A - - -
                A A A A A A . . .
                A A A A A A . - .
                . . 1 2 1 . . . .
                . . . 1 . . . . .
                - . . . - . . . -
                - - . - - - . - -
                """, page => page.Spawn(FourColours).Random(FourColours)
                .TeachSwap(Lessons.Stone, (2, 3), (3, 3), (3, 2), (3, 4), (4, 2), (4, 3), (4, 4)))
            .Target(ObstacleFive, 18)),

        Level("Frosted glasses with a wall around each lens", level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . i i i . i i i .
                . i i i . i i i .
                . i i i . i i i .
                . . . . - . . . .
                - . . - - - . . -
                """, page => page.Random(FourColours).Spawn(FourColours)
                .Wall(Right, 2, 0, 3).Wall(Right, 2, 3, 3).Wall(Right, 2, 4, 3).Wall(Right, 2, 7, 3)
                .Tell(Lessons.Wall, (2, 1), (3, 1), (4, 1), (2, 2), (3, 2), (4, 2), (2, 3), (3, 3), (4, 3)))
            .Target(CoverIce1, 18)),

        Level("Two bears in a cracked egg: what falls into the crack comes out below", level => level
            .Page("""
                - - - . . . - - -
                - - . . . . . - -
                - - . . . . . - -
                - . . . . . . . -
                - . . d . d . . -
                - - - . - - - . -
                - . - - - . - - -
                - . . . . . . . -
                - A . A . A . A -
                - . A . A . A . -
                - . . . . . . . -
                - - . . . . . - -
                """, page => page.Spawn(FourColours).Random(FourColours).Tell(Lessons.Portal, (7, 4), (4, 4))
                .Portal((7, 1), (5, 1)).Portal((7, 2), (4, 2)).Portal((6, 3), (4, 3)).Portal((7, 4), (4, 4)).Portal((7, 5), (5, 5)).Portal((7, 6), (4, 6)).Portal((6, 7), (4, 7))
                .Exits([1, 2, 3, 4, 5, 6, 7], DoughNut))
            .Target(DoughNut, 2)
            .Target(ObstacleFive, 7)),

        Level("A house with honey in its windows", level => level
            .Page("""
                - - - - . - - - -
                - - - . . . - - -
                - - . . . . . - -
                - . . . . . . . -
                . . . . 1 . . . .
                . 0 0 1 2 1 0 0 .
                . 0 0 . . . 0 0 .
                . . . A A A . . .
                . . . A A A . . .
                0 0 0 0 0 0 0 0 0
                """, page => page.Random(FourColours).Spawn(FourColours)
                .Block(Bottles, 4, 1).Block(Bottles, 4, 6)
                .Shape(Linker, """
                    - - - - . - - - -
                    - - - . . . - - -
                    - - . . . . . - -
                    - . . . . . . . -
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    x x x x x x x x x
                    """)
                .TeachSwap(Lessons.CratesAndCups, (5, 4), (4, 4), [(4, 3), (4, 5), .. from row in (int[])[3, 4] from column in (int[])[1, 2, 6, 7] select (row, column), .. Enumerable.Range(0, 9).Select(column => (0, column))]))
            .Target(Bottles, 8)
            .Target(Linker, 9)),
    ];

    /// <summary>Four colours and now and then a doughnut, as long as some are wanted.</summary>
    private static SpawnEntry[] WithDoughnuts(int atMost) =>
        [.. FourColours.Select(colour => new SpawnEntry(colour, 10)), new(DoughNut, 8, AtLeast: 1, AtMost: atMost, AsNeeded: true)];
}
