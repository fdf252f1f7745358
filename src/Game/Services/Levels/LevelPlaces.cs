using EliminateModule;

namespace MatchGame;

/// <summary>The places in which levels are played: those that the player walks through on the map. Each land shows one side the first time and another the next.</summary>
public static class LevelPlaces
{
    /// <summary>The stones of one land of the map.</summary>
    private const int LevelsInLand = 8;

    // As on the map: wood, sea, honey hills, snow. Neighbours differ in colour and light.
    // Hard levels lie in red or violet light, which turns bright greens and yellows muddy.
    private static readonly (string First, string Next, string Hard)[] lands =
    [
        ("kiln", "meadow", "kiln"),
        ("harbour", "lagoon", "lagoon"),
        ("orchard", "market", "market"),
        ("hut", "ice", "hut"),
    ];

    /// <summary>The name of the picture behind a level.</summary>
    public static string Behind(int level, LevelDifficulty difficulty)
    {
        var (round, land) = Math.DivRem(Math.Max(0, level - 1) / LevelsInLand, lands.Length);
        var (first, next, hard) = lands[land];
        return difficulty != LevelDifficulty.Normal ? hard : round % 2 == 0 ? first : next;
    }
}
