using System.Globalization;
using System.Numerics;
using System.Text;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Engine;

/// <summary>Reads drawings from their files. It takes longer than drawing them, so it is done when the program is built: see <see cref="BakedDrawings"/>.</summary>
internal static class SvgFile
{
    /// <summary>The whole drawing, followed by its movable parts: groups that tell the point they turn about.</summary>
    public static List<DrawnPart> Parts(byte[] content)
    {
        string text = Encoding.UTF8.GetString(content);
        string drawing = Tag(text, text.IndexOf("<svg", StringComparison.Ordinal));
        float[] box = Numbers(Attribute(drawing, "viewBox"));
        if (box.Length != 4) throw new InvalidDataException("the drawing has no viewBox of four numbers");
        var corner = new Vector2(box[0], box[1]);
        var size = new Vector2(box[2], box[3]);
        if (!(size.X > 0 && size.Y > 0)) throw new InvalidDataException("the drawing's viewBox is empty");

        var found = new List<DrawnPart> { DrawnPart.Whole(size) };
        for (int at = 0; (at = text.IndexOf(" data-pivot=", at, StringComparison.Ordinal)) >= 0; at++)
        {
            string group = Tag(text, text.LastIndexOf('<', at));
            string id = Attribute(group, "id") ?? throw new InvalidDataException("a part with data-pivot has no id");
            float[] pivot = Numbers(Attribute(group, "data-pivot"));
            if (pivot.Length != 2) throw new InvalidDataException($"data-pivot of '{id}' is no pair of numbers");
            found.Add(new DrawnPart(id, size, new Vector2(pivot[0], pivot[1]) - corner, Measure(Read(content, id), size)));
        }
        return found;
    }

    public static SKPicture Read(byte[] content, string part)
    {
        var svg = new SKSvg(); // disposing of it would take the picture along
        using var stream = new MemoryStream(content);
        if (part.Length == 0) svg.Load(stream);
        else
        {
            var root = XDocument.Load(stream).Root!;
            var group = new XElement(root.Elements(root.Name.Namespace + "g").First(item => item.Attribute("data-pivot") is not null && item.Attribute("id")!.Value == part));
            group.SetAttributeValue("display", null); // parts that show only now and then are hidden in the whole picture
            svg.FromSvg(new XElement(root.Name, root.Attributes(), root.Elements(root.Name.Namespace + "defs"), group).ToString(SaveOptions.DisableFormatting));
        }
        return svg.Picture ?? throw new InvalidDataException("the drawing can't be read");
    }

    /// <summary>Leaves out the clear space about a part, which would take most of its room on a sheet.</summary>
    private static SKRect Measure(SKPicture part, Vector2 size)
    {
        const float coarse = 4;
        using var bitmap = new SKBitmap((int)MathF.Ceiling(size.X / coarse), (int)MathF.Ceiling(size.Y / coarse));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.Scale(size.X / coarse / part.CullRect.Width, size.Y / coarse / part.CullRect.Height);
            canvas.Translate(-part.CullRect.Left, -part.CullRect.Top);
            canvas.DrawPicture(part);
        }
        var found = SKRectI.Empty;
        for (int y = 0; y < bitmap.Height; y++)
            for (int x = 0; x < bitmap.Width; x++)
                if (bitmap.GetPixel(x, y).Alpha > 0) found = found.IsEmpty ? SKRectI.Create(x, y, 1, 1) : SKRectI.Union(found, SKRectI.Create(x, y, 1, 1));
        if (found.IsEmpty) found = SKRectI.Create(1, 1);
        var box = new SKRect((found.Left - 1) * coarse, (found.Top - 1) * coarse, (found.Right + 1) * coarse, (found.Bottom + 1) * coarse);
        return SKRect.Intersect(box, SKRect.Create(size.X, size.Y));
    }

    private static string Tag(string text, int start) => start < 0 ? "" : text[start..(text.IndexOf('>', start) + 1)].Replace('\n', ' ');

    private static string? Attribute(string tag, string name)
    {
        int start = tag.IndexOf($" {name}=\"", StringComparison.Ordinal);
        if (start < 0) return null;
        start += name.Length + 3;
        return tag[start..tag.IndexOf('"', start)];
    }

    private static float[] Numbers(string? text) =>
        [.. (text ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(static word => float.Parse(word, CultureInfo.InvariantCulture))];
}
