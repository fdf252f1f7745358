namespace MatchGame;

/// <summary>Does without an agent: every purchase succeeds at once.</summary>
public sealed class DefaultInAppPurchaseSdk : IInAppPurchaseSdk
{
    private InAppPurchaseSdk _inAppPurchaseSdk = null!;

    /// <summary>Who hears of it.</summary>
    public void SetInAppPurchaseSdk(InAppPurchaseSdk inAppPurchaseSdk) => _inAppPurchaseSdk = inAppPurchaseSdk;

    public void Setup(string[]? productIds, string[]? subscriptionIds) => _inAppPurchaseSdk.OnSetupFinishedEvent("");

    public void BuyProduct(string productId) =>
        _inAppPurchaseSdk.OnPurchaseCompletedEvent(Json.Write(new PurchaseDetail { error = "", productId = productId, purchaseType = 1 }));

    public void SubProduct(string productId) => BuyProduct(productId);
}
