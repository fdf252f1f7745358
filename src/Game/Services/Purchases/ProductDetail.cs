namespace MatchGame;

/// <summary>What the store sells.</summary>
public sealed class ProductDetail
{
    /// <summary>The store's name for it.</summary>
    public required string productId { get; init; }

    public float price { get; set; }

    public string productName { get; init; } = "";

    /// <summary>The price as the player reads it.</summary>
    public string priceDisplay { get; set; } = "";

    public string priceCurrencyCode { get; set; } = "USD";
}
