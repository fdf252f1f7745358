namespace MatchGame;

/// <summary>What a chest has collected, and what it has given.</summary>
public sealed class ChestData
{
    public int num { get; set; }

    /// <summary>The last reward, by the number of its row.</summary>
    public int recordReward1 { get; set; }

    /// <summary>The one before.</summary>
    public int recordReward2 { get; set; }
}
