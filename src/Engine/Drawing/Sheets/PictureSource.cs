using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Engine;

/// <summary>A picture as its file has it: an SVG or PNG file, or one movable part of an SVG file.</summary>
internal sealed class PictureSource
{
    private readonly string place;
    private readonly byte[] content;
    private readonly string? part;
    private readonly Vector2 whole;
    private readonly Vector2 pivot;
    private SKRect box;
    private bool trimmed;

    private PictureSource(string key, string place, byte[] content, Vector2 size, string? part = null, Vector2? pivot = null)
    {
        (Key, this.place, this.content, whole, this.part, this.pivot) = (key, place, content, size, part, pivot ?? size / 2);
        box = SKRect.Create(size.X, size.Y);
        Fingerprint = Hash.Of(content);
    }

    public string Key { get; }

    /// <summary>In units of the drawing.</summary>
    public Vector2 Size => new(box.Width, box.Height);

    /// <summary>From the lower left corner, as parts of the size; a part may turn about a point outside itself.</summary>
    public Vector2 Pivot => new((pivot.X - box.Left) / box.Width, (box.Bottom - pivot.Y) / box.Height);

    public ulong Fingerprint { get; }

    public bool IsPart => part is not null;

    public PictureRule Rule { get; init; } = PictureRule.Default;

    /// <summary>The picture of a file, followed by its movable parts. A file that can't be read shows as a placeholder.</summary>
    public static List<PictureSource> Open(string key, string path, string place, PictureRule rule)
    {
        byte[] content = [];
        try
        {
            content = File.ReadAllBytes(path);
            if (path.EndsWith(".png", StringComparison.Ordinal))
            {
                using var data = SKData.CreateCopy(content);
                using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("no PNG picture");
                return [new PictureSource(key, place, content, new Vector2(codec.Info.Width, codec.Info.Height)) { Rule = rule }];
            }

            string text = System.Text.Encoding.UTF8.GetString(content);
            // No XML reader and no patterns here: loading them would delay the first picture.
            string drawing = Tag(text, text.IndexOf("<svg", StringComparison.Ordinal));
            float[] box = Numbers(Attribute(drawing, "viewBox"));
            if (box.Length != 4) throw new InvalidDataException("the drawing has no viewBox of four numbers");
            var corner = new Vector2(box[0], box[1]);
            var size = new Vector2(box[2], box[3]);
            if (!(size.X > 0 && size.Y > 0)) throw new InvalidDataException("the drawing's viewBox is empty");

            var found = new List<PictureSource> { new(key, place, content, size) { Rule = rule } };
            for (int at = 0; (at = text.IndexOf(" data-pivot=", at, StringComparison.Ordinal)) >= 0; at++)
            {
                string group = Tag(text, text.LastIndexOf('<', at));
                string id = Attribute(group, "id") ?? throw new InvalidDataException("a part with data-pivot has no id");
                float[] pivot = Numbers(Attribute(group, "data-pivot"));
                if (pivot.Length != 2) throw new InvalidDataException($"data-pivot of '{id}' is no pair of numbers");
                found.Add(new PictureSource($"{key}#{id}", place, content, size, id, new Vector2(pivot[0], pivot[1]) - corner) { Rule = rule });
            }
            return found;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or InvalidDataException or FormatException or System.Xml.XmlException)
        {
            Log.Error($"{place}: {fault.Message}");
            return [new PictureSource(key, place, [], new Vector2(128)) { Rule = rule }];
        }
    }

    /// <summary>Leaves out the clear space about a part, which fills little of the whole picture's room. False when it must first be measured.</summary>
    public bool TryTrim(SheetCache cache)
    {
        if (trimmed) return true;
        if (cache.ReadNumbers(BoxName, 4) is not { } sides) return false;
        Trim(sides);
        return true;
    }

    /// <summary>The same, measured if need be. Whole pictures keep their room.</summary>
    public void Trim(SheetCache cache)
    {
        if (!IsPart || TryTrim(cache)) return;
        const float coarse = 4;
        using var bitmap = new SKBitmap((int)MathF.Ceiling(whole.X / coarse), (int)MathF.Ceiling(whole.Y / coarse));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            Draw(canvas, SKRect.Create(whole.X / coarse, whole.Y / coarse));
        }
        var found = SKRectI.Empty;
        for (int y = 0; y < bitmap.Height; y++)
            for (int x = 0; x < bitmap.Width; x++)
                if (bitmap.GetPixel(x, y).Alpha > 0) found = found.IsEmpty ? SKRectI.Create(x, y, 1, 1) : SKRectI.Union(found, SKRectI.Create(x, y, 1, 1));
        if (found.IsEmpty) found = SKRectI.Create(1, 1);
        float[] sides = [(found.Left - 1) * coarse, (found.Top - 1) * coarse, (found.Right + 1) * coarse, (found.Bottom + 1) * coarse];
        cache.WriteNumbers(BoxName, sides);
        Trim(sides);
    }

    private string BoxName => $"{Fingerprint:x16}-{part}{SheetCache.NumbersEnding}";

    private void Trim(float[] sides)
    {
        box = SKRect.Intersect(new SKRect(sides[0], sides[1], sides[2], sides[3]), box);
        trimmed = true;
    }

    /// <summary>Draws the picture onto a rectangle; in place of a broken one something that can't be overlooked.</summary>
    public void Draw(SKCanvas canvas, SKRect target)
    {
        canvas.Save();
        canvas.Translate(target.Left, target.Top);
        canvas.Scale(target.Width / box.Width, target.Height / box.Height);
        canvas.Translate(-box.Left, -box.Top);
        try
        {
            if (content.Length == 0) DrawPlaceholder(canvas, whole);
            else if (content[0] == 0x89) DrawPixels(canvas);
            else DrawSvg(canvas);
        }
        catch (Exception fault) // whatever a damaged drawing makes the reader throw
        {
            Log.Error($"{place}: {fault.Message}");
            DrawPlaceholder(canvas, whole);
        }
        canvas.Restore();
    }

    public static void DrawPlaceholder(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint();
        for (int i = 0; i < 16; i++)
        {
            paint.Color = (i + i / 4) % 2 == 0 ? new SKColor(0xffff2bd6) : new SKColor(0xff2a0a24);
            canvas.DrawRect(i % 4 * size.X / 4, i / 4 * size.Y / 4, size.X / 4, size.Y / 4, paint);
        }
    }

    private void DrawPixels(SKCanvas canvas)
    {
        using var image = SKImage.FromEncodedData(content) ?? throw new InvalidDataException("the PNG picture is damaged");
        canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    private void DrawSvg(SKCanvas canvas)
    {
        using var svg = new SKSvg();
        if (part is null)
        {
            using var stream = new MemoryStream(content);
            svg.Load(stream);
        }
        else
        {
            using var stream = new MemoryStream(content);
            var root = XDocument.Load(stream).Root!;
            var group = new XElement(Parts(root).First(item => item.Attribute("id")!.Value == part));
            group.SetAttributeValue("display", null); // parts that show only now and then are hidden in the whole picture
            svg.FromSvg(new XElement(root.Name, root.Attributes(), root.Elements(root.Name.Namespace + "defs"), group).ToString(SaveOptions.DisableFormatting));
        }
        var picture = svg.Picture ?? throw new InvalidDataException("the drawing can't be read");
        canvas.Scale(whole.X / picture.CullRect.Width, whole.Y / picture.CullRect.Height);
        canvas.Translate(-picture.CullRect.Left, -picture.CullRect.Top);
        canvas.DrawPicture(picture);
    }

    private static IEnumerable<XElement> Parts(XElement root) =>
        root.Elements(root.Name.Namespace + "g").Where(item => item.Attribute("data-pivot") is not null);

    private static string Tag(string text, int start) => start < 0 ? "" : text[start..(text.IndexOf('>', start) + 1)].Replace('\n', ' ');

    private static string? Attribute(string tag, string name)
    {
        int start = tag.IndexOf($" {name}=\"", StringComparison.Ordinal);
        if (start < 0) return null;
        start += name.Length + 3;
        return tag[start..tag.IndexOf('"', start)];
    }

    private static float[] Numbers(string? text)
    {
        var words = (text ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        for (int i = 0; i < words.Length; i++) numbers[i] = float.Parse(words[i], CultureInfo.InvariantCulture);
        return numbers;
    }
}
