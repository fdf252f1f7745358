using System.Text.Encodings.Web;
using System.Text.Json;
using Engine;

namespace MatchGame;

/// <summary>
/// The one form in which the game stores and sends records: members named as their fields, enumerations as numbers, moments and days in
/// ISO 8601. Members that are missing keep their defaults, unknown ones are passed over.
/// </summary>
public static class Json
{
    private static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new JsonMoment(), new JsonDay() },
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, options);

    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, options);

    /// <summary>For lists from outside, which may be null or hold nulls.</summary>
    public static List<T> WithoutGaps<T>(List<T>? list) where T : class => list?.FindAll(static item => item is not null) ?? [];

    /// <summary>Null for no text, and for one that is unreadable: the log tells then.</summary>
    /// <param name="what">The text, as the log calls it.</param>
    public static T? ReadOrNull<T>(string? text, string what) where T : class
    {
        try
        {
            return string.IsNullOrEmpty(text) ? null : Read<T>(text);
        }
        catch (JsonException fault)
        {
            Log.Warning($"{what} is unreadable: {fault.Message}");
            return null;
        }
    }
}
