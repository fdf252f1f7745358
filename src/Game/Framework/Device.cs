using Engine;

namespace UIFramework;

/// <summary>What the game knows of the machine it runs on. The program sets it before anything else; tests bring their own.</summary>
public sealed class Device
{
    private PreferencesFile? preferences;
    private long started = RealTime.Provider.GetTimestamp();

    public static Device Current => Scene.Current.Singleton<Device>();

    /// <summary>Where the game keeps its files.</summary>
    public string Folder { get; set; } = UserFolders.Data;

    /// <summary>Where it keeps what can be made or fetched again.</summary>
    public string CacheFolder { get; set; } = UserFolders.Cache;

    public TimeProvider Time
    {
        get;
        set => (field, started) = (value, value.GetTimestamp());
    } = RealTime.Provider;

    /// <summary>How long the program has been running.</summary>
    public TimeSpan Running => Time.GetElapsedTime(started);

    public PreferencesFile Preferences
    {
        get => preferences ??= new PreferencesFile();
        set => preferences = value;
    }

    /// <summary>Where the game's server listens, once it does; null when there is none.</summary>
    public Func<Task<Uri?>> Server { get; set; } = static () => Task.FromResult<Uri?>(null);
}
