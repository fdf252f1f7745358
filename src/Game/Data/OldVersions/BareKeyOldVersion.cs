/*
 * Lets DataMgr look up a key that a player's store lacks among values saved under the key alone;
 * it only reads, and DataMgr copies what is found into the store.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The oldest saves: values in the device's preferences under their bare names, before there were accounts.</summary>
public sealed class BareKeyOldVersion : IOldVersion
{
    private readonly PreferencesFile file = Device.Current.Preferences;

    public bool TryGetObjectData<T>(string key, string userId, [MaybeNullWhen(false)] out T value)
    {
        value = default;
        // Bare names carry no user, so they answer for the local player only; an empty text counts
        // as not found.
        if (userId != DataMgr.LocalUserId || file.GetText(key) is not { Length: > 0 } text) return false;
        try
        {
            value = Json.Read<T>(text);
            return value is not null;
        }
        catch (JsonException fault)
        {
            // Reported as not found, so the caller goes on to its default.
            Log.Error($"旧存档模块存在该值发生异常->{fault.Message}");
            return false;
        }
    }

    public bool TryGetGlobalObjectData<T>(string key, [MaybeNullWhen(false)] out T value)
    {
        value = default;
        return false;
    }

    public bool ContainsGlobalKey(string key) => file.Has(key);

    public IReadOnlyList<string> GetAllKeys(string userId) => [];
}
