namespace MatchGame;

public sealed class ResurrectionData
{
    /// <summary>How often the highest level open was lost.</summary>
    public int fail { get; set; }
}
