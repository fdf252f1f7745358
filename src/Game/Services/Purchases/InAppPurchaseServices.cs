namespace MatchGame;

/// <summary>One purchase at a time.</summary>
public sealed class InAppPurchaseServices
{
    public void Init() { }
}
