/*
 * Compares an advert's type with the known ones; null data give false.
 */
namespace MatchGame;

public static class AdSdkDataExtension
{
    public static bool IsVideo(this AdSdkData? adData) => adData?.type == AdSdkType.VIDEO;

    public static bool IsInterstitial(this AdSdkData? adData) => adData?.type == AdSdkType.INTERSTITIAL;
}
