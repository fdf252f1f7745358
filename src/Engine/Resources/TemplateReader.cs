using System.Xml.Linq;

namespace Engine;

/// <summary>Reads what an attribute or element of a template says as a value of a component.</summary>
internal sealed class TemplateReader(Assets assets, TemplateLibrary library)
{
    /// <summary>Where paths to children begin: at the component's own object, or with a slash at the template's root.</summary>
    public readonly record struct Place(SceneObject Own, SceneObject Root);

    public bool TryRead(Type type, XObject at, TemplateFile file, TemplateScope scope, Place place, out object? value)
    {
        value = null;
        if (at is XElement { HasElements: true } or XElement { HasAttributes: true }) return TryReadElement(type, (XElement)at, file, scope, place, out value);
        string text = at is XAttribute attribute ? attribute.Value : ((XElement)at).Value;
        return scope.Fill(new(text, file, at)) is { } words && TryReadText(type, words, place, out value);
    }

    private bool TryReadElement(Type type, XElement element, TemplateFile file, TemplateScope scope, Place place, out object? value)
    {
        value = null;
        if (TemplateText.EntryOf(type) is { } entry)
        {
            var entries = new List<object?>();
            foreach (var item in element.Elements())
                if (TryRead(entry, item, file, scope, place, out var one)) entries.Add(one);
            value = TemplateText.MakeList(type, entry, entries);
            return true;
        }
        if (!typeof(ITemplateData).IsAssignableFrom(type) || type.GetConstructor([]) is null)
        {
            file.Report(element, $"A {type.Name} has no parts.");
            return false;
        }
        value = Activator.CreateInstance(type)!;
        foreach (var said in element.Attributes().Concat<XObject>(element.Elements()))
        {
            string name = TemplateBuilder.NameOf(said);
            if (TemplateBuilder.Find(type, name) is not { } member) file.Report(said, $"{type.Name} has no value '{name}'.");
            else if (TryRead(member.Type, said, file, scope, place, out var part)) member.Write(value, part);
        }
        return true;
    }

    private bool TryReadText(Type type, TemplateWords words, Place place, out object? value)
    {
        value = null;
        try
        {
            if (TemplateText.EntryOf(type) is { } entry)
            {
                var entries = new List<object?>();
                foreach (string word in TemplateText.Words(words.Text))
                    if (IsReference(entry) && word.EndsWith('*')) entries.AddRange(Children(entry, word, words, place));
                    else if (TryReadText(entry, words with { Text = word }, place, out var one)) entries.Add(one);
                value = TemplateText.MakeList(type, entry, entries);
                return true;
            }
            if (TemplateText.TryRead(type, words.Text, out value)) return true;
        }
        catch (FormatException fault)
        {
            words.Report(fault.Message);
            return false;
        }
        if (words.Text == "none") return true;
        if (IsReference(type)) return TryFind(type, words, place, out value);
        if (!assets.Reads(type))
        {
            words.Report($"A {type.Name} cannot be written in a template.");
            return false;
        }
        value = assets.LoadQuietly(type, words.Text);
        if (value is null && !assets.Has(type, words.Text)) words.Report($"There is no {type.Name} '{words.Text}'.");
        if (value is null && type == typeof(Sprite)) value = Sprite.Missing; // nobody overlooks that
        return value is not null;
    }

    private static bool IsReference(Type type) => type == typeof(SceneObject) || typeof(Component).IsAssignableFrom(type);

    private bool TryFind(Type type, TemplateWords words, Place place, out object? value)
    {
        const string template = "template:";
        bool outside = words.Text.StartsWith(template, StringComparison.Ordinal);
        var found = outside ? library.Load(words.Text[template.Length..]) : Follow(words.Text, place);
        value = found is null || type == typeof(SceneObject) ? found : found.Components.FirstOrDefault(type.IsInstanceOfType);
        if (found is null) words.Report(outside ? $"There is no template '{words.Text[template.Length..]}'." : $"'{place.Own}' has no child '{words.Text}'.");
        else if (value is null) words.Report($"'{found}' has no {type.Name}.");
        return value is not null;
    }

    private static SceneObject? Follow(string path, Place place) =>
        path is "." or "" ? place.Own : path == "/" ? place.Root : path[0] == '/' ? place.Root.Find(path[1..]) : place.Own.Find(path);

    /// <summary>"lives/*" stands for all children of "lives", in their order.</summary>
    private static IEnumerable<object?> Children(Type type, string word, TemplateWords words, Place place)
    {
        if (Follow(word.Length == 1 ? "." : word == "/*" ? "/" : word[..^2], place) is not { } parent)
        {
            words.Report($"'{place.Own}' has no child '{word[..^2]}'.");
            return [];
        }
        return type == typeof(SceneObject) ? parent.Children : parent.Children.Select(child => child.Components.FirstOrDefault(type.IsInstanceOfType)).Where(item => item is not null);
    }
}
