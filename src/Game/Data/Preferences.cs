using Engine;

namespace MatchGame;

/// <summary>The saved values of one player, or those that all players of this device share.</summary>
public abstract class Preferences(string name)
{
    public const string GLOBAL_NAME = "_GLOBAL_";

    private static Stores Known => Scene.Current.Singleton<Stores>();

    public string Name { get; } = name.Length > 0 ? name : GLOBAL_NAME;

    public static Preferences GetPreferences(string name) => Known.TryGetValue(name, out var store) ? store : Known[name] = new DevicePreferences(name);

    public static Preferences GetGlobalPreferences() => GetPreferences(GLOBAL_NAME);

    /// <summary>Forgets everything that this run has touched.</summary>
    public static void DeleteAll()
    {
        foreach (var store in Known.Values) store.Delete();
        Known.Clear();
    }

    public abstract T? GetObject<T>(string key, T? defaultValue = default);

    /// <summary>Not kept before <see cref="Save"/>.</summary>
    public abstract void SetObject<T>(string key, T? value);

    public abstract bool ContainsKey(string key);

    public abstract void Remove(string key);

    public abstract void RemoveAll();

    public abstract void Save();

    /// <summary>Keeps a copy of a value that nobody could read: it is still the player's, and the next write would destroy it.</summary>
    public abstract void SetAside(string key);

    /// <summary>In the order they were first written.</summary>
    public abstract IReadOnlyList<string> GetAllKeys();

    public void Delete()
    {
        RemoveAll();
        Save();
    }

    private sealed class Stores : Dictionary<string, Preferences>;
}
