namespace Engine;

/// <summary>
/// Where the program keeps its files for this user of the computer; who writes makes the folder. They bear the name that
/// Directory.Build.props gives to all programs of the house. The variable NAME_HOME, in capitals, puts all of them into a folder of its
/// own, for tests and second players.
/// </summary>
public static class UserFolders
{
    private static readonly string name = AppContext.GetData("UserFolders.Name") as string ?? AppDomain.CurrentDomain.FriendlyName;

    /// <summary>What must not be lost.</summary>
    public static string Data { get; } = Own("data") ?? Path.Combine(Local, name);

    /// <summary>What can be made again.</summary>
    public static string Cache { get; } = Own("cache") ?? (
        OperatingSystem.IsWindows() ? Path.Combine(Local, name, "Cache")
        : OperatingSystem.IsMacOS() ? Path.Combine(Home, "Library", "Caches", name)
        : Path.Combine(Variable("XDG_CACHE_HOME") ?? Path.Combine(Home, ".cache"), name));

    private static string Local => Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);

    private static string Home => Environment.GetFolderPath(Environment.SpecialFolder.UserProfile, Environment.SpecialFolderOption.DoNotVerify);

    private static string? Own(string kind) => Variable($"{name.ToUpperInvariant()}_HOME") is { } home ? Path.Combine(Path.GetFullPath(home), kind) : null;

    private static string? Variable(string name) => Environment.GetEnvironmentVariable(name) is { Length: > 0 } value ? value : null;
}
