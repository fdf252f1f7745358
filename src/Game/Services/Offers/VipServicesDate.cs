namespace MatchGame;

/// <summary>What comes with the paid season pass, until its end.</summary>
public sealed class VipServicesDate
{
    public DateTime endDateTime { get; set; }

    public bool vip { get; set; }
}
