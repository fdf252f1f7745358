using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A picture as its file has it: an SVG file, or one movable part of it.</summary>
internal sealed class PictureSource
{
    private readonly string place;
    private readonly DrawnPart part;
    private readonly Func<SKPicture>? read;

    /// <param name="read">Null for a broken file, which shows as a placeholder.</param>
    private PictureSource(string key, string place, DrawnPart part, Func<SKPicture>? read) => (Key, this.place, this.part, this.read) = (key, place, part, read);

    public string Key { get; }

    /// <summary>In units of the drawing.</summary>
    public Vector2 Size => new(part.Box.Width, part.Box.Height);

    /// <summary>From the lower left corner, as parts of the size; a part may turn about a point outside itself.</summary>
    public Vector2 Pivot => new((part.Pivot.X - part.Box.Left) / part.Box.Width, (part.Box.Bottom - part.Pivot.Y) / part.Box.Height);

    /// <summary>The picture of a file, followed by its movable parts.</summary>
    public static IEnumerable<PictureSource> Open(string key, string path, string place)
    {
        try
        {
            byte[] content = File.ReadAllBytes(path);
            ulong hash = Hash.Of(content);
            return BakedDrawings.Standard.Find(hash) is { } baked ? baked.Select(part => Baked(hash, part)) : SvgFile.Parts(content).Select(part => Unbaked(content, part));
        }
        catch (Exception fault) // whatever a damaged drawing makes the reader throw
        {
            Log.Error($"{place}: {fault.Message}");
            return [new PictureSource(key, place, DrawnPart.Whole(new Vector2(128)), null)];
        }

        // One method each, so that no baked picture holds on to the content of its file.
        PictureSource Baked(ulong hash, DrawnPart part) => new(Name(part), place, part, () => BakedDrawings.Standard.Read(hash, part.Id));

        PictureSource Unbaked(byte[] content, DrawnPart part) => new(Name(part), place, part, () => SvgFile.Read(content, part.Id));

        string Name(DrawnPart part) => part.Id.Length == 0 ? key : $"{key}#{part.Id}";
    }

    /// <summary>Draws the picture onto a rectangle; in place of a broken one something that can't be overlooked.</summary>
    public void Draw(SKCanvas canvas, SKRect target)
    {
        canvas.Save();
        canvas.Translate(target.Left, target.Top);
        canvas.Scale(target.Width / part.Box.Width, target.Height / part.Box.Height);
        canvas.Translate(-part.Box.Left, -part.Box.Top);
        try
        {
            if (read is null) DrawPlaceholder(canvas, part.Size);
            else
            {
                using var picture = read();
                canvas.Scale(part.Size.X / picture.CullRect.Width, part.Size.Y / picture.CullRect.Height);
                canvas.Translate(-picture.CullRect.Left, -picture.CullRect.Top);
                canvas.DrawPicture(picture);
            }
        }
        catch (Exception fault)
        {
            Log.Error($"{place}: {fault.Message}");
            DrawPlaceholder(canvas, part.Size);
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
}
