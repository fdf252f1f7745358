using Engine;

namespace MatchGame;

/// <summary>Repeats, under a name that people can read, what was sent to attribution.</summary>
public sealed class AdjustFirebaseTracker
{
    private readonly IAttributionAgent adjustAgent = NativeAgents.Current.Attribution;

    public void TrackEvent(AdjustEventInfo? info)
    {
        if (info is not { Firebase: true }) return;
        Log.Info($"firebasetracker->{info.NickName}, {info.AdjustID}");
        adjustAgent.logFirebaseEvent(info.NickName);
    }
}
