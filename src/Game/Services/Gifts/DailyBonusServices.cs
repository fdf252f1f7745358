namespace MatchGame;

/// <summary>A gift for each day.</summary>
public sealed class DailyBonusServices
{
    public void Init() { }

    public bool IsOpen() => false;
}
