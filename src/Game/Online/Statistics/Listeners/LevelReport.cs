using System.Globalization;
using EliminateModule;

namespace MatchGame;

/// <summary>What statistics tell of the level that is played.</summary>
internal static class LevelReport
{
    /// <summary>With it every report of a level begins.</summary>
    public static string[] Head => [Number, Difficulty, "", "", Strategy, "", "", ""];

    public static string Number => $"{TemporaryData.Current.InLevel}";

    public static string Difficulty
    {
        get
        {
            Eliminate.instance.GetLevelBasicInfor(out _, out _, out _, out var difficulty);
            return $"{difficulty}";
        }
    }

    public static string FailTimes
    {
        get
        {
            Eliminate.instance.GetLevelBasicInfor(out _, out int failTimes, out _, out _);
            return $"{failTimes}";
        }
    }

    public static string RetryTimes
    {
        get
        {
            Eliminate.instance.GetLevelBasicInfor(out _, out _, out int retryTimes, out _);
            return $"{retryTimes}";
        }
    }

    public static string Continues => $"{TemporaryData.Current.CoinResurrec + TemporaryData.Current.ADResurrec}";

    /// <summary>How the board leans: "j" before the grade of what helps, "s" before that of what hinders.</summary>
    public static string Strategy
    {
        get
        {
            Eliminate.instance.GetDynamicStratrgyInfo(out var strategy, out int grade);
            return strategy switch { DynamicStrategy.Easy => $"j{grade}", DynamicStrategy.Hard => $"s{grade}", _ => $"{grade}" };
        }
    }

    /// <summary>Boosters taken along: bomb, missile and colour ball.</summary>
    public static IEnumerable<string> TakenBoosters =>
        new[] { PrePropType.Bomb, PrePropType.Missle, PrePropType.Exchange }.Select(static booster => $"{TemporaryData.Current.IsUsePrePro(booster)}");

    /// <summary>How often each was used: hammer, row, column and dice.</summary>
    public static IEnumerable<string> UsedBoosters =>
        new[] { PropType.Hammer, PropType.Horizon, PropType.Vertical, PropType.Shuffle }.Select(static booster => $"{TemporaryData.Current.GetUseInProCount(booster)}");

    /// <summary>Seven digits are all that such a number holds.</summary>
    public static string Write(float value) => value.ToString("G7", CultureInfo.InvariantCulture);
}
