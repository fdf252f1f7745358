using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

/// <summary>What obstacles release when they break.</summary>
internal static class Releases
{
    /// <summary>It goes on until the level has enough.</summary>
    private const int Endless = 1000;

    private static readonly Dictionary<EliminateItemType, (EliminateItemType Type, int Count)> Made = new()
    {
        [Generator3] = (Match6, Endless),
        [PopsicleBucket] = (Popsicle, Endless),
        [Popcorn] = (Popcorn, Endless),
        [PiggyBank] = (PiggyBank, Endless),
        [BearGenerator] = (DoughNut, 3),
        [CookieBox] = (Cookie2, 3),
        [FishBiscuitBox] = (FishBiscuit, 4),
        [FishBiscuitBoxHorizon] = (FishBiscuit, 2),
        [FishBiscuitBoxVertical] = (FishBiscuit, 2),
    };

    /// <summary>How many of a type will come out of these items; null for as many as it takes.</summary>
    public static int? Of(EliminateItemType released, IEnumerable<EliminateItemType> items) =>
        items.Sum(item => Made.GetValueOrDefault(item) is var (type, count) && type == released ? count : 0) is < Endless and var sum ? sum : null;
}
