namespace MatchGame;

public delegate void PurchaseEventNoArgs();
