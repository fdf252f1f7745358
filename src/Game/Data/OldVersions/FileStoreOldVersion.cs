using System.Diagnostics.CodeAnalysis;
using System.Text.Json;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// Saves from the time when each value had a file of its own: Archives/player/key.data, a JSON object that holds the value under
/// its key.
/// </summary>
public sealed class FileStoreOldVersion : IOldVersion
{
    private const string Suffix = ".data";
    private readonly string root = Path.Combine(Device.Current.Folder, "Archives");

    public bool TryGetObjectData<T>(string key, string userId, [MaybeNullWhen(false)] out T value)
    {
        value = default;
        if (Find(key, userId) is not { } file) return false;
        try
        {
            var values = Json.Read<Dictionary<string, JsonElement>>(File.ReadAllText(file));
            if (values is null || !values.TryGetValue(key, out var element)) return false;
            value = Json.Read<T>(element.GetRawText());
            return value is not null;
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"Cannot take over {file}: {fault.Message}");
            return false;
        }
    }

    public bool TryGetGlobalObjectData<T>(string key, [MaybeNullWhen(false)] out T value) =>
        TryGetObjectData(key, Preferences.GLOBAL_NAME, out value);

    public bool ContainsGlobalKey(string key) => Find(key, Preferences.GLOBAL_NAME) is not null;

    public IReadOnlyList<string> GetAllKeys(string userId) =>
        IsName(userId) && Directory.Exists(Path.Combine(root, userId))
            ? [.. Directory.EnumerateFiles(Path.Combine(root, userId), "*" + Suffix, SearchOption.AllDirectories).Select(file => Path.GetFileNameWithoutExtension(file)!)]
            : [];

    private string? Find(string key, string userId)
    {
        if (!IsName(key) || !IsName(userId)) return null;
        string file = Path.Combine(root, userId, key + Suffix);
        return File.Exists(file) ? file : null;
    }

    /// <summary>User ids come from the server and must not lead out of the folder.</summary>
    private static bool IsName(string text) => text.Length > 0 && text != ".." && text.AsSpan().IndexOfAny('/', '\\', ':') < 0;
}
