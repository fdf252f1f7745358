using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Levels 21 to 30: several pages, hedges, paint, coconuts, water balloons and boards that fall both ways.
internal static partial class LevelBook
{
    private static LevelDesign[] Travels =>
    [
        Level("A cookie book with two pages", 24, level => level
            .Page("""
                - . . 1 . . -
                . . 1 2 1 . .
                . . c . c . .
                . . . c . . .
                . . c . c . .
                . . . . . . .
                - . . . . . -
                """, page => page.Spawn(FiveColours).Target(Cookie2, 5)
                .Tell("Clear this page, and the next one comes."))
            .Page("""
                . . . 3 . . .
                . c 3 2 3 c .
                . . c . c . .
                . . . . . . .
                . . c . c . .
                . c . . . c .
                . . . . . . .
                """, page => page.Spawn(FiveColours).Target(Cookie2, 8))
            .Target(Cookie2, 13)),

        Level("A hedge in a ring: nothing moves until a match beside it cuts it back", 22, level => level
            .Page("""
                . . . . . . . . .
                . . . . . . . . .
                . . . g g g . . .
                . . g g . g g . .
                . . g . . . g . .
                . . g g . g g . .
                . . . g g g . . .
                . . . . . . . . .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours)
                .Tell("Match beside the hedge to cut it back.", (2, 3), (2, 4), (2, 5), (6, 3), (6, 4), (6, 5)))
            .Target(CoverGrass, 16)),

        Level("A paint shop: a pot opens only for its own colour", 26, level => level
            .Page("""
                - . . . . . . . -
                . R R . . . B B .
                . . . . . . . . .
                . . . Y . Y . . .
                . . . . . . . . .
                . Q Q . . . V V .
                . . . . . . . . .
                - . . . . . . . -
                """, page => Paint(page).Spawn(FiveColours)
                .Tell("A paint pot wants a match of its own colour beside it.", (6, 1), (6, 2), (6, 6), (6, 7)))
            .Target(ObstacleColor, 10)),

        Level("Moving house: the pieces of the first page fall into the second", 28, level => level
            .Page("""
                - . . . . . -
                . . i . i . .
                . i i i i i .
                . i i i i i .
                . . i i i . .
                . . . i . . .
                . . 1 2 1 . .
                - . . 1 . . -
                """, page => page.Spawn(FiveColours).Target(CoverIce1, 16))
            .Page("""
                0 0 0 0 0 0 0
                0 0 0 0 0 0 0
                . . i i i . .
                . i i . i i .
                . i i . i i .
                . . i i i . .
                . . 1 2 1 . .
                . . . 1 . . .
                """, page => page.Spawn(FiveColours).TakesPiecesAlong().Target(CoverIce1, 14))
            .Target(CoverIce1, 30)),

        Hard("Paint pots lost in the hedges of a maze", 28, level => level
            .Page("""
                . . . . 1 . . . .
                . R . 1 2 1 . B .
                . . g g . g g . .
                . g Y . . . Y g .
                . g . . . . . g .
                . g Q . . . Q g .
                . . g g . g g . .
                . B . . . . . R .
                . . . . . . . . .
                """, page => Paint(page).Spawn(FiveColours))
            .Target(ObstacleColor, 8)
            .Target(CoverGrass, 14)),

        Level("Coconuts on the beach", 22, level => level
            .Page("""
                - - . . . . . - -
                - . n . . . n . -
                . . . . . . . . .
                . n . . n . . n .
                . . . . . . . . .
                . . . n . n . . .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours)
                .Tell("Match beside a coconut to open it.", (1, 3), (1, 5), (3, 1), (3, 4), (3, 7)))
            .Target(Coconut1, 7)),

        Level("A balloon party: three water balloons burst all around", 24, level => level
            .Page("""
                - . . . . . . -
                . . w . . w . .
                . . . . . . . .
                . w . . . . w .
                . . . w w . . .
                . . . . . . . .
                . . w . . w . .
                - . . . . . . -
                """, page => page
                .Spawn([.. FiveColours.Select(colour => new SpawnEntry(colour, 10)), new(WaterBalloon, 8, AtMost: 10)])
                .Tell("Water balloons match like a colour of their own, and then they burst.", (3, 3), (3, 4)))
            .Target(Match1, 26)
            .Target(Match3, 26)),

        Level("A fountain: the left half falls, the right half rises", 24, level => level
            .Page("""
                . . . . . . . .
                . . . . . . . .
                . . . u u . . .
                . . u u u u . .
                . . u u u u . .
                . . . u u . . .
                . . . . . . . .
                . . . . . . . .
                """, page => page.Flow("""
                . . . . ^ ^ ^ ^
                . . . . ^ ^ ^ ^
                . . . . ^ ^ ^ ^
                . . . . ^ ^ ^ ^
                . . . . ^ ^ ^ ^
                . . . . ^ ^ ^ ^
                . . . . ^ ^ ^ ^
                . . . . ^ ^ ^ ^
                """).Spawn(FiveColours)
                .Tell("On this side the pieces rise.", (0, 4), (0, 5), (0, 6), (0, 7), (1, 4), (1, 5), (1, 6), (1, 7)))
            .Target(UnderGrass1, 12)
            .Target(Match4, 24)),

        Hard("A vault with a double lock around the doughnuts' way", 28, level => level
            .Page("""
                . . d . . . d . .
                . . . . . . . . .
                . . r r r r r . .
                . . r . . . r . .
                . . r r . r r . .
                . . . . . . . . .
                . B . B . B . B .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours)
                .SpawnIn([3, 4, 5], WithDoughnuts(3))
                .Picture([3, 4, 5], DoughNut)
                .Exits([1, 2, 3, 4, 5, 6, 7], DoughNut))
            .Target(DoughNut, 6)
            .Target(ObstacleFive, 4)),

        SuperHard("The grand tour: bakery, glacier and beach", 38, level => level
            .Page("""
                - . . . . . -
                . . . . . . .
                . k . . . k .
                . . . K . . .
                . . 1 2 1 . .
                . c . 1 . c .
                . . c c c . .
                - . . . . . -
                """, page => page.Spawn(FiveColours).Target(Cookie2, 8))
            .Page("""
                0 0 0 0 0 0 0
                . . . I . . .
                . . i i i . .
                . i u u u i .
                i u u q u u i
                . . 1 2 1 . .
                """, page => page.Spawn(FiveColours).Legend('q', Match1, UnderGrass2).TakesPiecesAlong().Target(CoverIce1, 8).Target(UnderGrass1, 8))
            .Page("""
                - . . . . . . . -
                . . n . - . n . .
                . . . . - . . . .
                . N . 1 2 1 . N .
                . . . n 1 n . . .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours).Target(Coconut1, 6))
            .Target(Cookie2, 8)
            .Target(CoverIce1, 8)
            .Target(UnderGrass1, 8)
            .Target(Coconut1, 6)),
    ];

    private static PageBuilder Paint(PageBuilder page) => page
        .Legend('R', ObstacleColorRed1)
        .Legend('Q', ObstacleColorGreen1)
        .Legend('B', ObstacleColorCyan1)
        .Legend('Y', ObstacleColorYellow1)
        .Legend('V', ObstacleColorPupple1);
}
