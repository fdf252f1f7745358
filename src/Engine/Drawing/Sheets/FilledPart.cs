using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>All of a picture that isn't clear lies in there. The sides count from 0 to 1, from the picture's upper left corner.</summary>
internal sealed record FilledPart(float Left, float Top, float Right, float Bottom)
{
    /// <summary>Null where the picture fills its whole rectangle, or nothing.</summary>
    /// <param name="place">The picture's rectangle among the pixels.</param>
    public static FilledPart? Find(SKPixmap pixels, SKRect place)
    {
        int left = pixels.Width, top = -1, right = 0, bottom = 0;
        for (int y = 0; y < pixels.Height; y++)
        {
            var row = MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan().Slice(y * pixels.RowBytes, pixels.Width * 4));
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            if (top < 0) top = y;
            (left, right, bottom) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1), y + 1);
        }
        const float shine = 0.5f; // a pixel between two others takes from both
        var filled = SKRect.Intersect(place, new SKRect(left - shine, top - shine, right + shine, bottom + shine));
        if (top < 0 || filled == place) return null;
        return new((filled.Left - place.Left) / place.Width, (filled.Top - place.Top) / place.Height,
            (filled.Right - place.Left) / place.Width, (filled.Bottom - place.Top) / place.Height);
    }

    /// <summary>The same with more room about it, as far as the picture goes.</summary>
    public FilledPart Grown(float across, float down) =>
        new(Math.Max(0, Left - across), Math.Max(0, Top - down), Math.Min(1, Right + across), Math.Min(1, Bottom + down));
}
