using System.Diagnostics.CodeAnalysis;

namespace MatchGame;

/// <summary>Reads what earlier versions of the game saved. It never changes it.</summary>
public interface IOldVersion
{
    bool TryGetObjectData<T>(string key, string userId, [MaybeNullWhen(false)] out T value);

    bool TryGetGlobalObjectData<T>(string key, [MaybeNullWhen(false)] out T value);

    bool ContainsGlobalKey(string key);

    IReadOnlyList<string> GetAllKeys(string userId);
}
