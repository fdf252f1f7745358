/*
 * Polls the connection from an update callback and raises an event only when the answer differs
 * from the last one. The constructor takes the first look silently, so a listener hears of changes
 * but not of the starting state.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Tells when the device's connection changes.</summary>
public sealed class NetworkMonitor
{
    private readonly Scene scene = Scene.Current;
    private double lastSample;
    private bool paused;

    public NetworkMonitor()
    {
        (Reachability, lastSample) = (scene.Application.Reachability(), scene.Clock.Elapsed);
        Holder.Make(nameof(NetworkMonitor), Update);
    }

    public static NetworkMonitor Instance => Scene.Current.Singleton<NetworkMonitor>();

    public event Action<Reachability>? onReachabilityChanged;

    /// <summary>Seconds between two looks: asking the system takes a while.</summary>
    public float sampleTime { get; set; } = 0.5f;

    /// <summary>As it was at the last look.</summary>
    public Reachability Reachability { get; private set; }

    public void Pause() => paused = true;

    /// <summary>
    /// The interval starts anew, so a change made during the pause is reported a full sampleTime
    /// later.
    /// </summary>
    public void UnPause() => (paused, lastSample) = (false, scene.Clock.Elapsed);

    private void Update()
    {
        if (paused || scene.Clock.Elapsed - lastSample < sampleTime) return;
        lastSample = scene.Clock.Elapsed;
        var now = scene.Application.Reachability();
        if (now == Reachability) return;
        // Stored before the event, so listeners that read the property see the new value.
        Reachability = now;
        onReachabilityChanged?.Invoke(now);
    }
}
