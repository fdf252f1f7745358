namespace MatchGame;

/// <summary>How often coins were taken for an advert after a win.</summary>
public sealed class WinCoinADSData
{
    /// <summary>On that day.</summary>
    public int num;
    public DateOnly dateTime;
}
