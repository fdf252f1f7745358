namespace Levels;

internal static class LevelFiles
{
    /// <summary>The assets folder of the repository that this program was built in.</summary>
    public static string FindAssets()
    {
        for (var folder = AppContext.BaseDirectory; folder is not null; folder = Path.GetDirectoryName(folder))
            if (File.Exists(Path.Combine(folder, "MatchGame.slnx")))
                return Path.Combine(folder, "assets");
        throw new DirectoryNotFoundException("The assets folder is not above this program. Name it as the argument.");
    }
}
