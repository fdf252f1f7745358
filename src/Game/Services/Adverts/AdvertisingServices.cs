namespace MatchGame;

/// <summary>Shows adverts, and not too many.</summary>
public sealed class AdvertisingServices
{
    public void Init() { }
}
