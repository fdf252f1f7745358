using SkiaSharp;

namespace Engine;

/// <summary>
/// White shapes of letters on shared textures, made when first drawn and tinted by their quads. An outline is a shape of its own,
/// fatter than the letter, that is drawn beneath it.
/// </summary>
internal sealed class GlyphSheets
{
    private const int MostSheets = 12;
    private const float LargestPixels = 362;

    /// <summary>Radius of a rounded corner, as part of the size.</summary>
    private const float Rounding = 0.09f;
    private readonly Dictionary<(SKTypeface Face, ushort Id, int Pixels, int Growth, bool Round), SheetGlyph?> glyphs = [];
    private readonly List<GlyphSheet> sheets = [];

    /// <param name="pixels">The size on the screen of a letter of size 1.</param>
    /// <param name="growth">How much fatter than in the font, as part of the size.</param>
    /// <param name="round">Takes the edge off the corners, outlines included.</param>
    public SheetGlyph? Find(FontGlyph glyph, float pixels, float growth, bool round)
    {
        int size = PictureSize(pixels), thousandths = (int)MathF.Round(growth * 1000);
        var key = (glyph.Face, glyph.Id, size, thousandths, round);
        if (glyphs.TryGetValue(key, out var found)) return found;

        var made = Make(glyph, size, thousandths / 1000f, round);
        // Making it may have started the collection anew.
        return glyphs[key] = made;
    }

    /// <summary>
    /// Steps of the square root of two, so that a growing text needs few new pictures; small ones with room to spare, since they
    /// then stay sharp between the pixels of the screen too.
    /// </summary>
    private static int PictureSize(float pixels)
    {
        float wanted = pixels < 64 ? pixels * 1.4f : pixels;
        float step = MathF.Ceiling(MathF.Log2(Math.Clamp(wanted, 8, LargestPixels)) * 2 - 0.05f);
        return (int)MathF.Round(MathF.Pow(2, step / 2));
    }

    private SheetGlyph? Make(FontGlyph glyph, int size, float growth, bool round)
    {
        using var font = new SKFont(glyph.Face, size) { Hinting = SKFontHinting.None, Subpixel = true };
        using var path = font.GetGlyphPath(glyph.Id);
        if (path is null || path.IsEmpty) return null;

        float around = size * growth / 2 + 1;
        var box = path.TightBounds;
        var pixels = SKRectI.Create((int)MathF.Floor(box.Left - around), (int)MathF.Floor(box.Top - around), 0, 0);
        pixels.Right = (int)MathF.Ceiling(box.Right + around);
        pixels.Bottom = (int)MathF.Ceiling(box.Bottom + around);

        if (sheets.Count == 0 || sheets[^1].Place(pixels.Width, pixels.Height) is not { } corner)
        {
            if (sheets.Count > 0) sheets[^1].Close();
            if (sheets.Count == MostSheets)
            {
                // Long play through many sizes: what is in use comes back at once.
                sheets.Clear();
                glyphs.Clear();
            }
            sheets.Add(new GlyphSheet());
            if (sheets[^1].Place(pixels.Width, pixels.Height) is not { } first) return null;
            corner = first;
        }

        var sheet = sheets[^1];
        sheet.Draw(path, corner.X - pixels.Left, corner.Y - pixels.Top, size * growth, round ? size * Rounding : 0);
        return new SheetGlyph(sheet, new Rect(corner.X, corner.Y, pixels.Width, pixels.Height),
            new Rect(pixels.Left / (float)size, -pixels.Bottom / (float)size, pixels.Width / (float)size, pixels.Height / (float)size));
    }
}
