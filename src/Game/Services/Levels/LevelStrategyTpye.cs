namespace MatchGame;

/// <summary>The strategies, as saved records number them.</summary>
public enum LevelStrategyTpye
{
    A = 1,
    B,
    C,
    D,
    E,
    F,
    G,
    H,
    I,
    J,
}
