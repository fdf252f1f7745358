using EliminateModule;
using Engine;

namespace MatchGame;

/// <summary>How a level's difficulty looks.</summary>
internal static class DifficultySkins
{
    /// <summary>What the names of its pictures end with.</summary>
    public static string Skin(this LevelDifficulty difficulty) => difficulty switch
    {
        LevelDifficulty.Hard => "_hard",
        LevelDifficulty.SuperHard => "_super",
        _ => "",
    };

    /// <summary>The colour of the bear's hat.</summary>
    public static string Hat(this LevelDifficulty difficulty) => difficulty switch
    {
        LevelDifficulty.Hard => "red",
        LevelDifficulty.SuperHard => "purple",
        _ => "blue",
    };

    /// <summary>The edge of headlines on its ribbons.</summary>
    public static Color Edge(this LevelDifficulty difficulty) => Color.Parse(difficulty switch
    {
        LevelDifficulty.Hard => "#45061c",
        LevelDifficulty.SuperHard => "#2c0a5a",
        _ => "#06434f",
    });
}
