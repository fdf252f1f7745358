/*
 * Loads the files of the asset folder by their extension, then goes through the templates and
 * gathers in one list what is wrong with them. Run drives it: CheckFile takes one file at a time,
 * the components, BindingCheck and the language test look at each template, and the table, text
 * and board checks follow if there are tables. What loading writes to the log is joined to that
 * list at the end, so a fault may arrive by either way. The result is free of repeats and sorted
 * by ordinal comparison, whatever the order of the checks.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using System.Xml;
using Engine;
using Svg.Skia;
using UIFramework;

/// <summary>Loads all that stands below assets/ and resolves every name in it.</summary>
public static class AssetCheck
{
    // What an XML file holds, by its root element. Templates are found by themselves.
    private static readonly Dictionary<string, Action<Assets, string>> kinds = new()
    {
        ["template"] = static (_, _) => { },
        ["templates"] = static (_, _) => { },
        ["controller"] = static (assets, key) => assets.Load<AnimatorController>(key),
        ["skeleton"] = static (assets, key) => assets.Load<SkeletonData>(key),
    };

    // Designs show invented names and titles, which the forms that build on them must replace.
    private const string gameName = "Kilnwood"; // the same in all languages
    /// <summary>
    /// Templates whose keys begin so are still loaded and run their own checks, but are spared the
    /// tests for bindings and language.
    /// </summary>
    private const string designs = "templates/forms_";

    // As Unit writes them in all languages: X20, 1h, 12d.
    private static readonly Regex amount = new(@"^[Xx]?[\d.,:]+[dhmsDHMS]?:?$");

    public static IReadOnlyList<string> Run(Assets assets)
    {
        // Must stand before the first load, since the lines collected here become part of the
        // result.
        using var log = Log.Collect();
        _ = new Scene { Assets = assets };
        var faults = new List<string>();
        foreach (string file in assets.Folder.Files) CheckFile(assets, file, faults);
        foreach (string key in assets.Templates())
            if (assets.Load<SceneObject>(key) is { } template)
            {
                // A component may name the file itself, with "assets/" in front; only other faults
                // get the key of the template before them.
                foreach (var component in template.GetAll<IChecked>())
                    foreach (string fault in component.Check(assets))
                        faults.Add(fault.StartsWith("assets/", StringComparison.Ordinal) ? fault : $"{key}: {fault}");
                if (key.StartsWith(designs, StringComparison.Ordinal)) continue;
                foreach (var component in template.GetAll<Component>()) faults.AddRange(BindingCheck.Unbound(component).Select(name => $"{key}: {component.GetType().Name}.{name} is bound to nothing."));
                // A word counts as language if it has a letter and isn't an amount: "X20" and
                // "12d" pass, while "Level 5" is a fault because of "Level". A Language component
                // beside the text excuses it.
                foreach (var text in template.GetAll<Text>())
                    if (text.Content.Split(' ').Any(word => word.Any(char.IsLetter) && !amount.IsMatch(word)) && text.Get<Language>() is null && text.Content != gameName && !IsForTesters(text.Object))
                        faults.Add($"{key}: '{text.Content}' speaks one language only; textId takes the number of a text from assets/Excel/Texts.md.");
            }
        // An asset folder without tables skips these three, which would otherwise report
        // everything in it as missing.
        if (assets.Folder.Keys("Excel").Any())
        {
            faults.AddRange(TableCheck.Run(ExcelMgr.GetInstance(), assets));
            faults.AddRange(TextCheck.Run(assets));
            faults.AddRange(BoardCheck.Run(assets));
        }
        // The board finds them by their names alone.
        foreach (var same in assets.Templates("templates").GroupBy(key => key[(key.LastIndexOf('/') + 1)..]).Where(group => group.Count() > 1))
            faults.Add($"There are several templates '{same.Key}': {string.Join(", ", same)}.");
        // A log line loses its first word; one without a space stays whole, because IndexOf gives
        // -1 and the cut then begins at 0.
        return [.. log.Lines.Select(line => line[(line.IndexOf(' ') + 1)..]).Concat(OncePerLine(faults)).Distinct().Order(StringComparer.Ordinal)];
    }

    /// <summary>
    /// Climbs through the parents, so one tag on an object excuses all texts below it.
    /// </summary>
    private static bool IsForTesters(SceneObject? item) => item is not null && (item.Tag == "Testers" || IsForTesters(item.Parent));

    /// <summary>A clip that fits none of the templates that share it is one fault, not a hundred.</summary>
    private static IEnumerable<string> OncePerLine(IEnumerable<string> faults)
    {
        // Quoted names with a slash are left out of the comparison, so faults that differ only in
        // such a path fall into one group. Three different ones become the first with "(And 2 more
        // like it.)"; exact repeats don't raise the count.
        foreach (var same in faults.GroupBy(fault => Regex.Replace(fault, "'[^']*/[^']*'", "")))
            yield return same.Distinct().Count() is > 1 and var count ? $"{same.First()} (And {count - 1} more like it.)" : same.First();
    }

    private static void CheckFile(Assets assets, string file, List<string> faults)
    {
        // The key is the path without its extension: "a/b.xml" is loaded as "a/b".
        string key = file[..^Path.GetExtension(file).Length], path = Path.Combine(assets.Folder.Path!, file);
        try
        {
            switch (Path.GetExtension(file))
            {
                case ".xml":
                    using (var reader = XmlReader.Create(path))
                    {
                        // Skips the declaration and comments, so that the reader stands on the
                        // root element, whose name picks the loader.
                        reader.MoveToContent();
                        if (kinds.TryGetValue(reader.Name, out var load)) load(assets, key);
                        else faults.Add($"assets/{file}:{((IXmlLineInfo)reader).LineNumber}: Nothing reads files that begin with <{reader.Name}>.");
                    }
                    break;
                case ".wav":
                    assets.Load<AudioClip>(key);
                    break;
                case ".font":
                    assets.Load<Font>(key);
                    break;
                case ".material":
                    assets.Load<Material>(key);
                    break;
                case ".json":
                    // The document is thrown away at once: parsing is wanted only for the
                    // exception that bad JSON raises.
                    using (JsonDocument.Parse(File.ReadAllBytes(path))) { }
                    break;
                case ".svg":
                    // The match ends before the bracket, as in "<text", so the message adds it.
                    if (Regex.Match(File.ReadAllText(path), "<(text|feDropShadow)\\b") is { Success: true } unfit) faults.Add($"assets/{file}: The renderer can't do {unfit.Value}>; assets/art/README.md tells what else.");
                    using (var picture = new SKSvg())
                        if (picture.Load(path) is not { CullRect.IsEmpty: false }) faults.Add($"assets/{file}: The picture is empty.");
                    break;
            }
        }
        catch (XmlException fault)
        {
            faults.Add($"assets/{file}:{fault.LineNumber}: {fault.Message}");
        }
        catch (JsonException fault)
        {
            // JsonException counts lines from 0 and XmlException from 1, hence the 1 added only
            // here.
            faults.Add($"assets/{file}:{fault.LineNumber + 1}: {fault.Message}");
        }
    }
}
