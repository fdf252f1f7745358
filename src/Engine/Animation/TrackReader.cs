/*
 * Turns one XML element of a clip into an AnimationTrack. The element's name picks the property
 * and the function that makes a Vector4 of a key's text, and KeyLine.Read gets that function with
 * the keys. Children gathers one entry per path, with the properties and sprites that its tracks
 * touch. Tracks name their child by its index there, so tracks that share the list must come from
 * one reader.
 */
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
        int part = FindChild(element);
        var child = Children[part];
        var values = new KeyValues(keys, drawing);
        // Components that a track leaves alone stay neutral, 0 or for scales 1: "x" at 3 gives (3,
        // 0, 0, 0), "scaleX" at 0.5 gives (0.5, 1, 1, 1).
        var (property, value) = element.Name.LocalName switch
        {
            "position" => (AnimatedProperty.Position, values.Numbers(2, 3)),
            "x" => (AnimatedProperty.Position, values.Along(Vector4.UnitX)),
            "y" => (AnimatedProperty.Position, values.Along(Vector4.UnitY)),
            "z" => (AnimatedProperty.Position, values.Along(Vector4.UnitZ)),
            "angle" => (AnimatedProperty.Angles, values.Along(Vector4.UnitZ)),
            "angleX" => (AnimatedProperty.Angles, values.Along(Vector4.UnitX)),
            "angleY" => (AnimatedProperty.Angles, values.Along(Vector4.UnitY)),
            "scale" => (AnimatedProperty.Scale, values.Scale),
            "scaleX" => (AnimatedProperty.Scale, text => new Vector4(values.Number(text), 1, 1, 1)),
            "scaleY" => (AnimatedProperty.Scale, text => new Vector4(1, values.Number(text), 1, 1)),
            "color" => (AnimatedProperty.Color, values.Color),
            "alpha" => (AnimatedProperty.Alpha, values.Along(Vector4.UnitX)),
            "active" => (AnimatedProperty.Active, values.Along(Vector4.UnitX)),
            "sprite" => (AnimatedProperty.Sprite, values.Picture),
            "order" => (AnimatedProperty.Order, values.Along(Vector4.UnitX)),
            "value" => (AnimatedProperty.Value, values.Along(Vector4.UnitX)),
            _ => throw AssetXml.Wrong(element, $"<{element.Name}> is nothing that a clip can animate."),
        };
        bool steps = property is AnimatedProperty.Active or AnimatedProperty.Sprite or AnimatedProperty.Order;
        // A named ease wins even for properties that have nothing between two values; without one
        // those step.
        var ease = element.Attribute("ease") is { } named ? KeyLine.FindEase(named.Value, named) : steps ? Ease.Step : null;
        var line = KeyLine.Read(keys, value, ease);
        Vector2? pivot = element.Attribute("pivot") is null ? null : element.Pair("pivot", default);
        // A pivot counts as Position, because PartPose clears Pivot together with Shift.
        child.Touched |= pivot is null ? property : property | AnimatedProperty.Position;
        // Pictures fills while key texts are turned into values, so this must follow KeyLine.Read.
        child.Sprites.UnionWith(values.Pictures);
        int which = property == AnimatedProperty.Value ? child.IndexOf(element.Text("name")) : -1;
        return new AnimationTrack(part, property, line, pivot, which, [.. values.Pictures]);
    }

    private int FindChild(XElement element)
    {
        string path = element.TextOrNone("of") ?? "";
        int known = Children.FindIndex(child => child.Path == path);
        if (known >= 0) return known;
        if (closed) throw AssetXml.Wrong(element, $"There is no part '{path}'.");
        // Only ever appended, so indexes already given to tracks stay right.
        Children.Add(new AnimatedChild(path, AssetXml.PlaceOf(element)));
        return Children.Count - 1;
    }
}
