namespace MatchGame;

/// <summary>A level that a bundle brings.</summary>
public sealed class LevelInfo
{
    public int level { get; set; }

    /// <summary>As in the level table.</summary>
    public int type { get; set; }

    /// <summary>"main", or the letter of a player branch.</summary>
    public string branch { get; set; } = "";
}
