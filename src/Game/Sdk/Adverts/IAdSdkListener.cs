namespace MatchGame;

/// <summary>Hears what the advert agent tells.</summary>
public interface IAdSdkListener
{
    void OnSdkInitSuccess();

    void OnAdEvent(AdSdkData? adData);
}
