namespace EliminateModule;

/// <summary>When a target piece is done, as far as <see cref="Foresight"/> can tell before a move.</summary>
internal enum Foreseen
{
    /// <summary>One of its cells was hit for each of its lives.</summary>
    ByLives,

    /// <summary>Each of its cells was hit.</summary>
    ByCells,

    /// <summary>It never is: each hit brings one of what the level wants.</summary>
    ByHits,

    /// <summary>One of its cells was hit for each of its lives, and no missile makes up for a hit that is missing.</summary>
    ByLivesAtOnce,

    /// <summary>What lies over each of its cells is gone.</summary>
    ByCovers,

    /// <summary>It grows on its cell.</summary>
    ByGrowing,
}
