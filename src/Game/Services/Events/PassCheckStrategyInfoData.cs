namespace MatchGame;

/// <summary>The server offers a season pass.</summary>
public sealed class PassCheckStrategyInfoData
{
    /// <summary>To players who have come so far.</summary>
    public int level { get; set; }

    /// <summary>Its end.</summary>
    public DateTime Time { get; set; }
}
