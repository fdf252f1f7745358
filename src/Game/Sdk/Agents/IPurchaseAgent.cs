namespace MatchGame;

/// <summary>Sells products. Each purchase gets exactly one answer.</summary>
public interface IPurchaseAgent
{
    /// <summary>An error's text, or an empty one.</summary>
    event Action<string>? OnSetupFinishedEvent;

    event Action<string>? OnPurchaseCanceledEvent;

    /// <summary>A JSON object: error, productId, orderId, priceCurrencyCode, priceDisplay, price, purchaseType, valid.</summary>
    event Action<string>? OnPurchaseCompletedEvent;

    /// <param name="products">"true", then @ and the products joined by #, then @ and the subscriptions joined by #.</param>
    void Setup(string products);

    void buyProduct(string productId);

    void subProduct(string productId);
}
