using Engine;
using UIFramework;
using UIFramework.Tests;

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

    /// <summary>Those that other services ask, at a time that the test moves.</summary>
    public void StartServices(HandTime time)
    {
        Device.Current.Time = time;
        TimeMgr.GetInstance().Init();
        ServiceMgr.Register(new AllLevelData());
        ServiceMgr.Register(new LifeServices());
    }

    /// <summary>So many are open; the first few cost no lives.</summary>
    public void OpenLevels(int count) => ServiceMgr.Get<AllLevelData>().SetLevel(Enumerable.Range(1, count).ToDictionary(level => level, _ => new LevelData()));

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
