/*
 * Stands in for the store. Requests are only noted in Asked, and the purchase stays open until the
 * test calls Cancel or Complete. Setup is the exception and reports success at once.
 */
namespace MatchGame.Tests;

/// <summary>A store's agent that answers when the test says so.</summary>
internal sealed class ShopAtHand : IPurchaseAgent
{
    public event Action<string>? OnSetupFinishedEvent;

    public event Action<string>? OnPurchaseCanceledEvent;

    public event Action<string>? OnPurchaseCompletedEvent;

    public string Offered { get; private set; } = "";

    public List<string> Asked { get; } = [];

    public void Setup(string products)
    {
        Offered = products;
        OnSetupFinishedEvent?.Invoke("");
    }

    public void buyProduct(string productId) => Asked.Add(productId);

    public void subProduct(string productId) => Asked.Add(productId);

    /// <summary>
    /// Throws if nobody listens, as Complete does, whereas Setup allows for having no listener.
    /// </summary>
    public void Cancel() => OnPurchaseCanceledEvent!("");

    public void Complete(string text) => OnPurchaseCompletedEvent!(text);

    public void Complete(string productId, string error, int purchaseType = 1) =>
        Complete(Json.Write(new PurchaseDetail { productId = productId, error = error, orderId = "order1", purchaseType = purchaseType }));
}
