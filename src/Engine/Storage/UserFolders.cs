namespace Engine;

/// <summary>Where the program keeps its files for this user of the computer. Tests set MATCHGAME_HOME to a folder of their own.</summary>
public static class UserFolders
{
    private const string Name = "MatchGame";

    /// <summary>What must not be lost.</summary>
    public static string Data { get; } = Make("data", Environment.SpecialFolder.LocalApplicationData);

    /// <summary>What can be made again.</summary>
    public static string Cache { get; } =
        OperatingSystem.IsMacOS() ? Make("cache", Environment.SpecialFolder.UserProfile, "Library", "Caches")
        : OperatingSystem.IsWindows() ? Make("cache", Environment.SpecialFolder.LocalApplicationData, Name, "Cache")
        : Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } cache ? Make("cache", cache)
        : Make("cache", Environment.SpecialFolder.UserProfile, ".cache");

    private static string Make(string kind, Environment.SpecialFolder start, params string[] below) =>
        Make(kind, Path.Combine([Environment.GetFolderPath(start, Environment.SpecialFolderOption.DoNotVerify), .. below]));

    private static string Make(string kind, string folder)
    {
        string? home = Environment.GetEnvironmentVariable("MATCHGAME_HOME");
        return Directory.CreateDirectory(string.IsNullOrEmpty(home) ? Path.Combine(folder, Name) : Path.Combine(home, kind)).FullName;
    }
}
