using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Boards that work like a machine: chutes, locks, lanes, lifts and belts, with their way drawn by gaps and walls.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Engines =>
    [
        .. Picture("A bookshelf with four boards", """
            .........
            .rb.yg.r.
            .rb.yg.r.
            .........
            .gy.br.g.
            .gy.br.g.
            .........
            .........
            """, page => page.Wall(Down, 5, 1, 2).Wall(Down, 5, 4, 2).Wall(Down, 5, 7).Wall(Down, 2, 1, 2).Wall(Down, 2, 4, 2).Wall(Down, 2, 7), "r=red1 b=blue1 y=yellow1 g=green1 4"),
    ];
}
