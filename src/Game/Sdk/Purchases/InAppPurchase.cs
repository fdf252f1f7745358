using Engine;

namespace MatchGame;

/// <summary>The game's way to the store. <see cref="InAppPurchaseServices"/> is the only buyer.</summary>
public static class InAppPurchase
{
    private static InAppPurchaseSdk _inAppPurchaseSdk => Scene.Current.Singleton<State>().Sdk!;

    public static event PurchaseEventStringArgs OnSetupFinished
    {
        add => _inAppPurchaseSdk.OnSetupFinished += value;
        remove => _inAppPurchaseSdk.OnSetupFinished -= value;
    }

    public static event PurchaseEventNoArgs OnPurchaseCanceled
    {
        add => _inAppPurchaseSdk.OnPurchaseCanceled += value;
        remove => _inAppPurchaseSdk.OnPurchaseCanceled -= value;
    }

    public static event PurchaseEventDetailArgs OnPurchaseCompleted
    {
        add => _inAppPurchaseSdk.OnPurchaseCompleted += value;
        remove => _inAppPurchaseSdk.OnPurchaseCompleted -= value;
    }

    public static event PurchaseEventDetailArgs OnBeforePurchaseCompleted
    {
        add => _inAppPurchaseSdk.OnBeforePurchaseCompleted += value;
        remove => _inAppPurchaseSdk.OnBeforePurchaseCompleted -= value;
    }

    public static event PurchaseEventDictArgs OnUpdateProductData
    {
        add => _inAppPurchaseSdk.OnUpdateProductData += value;
        remove => _inAppPurchaseSdk.OnUpdateProductData -= value;
    }

    /// <summary>Once a run, before anybody listens to the events.</summary>
    public static void Initialize(string[]? productIds, string[]? subscriptionIds)
    {
        var sdk = new SceneObject("InAppPurchase").Add<InAppPurchaseSdk>();
        Scene.Current.Singleton<State>().Sdk = sdk;
        sdk.Initialize(new AndroidInAppPurchaseSdk(), productIds, subscriptionIds);
    }

    public static void BuyProduct(string productId) => _inAppPurchaseSdk.BuyProduct(productId);

    public static void SubProduct(string productId) => _inAppPurchaseSdk.SubProduct(productId);

    private sealed class State
    {
        public InAppPurchaseSdk? Sdk { get; set; }
    }
}
