namespace MatchGame;

/// <summary>What is gone when the game is closed in a level.</summary>
[Flags]
public enum LevelStake
{
    None = 0,
    Life = 1,

    /// <summary>The jar of wins in a row.</summary>
    Streak = 2,

    /// <summary>The way up in the balloon race.</summary>
    Balloon = 4,
}
