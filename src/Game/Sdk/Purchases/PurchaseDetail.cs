namespace MatchGame;

/// <summary>How a purchase ended, as the store's agent tells it.</summary>
public sealed record PurchaseDetail
{
    /// <summary>Empty when it succeeded.</summary>
    public string? error { get; init; }

    public string? productId { get; init; }

    public string? orderId { get; init; }

    public string? priceCurrencyCode { get; init; }

    public string? priceDisplay { get; init; }

    public float price { get; init; }

    /// <summary>0 when no money was paid.</summary>
    public int purchaseType { get; init; }

    public int valid { get; init; }
}
