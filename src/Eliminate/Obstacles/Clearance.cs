namespace EliminateModule;

/// <summary>How an item makes room for a special that the player is sent.</summary>
internal enum Clearance
{
    /// <summary>It loses all its lives.</summary>
    Goes,

    Stays,

    /// <summary>It is hit once, and has gone if that was a hit.</summary>
    GoesWithOneHit,

    /// <summary>It is hit once, if anything may hit it.</summary>
    StaysWithOneHit,

    /// <summary>It loses all its lives, gets them again and throws what it makes.</summary>
    Refills,
}
