namespace MatchGame;

/// <summary>How many mystery boxes the player has opened.</summary>
public sealed class MysteryBoxServicesData
{
    /// <summary>When the last one was opened.</summary>
    public DateTime dateTime { get; set; }

    public int num { get; set; }
}
