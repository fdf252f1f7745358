using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Reads a text with its marks: &lt;color=#rrggbb&gt; and &lt;size=30&gt;, each up to its closing mark.</summary>
internal static class TaggedText
{
    private static readonly Dictionary<string, Color> names = new()
    {
        ["white"] = Color.White, ["black"] = Color.Black, ["red"] = new(1, 0, 0), ["green"] = new(0, 0.5f, 0), ["blue"] = new(0, 0, 1),
        ["yellow"] = new(1, 0.92f, 0.016f), ["orange"] = new(1, 0.65f, 0), ["grey"] = new(0.5f, 0.5f, 0.5f), ["lime"] = new(0, 1, 0),
    };

    /// <summary>A character with what its marks say. Without a colour it takes the text's.</summary>
    public readonly record struct Character(int Code, float Size, Color? Color);

    public static List<Character> Read(string text, float size, bool tags)
    {
        var characters = new List<Character>(text.Length);
        var sizes = new Stack<float>([size]);
        var colors = new Stack<Color?>([null]);
        for (int i = 0; i < text.Length;)
        {
            if (tags && text[i] == '<' && Tag(text.AsSpan(i), sizes, colors) is var length and > 0)
            {
                i += length;
                continue;
            }
            if (Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out int used) != System.Buffers.OperationStatus.Done) rune = Rune.ReplacementChar;
            i += used;
            if (rune.Value != '\r') characters.Add(new Character(rune.Value, sizes.Peek(), colors.Peek()));
        }
        return characters;
    }

    /// <summary>Obeys the mark at the start of the text and returns its length; 0 if that is no mark but a plain bracket.</summary>
    private static int Tag(ReadOnlySpan<char> text, Stack<float> sizes, Stack<Color?> colors)
    {
        int end = text.IndexOf('>');
        if (end < 0) return 0;
        var tag = text[1..end];
        if (tag.SequenceEqual("/color") && colors.Count > 1) colors.Pop();
        else if (tag.SequenceEqual("/size") && sizes.Count > 1) sizes.Pop();
        else if (tag.StartsWith("size=") && float.TryParse(tag[5..], NumberStyles.Float, CultureInfo.InvariantCulture, out float size)) sizes.Push(size);
        else if (tag.StartsWith("color=") && Colour(tag[6..].Trim('"')) is { } color) colors.Push(color);
        else return 0;
        return end + 1;
    }

    private static Color? Colour(ReadOnlySpan<char> text)
    {
        if (names.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text, out var named)) return named;
        if (text.Length is not (7 or 9) || text[0] != '#' || !uint.TryParse(text[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out _)) return null;
        return Color.Parse(text.ToString());
    }
}
