using Nimbrel;

namespace BackendClientTests;

/// <summary>Collects what the client logs.</summary>
internal sealed class LogLines : IDisposable
{
    private readonly List<string> lines = [];

    public LogLines() => NimbrelSdk.OnLogEvent += Add;

    /// <summary>The first line of each entry.</summary>
    public string[] All
    {
        get
        {
            lock (lines) return [.. lines.Select(line => line.Split('\n')[0])];
        }
    }

    public void Dispose() => NimbrelSdk.OnLogEvent -= Add;

    private void Add(string line)
    {
        lock (lines) lines.Add(line);
    }
}
