using System.Collections.Concurrent;
using System.Xml.Linq;

namespace Engine;

/// <summary>Finds templates by key: a file of that key, or a row of a table; then the row's name ends the key of the table.</summary>
internal sealed class TemplateLibrary(Assets assets)
{
    private readonly ConcurrentDictionary<string, Lazy<TemplateFile?>> files = new();

    public bool Has(string key) => Find(key) is not null;

    public SceneObject? Build(string key)
    {
        if (Find(key) is not { } found) return null;
        var root = SceneObject.Template(key[(key.LastIndexOf('/') + 1)..]);
        new TemplateBuilder(assets, this).Build(root, PartsOf(found));
        return root;
    }

    /// <summary>Frees the files, which take more memory than the templates that were built from them. They are read again when somebody needs another.</summary>
    public void ForgetFiles() => files.Clear();

    /// <summary>The keys of all templates below a folder or in a table, in the order of the files and their rows.</summary>
    public IEnumerable<string> Keys(string folder)
    {
        foreach (string key in assets.Folder.Has(folder) ? [folder, .. assets.Folder.Keys(folder)] : assets.Folder.Keys(folder))
            if (Open(key) is not { } file) continue;
            else if (!file.IsTable) yield return key;
            else foreach (string row in file.Rows.Keys) yield return $"{key}/{row}";
    }

    /// <summary>The parts of the template that goes by this name in a file.</summary>
    public List<TemplatePart>? PartsOf(string name, TemplateFile from) => Find(name, from) is { } found ? PartsOf(found) : null;

    /// <summary>The template that a value refers to, not to be changed.</summary>
    public SceneObject? Load(string name) => (SceneObject?)(assets.LoadQuietly(typeof(SceneObject), TemplateFile.Folder + name) ?? assets.LoadQuietly(typeof(SceneObject), name));

    private List<TemplatePart> PartsOf(TemplatePart template)
    {
        var parts = new List<TemplatePart>();
        var seen = new HashSet<XElement>();
        for (TemplatePart? next = template; next is { } part;)
        {
            if (!seen.Add(part.Element))
            {
                part.File.Report(part.Element, "The template builds on itself.");
                break;
            }
            XAttribute? built = null;
            foreach (var element in part.Element.AncestorsAndSelf())
            {
                parts.Add(new(part.File, element));
                built ??= element.Attribute("base");
            }
            if (built is null) break;
            next = Find(built.Value, part.File);
            if (next is null) part.File.Report(built, $"There is no template '{built.Value}'.");
        }
        parts.Reverse();
        return parts;
    }

    /// <summary>A row of the same table, a template below templates/, or any key.</summary>
    private TemplatePart? Find(string name, TemplateFile from) =>
        from.Rows.TryGetValue(name, out var row) ? new(from, row) : Find(TemplateFile.Folder + name) ?? Find(name);

    private TemplatePart? Find(string key)
    {
        if (Open(key) is { IsTable: false } file) return new(file, file.Root);
        for (int slash = key.LastIndexOf('/'); slash > 0; slash = key.LastIndexOf('/', slash - 1))
            if (Open(key[..slash]) is { IsTable: true } table)
                return table.Rows.TryGetValue(key[(slash + 1)..], out var row) ? new(table, row) : null;
        return null;
    }

    private TemplateFile? Open(string key) => !assets.Folder.Has(key) ? null
        : files.GetOrAdd(key, _ => new(() => assets.Folder.Open(assets, key, ".xml") is { } file ? TemplateFile.Read(file) : null)).Value;
}
