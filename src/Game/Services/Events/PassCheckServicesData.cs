namespace MatchGame;

/// <summary>The season pass, as the player stands in it.</summary>
public sealed class PassCheckServicesData
{
    public PassCheckServicesEnum passCheckServicesEnum { get; set; }

    /// <summary>Of this pass or the last one.</summary>
    public DateTime endDateTime { get; set; }

    /// <summary>Badges that the pass form has shown to the player: steps and presents go by them.</summary>
    public int badge { get; set; }

    /// <summary>Badges that levels have brought.</summary>
    public int obtainBadge { get; set; }

    /// <summary>The step that statistics heard of last.</summary>
    public int stage { get; set; }

    /// <summary>Free presents taken, step by step.</summary>
    public bool[] claim { get; set; } = [];

    /// <summary>The same for presents of the paid pass.</summary>
    public bool[] claimVIP { get; set; } = [];

    /// <summary>The pass has not been explained yet.</summary>
    public bool first { get; set; } = true;

    /// <summary>The paid pass was bought for this season.</summary>
    public bool vip { get; set; }

    public bool[] Claims(PassCheckEnum side) => side == PassCheckEnum.L ? claim : claimVIP;
}
