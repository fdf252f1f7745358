using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace MatchGame.Server;

/// <summary>
/// What the server keeps of a user: members that it or its reports care for and, in the object "userData", the values that the
/// game has saved.
/// </summary>
internal static class UserRecord
{
    public const int Longest = 4 << 20;
    private const string gameData = "userData";

    // A save may be nested less deep than the record that takes it in.
    private static readonly JsonDocumentOptions saveForm = new() { MaxDepth = 32, AllowDuplicateProperties = false };
    private static readonly JsonDocumentOptions recordForm = new() { MaxDepth = 64 };
    private static readonly JsonSerializerOptions written = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static JsonObject ParseSave(string text)
    {
        try
        {
            var save = Parse(text, saveForm);
            Write(save); // looks at the escapes
            return save;
        }
        catch (InvalidOperationException fault)
        {
            throw new JsonException("A text holds half a character.", fault);
        }
    }

    public static JsonObject ParseRecord(string text) => Parse(text, recordForm);

    public static string Write(JsonNode node) => node.ToJsonString(written);

    /// <summary>
    /// Takes over the members of a save, one by one. The game's values come as an object or as a text that holds one.
    /// </summary>
    public static void Merge(JsonObject record, JsonObject save)
    {
        var game = save[gameData];
        save.Remove(gameData);
        Move(save, record);
        if (record[gameData] is not JsonObject kept) record[gameData] = kept = [];
        switch (game)
        {
            case null: break;
            case JsonObject values: Move(values, kept); break;
            case JsonValue text when text.TryGetValue(out string? values): Move(ParseSave(values), kept); break;
            default: throw new JsonException("The game's values are no object.");
        }
    }

    public static int LevelOf(JsonObject record) => record[gameData]?["PlayerLevel"] is JsonValue value && value.TryGetValue(out int level) ? level : 0;

    public static JsonObject CardOf(JsonObject record) => PublicCard.Of(record[gameData] as JsonObject ?? []);

    private static JsonObject Parse(string text, JsonDocumentOptions form) =>
        JsonNode.Parse(text, documentOptions: form) as JsonObject ?? throw new JsonException("This is no object.");

    private static void Move(JsonObject from, JsonObject to)
    {
        var members = from.ToArray();
        from.Clear();
        foreach (var (name, value) in members) to[name] = value;
    }
}
