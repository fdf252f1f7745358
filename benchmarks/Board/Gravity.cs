using System.Diagnostics;
using EliminateModule.Tests;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Benchmarks;

/// <summary>Falling pieces alone, on a full board.</summary>
internal static class Gravity
{
    private static readonly double micro = 1e6 / Stopwatch.Frequency;

    public static void Measure()
    {
        string full = string.Join('\n', Enumerable.Repeat(".........", EliminateConstant.MAX_GRID_HEIGHT));
        var board = new TestBoard(full, page => page.Spawn(Match1, Match2, Match3, Match4, Match5)) { RunsItself = false };
        Fall(board, 200); // warm-up
        Console.WriteLine($"Gravity on a busy board: {Fall(board, 1000)}");
        Rest(board, 20000);
    }

    // Again and again a third of the pieces vanish.
    private static string Fall(TestBoard board, int rounds)
    {
        var random = new Random(1);
        var (steps, gravity, longest) = (0, 0L, 0L);
        for (int round = 0; round < rounds; round++)
        {
            foreach (var cell in board.Cells)
                if (random.Next(3) == 0) board.Clear(cell.hIndex, cell.wIndex);
            while (board.Manager.shouldCheckFall || board.Cells.Any(cell => cell.IsFallLocked() || cell.IsGridBusyWithNoMissleInfo()))
            {
                long start = Stopwatch.GetTimestamp();
                board.Mover.CheckFalling();
                long passed = Stopwatch.GetTimestamp() - start;
                board.Step();
                (gravity, longest, steps) = (gravity + passed, Math.Max(longest, passed), steps + 1);
            }
        }
        return $"{gravity * micro / steps:0.0} µs a step, at most {longest * micro:0}";
    }

    private static void Rest(TestBoard board, int passes)
    {
        long bytes = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        for (int i = 0; i < passes; i++)
        {
            board.Manager.CheckFall(false);
            board.Mover.CheckFalling();
        }
        Console.WriteLine($"Gravity on a board at rest: {(Stopwatch.GetTimestamp() - start) * micro / passes:0.0} µs, {(GC.GetAllocatedBytesForCurrentThread() - bytes) / passes} bytes allocated");
    }
}
