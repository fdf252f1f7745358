/*
 * Draws SVG pictures onto a contact sheet, each at the wanted size and at twice that size, over a
 * board cell, a piece of lawn or plain cream. Run turns the files below the asset folder into
 * keys, keeps those that match a pattern and adds one box for each. The boxes only hold drawing
 * callbacks, which go through Draw and Centred when the sheet is saved.
 */
using System.IO.Enumeration;
using Engine;
using SkiaSharp;
using Svg.Skia;

// The pictures whose keys match a pattern (art/ may be left out), on what they will lie on in the game.
static class ArtSheet
{
    const float Cell = 128, Largest = 168;   // units: one board cell, and the largest picture that belongs to one

    public static void Run(Arguments arguments)
    {
        int size = arguments.Option("--size", 72);
        bool grey = arguments.Flag("--grey");
        string back = arguments.Option("--back", "ink");
        var names = arguments.Names(2);
        // Each pattern is tried as given and with art/ before it, so board/cell finds
        // art/board/cell.
        var patterns = names.SkipLast(1).SelectMany(p => new[] { p, "art/" + p }).ToArray();
        string root = AssetFolder.Standard.Path!;
        var files = Directory.EnumerateFiles(root, "*.svg", SearchOption.AllDirectories)
            .Select(f => Path.GetRelativePath(root, f).Replace('\\', '/')[..^4])
            .Where(n => patterns.Any(p => FileSystemName.MatchesSimpleExpression(p, n)))
            .Order(StringComparer.Ordinal).ToList();
        if (files.Count == 0) throw new UsageException("no picture has such a name");

        var (ground, clear, ink) = back switch
        {
            "ink" => (Load(root, "art/board/cell"), new SKColor(0xff1e2a50), new SKColor(0xffdfe6ff)),
            "lawn" => (Lawn(root), new SKColor(0xff1e2a50), new SKColor(0xffdfe6ff)),
            "cream" => (null, new SKColor(0xfffff3d8), new SKColor(0xff6b3a16)),
            _ => throw new UsageException($"--back takes ink, cream or lawn, not '{back}'"),
        };
        // A slot has room for the largest picture at single size: 72 * 168 / 128 = 94.5 pixels.
        // The box is three slots wide, one for the single size and two for the double, and two
        // high, so both centres lie at the height of one slot.
        float slot = size * Largest / Cell;
        var sheet = new ContactSheet(slot * 3, slot * 2, clear, ink);
        foreach (string name in files)
        {
            var picture = Load(root, name);
            sheet.Add(name, canvas =>
            {
                Draw(canvas, ground, picture, slot / 2, slot, size);
                Draw(canvas, ground, picture, slot * 2, slot, size * 2);
            });
        }
        sheet.Save(names[^1], grey);
    }

    static void Draw(SKCanvas canvas, SKPicture? ground, SKPicture picture, float x, float y, float size)
    {
        if (ground != null) Centred(canvas, ground, x, y, size / Cell);
        float longest = Math.Max(picture.CullRect.Width, picture.CullRect.Height);
        // Up to 168 units a picture keeps the scale of the cell and may reach beyond it. A longer
        // one is shrunk until its longest side equals size: 256 units at size 72 are scaled by 72
        // / 256.
        Centred(canvas, picture, x, y, size / (longest > Largest ? longest : Cell));
    }

    static void Centred(SKCanvas canvas, SKPicture picture, float x, float y, float scale)
    {
        var r = picture.CullRect;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        // Moves the picture's own middle to the origin. It has to come after the scale, as the
        // offset is in the picture's units.
        canvas.Translate(-r.MidX, -r.MidY);
        canvas.ClipRect(r);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    // One cell amid a lawn: the lawn's pictures lie on the cells' corners.
    static SKPicture Lawn(string root)
    {
        var grass = Load(root, "art/covers/grass_15");
        using var recorder = new SKPictureRecorder();
        // These bounds become the CullRect of the recorded picture, by which Centred places and
        // clips it; what the four pictures draw beyond the cell is cut off there.
        var canvas = recorder.BeginRecording(new SKRect(0, 0, Cell, Cell));
        foreach (var (x, y) in new[] { (0, 0), (Cell, 0), (0, Cell), (Cell, Cell) }) Centred(canvas, grass, x, y, 1);
        return recorder.EndRecording();
    }

    static SKPicture Load(string root, string name) => new SKSvg().Load(Path.Combine(root, name + ".svg")) ?? throw new InvalidDataException($"{name}.svg can't be drawn");
}
