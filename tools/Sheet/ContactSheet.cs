/*
 * Collects named drawing callbacks and lays them out as a grid in one PNG. Add only stores a
 * callback; Save works out the grid, runs the callbacks in the order they were added and writes
 * the file, so whatever a callback draws has to live until then.
 */
using SkiaSharp;

// Equal boxes in rows, each with a name below it.
sealed class ContactSheet(float boxWidth, float boxHeight, SKColor back, SKColor ink)
{
    const float Gap = 10, Label = 20, WidthWanted = 1600;

    readonly List<(string Name, Action<SKCanvas> Draw)> _boxes = [];

    // draw paints into (0, 0, boxWidth, boxHeight).
    public void Add(string name, Action<SKCanvas> draw) => _boxes.Add((name, draw));

    public void Save(string file, bool grey = false)
    {
        // Boxes 360 wide give 1590 / 370, so 4 columns, and five of them need (5 + 3) / 4 = 2
        // rows. A box wider than the sheet still gets a column, and the inner Max keeps the upper
        // bound from falling below 1 when there are no boxes.
        int columns = Math.Clamp((int)((WidthWanted - Gap) / (boxWidth + Gap)), 1, Math.Max(1, _boxes.Count)), rows = (_boxes.Count + columns - 1) / columns;
        var size = new SKImageInfo((int)(columns * (boxWidth + Gap) + Gap), (int)(rows * (boxHeight + Label + Gap) + Gap));
        using var surface = SKSurface.Create(size);
        var canvas = surface.Canvas;
        canvas.Clear(back);
        using var typeface = SKTypeface.FromStream(typeof(Engine.Font).Assembly.GetManifestResourceStream("Fonts/Roboto-Medium")!);
        using var font = new SKFont(typeface, 13);
        using var text = new SKPaint { Color = ink, IsAntialias = true };
        using var tint = new SKPaint { ColorFilter = grey ? Grey() : null };
        // The filter works on the whole layer when it is restored, so names turn grey as well,
        // while the background was cleared before and keeps its colour.
        canvas.SaveLayer(tint);
        for (int i = 0; i < _boxes.Count; i++)
        {
            canvas.Save();
            canvas.Translate(Gap + i % columns * (boxWidth + Gap), Gap + i / columns * (boxHeight + Label + Gap));
            canvas.DrawText(_boxes[i].Name, boxWidth / 2, boxHeight + 14, SKTextAlign.Center, font, text);
            // Clips only after the name is drawn, because the name lies below the box.
            canvas.ClipRect(new SKRect(0, 0, boxWidth, boxHeight));
            _boxes[i].Draw(canvas);
            canvas.Restore();
        }
        canvas.Restore();
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        png.SaveTo(stream);
        Console.WriteLine($"{file}: {_boxes.Count} boxes, {size.Width} x {size.Height}");
    }

    static SKColorFilter Grey()
    {
        const float r = .2126f, g = .7152f, b = .0722f;
        // Red, green and blue all get the same weighted sum; the weights add up to 1, so white
        // stays white. The last row keeps alpha.
        return SKColorFilter.CreateColorMatrix([r, g, b, 0, 0, r, g, b, 0, 0, r, g, b, 0, 0, 0, 0, 0, 1, 0]);
    }
}
