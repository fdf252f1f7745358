using System.Diagnostics;
using Levels;
using Levels.Playing;

namespace EliminateModule.Benchmarks;

/// <summary>Every level played to its end by one core, without a picture.</summary>
internal static class WholeGames
{
    public static double Measure()
    {
        Play(1); // warm-up
        var (steps, ticks, bytes) = Play(2);
        double times = steps / 60.0 / (ticks / (double)Stopwatch.Frequency);
        Console.WriteLine($"Whole games: {times:0} times faster than real time; {ticks * 1e6 / Stopwatch.Frequency / steps:0} µs and {bytes / steps} bytes a step");
        return times;
    }

    private static (long Steps, long Ticks, long Bytes) Play(int seed)
    {
        var (steps, ticks, bytes) = (0L, 0L, 0L);
        for (int level = 1; level <= LevelBook.Levels.Count; level++)
        {
            using var game = new LevelInPlay(level, seed);
            var player = new GoodPlayer(seed);
            while (!game.HasEnded)
            {
                var move = game.IsWaiting ? player.Choose(game) : null;
                long allocated = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp(), before = game.Scene.Clock.Steps;
                if (move is null) game.Settle();
                else game.Play(move);
                ticks += Stopwatch.GetTimestamp() - start;
                bytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
                steps += game.Scene.Clock.Steps - before;
            }
        }
        return (steps, ticks, bytes);
    }
}
