using System.Collections.Concurrent;

namespace Engine.Tests;

/// <summary>
/// What all threads have logged since a test first asked. All tests share it: if each set a sink of its own, they would take the lines from
/// each other. What only the test's own thread logs is had from <see cref="Log.Collect"/>.
/// </summary>
internal static class WholeLog
{
    public static ConcurrentQueue<string> Lines { get; } = Listen();

    private static ConcurrentQueue<string> Listen()
    {
        var lines = new ConcurrentQueue<string>();
        var sink = Log.Sink;
        Log.Sink = (level, text) =>
        {
            lines.Enqueue(text);
            sink(level, text);
        };
        return lines;
    }
}
