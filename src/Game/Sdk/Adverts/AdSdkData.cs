namespace MatchGame;

/// <summary>What became of an advert, as the agent tells it.</summary>
public sealed record AdSdkData
{
    public string? adId { get; set; }

    /// <summary>The advertising network's.</summary>
    public string? name { get; set; }

    /// <summary>One of <see cref="AdSdkType"/>.</summary>
    public string? type { get; set; }

    /// <summary>The placement. Agents that don't know it leave it empty.</summary>
    public string? page { get; set; }

    /// <summary>What the advert is worth.</summary>
    public double score { get; set; }

    /// <summary>One of <see cref="AdSdkEventType"/>.</summary>
    public int eventType { get; set; }

    public override string ToString() => Json.Write(this);
}
