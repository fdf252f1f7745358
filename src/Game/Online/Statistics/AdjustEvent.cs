namespace MatchGame;

public delegate void AdjustEvent(AdjustEventInfo info);
