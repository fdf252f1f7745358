using System.Diagnostics;
using Engine;
using Engine.Desktop;
using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Benchmarks;

/// <summary>
/// A colour ball that turns a whole colour into bombs, on a full board in a real window. It runs as in the game: as many steps before
/// each picture as have become due. Only the rest between pictures is left out, on a clock of its own.
/// </summary>
internal static class BusiestCascade
{
    private const int Width = 540, Height = 960;

    /// <summary>Milliseconds. After more than four steps' time the game drops the rest instead of making it up.</summary>
    private const double Half = 17, NearlyAll = 33, LongestPause = 5, MadeUp = 66;

    public static bool Measure()
    {
        string level = new LevelBuilder(20).Target(Match6, 99).Page("""
            121212121
            343434343
            121212121
            343434343
            121212121
            3434xb343
            121212121
            343434343
            121212121
            343434343
            121212121
            343434343
            """, page => page.Spawn(Match1, Match2, Match3, Match4, Match5)).ToText();
        using var window = new GameWindow("Busiest cascade", (Width, Height));
        SDL.SDL3.SDL_GL_SetSwapInterval(0);
        using var painter = new Painter { KeepsPicture = window.KeepsPicture };
        List<double> steps = [], pictures = [], pauses = [];
        long stepBytes = 0, pictureBytes = 0;
        for (int seed = 0; seed < 6; seed++)
        {
            using var game = new LevelInPlay(level, seed, scene =>
            {
                scene.Assets.Unload(); // as the game does before each level
                painter.Attach(scene, window.Skia, window.Width, window.Height);
            });
            game.Settle();
            window.Show(game.Scene, painter);
            NativeHeap.Trim(); // as the game does while it waits for the player
            game.Touch(new Move(game.CellAt(6, 4)!, game.CellAt(6, 5)));
            if (seed == 1) (steps, pictures, pauses, stepBytes, pictureBytes) = ([], [], [], 0, 0); // the first game was the warm-up
            double now = 0;
            var pacer = new FramePacer(now);
            while (!game.IsWaiting)
            {
                while (pacer.Wait(now) is > 0 and var rest) now += rest;
                double pause = GC.GetTotalPauseDuration().TotalMilliseconds;
                long began = Stopwatch.GetTimestamp(), bytes = GC.GetAllocatedBytesForCurrentThread();
                for (int due = pacer.Take(now); due > 0; due--)
                {
                    long start = Stopwatch.GetTimestamp();
                    game.Scene.Step();
                    steps.Add(Milliseconds(start));
                }
                long between = GC.GetAllocatedBytesForCurrentThread();
                if (game.Scene.NeedsDrawing) window.Show(game.Scene, painter);
                pictures.Add(Milliseconds(began));
                pauses.Add(GC.GetTotalPauseDuration().TotalMilliseconds - pause);
                stepBytes += between - bytes;
                pictureBytes += GC.GetAllocatedBytesForCurrentThread() - between;
                now += pictures[^1] / 1000;
            }
        }
        int late = pictures.Count(time => time > MadeUp);
        Console.WriteLine($"""
            Busiest cascade at {window.Width} × {window.Height}:
              {steps.Count} steps: {Times(steps)}; {stepBytes / steps.Count} bytes each
              {pictures.Count} pictures with their steps: {Times(pictures)}; {pictureBytes / pictures.Count} bytes each
              {late} pictures lost steps; the longest pause for collecting memory took {pauses.Max():0.0} ms
            """);
        return late == 0 && pauses.Max() <= LongestPause && At(pictures, 50) <= Half && At(pictures, 99) <= NearlyAll;
    }

    private static double Milliseconds(long since) => (Stopwatch.GetTimestamp() - since) * 1e3 / Stopwatch.Frequency;

    private static string Times(List<double> times) => $"half within {At(times, 50):0.00} ms, 99 of 100 within {At(times, 99):0.00}, at most {times.Max():0.0}";

    private static double At(List<double> times, int share) => times.Order().ElementAt(times.Count * share / 100);
}
