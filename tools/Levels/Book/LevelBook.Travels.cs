using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Several pages, hedges, paint, coconuts, water balloons and boards that fall both ways.
internal static partial class LevelBook
{
    private static LevelDesign[] Travels =>
    [
        Level("A cookie book with two pages", level => level
            .Page("""
                - . . 1 . . -
                . . 1 2 1 . .
                . . k . k . .
                . . . K . . .
                . . k . k . .
                . . . . . . .
                - . . . . . -
                """, page => page.Spawn(FiveColours).Target(Cookie2, 5)
                .Tell(Lessons.NextPage))
            .Page("""
                . . . 3 . . .
                . k 3 2 3 k .
                . . c . c . .
                . . . . . . .
                . . c . c . .
                . k . . . k .
                . . . . . . .
                """, page => page.Spawn(FiveColours).Target(Cookie2, 8))
            .Target(Cookie2, 13)),

        Level("A hedge in a ring: nothing moves until a match beside it cuts it back", level => level
            .Page("""
                . . . . . . . . .
                . . . . . . . . .
                . . . g G g . . .
                . . g G . G g . .
                . . G . . . G . .
                . . g G . G g . .
                . . . g G g . . .
                . . . 1 2 1 . . .
                - . . . 1 . . . -
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.Hedge, (0, 4), (1, 4), (1, 3), (1, 5), (2, 3), (2, 4), (2, 5)))
            .Target(CoverGrass, 16)),

        Level("A paint shop: a pot opens only for its own colour", level => level
            .Page("""
                - . . . . . . . -
                . R R . . . B B .
                . 1 2 1 . . . . .
                . . 1 Y . Y . . .
                . . . . . . . . .
                . Q Q . . . V V .
                . . . . . . . . .
                - . . . . . . . -
                """, page => Paint(page).Spawn(FiveColours)
                .TeachSwap(Lessons.PaintPot, (4, 2), (5, 2), (5, 1), (5, 3), (6, 1), (6, 2)))
            .Target(ObstacleColor, 10)),

        Level("Moving house: the pieces of the first page fall into the second", level => level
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

        Level("Paint pots lost in the hedges of a maze", level => level
            .Page("""
                . . . . 1 . . . .
                . R . 1 2 1 . B .
                . . G g . g G . .
                . G Y . . . Y G .
                . g . . . . . g .
                . G Q . . . Q G .
                . . G g . g G . .
                . B . . . . . R .
                . . . . . . . . .
                """, page => Paint(page).Spawn(FiveColours))
            .Target(ObstacleColor, 8)
            .Target(CoverGrass, 14)),

        Level("Coconuts on the beach", level => level
            .Page("""
                - - . . . . . - -
                - . n . 1 . n . -
                . . . 1 2 1 . . .
                . N . . n . . N .
                . . . . . . . . .
                n . . N . N . . n
                - . n . . . n . -
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.Coconut, (5, 4), (4, 4), (4, 3), (4, 5), (3, 4)))
            .Target(Coconut1, 11)),

        Level("A balloon party: three water balloons burst all around", level => level
            .Page("""
                - . . . . . . -
                . w . . . . w .
                . . . . . . . .
                . . w . . w . .
                . . . w w . . .
                . . . . . . . .
                . . w . . w . .
                - . . . . . . -
                """, page => page
                .Spawn([.. FiveColours.Select(colour => new SpawnEntry(colour, 10)), new(WaterBalloon, 8, AtMost: 10)])
                .TeachSwap(Lessons.WaterBalloon, (4, 2), (3, 2), (3, 3), (3, 4)))
            .Target(Match1, 26)
            .Target(Match3, 26)),

        Level("A fountain: the left half falls, the right half rises", level => level
            .Page("""
                U U . . . . . .
                U U . . . . . .
                . . . U U . . .
                . . u U U u . .
                . . u U U u . .
                . . . U U . . .
                . . . . . . U U
                . . . . . . U U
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
                .Tell(Lessons.Rising, (0, 4), (0, 5), (0, 6), (0, 7), (1, 4), (1, 5), (1, 6), (1, 7)))
            .Target(UnderGrass1, 20)),

        Level("A vault with a double lock around the doughnuts' way", level => level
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
            .Target(DoughNut, 3)
            .Target(ObstacleFive, 4)),

        Level("The grand tour: bakery, glacier and beach", level => level
            .Page("""
                - . . . . . -
                . . . . . . .
                . k . . . k .
                . . . k . . .
                . . 1 2 1 . .
                . c . 1 . c .
                . . c c c . .
                - . . . . . -
                """, page => page.Spawn(FiveColours).Target(Cookie2, 8))
            .Page("""
                0 0 0 0 0 0 0
                . . . i . . .
                . . i i i . .
                . i u u u i .
                i u u q u u i
                . . 1 2 1 . .
                """, page => page.Spawn(FiveColours).Legend('q', Match1, UnderGrass1).TakesPiecesAlong().Target(CoverIce1, 8).Target(UnderGrass1, 8))
            .Page("""
                - . . . . . . . -
                . . n . - . n . .
                . . . . - . . . .
                . n . 1 2 1 . n .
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
