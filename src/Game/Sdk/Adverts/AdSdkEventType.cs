namespace MatchGame;

/// <summary>The numbers by which agents tell what became of an advert.</summary>
public static class AdSdkEventType
{
    public const int ON_AD_LOAD_SUCCEEDED = 1;
    public const int ON_AD_NO_FOUND = 2;
    public const int ON_AD_ERROR = 3;
    public const int ON_AD_CLICKED = 4;
    public const int ON_VIDEO_REWARDED = 5;
    public const int ON_AD_CLOSED = 6;
    public const int ON_AD_SHOW = 7;
}
