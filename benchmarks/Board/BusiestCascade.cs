using System.Diagnostics;
using Engine;
using Engine.Desktop;
using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Benchmarks;

/// <summary>A colour ball that turns a whole colour into bombs, on a full board in a real window.</summary>
internal static class BusiestCascade
{
    private const int Width = 540, Height = 960;
    private const double Half = 17, NearlyAll = 33;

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
        using var painter = new Painter();
        var (steps, pictures, stepBytes, pictureBytes) = (new List<double>(), new List<double>(), 0L, 0L);
        for (int seed = 0; seed < 6; seed++)
        {
            using var game = new LevelInPlay(level, seed, scene => painter.Attach(scene, window.Skia, window.Width, window.Height));
            game.Settle();
            window.Show(canvas => painter.Paint(game.Scene, canvas, window.Width, window.Height));
            game.Touch(new Move(game.CellAt(6, 4)!, game.CellAt(6, 5)));
            while (!game.IsWaiting)
            {
                long bytes = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
                game.Scene.Step();
                long stepped = Stopwatch.GetTimestamp(), between = GC.GetAllocatedBytesForCurrentThread();
                if (game.Scene.NeedsDrawing) window.Show(canvas => painter.Paint(game.Scene, canvas, window.Width, window.Height));
                if (seed == 0) continue; // warm-up
                steps.Add((stepped - start) * 1e3 / Stopwatch.Frequency);
                pictures.Add((Stopwatch.GetTimestamp() - start) * 1e3 / Stopwatch.Frequency);
                stepBytes += between - bytes;
                pictureBytes += GC.GetAllocatedBytesForCurrentThread() - between;
            }
        }
        Console.WriteLine($"""
            Busiest cascade, {steps.Count} steps at {window.Width} × {window.Height}:
              steps     {Times(steps)}, {stepBytes / steps.Count} bytes each
              with picture {Times(pictures)}, {pictureBytes / steps.Count} bytes more
            """);
        return At(pictures, 50) <= Half && At(pictures, 99) <= NearlyAll;
    }

    private static string Times(List<double> times) => $"half within {At(times, 50):0.00} ms, 99 of 100 within {At(times, 99):0.00}, at most {times.Max():0.0}";

    private static double At(List<double> times, int share) => times.Order().ElementAt(times.Count * share / 100);
}
