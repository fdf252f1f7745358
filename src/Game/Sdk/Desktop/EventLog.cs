using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Writes events into events.log in the game's folder, a line each, where they would otherwise be sent out.</summary>
public sealed class EventLog : IAttributionAgent, IAnalyticsAgent
{
    private const long LargestFile = 1_000_000;
    private readonly string file = Path.Combine(Device.Current.Folder, "events.log");
    private readonly TimeProvider time = Device.Current.Time;

    public void trackEvent(string token) => Write("attribution", token);

    public void logFirebaseEvent(string name) => Write("firebase", name);

    public void trackEvent(string name, string parameters) => Write(name, parameters);

    public void trackUserAdd(string properties) => Write(nameof(trackUserAdd), properties);

    public void trackUserSet(string properties) => Write(nameof(trackUserSet), properties);

    public void trackUserSetOnce(string properties) => Write(nameof(trackUserSetOnce), properties);

    public void Write(string name, string details)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            if (new System.IO.FileInfo(file) is { Exists: true, Length: > LargestFile }) File.Move(file, file + ".previous", overwrite: true);
            File.AppendAllText(file, $"{time.GetUtcNow():s}Z {name} {details}{Environment.NewLine}");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Cannot write the event {name}: {fault.Message}");
        }
    }
}
