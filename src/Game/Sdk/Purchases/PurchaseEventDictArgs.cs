namespace MatchGame;

/// <param name="products">By the store's name for them.</param>
public delegate void PurchaseEventDictArgs(IReadOnlyDictionary<string, ProductDetail>? products);
