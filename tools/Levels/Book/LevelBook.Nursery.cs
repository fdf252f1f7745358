using static EliminateModule.EliminateItemType;

namespace Levels;

// The children's room: jelly bears, blankets, wafers, sweets, jigsaws and rockets.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Nursery =>
    [
        .. Picture("A candy cane on each side of the door", """
            0..ddd..0
            0..ddd..0
            0..ddd..0
            0..ddd..0
            .........
            .........
            .........
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 6, 0).CandyStripe(CandyStripeHardDown, 3, 6, 8), "d=cookie1"),

        .. Picture("A rocket on its launch pad", """
            ....0....
            ....0....
            ..a...a..
            ..a...a..
            ..aa.aa..
            .aaaaaaa.
            .........
            .........
            """, page => page.Rocket(CollectRocketRedUp, 14, 7, 4), "a=ice1"),

        .. Picture("Rockets fly off to all sides", """
            ..aa.aa..
            .a..0..a.
            .a..0..a.
            ....a....
            .00.a.00.
            ....a....
            .a..0..a.
            .a..0..a.
            ..aa.aa..
            """, page => page.Rocket(CollectRocketRedUp, 8, 7, 4).Rocket(CollectRocketGreenDown, 8, 2, 4).Rocket(CollectRocketYellowLeft, 8, 4, 1).Rocket(CollectRocketPuppleRight, 8, 4, 6), "a=crate1"),
    ];
}
