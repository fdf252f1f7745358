/*
 * Builds three levels with the full Level call chain where a drawing and a legend string would not
 * be enough. Page takes a drawing with spaces between the signs and a step that sets the colours,
 * what is spawned, and the blocks, portals or belts. Target then states the goals, and its numbers
 * follow from what is drawn, so a piece added to a page changes them too.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// The potter's year, from the tiled stove to the dragon kiln: what was learnt before, two or three things at a time.
internal static partial class LevelBook
{
    /// <summary>
    /// The coin's hidden portals lead from row 6 to row 2 past the three by three hole; Lift joins
    /// rows in the same way but passes no visible argument. The beehive's Bottles target of 12 is
    /// three blocks of four cells, at the zeros. On the wheels, 10 is two pots in each of five
    /// colours, eight on the outer belt and two on the inner one. Ring draws a single belt, so the
    /// clockwise and the opposite one are written out in one map.
    /// </summary>
    private static LevelDesign[] Pottery =>
    [
        Level("An old coin with a square hole, and four purses full of small change", level => level
            .Scores(1, 2000, 3200) // coins bring no points
            .Page("""
                - - . . . . . - -
                - . . $ ? $ . . -
                . . . . . . . . .
                . $ . - - - . $ .
                . ? . - - - . ? .
                . $ . - - - . $ .
                . . . . . . . . .
                - . . $ ? $ . . -
                - - . . . . . - -
                """, page => page.Legend('$', Coin).Legend('?', MysteryBag1).Random(NoYellow).Spawn([.. NoYellow.Select(colour => new SpawnEntry(colour, 10)), new(Coin, 20, AtMost: 16)])
                .Portal((6, 3), (2, 3), visible: false).Portal((6, 4), (2, 4), visible: false).Portal((6, 5), (2, 5), visible: false))
            .Generate(new() { destroyType = MysteryBag1, mustTypes = [Coin, Coin, Coin, Coin, Coin] })
            .Target(Coin, 0)),

        Level("A beehive with three crates of honey", level => level
            .Page("""
                - - - . . - - -
                - - . 1 . . - -
                - . 1 2 1 . . -
                . . . . . . . .
                . 0 0 H H 0 0 .
                . 0 0 . . 0 0 .
                . H . 0 0 . H .
                . . . 0 0 . . .
                - . . . . . . -
                """, page => page.Spawn(FourColours).Random(FourColours).Legend('H', Generator3)
                .Block(Bottles, 4, 1).Block(Bottles, 4, 5).Block(Bottles, 2, 3))
            .Target(Bottles, 12)
            .Target(Match6, 12)),

        Level("Two potter's wheels turn against each other, and pots ride on them past their colours", level => level
            .Page("""
                . . . . . . . . .
                . . R . . . B . .
                . Q . . . . . Y .
                . . . . V . . . .
                . . . . - . . . .
                . . . . V . . . .
                . Y . . . . . Q .
                . . B . . . R . .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours)
                .Legend('R', ObstacleColorRed2).Legend('Q', ObstacleColorGreen2).Legend('B', ObstacleColorCyan2).Legend('Y', ObstacleColorYellow2).Legend('V', ObstacleColorPupple2)
                .Belts("""
                . . . . . . . . .
                . > > > > > > v .
                . ^ . . . . . v .
                . ^ . v < < . v .
                . ^ . v - ^ . v .
                . ^ . > > ^ . v .
                . ^ . . . . . v .
                . ^ < < < < < < .
                . . . . . . . . .
                """))
            .Target(ObstacleColor, 10)),
    ];
}
