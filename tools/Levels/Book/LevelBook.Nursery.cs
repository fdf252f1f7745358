using static EliminateModule.EliminateItemType;

namespace Levels;

// The children's room: jelly bears, blankets, wafers, sweets, jigsaws and rockets.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Nursery =>
    [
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
    ];
}
