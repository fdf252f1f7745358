/*
 * Times the gravity check apart from the scene step that follows it, first with pieces vanishing
 * and then with nothing to move. Both parts share one board: Fall leaves it settled, which Rest
 * relies on.
 */
using System.Diagnostics;

namespace EliminateModule.Benchmarks;

/// <summary>Falling pieces alone, on a full board.</summary>
internal static class Gravity
{
    private static readonly double micro = 1e6 / Stopwatch.Frequency;

    public static void Measure()
    {
        using var board = new FallingBoard();
        Fall(board, 200); // warm-up
        Console.WriteLine($"Gravity on a busy board: {Fall(board, 1000)}");
        Rest(board, 20000);
    }

    // Again and again a third of the pieces vanish.
    private static string Fall(FallingBoard board, int rounds)
    {
        // The fixed seed makes the same random choices in each run.
        var random = new Random(1);
        var (steps, gravity, longest) = (0, 0L, 0L);
        for (int round = 0; round < rounds; round++)
        {
            board.ClearOneIn(3, random);
            while (board.IsFalling)
            {
                long start = Stopwatch.GetTimestamp();
                board.Fall();
                // Taken before Step, so that only the check is counted.
                long passed = Stopwatch.GetTimestamp() - start;
                board.Step();
                (gravity, longest, steps) = (gravity + passed, Math.Max(longest, passed), steps + 1);
            }
        }
        return $"{gravity * micro / steps:0.0} µs a step, at most {longest * micro:0}";
    }

    private static void Rest(FallingBoard board, int passes)
    {
        long bytes = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        for (int i = 0; i < passes; i++)
        {
            board.Manager.CheckFall(false);
            board.Fall();
        }
        // Whole division: fewer than 20000 bytes over 20000 passes show as 0.
        Console.WriteLine($"Gravity on a board at rest: {(Stopwatch.GetTimestamp() - start) * micro / passes:0.0} µs, {(GC.GetAllocatedBytesForCurrentThread() - bytes) / passes} bytes allocated");
    }
}
