namespace MatchGame;

/// <summary>Sells through the store's agent.</summary>
public sealed class AndroidInAppPurchaseSdk : IInAppPurchaseSdk
{
    private IPurchaseAgent inAppPurchaseAgent = null!;

    public void Setup(string[]? productIds, string[]? subscriptionIds)
    {
        inAppPurchaseAgent = NativeAgents.Current.Purchases;
        inAppPurchaseAgent.Setup("true" + List(productIds) + List(subscriptionIds));

        static string List(string[]? ids) => ids is null or [] ? "" : "@" + string.Join('#', ids);
    }

    public void BuyProduct(string productId) => inAppPurchaseAgent.buyProduct(productId);

    public void SubProduct(string productId) => inAppPurchaseAgent.subProduct(productId);
}
