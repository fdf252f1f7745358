// How long the board takes: dotnet run -c Release --project benchmarks/Board
using System.Diagnostics;
using EliminateModule;
using EliminateModule.Tests;
using static EliminateModule.EliminateItemType;

string full = string.Join('\n', Enumerable.Repeat(".........", EliminateConstant.MAX_GRID_HEIGHT));
var board = new TestBoard(full, page => page.Spawn(Match1, Match2, Match3, Match4, Match5)) { RunsItself = false };
var random = new Random(1);
double micro = 1e6 / Stopwatch.Frequency;

Fall(200); // warm-up
Fall(1000);
Rest(20000);

// All 108 cells in use; again and again a third of the pieces vanish.
void Fall(int rounds)
{
    var (steps, gravity, all, longest, started) = (0, 0L, 0L, 0L, 0);
    for (int round = 0; round < rounds; round++)
    {
        foreach (var cell in board.Cells)
            if (random.Next(3) == 0) board.Clear(cell.hIndex, cell.wIndex);
        while (board.Manager.shouldCheckFall || board.Cells.Any(cell => cell.IsFallLocked() || cell.IsGridBusyWithNoMissleInfo()))
        {
            int falling = board.Cells.Count(IsFalling);
            long start = Stopwatch.GetTimestamp();
            board.Mover.CheckFalling();
            long passed = Stopwatch.GetTimestamp() - start;
            started += board.Cells.Count(IsFalling) - falling;
            start = Stopwatch.GetTimestamp();
            board.Step();
            all += Stopwatch.GetTimestamp() - start + passed;
            (gravity, longest, steps) = (gravity + passed, Math.Max(longest, passed), steps + 1);
        }
    }
    Console.WriteLine($"""
        Busy board, {steps} steps, {(double)started / steps:0.0} falls begun in each:
          gravity {gravity * micro / steps:0.0} µs a step, at most {longest * micro:0}; all {all * micro / steps:0.0} µs, {1e6 / 60 / (all * micro / steps):0} times real time
        """);

    static bool IsFalling(EliminateGrid cell) => cell.GetMatchItem() is { falling: true };
}

void Rest(int passes)
{
    long bytes = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
    for (int i = 0; i < passes; i++)
    {
        board.Manager.CheckFall(false);
        board.Mover.CheckFalling();
    }
    Console.WriteLine($"""
        Board at rest: {(Stopwatch.GetTimestamp() - start) * micro / passes:0.0} µs for a full gravity pass, {(GC.GetAllocatedBytesForCurrentThread() - bytes) / passes} bytes allocated
        """);
}
