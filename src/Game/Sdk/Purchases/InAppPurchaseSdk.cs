using System.Text.Json;
using Engine;

namespace MatchGame;

/// <summary>Passes on to the game how purchases end.</summary>
public sealed class InAppPurchaseSdk : Component
{
    private readonly IPurchaseAgent agent = NativeAgents.Current.Purchases;
    private IInAppPurchaseSdk inAppPurchaseSdk = null!;

    public event PurchaseEventStringArgs? OnSetupFinished;

    public event PurchaseEventNoArgs? OnPurchaseCanceled;

    public event PurchaseEventDetailArgs? OnPurchaseCompleted;

    /// <summary>Just before <see cref="OnPurchaseCompleted"/>, when nothing is granted yet.</summary>
    public event PurchaseEventDetailArgs? OnBeforePurchaseCompleted;

    /// <summary>No agent tells prices so far: those of the tables hold.</summary>
    public event PurchaseEventDictArgs? OnUpdateProductData;

    public void Initialize(IInAppPurchaseSdk inAppPurchaseSdk, string[]? productIds, string[]? subscriptionIds)
    {
        this.inAppPurchaseSdk = inAppPurchaseSdk;
        inAppPurchaseSdk.Setup(productIds, subscriptionIds);
    }

    public void BuyProduct(string productId) => inAppPurchaseSdk.BuyProduct(productId);

    public void SubProduct(string productId) => inAppPurchaseSdk.SubProduct(productId);

    public void OnSetupFinishedEvent(string error)
    {
        Log.Info($"OnSetupFinishedEvent->{error}");
        OnSetupFinished?.Invoke(error);
    }

    public void OnPurchaseCanceledEvent(string nothing)
    {
        Log.Info("OnPurchaseCanceledEvent");
        OnPurchaseCanceled?.Invoke();
    }

    /// <summary>
    /// What was paid, what was granted and what was counted are one write. A listener to the first event that fails must not keep the
    /// goods back, and an answer that nobody can read still ends the purchase.
    /// </summary>
    public void OnPurchaseCompletedEvent(string dataString)
    {
        Log.Info("OnPurchaseCompletedEvent");
        if (Read(dataString) is not { } detail)
        {
            OnPurchaseCanceled?.Invoke();
            return;
        }
        using var together = DataMgr.Together();
        string error = detail.error ?? "";
        Guard.Run(() => OnBeforePurchaseCompleted?.Invoke(error, detail));
        Guard.Run(() => OnPurchaseCompleted?.Invoke(error, detail));
    }

    public void UpdateProductData(IReadOnlyDictionary<string, ProductDetail>? products) => OnUpdateProductData?.Invoke(products);

    protected override void OnCreate()
    {
        agent.OnSetupFinishedEvent += OnSetupFinishedEvent;
        agent.OnPurchaseCanceledEvent += OnPurchaseCanceledEvent;
        agent.OnPurchaseCompletedEvent += OnPurchaseCompletedEvent;
    }

    protected override void OnDestroy()
    {
        agent.OnSetupFinishedEvent -= OnSetupFinishedEvent;
        agent.OnPurchaseCanceledEvent -= OnPurchaseCanceledEvent;
        agent.OnPurchaseCompletedEvent -= OnPurchaseCompletedEvent;
    }

    private static PurchaseDetail? Read(string text)
    {
        try
        {
            if (Json.Read<PurchaseDetail>(text) is { } detail) return detail;
            Log.Error($"PurchaseDetail数据解析失败。{text}");
        }
        catch (JsonException fault)
        {
            Log.Error($"PurchaseDetail数据解析失败。{fault.Message}");
        }
        return null;
    }
}
