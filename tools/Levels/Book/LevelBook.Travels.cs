/*
 * Writes out levels that need more than a picture. Level hands a builder to its lambda, each Page
 * call adds a map with its own page settings, and the Target calls after the pages set the goals
 * of the level. Those numbers are typed by hand and equal what lies on the maps, so a changed map
 * needs a changed number. Paint supplies the letters for the paint pots and goes first in the
 * chain of the two levels that use them. The last entry is a Picture, whose line with a lone =
 * parts the hat's map from the rabbit's.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Several pages, hedges, paint, coconuts, water balloons and boards that fall both ways.
internal static partial class LevelBook
{
    /// <summary>
    /// Coordinates are (row, column), counted from 0 at the bottom left. A lesson names the two
    /// cells to swap first: in the hedge the 1 at (0, 4) and the 2 at (1, 4) change places and make
    /// 1 1 1 beside the hedge. The portals there lead from row 6 to row 2, past the three empty
    /// rows of the pond. The love letter repeats each target on the page that holds it, 9 and then
    /// 12, so both places must agree. In the thermometer the flow map has to keep the shape of the
    /// board, and Range(2, 5) means columns 2 to 6.
    /// </summary>
    private static LevelDesign[] Travels =>
    [
        Level("A love letter: first the envelope, then the heart in it", level => level
            .Page("""
                . . . . 1 . . . .
                A . . 1 2 1 . . A
                . A . . . . . A .
                . . A . . . A . .
                . . . A . A . . .
                . . . . A . . . .
                . . . . . . . . .
                """, page => page.Random(FourColours).Spawn(FourColours).Target(ObstacleFive, 9)
                .Tell(Lessons.NextPage))
            .Page("""
                - . . - - - . c c
                . . . . - . . c c
                . . . . . . c . .
                . . . . . c . . .
                - . . . c . . . -
                - - . c . . . - -
                - c c . . . - - -
                c c - - . - - - -
                """, page => page.Spawn(FourColours).Random(FourColours).Target(Cookie2, 12))
            .Target(ObstacleFive, 9)
            .Target(Cookie2, 12)),

        Level("A hedge around the pond: nothing moves until a match beside it cuts it back", level => level
            .Page("""
                - - . . . . . - -
                - . . . . . . . -
                . . . G G G . . .
                . . G - - - G . .
                . . G - - - G . .
                . . G - - - G . .
                . . . g g g . . .
                - . . 1 2 1 . . -
                - - . . 1 . . - -
                """, page => page.Spawn(FiveColours)
                .Portal((6, 3), (2, 3), visible: false).Portal((6, 4), (2, 4), visible: false).Portal((6, 5), (2, 5), visible: false)
                .TeachSwap(Lessons.Hedge, (0, 4), (1, 4), (1, 3), (1, 5), (2, 3), (2, 4), (2, 5)))
            .Target(CoverGrass, 12)),

        Level("The painter's palette: a pot opens only for its own colour", level => level
            .Page("""
                - - . . . . . - -
                - . R R . B B . -
                . . 1 2 1 . . . .
                . Y Y 1 . . V V .
                . . . . . . . . .
                . . Q Q . - - . .
                - . . . . - - . -
                - - . . . . . - -
                """, page => Paint(page).Spawn(FiveColours)
                .TeachSwap(Lessons.PaintPot, (4, 3), (5, 3), (5, 2), (5, 4), (6, 2), (6, 3)))
            .Target(ObstacleColor, 10)),

        Level("A palm full of coconuts", level => level
            .Page("""
                - . . . - . . . -
                . . . . . . . . .
                . N N N . N N N .
                . - N N . N N - .
                . - - 1 2 1 - - .
                - - - . 1 . - - -
                - - - . . . - - -
                - - . . . . . - -
                - . . . . . . . -
                """, page => page.Spawn(FourColours).Random(FourColours)
                .TeachSwap(Lessons.Coconut, (3, 4), (4, 4), (4, 3), (4, 5), (5, 3), (5, 5)))
            .Target(Coconut1, 10)),

        Level("An anchor, and water balloons to wash the biscuits off it", level => level
            .Page("""
                - - - . . . - - -
                - - - . - . - - -
                - . . . . . . . -
                - . . w 1 w . . -
                - - - . w . - - -
                . - - . . . - - .
                . . - . . . - . .
                . w . . . . . w .
                c c c c . c c c c
                - c c c . c c c -
                - - - . . . - - -
                """, page => page
                .Spawn([.. FourColours.Select(colour => new SpawnEntry(colour, 10)), new(WaterBalloon, 4, AtMost: 10)])
                .TeachSwap(Lessons.WaterBalloon, (6, 4), (7, 4), (7, 3), (7, 5)))
            .Target(Cookie2, 14)),

        Level("The red climbs up in a thermometer", level => level
            .Page("""
                - - - i i i - - -
                - - - i i i i - -
                - - - i R i - - -
                - - - i R i i - -
                - - - i R i - - -
                - - - . R . - - -
                - - . . . . . - -
                - . . R R R . . -
                . . . R R R . . .
                . . . R R R . . .
                - . . . . . . . -
                - - . . . . . - -
                """, page => Paint(page).Random(FourColours).Flow("""
                - - - ^ ^ ^ - - -
                - - - ^ ^ ^ ^ - -
                - - - ^ ^ ^ - - -
                - - - ^ ^ ^ ^ - -
                - - - ^ ^ ^ - - -
                - - - ^ ^ ^ - - -
                - - ^ ^ ^ ^ ^ - -
                - ^ ^ ^ ^ ^ ^ ^ -
                ^ ^ ^ ^ ^ ^ ^ ^ ^
                ^ ^ ^ ^ ^ ^ ^ ^ ^
                - ^ ^ ^ ^ ^ ^ ^ -
                - - ^ ^ ^ ^ ^ - -
                """).Spawn(FourColours)
                .Tell(Lessons.Rising, [.. from row in Enumerable.Range(0, 2) from column in Enumerable.Range(2, 5) select (row, column)]))
            .Target(CoverIce1, 14)
            .Target(ObstacleColor, 13)),

        .. Picture("Abracadabra: first the hat, then the rabbit in it", """
            --.....--
            --.....--
            --.....--
            --.....--
            --ccccc--
            --.....--
            .........
            .........
            =
            --w---w--
            --w---w--
            --w---w--
            --wwwww--
            --wewew--
            --wwwww--
            ..eeeee..
            -.......-
            -.......-
            -ccccccc-
            --.....--
            """, "c=crate2 w=~cookie1 e=entry 4"),
    ];

    /// <summary>
    /// Binds five capital letters to the paint pots and returns the builder, so the call can stand
    /// where page would and the chain goes on from it. The palette uses all five, two cells each,
    /// which gives its target of 10. The thermometer uses R alone: four in the tube and nine in the
    /// bulb make 13. Q stands for green because G already marks the hedge in this list, and
    /// changing a letter here means changing it in both maps.
    /// </summary>
    private static PageBuilder Paint(PageBuilder page) => page
        .Legend('R', ObstacleColorRed1)
        .Legend('Q', ObstacleColorGreen1)
        .Legend('B', ObstacleColorCyan1)
        .Legend('Y', ObstacleColorYellow1)
        .Legend('V', ObstacleColorPupple1);
}
