namespace MatchGame;

/// <summary>What uses up a strategy. All of it concerns the highest level open.</summary>
public enum LevelStrategyEndEnum
{
    /// <summary>Won.</summary>
    passThrough = 0,
    fail = 1,
    resurrection = 2,
    pay = 3,
    enter = 4,
}
