namespace MatchGame;

/// <summary>What the start-up counts and reports for the statistics.</summary>
public sealed partial class StartGame
{
    public static void InitTrack()
    {
        GameTrackData.Initialize();
        Tracker.This.Initialize();
    }

    public static void InitTrackAddMsgListener() { }

    /// <summary>Purchases and adverts, once their services stand.</summary>
    public static void InitTrack2() { }

    /// <summary>After a lost level.</summary>
    public static void LoseGame() { }
}
