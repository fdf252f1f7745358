namespace EliminateModule;

/// <summary>What frame, bar, buttons and landscape of a level look like, and the bear's hat. Templates name their parts in this order.</summary>
public enum LevelDress
{
    Normal,
    Hard,
    SuperHard,

    /// <summary>Of levels in which one gathers coins.</summary>
    Gold,
}
