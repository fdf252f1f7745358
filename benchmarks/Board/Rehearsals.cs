/*
 * Times the planner's Rehearsal on a board with fresh gaps. Each round clears pieces, hands the
 * planner a segment, times the one call, takes the segment away and lets the board settle, so the
 * next round starts from a full rest. Measure repeats this for three shares of lost pieces and
 * reports whether each stayed within the limit.
 */
using System.Diagnostics;
using System.Numerics;

namespace EliminateModule.Benchmarks;

/// <summary>How long the difficulty strategy thinks in one step: on a full board that has just lost some of its pieces, or all.</summary>
internal static class Rehearsals
{
    /// <summary>In milliseconds. A step has 16.7, and a picture wants to be drawn too.</summary>
    private const double NearlyAll = 8;

    public static bool Measure()
    {
        using var board = new FallingBoard();
        Rehearse(board, 50, 2); // warm-up
        bool fast = true;
        // With 1 the random number is always 0, so each cell's piece goes.
        foreach (int part in (int[])[12, 3, 1])
        {
            var (times, bytes) = Rehearse(board, 200, part);
            // The list is sorted and holds 200 times: 100 lie before index 100, and only one lies
            // after index 198. Fewer rounds need other indices.
            Console.WriteLine($"Rehearsal when 1 of {part} pieces is gone: half within {times[100]:0.00} ms, 99 of 100 within {times[198]:0.00}; {bytes / 1024} kB each");
            fast &= times[198] <= NearlyAll;
        }
        return fast;
    }

    private static (List<double> Times, long Bytes) Rehearse(FallingBoard board, int rounds, int part)
    {
        var segment = new EliminateDynamicStrategy.PropSegment
        {
            generate = { exchangeRange = Vector2.One, bombRange = new(2), horizonRange = Vector2.One, missileRange = new(2), interBombRange = Vector2.One, times = new(20), depth = new(20) },
        };
        var planner = board.Manager.dynamicStrategyGeneratePropInfor;
        var (random, times, bytes) = (new Random(1), new List<double>(), 0L);
        for (int round = 0; round < rounds; round++)
        {
            board.ClearOneIn(part, random);
            planner.ResetInfor(segment, false);
            long allocated = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            planner.Rehearsal();
            times.Add((Stopwatch.GetTimestamp() - start) * 1e3 / Stopwatch.Frequency);
            bytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
            planner.ResetInfor(null, false);
            board.Settle();
        }
        times.Sort();
        return (times, bytes / rounds);
    }
}
