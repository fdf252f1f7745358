using Levels;
using Levels.Playing;

namespace EliminateModule.Benchmarks;

/// <summary>
/// Every kind of level played to its end by one core, without a picture. What counts is the time that the processor spent on it, since
/// others use the machine too.
/// </summary>
internal static class WholeGames
{
    public static double Measure()
    {
        Play(1); // warm-up
        var (steps, time, bytes) = Play(2);
        double times = steps / 60.0 / time.TotalSeconds;
        Console.WriteLine($"Whole games: {times:0} times faster than real time; {time.TotalMicroseconds / steps:0} µs and {bytes / steps} bytes a step");
        return times;
    }

    private static (long Steps, TimeSpan Time, long Bytes) Play(int seed)
    {
        var (steps, time, bytes) = (0L, TimeSpan.Zero, 0L);
        foreach (int level in LevelBook.WithSomethingNew)
        {
            using var game = new LevelInPlay(level, seed);
            var player = new GoodPlayer(seed);
            while (!game.HasEnded)
            {
                var move = game.IsWaiting ? player.Choose(game) : null;
                long allocated = GC.GetAllocatedBytesForCurrentThread(), before = game.Scene.Clock.Steps;
                var start = Environment.CpuUsage.TotalTime;
                if (move is null) game.Settle();
                else game.Play(move);
                time += Environment.CpuUsage.TotalTime - start;
                bytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
                steps += game.Scene.Clock.Steps - before;
            }
        }
        return (steps, time, bytes);
    }
}
