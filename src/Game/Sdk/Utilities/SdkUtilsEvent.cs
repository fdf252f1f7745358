namespace MatchGame;

public delegate void SdkUtilsEvent();
