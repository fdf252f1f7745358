namespace MatchGame;

/// <summary>How far the player has come with the bonus of every day.</summary>
public sealed class DailyBonusData
{
    /// <summary>The day of the last gift.</summary>
    public DateOnly SignInTime { get; set; }

    public int Wheel { get; set; }

    public bool[] receive { get; set; } = new bool[7];
}
