using Engine;

namespace MatchGame;

/// <summary>All events go through here, to attribution first and then to the publisher's analytics.</summary>
public sealed class Tracker
{
    private readonly List<TrackerBase> trackers = [];
    private AdjustFirebaseTracker? firebase;

    public static Tracker This => Scene.Current.Singleton<Tracker>();

    /// <summary>Takes what is known of the player; null before <see cref="Initialize"/>.</summary>
    public TrackerVeltrix? Veltrix { get; private set; }

    /// <summary>Once a run. What is reported earlier reaches nobody.</summary>
    public void Initialize()
    {
        firebase = new AdjustFirebaseTracker();
        var adjust = new TrackerAdjust();
        adjust.OnTrackEvent += OnAdjustEventTrack;
        trackers.Add(adjust);
        trackers.Add(Veltrix = new TrackerVeltrix());
        foreach (var tracker in trackers) tracker.Initialize(null);
    }

    public void TrackEvent(string eventName, params string?[]? details)
    {
        foreach (var tracker in trackers) tracker.TrackEvent(eventName, details);
    }

    public void OnAdjustEventTrack(AdjustEventInfo info) => firebase!.TrackEvent(info);
}
