namespace MatchGame;

/// <summary>How the player fares with the highest level open. What only the log shows is marked.</summary>
public sealed class LevelStrategyCondition
{
    /// <summary>When the player was last known to play.</summary>
    public DateOnly dateTime { get; set; }

    public int continuityWin { get; set; }

    public int continuityFail { get; set; }

    /// <summary>By level, for the newest twenty. Log only.</summary>
    public Dictionary<int, int> first20OffContinuityFail { get; set; } = [];

    /// <summary>Purchases that no strategy has answered yet.</summary>
    public int pay { get; set; }

    /// <summary>Coins by level, for the newest five. Log only.</summary>
    public Dictionary<int, int>? coinConsumption { get; set; }

    /// <summary>Since the last new level was won.</summary>
    public int entriesNum { get; set; }

    /// <summary>Defeats and continues of a player with hardly any coins. Log only.</summary>
    public int ResurrectionAndAdvertisement { get; set; }
}
