namespace MatchGame;

/// <summary>What a player can own. Tables and saved records hold the numbers.</summary>
public enum GameDataEnum
{
    NORMAL = 0,

    /// <summary>Coins.</summary>
    CION = 1,

    LIFE = 2,
    STAR = 3,

    /// <summary>Counted in seconds, like all that begins with UNLIMITED.</summary>
    UNLIMITEDLIFE = 4,

    // Boosters taken into a level
    BOMB = 5,
    CUBE = 6,
    PLANES = 7,
    UNLIMITEDBOMB = 8,
    UNLIMITEDCUBE = 9,
    UNLIMITEDPLANES = 10,

    // Boosters used in a level
    HAMMER = 11,
    HORIZ = 12,
    VERT = 13,
    DICE = 14,

    AddSteps = 15,
    LINE = 16,
    REMOVEADS = 17,

    /// <summary>Seconds in which collected things count twice.</summary>
    COLLECT_DOUBLE = 18,
}
