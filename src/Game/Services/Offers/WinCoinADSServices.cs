namespace MatchGame;

/// <summary>More coins after a win, for an advert.</summary>
public sealed class WinCoinADSServices
{
    public void Init() { }
}
