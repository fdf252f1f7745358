namespace MatchGame;

/// <summary>Presents for adverts.</summary>
public sealed class FreeAdvertisingServices
{
    public void Init() { }

    public bool IsTurnOn() => false;

    public void TurnOn() { }

    public void Open() { }
}
