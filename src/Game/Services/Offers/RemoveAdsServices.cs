namespace MatchGame;

/// <summary>The offer to be rid of adverts.</summary>
public sealed class RemoveAdsServices
{
    public void Init() { }

    public bool IsTurnOn() => false;

    /// <summary>Enough adverts have been seen since it last opened.</summary>
    public bool IsPop() => false;

    public void PopUp() { }

    /// <summary>One more purchase in the shop takes adverts away.</summary>
    public bool IsBuyNum() => false;

    /// <summary>Counts a purchase in the shop.</summary>
    public void AddBuyNum() { }
}
