namespace MatchGame;

/// <summary>A link of the treasure's chain.</summary>
public sealed class EndlessTreasureData
{
    /// <summary>Its row in the treasure's table.</summary>
    public int id { get; set; }
}
