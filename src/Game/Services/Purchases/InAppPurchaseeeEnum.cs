namespace MatchGame;

/// <summary>Whether a purchase is under way.</summary>
public enum InAppPurchaseeeEnum
{
    NotPurchased = 0,
    Purchasing = 1,
}
