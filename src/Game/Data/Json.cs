using System.Text.Encodings.Web;
using System.Text.Json;

namespace MatchGame;

/// <summary>
/// The one form in which the game stores and sends records: members named as their fields, enumerations as numbers, times in
/// ISO 8601 with their kind. Members that are missing keep their defaults, unknown ones are passed over.
/// </summary>
public static class Json
{
    private static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, options);

    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, options);
}
