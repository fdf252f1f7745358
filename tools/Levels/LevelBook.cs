using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

/// <summary>
/// The levels in their order. Each new mechanic has a level of its own before it meets others; every fifth level is
/// a peak, and the one after it is easy.
/// </summary>
internal static partial class LevelBook
{
    private static readonly EliminateItemType[] FourColours = [Match1, Match2, Match3, Match4];
    private static readonly EliminateItemType[] FiveColours = [Match1, Match2, Match3, Match4, Match5];

    // Among coins.
    private static readonly EliminateItemType[] NoYellow = [Match1, Match2, Match3, Match5];

    public static IReadOnlyList<LevelDesign> Levels { get; } = [.. FirstMoves, .. Gardens, .. Travels, .. Picnics, .. Fairs, .. Kitchens, .. Lanterns, .. Pottery];

    private static LevelDesign Level(string idea, int moves, (int Two, int Three) stars, Action<LevelBuilder> design, Action<LevelBuilder>? secondTime = null) =>
        new(idea, LevelDifficulty.Normal, moves, stars, design, secondTime);

    private static LevelDesign Hard(string idea, int moves, (int Two, int Three) stars, Action<LevelBuilder> design, Action<LevelBuilder>? secondTime = null) =>
        new(idea, LevelDifficulty.Hard, moves, stars, design, secondTime);

    private static LevelDesign SuperHard(string idea, int moves, (int Two, int Three) stars, Action<LevelBuilder> design, Action<LevelBuilder>? secondTime = null) =>
        new(idea, LevelDifficulty.SuperHard, moves, stars, design, secondTime);
}
