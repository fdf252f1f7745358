namespace MatchGame;

/// <summary>Whether the removal of adverts is on offer.</summary>
public enum RemoveAdsEnum
{
    /// <summary>It has never opened.</summary>
    NotStart = 0,

    Show = 1,

    /// <summary>The player has it.</summary>
    ToBuy = 2,
}
