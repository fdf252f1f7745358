namespace MatchGame;

/// <summary>What comes with the paid season pass, until its end.</summary>
public sealed class VipServicesDate
{
    public DateTime endDateTime { get; set; }

    public bool vip { get; set; }

    /// <summary>Taken away with the end, since there was no more room for them.</summary>
    public int lives { get; set; }
}
