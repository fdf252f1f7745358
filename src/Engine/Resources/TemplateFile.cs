using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>An XML file with one template, or with a table of them.</summary>
internal sealed class TemplateFile
{
    public const string Folder = "templates/";
    private readonly AssetFile file;

    private TemplateFile(AssetFile file, XElement root)
    {
        this.file = file;
        Root = root;
        if (!IsTable) return;
        foreach (var row in root.Descendants("template"))
        {
            if (row.Attribute("name") is not { Value.Length: > 0 } name) Report(row, "A template of a table needs a name.");
            else if (!Rows.TryAdd(name.Value, row)) Report(row, $"There are two templates '{name.Value}'.");
        }
    }

    public XElement Root { get; }

    public bool IsTable => Root.Name == "templates";

    /// <summary>The templates of a table, by name.</summary>
    public OrderedDictionary<string, XElement> Rows { get; } = [];

    /// <summary>Null for files that hold something else, or cannot be read.</summary>
    public static TemplateFile? Read(AssetFile file)
    {
        try
        {
            using var stream = file.Open();
            var root = XDocument.Load(stream, LoadOptions.SetLineInfo).Root!;
            return root.Name.LocalName is "template" or "templates" ? new TemplateFile(file, root) : null;
        }
        catch (XmlException fault)
        {
            file.Report(fault.LineNumber, fault.Message);
            return null;
        }
    }

    public void Report(XObject at, string fault) => file.Report(((IXmlLineInfo)at).LineNumber, fault);
}
