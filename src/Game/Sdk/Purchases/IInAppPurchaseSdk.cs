namespace MatchGame;

/// <summary>Sells products.</summary>
public interface IInAppPurchaseSdk
{
    void BuyProduct(string productId);

    void SubProduct(string productId);

    void Setup(string[]? productIds, string[]? subscriptionIds);
}
