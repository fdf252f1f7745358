using System.Diagnostics;

namespace MatchGame.Benchmarks;

/// <summary>The game as players have it, in a process of its own.</summary>
sealed class RunningGame : IDisposable
{
    public const string Size = "720x1280";

    private readonly Process process;
    private readonly TaskCompletionSource playable = new();
    private readonly Stopwatch watch = Stopwatch.StartNew();

    public RunningGame(string program, string home, params string[] options)
    {
        var start = new ProcessStartInfo(program, ["--size", Size, "--mute", .. options]) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["MATCHGAME_HOME"] = home;
        process = Process.Start(start)!;
        process.OutputDataReceived += (_, line) => Hear(line.Data);
        process.ErrorDataReceived += (_, line) => Hear(line.Data);
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
    }

    /// <summary>Seconds from the start until the first level opens, as the game tells its statistics.</summary>
    public double WaitForLevel()
    {
        if (!playable.Task.Wait(TimeSpan.FromMinutes(1))) throw new InvalidOperationException("The game opens no level.");
        return watch.Elapsed.TotalSeconds;
    }

    /// <summary>The share of a core that it takes with nobody there, and its memory in megabytes.</summary>
    public (double Cores, double Memory) Rest()
    {
        const double settling = 25, span = 10;
        Thread.Sleep(TimeSpan.FromSeconds(settling));
        process.Refresh();
        var before = process.TotalProcessorTime;
        Thread.Sleep(TimeSpan.FromSeconds(span));
        process.Refresh();
        if (process.HasExited) throw new InvalidOperationException("The game has ended.");
        return ((process.TotalProcessorTime - before).TotalSeconds / span, process.WorkingSet64 / 1e6);
    }

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }

    private void Hear(string? line)
    {
        if (line?.Contains("[enter_dungeon]") == true) playable.TrySetResult();
    }
}
