/*
 * Stores values as JSON texts in the device's one PreferencesFile, each under the store's name, a
 * dot and the key, so that several stores can share it. The names are also held in a list, read
 * once in the constructor and written back whenever it changes, which is how RemoveAll and
 * GetAllKeys know what belongs here. Changes reach the file object at once, but a caller must end
 * with Save to flush them.
 */
using System.Text.Json;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Keeps each value as a JSON text in the preferences of this device, and a list of the names.</summary>
public sealed class DevicePreferences : Preferences
{
    private const string KEYS = "_KEYS_";
    private readonly PreferencesFile file = Device.Current.Preferences;
    private readonly List<string> keys;

    public DevicePreferences(string name) : base(name) =>
        keys = [.. file.GetText(Key(KEYS)).Split(',', StringSplitOptions.RemoveEmptyEntries)];

    public override T? GetObject<T>(string key, T? defaultValue = default) where T : default
    {
        string text = file.GetText(Key(key));
        if (text.Length == 0) return defaultValue;
        try
        {
            return Json.Read<T>(text);
        }
        catch (JsonException fault)
        {
            Log.Error($"unsupported type: {Key(key)} was set aside. {fault.Message}");
            SetAside(key);
            return defaultValue;
        }
    }

    public override void SetObject<T>(string key, T? value) where T : default
    {
        string text = Json.Write(value);
        // Null becomes an empty text, which GetObject answers with its default; the name is listed
        // all the same.
        file.Set(Key(key), text == "null" ? "" : text);
        if (keys.Contains(key)) return;
        keys.Add(key);
        SaveKeys();
    }

    public override bool ContainsKey(string key) => file.Has(Key(key));

    public override void Remove(string key)
    {
        file.Delete(Key(key));
        if (keys.Remove(key)) SaveKeys();
    }

    public override void RemoveAll()
    {
        foreach (string key in keys) file.Delete(Key(key));
        keys.Clear();
        SaveKeys();
    }

    public override void Save() => file.Flush();

    /// <summary>
    /// This is the live list: whoever adds or removes keys while walking it must copy it first.
    /// </summary>
    public override IReadOnlyList<string> GetAllKeys() => keys;

    public override void SetAside(string key)
    {
        string text = file.GetText(Key(key));
        // Takes the first number whose slot is empty or already holds this very text, so a
        // repeated failure makes no second copy and a different text isn't overwritten. These
        // copies stay out of the list of names, so RemoveAll leaves them.
        int number = 1;
        while (file.GetText(Aside()) is { Length: > 0 } earlier && earlier != text) number++;
        file.Set(Aside(), text);
        file.Flush();

        string Aside() => $"{Key(key)}.unreadable{number}";
    }

    private string Key(string key) => $"{Name}.{key}";

    private void SaveKeys()
    {
        if (keys.Count == 0) file.Delete(Key(KEYS));
        else file.Set(Key(KEYS), string.Join(',', keys));
    }
}
