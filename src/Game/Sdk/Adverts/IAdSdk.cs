namespace MatchGame;

/// <summary>Shows adverts for the game's placements.</summary>
public interface IAdSdk
{
    bool HasVideo(string page);

    void ShowVideo(string page);

    bool HasInterstitial(string page);

    void ShowInterstitial(string page);
}
