namespace MatchGame;

/// <summary>Which levels were installed. All players of the device share them.</summary>
public sealed class LevelUpdateData
{
    /// <summary>That of the last manifest.</summary>
    public string version { get; set; } = "";

    /// <summary>0 when no manifest has set it.</summary>
    public int maxLevelCount { get; set; }

    /// <summary>One for each level of a branch.</summary>
    public List<LevelInfo> levelInfos { get; set => field = Json.WithoutGaps(value); } = [];

    /// <summary>In the order in which they came.</summary>
    public List<LevelUpdateHeader> historyVersions { get; set => field = Json.WithoutGaps(value); } = [];
}
