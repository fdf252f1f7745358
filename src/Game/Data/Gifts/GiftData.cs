using System.Globalization;

namespace MatchGame;

/// <param name="Content">By item, in the order in which they are shown.</param>
/// <param name="CommodityID">The store's name for it; empty when it isn't sold.</param>
public sealed record GiftData(int ID, IReadOnlyDictionary<int, GiftItemType> Content, string Platform, float Price, string CommodityID)
{
    /// <summary>The price as an offer's button shows it.</summary>
    public string PriceTag => string.Create(CultureInfo.InvariantCulture, $"${Price}");
}
