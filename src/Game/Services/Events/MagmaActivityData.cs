namespace MatchGame;

/// <summary>The climb over the lava.</summary>
public sealed class MagmaActivityData
{
    public MagmaActivityEnum magmaActivityEnum { get; set; }

    /// <summary>Wins so far, up to 7.</summary>
    public int level { get; set; }
}
