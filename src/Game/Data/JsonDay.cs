using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace MatchGame;

/// <summary>Older versions wrote a moment of the day, as clocks showed it where the player was: it begins with the date.</summary>
internal sealed class JsonDay : JsonConverter<DateOnly>
{
    private const string Form = "yyyy-MM-dd";

    public override DateOnly Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.GetString() is { } text && DateOnly.TryParseExact(text.AsSpan(0, Math.Min(text.Length, Form.Length)), Form, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
            ? day : throw new JsonException("There is no date.");

    public override void Write(Utf8JsonWriter writer, DateOnly value, JsonSerializerOptions options) => writer.WriteStringValue(value.ToString(Form, CultureInfo.InvariantCulture));
}
