/*
 * Drops a failed task and forces its finalizer, which reports the unobserved exception, then looks
 * for it in the log.
 */
using System.Runtime.CompilerServices;

namespace Engine.Tests;

public sealed class ForgottenTaskTests
{
    [Fact]
    public void What_goes_wrong_in_a_task_that_nobody_awaits_is_logged()
    {
        _ = new Scene();
        var lines = WholeLog.Lines;
        Forget();
        GC.Collect();
        // The report comes from the finalizer thread, so the log may be read only after this.
        GC.WaitForPendingFinalizers();
        Assert.Contains(lines, line => line.Contains("nobody waits for this"));
    }

    /// <summary>
    /// Kept out of line so that no reference in the test's frame keeps the task alive.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Forget() => Task.FromException(new InvalidOperationException("nobody waits for this"));
}
