using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>Reads XML assets written by hand, so that every complaint names the file and the line.</summary>
public static class AssetXml
{
    /// <summary>The root element; <paramref name="file"/> is what complaints call the file.</summary>
    public static XElement Parse(string text, string file)
    {
        try
        {
            var root = XDocument.Parse(text, LoadOptions.SetLineInfo).Root!;
            root.AddAnnotation(new Source(file));
            return root;
        }
        catch (XmlException error)
        {
            throw new AssetException(file, error.LineNumber, error.Message);
        }
    }

    /// <summary>The exception to throw for something wrong with an element or an attribute.</summary>
    public static AssetException Wrong(XObject at, string problem) => new(FileOf(at), LineOf(at), problem);

    public static string FileOf(XObject at) => at.Document?.Root?.Annotation<Source>()?.File ?? "";

    public static int LineOf(XObject at) => ((IXmlLineInfo)at).LineNumber;

    /// <summary>"file:line", for complaints that are made later.</summary>
    public static string PlaceOf(XObject at) => $"{FileOf(at)}:{LineOf(at)}";

    /// <summary>An attribute that must be there.</summary>
    public static string Text(this XElement element, string name) =>
        element.Attribute(name)?.Value ?? throw Wrong(element, $"<{element.Name}> needs '{name}'.");

    public static string? TextOrNone(this XElement element, string name) => element.Attribute(name)?.Value;

    public static float Number(this XElement element, string name, float otherwise) =>
        element.Attribute(name) is { } found ? Number(found.Value, found) : otherwise;

    /// <summary>"yes" or "no".</summary>
    public static bool Flag(this XElement element, string name, bool otherwise = false) =>
        element.Attribute(name) is not { } found ? otherwise
        : found.Value switch { "yes" or "true" => true, "no" or "false" => false, _ => throw Wrong(found, $"'{found.Value}' is neither yes nor no.") };

    /// <summary>"x,y"; one number stands for both.</summary>
    public static Vector2 Pair(this XElement element, string name, Vector2 otherwise)
    {
        if (element.Attribute(name) is not { } found) return otherwise;
        var parts = found.Value.Split(',');
        return parts.Length switch
        {
            1 => new Vector2(Number(parts[0], found)),
            2 => new Vector2(Number(parts[0], found), Number(parts[1], found)),
            _ => throw Wrong(found, $"'{found.Value}' is not of the form x,y."),
        };
    }

    /// <summary>The words of an attribute; none when it is missing.</summary>
    public static string[] Words(this XElement element, string name) => TemplateText.Words(element.TextOrNone(name) ?? "");

    public static float Number(string text, XObject at) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) && float.IsFinite(value) ? value
        : throw Wrong(at, $"'{text}' is no number.");

    /// <summary>Complains about attributes that nobody reads: mostly misspelt ones.</summary>
    public static void AllowOnly(this XElement element, params ReadOnlySpan<string> names)
    {
        foreach (var attribute in element.Attributes())
            if (!names.Contains(attribute.Name.LocalName))
                throw Wrong(attribute, $"<{element.Name}> has no '{attribute.Name}'; it knows {string.Join(", ", names!)}.");
    }

    private sealed record Source(string File);
}
