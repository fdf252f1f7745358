namespace MatchGame;

/// <summary>The dearest that is gone when the game is closed in a level.</summary>
public enum LevelStake
{
    None = 0,
    Life = 1,

    /// <summary>With unlimited lives.</summary>
    Streak = 2,
}
