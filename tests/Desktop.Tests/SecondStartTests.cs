using System.Diagnostics;

namespace Desktop.Tests;

[Collection("SDL")]
public sealed class SecondStartTests
{
    /// <summary>Two windows would save over each other.</summary>
    [LinuxFact]
    public void The_game_opens_only_once_for_each_player()
    {
        using var screen = new VirtualScreen(800, 1000);
        string home = Directory.CreateTempSubdirectory("player").FullName, other = Directory.CreateTempSubdirectory("player").FullName;
        using var first = Start(home);
        try
        {
            Assert.True(SpinWait.SpinUntil(() => File.Exists(Path.Combine(home, "data", "server.db")) || first.HasExited, TimeSpan.FromMinutes(1)));
            using var second = Start(home);
            Assert.Contains("The game is open already", second.StandardError.ReadToEnd(), StringComparison.Ordinal);
            second.WaitForExit();
            Assert.Equal((1, false), (second.ExitCode, first.HasExited));

            using var stranger = Start(other);
            Assert.False(stranger.WaitForExit(1000));
            stranger.Kill();
        }
        finally
        {
            first.Kill();
            first.WaitForExit();
            Directory.Delete(home, recursive: true);
        }
    }

    private static Process Start(string home)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Desktop.dll"), "--mute"]) { RedirectStandardError = true, RedirectStandardOutput = true };
        start.Environment["MATCHGAME_HOME"] = home;
        return Process.Start(start)!;
    }
}
