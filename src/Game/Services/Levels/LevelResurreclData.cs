namespace MatchGame;

/// <summary>How many continues for an advert the player may have, and has had.</summary>
public sealed class LevelResurreclData
{
    /// <summary>-1 for any number.</summary>
    public int dailyLimit { get; set; }

    public int levelLimit { get; set; }

    public int dayNum;

    public int levelNum { get; set; }

    /// <summary>The day that <see cref="dayNum"/> counts for.</summary>
    public DateOnly dateTime;
}
