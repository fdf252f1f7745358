namespace MatchGame;

/// <summary>The climb on the volcano. All times are UTC.</summary>
public sealed record MagmaActivityData
{
    public MagmaActivityEnum magmaActivityEnum { get; set; }

    /// <summary>How many are left on each rock, from the ground (all of them) to the top.</summary>
    public List<int> Falling { get; set; } = [];

    /// <summary>The end of the day that the climb belongs to. It outlives the climb: a day has one.</summary>
    public DateTime EndDateTime { get; set; }

    /// <summary>Until then nobody climbs again after a fall.</summary>
    public DateTime CDDateTime { get; set; }

    /// <summary>Wins so far, up to 7.</summary>
    public int level { get; set; }

    public MagmaActivityVictoryOrFailEnum magmaActivityVictoryOrFailEnum { get; set; }

    /// <summary>The others' faces.</summary>
    public List<MagmaActivityHaed> magmaActivityHaed { get; set; } = [];
}
