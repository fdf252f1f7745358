namespace MatchGame;

/// <summary>How many presents were taken for adverts.</summary>
public sealed class FreeAdvertisingData
{
    public FreeAdvertisingEnum freeAdvertisingEnum;

    /// <summary>On that day.</summary>
    public int RewardNum;

    public DateOnly StratDateTime;
}
