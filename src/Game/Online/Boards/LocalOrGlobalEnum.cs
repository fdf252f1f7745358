namespace MatchGame;

public enum LocalOrGlobalEnum
{
    Global = 0,

    /// <summary>The player's country.</summary>
    Local = 1,
}
