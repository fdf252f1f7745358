using System.Numerics;
using System.Xml.Linq;

namespace Engine;

/// <summary>Reads the values of keys, as texts such as "0.5", "1,2" or "#ff8080".</summary>
/// <param name="keys">Where they stand, for complaints.</param>
/// <param name="drawing">The picture whose parts "#name" means.</param>
internal sealed class KeyValues(XAttribute keys, string? drawing)
{
    /// <summary>All that were read; their keys' values count through them.</summary>
    public List<string> Pictures { get; } = [];

    public float Number(string text) => text switch { "on" => 1, "off" => 0, _ => AssetXml.Number(text, keys) };

    public Func<string, Vector4> Along(Vector4 axis) => text => axis * Number(text);

    public Func<string, Vector4> Numbers(int least, int most) => text =>
    {
        var parts = text.Split(',');
        if (parts.Length < least || parts.Length > most) throw AssetXml.Wrong(keys, $"'{text}' has not {least} to {most} numbers.");
        var result = Vector4.Zero;
        for (int i = 0; i < parts.Length; i++) result[i] = Number(parts[i]);
        return result;
    };

    /// <summary>One number stands for both directions.</summary>
    public Vector4 Scale(string text)
    {
        var parts = Numbers(1, 2)(text);
        return new Vector4(parts.X, text.Contains(',') ? parts.Y : parts.X, 1, 1);
    }

    public Vector4 Color(string text)
    {
        try
        {
            var color = Engine.Color.Parse(text);
            return new Vector4(color.R, color.G, color.B, color.A);
        }
        catch (FormatException error)
        {
            throw AssetXml.Wrong(keys, error.Message);
        }
    }

    public Vector4 Picture(string text)
    {
        Pictures.Add(text[0] == '#' ? drawing + text : text);
        return new Vector4(Pictures.Count - 1, 0, 0, 0);
    }
}
