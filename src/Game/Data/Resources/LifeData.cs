namespace MatchGame;

public sealed class LifeData
{
    public int num { get; set; } = 5;

    /// <summary>From when the next life is counted.</summary>
    public DateTime tiem { get; set; }

    /// <summary>Until then, playing costs no life.</summary>
    public DateTime UnlimitedTime { get; set; }
}
