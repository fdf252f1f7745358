using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>What a bare Linux may lack. Without some of it the runtime would end the program before it could say why.</summary>
public static class SystemLibraries
{
    // The packages of Debian and its relatives, and what they bring: any of it will do.
    private static readonly (string Package, string[] Libraries)[] always = [("libfontconfig1", ["libfontconfig.so.1"]), ("libssl3", ["libssl.so.3", "libssl.so.1.1"])];
    private static readonly (string Package, string[] Libraries)[] forX11 = [("libx11-6", ["libX11.so.6"]), ("libxext6", ["libXext.so.6"]), ("libgl1", ["libGL.so.1"])];

    public static void Check()
    {
        if (!OperatingSystem.IsLinux()) return;
        bool x11 = string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));
        var missing = (x11 ? [.. always, .. forX11] : always).Where(static needed => !Array.Exists(needed.Libraries, static library => NativeLibrary.TryLoad(library, out _))).ToList();
        if (missing.Count == 0) return;
        throw new HostException($"Missing here: {string.Join(", ", missing.Select(static one => one.Libraries[0]))}. "
            + $"On Debian and its relatives, install the packages {string.Join(" ", missing.Select(static one => one.Package))}.");
    }
}
