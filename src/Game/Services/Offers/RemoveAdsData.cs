namespace MatchGame;

/// <summary>What the player has seen of adverts, and bought.</summary>
public sealed class RemoveAdsData
{
    /// <summary>Interstitials after won levels since the offer last opened by itself.</summary>
    public int num;

    /// <summary>Packs, 2 at most.</summary>
    public int buyNum;
    public RemoveAdsEnum removeAdsEnum;
}
