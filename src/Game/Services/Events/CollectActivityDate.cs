namespace MatchGame;

/// <summary>How far the collection has come.</summary>
public sealed class CollectActivityDate
{
    /// <summary>The piece that is collected: up to 6 a colour, above a special.</summary>
    public int id { get; set; } = 1;

    public CollectActivityEnum collectActivityEnum { get; set; }
}
