/*
 * Describes boards built around devices, mostly as character drawings with a legend, and yields
 * them as one sequence that is rebuilt at each read. A device that fills cells, such as an oven or
 * a hive, needs only a letter; one with a direction or a route is drawn as 0 cells and then placed
 * by a page step. Such steps return the page, so several can be chained, as with the two horns.
 * One board goes through Level instead, because it sets its own spawning, lesson and targets; it
 * is a single design and so is added without the spread.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Fruit machines, phonographs, pandas, gargoyles, goldfish, rockets and other things with a will of their own.
internal static partial class LevelBook
{
    /// <summary>
    /// Page numbers are row, then column, counted from 0 at the bottom left.
    /// Rocket(CollectRocketRedUp, 6, 3, 0) names the upper of two 0 cells, at row 3, column 0. The
    /// Rails corners run up column 1, across row 7 and down column 7, leaving the bottom open. In
    /// the jigsaw lesson, swapping (5, 4) with (6, 4) lifts a 1 between those at (6, 3) and (6, 5),
    /// making three in a row; its other cells are the three J boxes. Target ObstacleFive is 16
    /// because the ring has 5 + 2 + 2 + 2 + 5 A cells, so redrawing the ring changes the target.
    /// </summary>
    private static IEnumerable<LevelDesign> Contraptions =>
    [
        .. Picture("A trumpeter blows his horn", """
            -nnnn----
            nnnnnn---
            -eeee----
            -.-..0...
            -....-..-
            --..--..-
            ........-
            .rrrrr---
            .rrrrr---
            -rrrrr---
            -.....---
            -cc-cc---
            """, page => page.Phonograph(Right, 8, 5, 3), "n=~nut1 e=entry r=clay c=crate1 4 through"),

        .. Picture("A petrol pump counts the litres", """
            rrrrrr--n
            eeeeee-nn
            .mmm..-n-
            .mmm..-n-
            ......-n-
            ......-n-
            ......-n-
            ......nn-
            ......---
            cccccc---
            """, "m=~machine c=crate2 r=red1 n=~nut1 e=entry 4"),

        .. Picture("The great fruit machine: pull the lever", """
            --.....--
            -.......n
            -.......n
            -..mmm..n
            -..mmm...
            -.......-
            -.......-
            -ggggggg-
            -ggggggg-
            """, "m=~machine g=acorn n=~nut1 4"),

        .. Picture("Two horns play a song", """
            ..ccccccc
            ..ccccccc
            ..c.....c
            ..c.....c
            ccc...ccc
            ccc...ccc
            .........
            0.......0
            """, page => page.Phonograph(Right, 0, 0, 2).Phonograph(Left, 0, 8, 2), "c=crate1 4"),

        .. Picture("A big fish made of fish bowls", """
            .........
            ..bbb...b
            .bbbbb.bb
            .bfbbbfbb
            .bbbbb.bb
            ..bbb...b
            .........
            .........
            """, "b=bowl1+carpet1 f=fish1+carpet1 4"),

        .. Picture("A mountain of cheese, and moles in it", """
            ---..---
            --....--
            -..aa..-
            -..aa..-
            ........
            .aa..aa.
            .aa..aa.
            ........
            cccccccc
            """, "a=moles c=crate1"),

        .. Picture("A car with its lights on", """
            --.....--
            -.-----.-
            ..-----..
            .........
            .........
            lll...lll
            lllccclll
            lllccclll
            .........
            nn-----nn
            """, "l=lamps c=~crate1 n=~nut1 through 4"),

        .. Picture("A tree full of bees", """
            --.....--
            -.......-
            ...h.h...
            .........
            ..h...h..
            -.......-
            --.....--
            ---nnn---
            ---nnn---
            --nnnnn--
            """, "h=~hive n=crate1 4 +Match6:15"),

        .. Picture("A fish full of tins", """
            ---...---
            -......-c
            ..tttt.cc
            .-tttt..c
            .........
            -......-c
            ---...---
            """, "t=tin c=clay through 4"),

        .. Picture("The toy train runs around the Christmas tree", """
            .0000000.
            .0.....0.
            .0..t..0.
            .0.ttt.0.
            .0ttttt0.
            .0..n..0.
            .0.....0.
            .........
            """, page => page.Rails((1, 1), (7, 1), (7, 7), (1, 7)), "t=green1 n=~crate1 4"),

        .. Picture("Gargoyles watch over the castle gate", """
            g-g-g-g-g
            .........
            .........
            .........
            kkk...kkk
            kkk---kkk
            kkk---kkk
            kkk---kkk
            """, "g=~gargoyle k=crate1 4 through"),

        .. Picture("An alchemist's flask", """
            --.....--
            ---.m.---
            ---...---
            ---...---
            --.....--
            -.......-
            -ggggggg-
            ggggggggg
            ggggggggg
            """, "m=~bottle g=gem1 4"),

        .. Picture("A pyramid of tins on the table", """
            ........
            ...tt...
            ...tt...
            ..tttt..
            ..tttt..
            cccccccc
            .c....c.
            .c....c.
            ........
            """, "t=tin c=crate1 4"),

        .. Picture("An ice-cream cone with a waffle pattern", """
            --.....--
            -.......-
            ...sss...
            ...sss...
            .........
            -ccccccc-
            --ccccc--
            --ccccc--
            ---ccc---
            ----c----
            """, "s=scoops c=crate1 4"),

        .. Picture("The baker's house has two ovens", """
            ----r----
            ---rrr---
            --rr.rr--
            -rr...rr-
            rr.....rr
            -.......-
            -.oo.oo.-
            -.oo.oo.-
            -.......-
            """, "o=~oven r=clay +DoughNut:6 4"),

        .. Picture("Five rockets on their ramps", """
            .........
            .........
            ....0....
            ..0.0.0..
            0.0.c.0.0
            0.c.c.c.0
            c.c.c.c.c
            c.c.c.c.c
            """, page => page.Rocket(CollectRocketRedUp, 6, 3, 0).Rocket(CollectRocketYellowUp, 6, 4, 2).Rocket(CollectRocketGreenUp, 6, 5, 4).Rocket(CollectRocketBlueUp, 6, 4, 6).Rocket(CollectRocketPuppleUp, 6, 3, 8), "c=crate1"),

        .. Picture("A robot with a fruit machine in its tummy", """
            ----.----
            --.....--
            --.-.-.--
            --.....--
            ---...---
            .........
            .-.mmm.-.
            .-.mmm.-.
            a-.....-a
            --bbbbb--
            --..-..--
            -aa---aa-
            """, "m=machine a=crate1 b=crate2 4"),

        .. Picture("A space shuttle between two rockets", """
            ----.----
            ---...---
            --.....--
            --..-..--
            --..-..--
            --.....--
            --.....--
            -0.....0-
            -0.....0-
            .........
            .rrryrrr.
            --ryyyr--
            """, page => page.Rocket(CollectRocketRedUp, 6, 4, 1).Rocket(CollectRocketBlueUp, 6, 4, 7), "y=yellow1 r=red1 4 through"),

        .. Picture("A round bomb, and its fuse burns", """
            ------ccy
            ------c--
            ---...c--
            --.....--
            -.......-
            .nnnnnnn.
            .nnnnnnn.
            .nnnnnnn.
            -.nnnnn.-
            -.......-
            --.....--
            """, "n=nut1 c=~crate1 y=~yellow1 4"),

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

        .. Picture("Popcorn in front of the big screen", """
            .........
            .-------.
            .-------.
            .-------.
            .........
            .........
            p.p.p.p.p
            ccccccccc
            .........
            ccccccccc
            """, "p=popcorn c=~crate1 +Popcorn:36 through 4"),

        .. Picture("A cauldron bubbles over", """
            --ggggg--
            -ggggggg-
            nnnnnnnnn
            -neeeeen-
            n.......n
            n...m...n
            n.......n
            -n.....n-
            --nnnnn--
            --c---c--
            """, "n=nut1 c=~crate1 g=gem1 m=~bottle e=entry 4"),

        .. Picture("A honey pot with the lid off", """
            -......-
            --....--
            -......-
            .aa..aa.
            .aa..aa.
            .aa..aa.
            .aa..aa.
            -......-
            --....--
            """, "a=honey"),

        .. Picture("A claw hammer", """
            .......--
            cccccc..-
            cccccc...
            .......-.
            --...----
            --...----
            --...----
            --...----
            --...----
            """, "c=crate2 4"),
    ];
}
