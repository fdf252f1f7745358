namespace MatchGame;

public enum MagmaActivityEnum
{
    None = 0,

    /// <summary>Offered.</summary>
    Join = 1,

    /// <summary>The player climbs.</summary>
    Open = 2,

    /// <summary>Fallen; the next climb takes a while.</summary>
    Fail = 3,
}
