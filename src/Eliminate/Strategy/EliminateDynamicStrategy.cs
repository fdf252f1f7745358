using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// How the board leans towards or against the player: by strategy level how new pieces follow one another, and for single moves
/// which specials are to form. The template "e_dynamic" holds the board's own.
/// </summary>
public sealed partial class EliminateDynamicStrategy : Component
{
    public Item[] hard = [];
    public Item[] easy = [];
    public AlmostWinItem[] almostWin = [];
    public PropSegment[] props = [];

    /// <summary>The names of a strategy's levels.</summary>
    public string[] LevelsOf(DynamicStrategy strategy) => strategy switch
    {
        DynamicStrategy.Hard => Array.ConvertAll(hard, item => item.name),
        DynamicStrategy.Easy => Array.ConvertAll(easy, item => item.name),
        DynamicStrategy.AlmostWin => Array.ConvertAll(almostWin, item => item.name),
        _ => [],
    };

    /// <summary>Finds out which prop segments may act in a level. The rates are the level's three dice, from 0 to 1.</summary>
    public void ResetPropsQualification(int number, float rate, DynamicStrategy strategyType, PlayerType playerType, float subRate, PlayerType playerSybType,
        LevelDifficulty levelDifficulty, float levelDifficultyRate, int levelNumber, int totalLevelNumber)
    {
        float progress = (float)levelNumber / totalLevelNumber;
        foreach (var prop in props)
        {
            var asked = prop.qualification;
            prop.isQualified = asked.number == number
                && rate <= asked.RateOf(strategyType)
                && rate <= asked.RateOf(playerType)
                && subRate <= asked.TagRateOf(playerSybType)
                && levelDifficultyRate <= asked.RateOf(levelDifficulty)
                && !Covers(asked.excludeLevelRates, progress) && !Covers(asked.excludeLevelNumbers, levelNumber)
                && (Covers(asked.includeLevelRates, progress) || Covers(asked.includeLevelNumbers, levelNumber));
        }
    }

    /// <summary>Whether the value lies in one of the ranges, ends included.</summary>
    public static bool Covers(Vector2[] ranges, float value) => Array.Exists(ranges, range => range.X <= value && value <= range.Y);
}
