namespace MatchGame;

/// <summary>Videos pay a reward; interstitials don't.</summary>
public static class AdSdkType
{
    public const string VIDEO = "video";
    public const string INTERSTITIAL = "interstitial";
}
