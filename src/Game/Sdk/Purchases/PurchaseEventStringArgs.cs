namespace MatchGame;

public delegate void PurchaseEventStringArgs(string error);
