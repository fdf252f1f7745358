namespace MatchGame;

/// <summary>The side of a step of the season pass.</summary>
public enum PassCheckEnum
{
    /// <summary>For everybody.</summary>
    L = 0,

    /// <summary>With the paid pass.</summary>
    R = 1,
}
