namespace MatchGame;

/// <summary>How far the player has come to a present of the season pass.</summary>
public enum PassCheckBoxItemEnum
{
    /// <summary>It is taken.</summary>
    None = 0,

    /// <summary>Its step has not begun.</summary>
    Unlocked = 1,

    /// <summary>Its step is under way.</summary>
    Unlock = 2,

    /// <summary>It waits to be taken.</summary>
    Claimed = 3,
}
