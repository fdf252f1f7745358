namespace MatchGame;

/// <summary>The events that tell how many adverts of a network were seen: in all, today, and by a player of the first days.</summary>
public sealed record AdTrackEventName(
    string ShowAdvertising, string ShowVideo, string ShowAdvertisingDaily, string ShowVideoDaily, string ShowAdvertising24Hours, string ShowVideo24Hours);
