using System.Globalization;
using EliminateModule;

namespace MatchGame;

/// <summary>What statistics tell of the level that is played.</summary>
internal static class PlayedLevel
{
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

    /// <summary>How the board leans: "j" before the grade of what helps, "s" before that of what hinders.</summary>
    public static string Strategy
    {
        get
        {
            Eliminate.instance.GetDynamicStratrgyInfo(out var strategy, out int grade);
            return strategy switch { DynamicStrategy.Easy => $"j{grade}", DynamicStrategy.Hard => $"s{grade}", _ => $"{grade}" };
        }
    }

    /// <summary>Seven digits are all that such a number holds.</summary>
    public static string Write(float value) => value.ToString("G7", CultureInfo.InvariantCulture);
}
