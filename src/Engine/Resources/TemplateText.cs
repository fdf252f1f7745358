using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// Reads the values that templates write as text. Gaps separate the entries of a list, commas the parts of a vector,
/// colons the parts of a key: "1 2 3", "0.5,1", "0:0 0.3:1.2 1:1".
/// </summary>
internal static class TemplateText
{
    public static string[] Words(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The class of a list's entries; null for everything else.</summary>
    public static Type? EntryOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() is var generic && (generic == typeof(List<>) || generic == typeof(IReadOnlyList<>)) ? type.GetGenericArguments()[0]
        : null;

    public static object MakeList(Type type, Type entry, IReadOnlyList<object?> entries)
    {
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var list = (IList)Activator.CreateInstance(type)!;
            foreach (var item in entries) list.Add(item);
            return list;
        }
        var array = Array.CreateInstance(entry, entries.Count);
        for (int i = 0; i < entries.Count; i++) array.SetValue(entries[i], i);
        return array;
    }

    /// <summary>False when no text can stand for such a value.</summary>
    /// <exception cref="FormatException">The text is none for this class.</exception>
    public static bool TryRead(Type type, string text, out object? value)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        value = type switch
        {
            _ when type == typeof(string) => text,
            _ when type == typeof(bool) => Flag(text),
            _ when type == typeof(float) => Number(text),
            _ when type == typeof(double) => (double)Number(text),
            _ when type.IsEnum => Name(type, text),
            _ when type.IsPrimitive => Whole(type, text),
            _ when type == typeof(Vector2) => Pair(text),
            _ when type == typeof(Vector3) => Triple(text, 0),
            _ when type == typeof(Vector4) => Parts(text, 4) is var p ? new Vector4(p[0], p[1], p[2], p[3]) : null,
            _ when type == typeof(Rect) => Parts(text, 4) is var p ? new Rect(p[0], p[1], p[2], p[3]) : null,
            _ when type == typeof(Color) => Color.Parse(text),
            _ when type == typeof(Curve) => ReadCurve(text),
            _ when type == typeof(Gradient) => ReadGradient(text),
            _ when type == typeof(Material) => Effect.Exists(text) ? new Material(text) : null, // else a file's key
            _ => null,
        };
        return value is not null;
    }

    public static bool Flag(string text) => text switch
    {
        "yes" or "true" => true,
        "no" or "false" => false,
        _ => throw new FormatException($"'{text}' is neither yes nor no."),
    };

    public static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : throw new FormatException($"'{text}' is no number.");

    /// <summary>One number stands for both.</summary>
    public static Vector2 Pair(string text) => text.Contains(',') ? Parts(text, 2) is var p ? new(p[0], p[1]) : default : new(Number(text));

    /// <summary>Two numbers leave the third as given; one alone stands for the first two.</summary>
    public static Vector3 Triple(string text, float third) =>
        text.Count(',') == 2 ? Parts(text, 3) is var p ? new(p[0], p[1], p[2]) : default : new(Pair(text), third);

    private static float[] Parts(string text, int count)
    {
        var parts = text.Split(',');
        return parts.Length == count ? Array.ConvertAll(parts, Number) : throw new FormatException($"'{text}' should be {count} numbers with commas between them.");
    }

    private static object Name(Type type, string text) =>
        !char.IsDigit(text.FirstOrDefault()) && Enum.TryParse(type, text, out var value) ? value! : throw new FormatException($"There is no {type.Name} '{text}'.");

    private static object Whole(Type type, string text)
    {
        try
        {
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            throw new FormatException($"'{text}' is no whole number that fits.");
        }
    }

    /// <summary>"time:value" for each key; four parts also give the slopes before and after it. A line of straight pieces begins with "straight".</summary>
    private static Curve ReadCurve(string text)
    {
        var words = Words(text);
        bool straight = words is ["straight", ..];
        var keys = words.Skip(straight ? 1 : 0).Select(word => Array.ConvertAll(word.Split(':'), Number)).ToArray();
        if (keys is [[var constant]]) return Curve.Constant(constant);
        if (keys.Length == 0 || keys.Any(key => key.Length != keys[0].Length || key.Length is not (2 or 4)))
            throw new FormatException($"'{text}' is no curve; write time:value for each key.");
        if (keys[0].Length == 4) return new Curve([.. keys.Select(key => new CurveKey(key[0], key[1], key[2], key[3]))]);
        if (!straight) return Curve.Smooth([.. keys.Select(key => (key[0], key[1]))]);
        float Slope(int from) => from < 0 || from + 1 >= keys.Length ? 0 : (keys[from + 1][1] - keys[from][1]) / (keys[from + 1][0] - keys[from][0]);
        return new Curve([.. keys.Select((key, i) => new CurveKey(key[0], key[1], Slope(i - 1), Slope(i)))]);
    }

    private static Gradient ReadGradient(string text)
    {
        var keys = Words(text).Select(word => word.Split(':')).Select(parts => parts.Length == 2
            ? (Time: Number(parts[0]), Color: Color.Parse(parts[1])) : throw new FormatException($"'{text}' is no gradient; write time:colour for each key.")).ToList();
        return new Gradient([.. keys], [.. keys.Select(key => (key.Time, key.Color.A))]);
    }
}
