using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>A run of the game's services without a window, on saved data that outlives it.</summary>
internal sealed class Player : IDisposable
{
    private static readonly Assets assets = new();
    private readonly string folder = Directory.CreateTempSubdirectory("player").FullName;

    public Player() => Restart();

    public PreferencesFile Saved => Device.Current.Preferences;

    /// <summary>Nothing is kept but what the file holds.</summary>
    public void Restart()
    {
        _ = new Scene(7) { Assets = assets };
        (Device.Current.Folder, Device.Current.CacheFolder) = (folder, Path.Combine(folder, "cache"));
        Device.Current.Preferences = new PreferencesFile(Path.Combine(folder, "preferences.json"));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
