namespace MatchGame;

/// <summary>Whether presents for adverts are there.</summary>
public enum FreeAdvertisingEnum
{
    /// <summary>Not yet.</summary>
    Normal = 0,

    /// <summary>For good.</summary>
    Start = 1,
}
