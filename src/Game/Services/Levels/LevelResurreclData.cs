namespace MatchGame;

/// <summary>How many continues for an advert the player may have, and has had.</summary>
public sealed class LevelResurreclData
{
    /// <summary>-1 for any number.</summary>
    public int dailyLimit { get; set; }

    public int levelLimit { get; set; }

    public int dayNum { get; set; }

    public int levelNum { get; set; }

    /// <summary>Of the last one, or of the last midnight that began anew.</summary>
    public DateTime dateTime { get; set; }
}
