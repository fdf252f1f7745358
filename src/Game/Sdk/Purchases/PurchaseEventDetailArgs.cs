namespace MatchGame;

/// <param name="error">Empty when the purchase succeeded.</param>
public delegate void PurchaseEventDetailArgs(string error, PurchaseDetail detail);
