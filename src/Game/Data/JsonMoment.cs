using System.Text.Json;
using System.Text.Json.Serialization;

namespace MatchGame;

/// <summary>Whatever is read is in UTC. Older versions wrote local times, with the distance from it; a time that names no zone was UTC already.</summary>
internal sealed class JsonMoment : JsonConverter<DateTime>
{
    public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var time = reader.GetDateTime();
        return time.Kind == DateTimeKind.Local ? time.ToUniversalTime() : DateTime.SpecifyKind(time, DateTimeKind.Utc);
    }

    public override void Write(Utf8JsonWriter writer, DateTime value, JsonSerializerOptions options) => writer.WriteStringValue(value);
}
