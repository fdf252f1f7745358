using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Boards that work like a machine: chutes, locks, lanes, lifts and belts, with their way drawn by gaps and walls.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Engines =>
    [
        .. Picture("A doll's house: every room has its colour", """
            ----.-..-
            ---.....-
            --.....--
            -.......-
            .........
            .rr...bb.
            .rr...bb.
            .........
            .yy...gg.
            .yy...gg.
            ...---...
            """, page => page.Wall(Down, 4, 1, 2).Wall(Down, 4, 6, 2).Wall(Down, 1, 1, 2).Wall(Down, 1, 6, 2), "r=red1 b=blue1 y=yellow1 g=green1 4"),
    ];
}
