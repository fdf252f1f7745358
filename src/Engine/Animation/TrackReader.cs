using System.Numerics;
using System.Xml.Linq;

namespace Engine;

/// <summary>Reads the elements of clips that hold keys, and notes what they move.</summary>
/// <param name="closed">Only the children that are there already may be named.</param>
/// <param name="drawing">The picture whose parts "#name" means.</param>
internal sealed class TrackReader(bool closed = false, string? drawing = null)
{
    public List<AnimatedChild> Children { get; } = [];

    public AnimationTrack Read(XElement element)
    {
        element.AllowOnly("keys", "of", "ease", "pivot", "name");
        element.Text("keys");
        var keys = element.Attribute("keys")!;
        string path = element.TextOrNone("of") ?? "";
        int index = Children.FindIndex(known => known.Path == path);
        if (index < 0)
        {
            if (closed) throw AssetXml.Wrong(element, $"There is no part '{path}'.");
            index = Children.Count;
            Children.Add(new AnimatedChild(path, AssetXml.PlaceOf(element)));
        }
        var child = Children[index];
        var texts = new List<string>();
        int which = -1;

        var (property, value) = element.Name.LocalName switch
        {
            "position" => (AnimatedProperty.Position, Numbers(2, 3)),
            "x" => (AnimatedProperty.Position, Along(Vector4.UnitX)),
            "y" => (AnimatedProperty.Position, Along(Vector4.UnitY)),
            "z" => (AnimatedProperty.Position, Along(Vector4.UnitZ)),
            "angle" => (AnimatedProperty.Angles, Along(Vector4.UnitZ)),
            "angleX" => (AnimatedProperty.Angles, Along(Vector4.UnitX)),
            "angleY" => (AnimatedProperty.Angles, Along(Vector4.UnitY)),
            "scale" => (AnimatedProperty.Scale, Scales),
            "scaleX" => (AnimatedProperty.Scale, text => new Vector4(Number(text), 1, 1, 1)),
            "scaleY" => (AnimatedProperty.Scale, text => new Vector4(1, Number(text), 1, 1)),
            "color" => (AnimatedProperty.Color, Colors),
            "alpha" => (AnimatedProperty.Alpha, Along(Vector4.UnitX)),
            "active" => (AnimatedProperty.Active, Along(Vector4.UnitX)),
            "sprite" => (AnimatedProperty.Sprite, Pictures),
            "order" => (AnimatedProperty.Order, Along(Vector4.UnitX)),
            "value" => (AnimatedProperty.Value, Along(Vector4.UnitX)),
            _ => throw AssetXml.Wrong(element, $"<{element.Name}> is nothing that a clip can animate."),
        };
        if (property == AnimatedProperty.Value)
        {
            string name = element.Text("name");
            which = child.Values.IndexOf(name);
            if (which < 0)
            {
                which = child.Values.Count;
                child.Values.Add(name);
            }
        }
        bool steps = property is AnimatedProperty.Active or AnimatedProperty.Sprite or AnimatedProperty.Order;
        var ease = element.Attribute("ease") is { } named ? KeyLine.FindEase(named.Value, named) : steps ? Ease.Step : null;
        var line = KeyLine.Read(keys, value, ease);
        Vector2? pivot = element.Attribute("pivot") is null ? null : element.Pair("pivot", default);
        child.Touched |= pivot is null ? property : property | AnimatedProperty.Position;
        child.Sprites.UnionWith(texts);
        return new AnimationTrack(index, property, line, pivot, which, [.. texts]);

        float Number(string text) => text switch { "on" => 1, "off" => 0, _ => AssetXml.Number(text, keys) };

        Func<string, Vector4> Along(Vector4 axis) => text => axis * Number(text);

        Func<string, Vector4> Numbers(int least, int most) => text =>
        {
            var parts = text.Split(',');
            if (parts.Length < least || parts.Length > most) throw AssetXml.Wrong(keys, $"'{text}' has not {least} to {most} numbers.");
            var result = Vector4.Zero;
            for (int i = 0; i < parts.Length; i++) result[i] = Number(parts[i]);
            return result;
        };

        Vector4 Scales(string text)
        {
            var parts = Numbers(1, 2)(text);
            return new Vector4(parts.X, text.Contains(',') ? parts.Y : parts.X, 1, 1);
        }

        Vector4 Colors(string text)
        {
            try
            {
                var color = Color.Parse(text);
                return new Vector4(color.R, color.G, color.B, color.A);
            }
            catch (FormatException error)
            {
                throw AssetXml.Wrong(keys, error.Message);
            }
        }

        Vector4 Pictures(string text)
        {
            texts.Add(text[0] == '#' ? drawing + text : text);
            return new Vector4(texts.Count - 1, 0, 0, 0);
        }
    }
}
