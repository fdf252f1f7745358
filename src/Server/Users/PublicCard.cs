using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace MatchGame.Server;

/// <summary>
/// What other players see of a user. Each game writes its own, so nothing is passed on but what a game would write: no path in place of a
/// picture's name, no mark-up, nothing endless.
/// </summary>
internal static class PublicCard
{
    private const int longestName = 40, pictures = 8;

    private static readonly Dictionary<string, Func<JsonValue, bool>> members = new()
    {
        ["PlayerLevel"] = IsCount,
        ["PlayerStars"] = IsCount,
        ["UserNickName"] = static value => value.TryGetValue(out string? text) && IsName(text),
        ["HeadName"] = static value => value.TryGetValue(out string? text) && IsPicture(text),
        ["PassCheckVip"] = static value => value.TryGetValue(out string? text) && DateTime.TryParse(text, CultureInfo.InvariantCulture, out _),
    };

    public static JsonObject Of(JsonObject values)
    {
        JsonObject card = [];
        foreach (var (name, allows) in members)
            if (values[name] is JsonValue value && allows(value)) card[name] = value.DeepClone();
        return card;
    }

    /// <summary>The same for what a member of a group shows, which has further members of its own: counts, moments and short texts.</summary>
    public static JsonObject OfMember(JsonObject values)
    {
        JsonObject shown = [];
        foreach (var (name, value) in values)
        {
            if (value is null) shown[name] = null;
            else if (value is JsonValue single && (members.TryGetValue(name, out var allows) ? allows(single) : IsPlain(single))) shown[name] = single.DeepClone();
        }
        return shown;
    }

    private static bool IsCount(JsonValue value) => value.TryGetValue(out int count) && count >= 0;

    private static bool IsPlain(JsonValue value) => !value.TryGetValue(out string? text) || (text.Length <= longestName && text.AsSpan().IndexOfAny("<>/\\") < 0);

    private static bool IsPicture(string text) => text.Length == 5 && text.StartsWith("head", StringComparison.Ordinal) && text[4] is > '0' and <= (char)('0' + pictures);

    /// <summary>Written in Base64.</summary>
    private static bool IsName(string text)
    {
        var bytes = new byte[4 * longestName];
        if (text.Length > bytes.Length || !Convert.TryFromBase64String(text, bytes, out int length)) return false;
        string name = Encoding.UTF8.GetString(bytes, 0, length);
        return name.Length <= longestName && name.AsSpan().IndexOfAny("<>") < 0 && !name.Any(static letter => char.IsControl(letter) || letter == '\uFFFD');
    }
}
