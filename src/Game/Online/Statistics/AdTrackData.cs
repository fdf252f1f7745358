namespace MatchGame;

/// <summary>How many adverts of a network the player has seen.</summary>
public sealed record AdTrackData
{
    public int ShowVideoTimes { get; set; }

    public int ShowInterstitialTimes { get; set; }

    public int ShowVideoTimesDaily { get; set; }

    public int ShowInterstitialTimesDaily { get; set; }
}
