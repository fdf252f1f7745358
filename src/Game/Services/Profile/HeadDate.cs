namespace MatchGame;

/// <summary>The player's picture, as it is saved.</summary>
public sealed record HeadDate
{
    /// <summary>"head1" to "head8"; empty for a new player.</summary>
    public string head { get; set; } = "";
}
