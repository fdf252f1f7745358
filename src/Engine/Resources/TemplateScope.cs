using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Engine;

/// <summary>A text of a template file and where it stands.</summary>
internal readonly record struct TemplateWords(string Text, TemplateFile File, XObject At)
{
    public void Report(string fault) => File.Report(At, fault);
}

/// <summary>
/// The parameters of a template and their values. In its texts {name} stands for a value and {name last} for the last entry of a
/// list. {name * count} is a list with exactly that many entries: cut off, or with the last one repeated; the count is a number or
/// a parameter.
/// </summary>
internal sealed partial class TemplateScope
{
    private readonly Dictionary<string, TemplateWords> values = [];
    private int depth;

    public bool Has(string name) => values.ContainsKey(name);

    public void Set(string name, TemplateWords value) => values[name] = value;

    /// <summary>
    /// The text with its placeholders filled. Its place becomes that of the first value put in, for that is where a fault is made.
    /// Null when nothing but empty values is left: then the template does not say this at all.
    /// </summary>
    public TemplateWords? Fill(TemplateWords words)
    {
        if (!words.Text.Contains('{')) return words;
        if (depth > 20)
        {
            words.Report($"'{words.Text}' refers to itself.");
            return null;
        }
        depth++;
        TemplateWords? first = null;
        string text = Placeholder().Replace(words.Text, match =>
        {
            if (Value(match.Groups["name"].Value, words) is not { } value) return "";
            first ??= value;
            string list = match.Groups["count"] is { Success: true } count ? Fit(value.Text, Count(count.Value, words)) : value.Text;
            return match.Groups["last"].Success ? TemplateText.Words(list).LastOrDefault("") : list;
        });
        depth--;
        if (first is null) return text.Length == 0 ? null : words with { Text = text };
        return text.Length == 0 ? null : first.Value with { Text = text };
    }

    private TemplateWords? Value(string name, TemplateWords asking)
    {
        if (values.TryGetValue(name, out var value)) return Fill(value);
        asking.Report($"There is no parameter '{name}'.");
        return null;
    }

    private int Count(string text, TemplateWords asking)
    {
        if (!int.TryParse(text, out int count) && Value(text, asking) is { } value && !int.TryParse(value.Text, out count)) value.Report($"'{value.Text}' is no number of entries.");
        return count;
    }

    private static string Fit(string list, int count)
    {
        var entries = TemplateText.Words(list);
        return entries.Length == 0 ? "" : string.Join(' ', entries.Concat(Enumerable.Repeat(entries[^1], Math.Max(0, count - entries.Length))).Take(count));
    }

    [GeneratedRegex(@"\{(?<name>[A-Za-z]\w*)(?:\s*\*\s*(?<count>\w+))?(?<last>\s+last)?\}")]
    private static partial Regex Placeholder();
}
