namespace MatchGame;

/// <summary>The starter pack's stages.</summary>
public enum BeginnerPackEnum
{
    /// <summary>It may open.</summary>
    None = 0,

    /// <summary>It was open, and stays away for a while.</summary>
    Cooling = 1,

    Open = 2,

    /// <summary>For good.</summary>
    Bought = 3,
}
