using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Engine.Tests;

public sealed class ForgottenTaskTests
{
    [Fact]
    public void What_goes_wrong_in_a_task_that_nobody_awaits_is_logged()
    {
        _ = new Scene();
        var lines = new ConcurrentQueue<string>();
        var sink = Log.Sink;
        Log.Sink = (level, text) =>
        {
            lines.Enqueue(text);
            sink(level, text);
        };
        try
        {
            Forget();
            GC.Collect();
            GC.WaitForPendingFinalizers();
            Assert.Contains(lines, line => line.Contains("nobody waits for this"));
        }
        finally
        {
            Log.Sink = sink;
        }
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Forget() => Task.FromException(new InvalidOperationException("nobody waits for this"));
}
