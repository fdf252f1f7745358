using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// More boards that move: the airport's belts, the mine's lifts, rivers, trains and a lawn that grows.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Rides =>
    [
        .. Picture("Suitcases on the airport's belt", """
            .........
            .a.a.a.a.
            .........
            ..bbbbb..
            ..b...b..
            ..bbbbb..
            .........
            .a.a.a.a.
            .........
            """, page => page.Belts(Ring(1, 1, 7, 7)), "a=shell b=purple1"),

        .. Picture("Plates of sushi pass by", """
            .........
            a.a.a.a.a
            .........
            ccccccccc
            .........
            b.b.b.b.b
            .........
            .........
            """, page => page.Belts(Run(6, 0, 8)).Belts(Run(2, 8, 0)), "a=egg b=pearl c=carpet1"),

        .. Picture("The upper lake feeds the lower one", """
            .........
            ..fff.ff.
            .........
            ---------
            w.w.w.w.w
            .........
            .ffff.ff.
            .ffff.ff.
            .........
            """, page => page.Lift(6, 4, 9), "f=jam w=."),

        .. Picture("The train climbs to the mountain hut", """
            hhh.....0
            h.h....00
            hhh...00.
            .....00..
            m...00.m.
            mm.00.mmm
            mm00.mmmm
            .........
            .........
            """, page => page.Train(2, 2, (2, 3), (3, 3), (3, 4), (4, 4), (4, 5), (5, 5), (5, 6), (6, 6), (6, 7), (7, 7), (7, 8), (8, 8)), "h=red1 m=green1"),

        .. Picture("A train around the market square", """
            .00000000
            .0.....0.
            .0.aba.0.
            .0.bab.0.
            .0.aba.0.
            .0.....0.
            .0000000.
            .........
            .........
            """, page => page.Train(8, 8, (8, 7), (7, 7), (6, 7), (5, 7), (4, 7), (3, 7), (2, 7), (2, 6), (2, 5), (2, 4), (2, 3), (2, 2), (2, 1), (3, 1), (4, 1)), "a=egg b=ivy1"),
    ];
}
