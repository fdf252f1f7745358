namespace MatchGame;

/// <summary>How a level stands on the map.</summary>
public enum LevelBtnType
{
    /// <summary>Won at least once.</summary>
    Pass = 0,

    /// <summary>Reached, not yet won.</summary>
    Unlock = 1,

    NotUnlock = 2,
}
