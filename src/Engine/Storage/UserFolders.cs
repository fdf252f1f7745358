namespace Engine;

/// <summary>
/// Where the program keeps its files for this user of the computer; who writes makes the folder. The variable MATCHGAME_HOME
/// puts all of them into a folder of its own, for tests and second players.
/// </summary>
public static class UserFolders
{
    /// <summary>What must not be lost.</summary>
    public static string Data { get; } = Own("data") ?? Path.Combine(Local, "MatchGame");

    /// <summary>What can be made again.</summary>
    public static string Cache { get; } = Own("cache") ?? (
        OperatingSystem.IsWindows() ? Path.Combine(Local, "MatchGame", "Cache")
        : OperatingSystem.IsMacOS() ? Path.Combine(Home, "Library", "Caches", "MatchGame")
        : Path.Combine(Variable("XDG_CACHE_HOME") ?? Path.Combine(Home, ".cache"), "MatchGame"));

    private static string Local => Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);

    private static string Home => Environment.GetFolderPath(Environment.SpecialFolder.UserProfile, Environment.SpecialFolderOption.DoNotVerify);

    private static string? Own(string kind) => Variable("MATCHGAME_HOME") is { } home ? Path.Combine(Path.GetFullPath(home), kind) : null;

    private static string? Variable(string name) => Environment.GetEnvironmentVariable(name) is { Length: > 0 } value ? value : null;
}
