namespace MatchGame;

/// <summary>Where the starter pack stands.</summary>
public sealed class BeginnerPackDate
{
    public BeginnerPackEnum beginnerPackEnum;

    /// <summary>When that began.</summary>
    public DateTime dateTime;
}
