using System.Diagnostics;
using System.Runtime.InteropServices;

/// <summary>A screen in memory for a benchmark that finds none, or that wants no hand on its mouse but its own.</summary>
sealed class OwnScreen : IDisposable
{
    private readonly Process? server;

    /// <param name="always">Also where there is one for the player.</param>
    /// <param name="size">One as large as the game's window has it in the upper left corner; else it stands in the middle.</param>
    public OwnScreen(bool always = false, string size = "1200x1400")
    {
        if (!OperatingSystem.IsLinux() || !always && (IsSet("DISPLAY") || IsSet("WAYLAND_DISPLAY"))) return;
        // It outlives each window: without -noreset it would start anew whenever the last one closes.
        server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", $"{size}x24", "-noreset", "-nolisten", "tcp"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Set("DISPLAY", ":" + server.StandardOutput.ReadLine());
        Set("SDL_VIDEO_DRIVER", "x11");
    }

    public void Dispose()
    {
        server?.Kill();
        server?.WaitForExit();
    }

    private static bool IsSet(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));

    private static void Set(string variable, string value)
    {
        Environment.SetEnvironmentVariable(variable, value); // for programs that are started from here
        _ = setenv(variable, value, 1); // for this one's native libraries
    }

    [DllImport("libc")] private static extern int setenv(string name, string value, int overwrite);
}
