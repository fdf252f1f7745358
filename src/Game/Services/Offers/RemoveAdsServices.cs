namespace MatchGame;

/// <summary>The offer to be rid of adverts.</summary>
public sealed class RemoveAdsServices
{
    public void Init() { }
}
