/*
 * Turns the XML of a skeleton into SkeletonData and throws through AssetXml.Wrong where it finds a
 * mistake. A part's index is its place among the part elements, and parents, skins and the drawing
 * hierarchy all refer to parts by it. Read checks the root, makes the parts known to the track
 * reader, then reads parts, clips and skins in turn and gathers the results.
 */
using System.Numerics;
using System.Xml.Linq;

namespace Engine;

internal sealed class SkeletonReader(XElement root)
{
    private readonly List<XElement> parts = [.. root.Elements("part")];
    private readonly TrackReader tracks = new(closed: true, root.TextOrNone("drawing"));
    private readonly string? drawing = root.TextOrNone("drawing");

    public SkeletonData Read(string name)
    {
        if (root.Name != "skeleton") throw AssetXml.Wrong(root, $"The root is <{root.Name}>, not <skeleton>.");
        root.AllowOnly("drawing", "width", "origin", "mix");
        foreach (var element in root.Elements())
            if (element.Name.LocalName is not ("part" or "skin" or "clip")) throw AssetXml.Wrong(element, $"<{element.Name}> does not belong into a skeleton.");
        // Has to come before the clips are read, since ReadClip hands their elements to this same
        // track reader.
        foreach (var part in parts) tracks.Children.Add(new AnimatedChild(part.Text("name"), AssetXml.PlaceOf(part)));

        // ToArray makes the readers run here, once and in this order, so their errors come up
        // before the result is put together.
        var read = parts.Select(ReadPart).ToArray();
        var clips = root.Elements("clip").Select(ReadClip).ToArray();
        var skins = root.Elements("skin").Select(ReadSkin).ToArray();
        return new SkeletonData
        {
            Name = name,
            Parts = read,
            Hierarchy = Sort(read),
            Clips = [.. clips.Select(clip => (clip.Name, clip.Length))],
            Motions = clips.ToDictionary(clip => clip.Name),
            Skins = [.. skins.Select(skin => skin.Name)],
            Looks = skins,
            Pictures = [.. read.Select(part => part.Sprite).OfType<string>().Concat(skins.SelectMany(skin => skin.Sprites.Values)).Concat(tracks.Children.SelectMany(child => child.Sprites)).Distinct()],
            Drawing = drawing,
            DrawingWidth = root.Number("width", 128),
            Mix = root.Number("mix", 0),
        };
    }

    private SkeletonPart ReadPart(XElement element)
    {
        element.AllowOnly("name", "parent", "at", "angle", "scale", "sprite", "visible");
        int parent = element.Attribute("parent") is { } named ? Find(named) : -1;
        // The file gives all places in the drawing, y down; a part is kept relative to its parent,
        // or to the origin without one, y up. A part at (50, 10) whose parent is at (40, 30) has
        // the offset (10, -20) and ends up at (10, 20).
        var offset = element.Pair("at", default) - (parent < 0 ? root.Pair("origin", default) : parts[parent].Pair("at", default));
        // With a drawing, a part that names no sprite takes the piece of the drawing that bears
        // its own name.
        string? sprite = element.TextOrNone("sprite") ?? (drawing is null ? null : "#" + element.Text("name"));
        return new SkeletonPart(element.Text("name"), parent, new Vector2(offset.X, -offset.Y), element.Number("angle", 0), element.Pair("scale", Vector2.One),
            Picture(sprite), element.Flag("visible", true));
    }

    /// <summary>
    /// Only what the skin changes is stored, by part index: a part without an entry keeps its own
    /// sprite and tint. If a part is listed twice, the later values win.
    /// </summary>
    private SkeletonSkin ReadSkin(XElement element)
    {
        element.AllowOnly("name");
        var skin = new SkeletonSkin(element.Text("name"));
        foreach (var change in element.Elements("part"))
        {
            change.AllowOnly("name", "sprite", "tint");
            int part = Find(change.Attribute("name") ?? throw AssetXml.Wrong(change, "Which part?"));
            if (Picture(change.TextOrNone("sprite")) is { } sprite) skin.Sprites[part] = sprite;
            if (change.Attribute("tint") is { } tint) skin.Tints[part] = Color.Parse(tint.Value);
        }
        return skin;
    }

    private AnimationClip ReadClip(XElement element)
    {
        element.AllowOnly("name", "length");
        foreach (var inner in element.Elements())
            if (inner.Name.LocalName is "value" or "order" || inner.Attribute("pivot") is not null) throw AssetXml.Wrong(inner, "Parts have neither orders nor values, and their own pivots.");
        var keys = element.Elements().Select(tracks.Read).ToArray();
        // Without a length the clip ends at its last key, and a clip without tracks gets 0. A
        // longer length is allowed: with the last key at 1.5 s, 2 passes and 1 is refused.
        float last = keys.Select(track => track.Keys.Length).DefaultIfEmpty().Max(), length = element.Number("length", last);
        if (length < last) throw AssetXml.Wrong(element, $"The clip ends at {length} s, but has a key at {last} s.");
        return new AnimationClip { Name = element.Text("name"), Length = length, Tracks = keys };
    }

    /// <summary>"#ear" is a part of the skeleton's drawing.</summary>
    private string? Picture(string? sprite) => sprite is ['#', ..] ? drawing + sprite : sprite is "" ? null : sprite;

    /// <summary>
    /// The index of the first part with that name; an unknown name is reported at the attribute
    /// that uses it.
    /// </summary>
    private int Find(XAttribute name)
    {
        int index = parts.FindIndex(part => part.Text("name") == name.Value);
        return index >= 0 ? index : throw AssetXml.Wrong(name, $"There is no part '{name.Value}'.");
    }

    /// <summary>
    /// Puts parents before children, because a skeleton builds a part's place from its parent's
    /// finished one. Each pass adds the parts whose parent is already in: parents 2, -1, 1 give 1
    /// and 2 in the first pass and 0 in the second, so [1, 2, 0]. A pass that adds nothing while
    /// parts remain means a ring.
    /// </summary>
    private int[] Sort(SkeletonPart[] parts)
    {
        var order = new List<int>();
        while (order.Count < parts.Length)
        {
            int before = order.Count;
            for (int i = 0; i < parts.Length; i++)
                if (!order.Contains(i) && (parts[i].Parent < 0 || order.Contains(parts[i].Parent))) order.Add(i);
            if (order.Count == before) throw AssetXml.Wrong(root, "Some parts carry each other in a ring.");
        }
        return [.. order];
    }
}
