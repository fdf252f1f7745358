namespace MatchGame;

/// <summary>Presents for adverts.</summary>
public sealed class FreeAdvertisingServices
{
    public void Init() { }
}
