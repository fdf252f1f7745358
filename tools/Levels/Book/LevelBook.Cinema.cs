using static EliminateModule.EliminateItemType;

namespace Levels;

// An evening out: popcorn, lemonade, saucers, cannons, piggy banks and what else one meets there.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Cinema =>
    [
    ];
}
