using SkiaSharp;

namespace Engine;

/// <summary>One shape of a typeface, measured at size 1 from the pen's place on the base line, y up.</summary>
/// <param name="Ink">The box about what is seen; empty for a space.</param>
internal sealed record FontGlyph(SKTypeface Face, ushort Id, float Advance, Rect Ink)
{
    /// <summary>Measured large, since the library rounds small sizes.</summary>
    private const float Size = 512;

    public static FontGlyph Measure(SKTypeface face, ushort id)
    {
        using var font = new SKFont(face, Size);
        ushort[] one = [id];
        float advance = font.GetGlyphWidths(one, out var bounds)[0];
        var box = bounds[0];
        return new FontGlyph(face, id, advance / Size, new Rect(box.Left / Size, -box.Bottom / Size, box.Width / Size, box.Height / Size));
    }
}
