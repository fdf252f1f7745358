namespace MatchGame;

/// <summary>The season pass, as the player stands in it.</summary>
public sealed class PassCheckServicesData
{
    public PassCheckServicesEnum passCheckServicesEnum { get; set; }

    /// <summary>The pass has not been explained yet.</summary>
    public bool first { get; set; } = true;
}
