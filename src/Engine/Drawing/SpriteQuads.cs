using System.Numerics;

namespace Engine;

/// <summary>Writes a sprite onto a rectangle: stretched, with borders that keep their size, or repeated.</summary>
public static class SpriteQuads
{
    private const int MostSpans = 64;

    /// <param name="place">In the object's coordinates.</param>
    /// <param name="unit">How many units of <paramref name="place"/> make one world unit of the sprite's own size: borders and tiles are measured by it.</param>
    /// <param name="center">Whether the middle of a picture with borders is filled.</param>
    public static void Write(QuadBatch batch, Sprite sprite, Material? material, in Matrix3x2 world, in Rect place, Color color,
        SpriteDrawMode mode = SpriteDrawMode.Simple, float unit = 1, bool center = true)
    {
        if (material?.MainTexture is { } other && other != sprite.Texture)
        {
            batch.Add(other, material, world, place, new Rect(0, 0, other.Width, other.Height), color);
            return;
        }
        if (mode == SpriteDrawMode.Simple)
        {
            batch.Add(sprite, material, world, place, color);
            return;
        }

        var area = sprite.Area;
        Span<Piece> across = stackalloc Piece[MostSpans], up = stackalloc Piece[MostSpans];
        Cut(ref across, ref up, sprite, place, mode, unit);
        foreach (var y in up)
            foreach (var x in across)
            {
                if (!center && x.Middle && y.Middle) continue;
                batch.Add(sprite.Texture, material, world,
                    new Rect(place.X + x.From, place.Y + y.From, x.To - x.From, y.To - y.From),
                    new Rect(area.X + x.First * area.Width, area.Y + (1 - y.Last) * area.Height, (x.Last - x.First) * area.Width, (y.Last - y.First) * area.Height),
                    color);
            }
    }

    /// <summary>The pieces of such a rectangle, with their parts of the picture: both count from 0 to 1, y up.</summary>
    internal static List<(Rect Place, Rect Part)> Split(Sprite? sprite, in Rect place, SpriteDrawMode mode, float unit)
    {
        var whole = new Rect(0, 0, 1, 1);
        if (mode == SpriteDrawMode.Simple || sprite is null) return [(whole, whole)];
        Span<Piece> across = stackalloc Piece[MostSpans], up = stackalloc Piece[MostSpans];
        Cut(ref across, ref up, sprite, place, mode, unit);
        var pieces = new List<(Rect, Rect)>();
        foreach (var y in up)
            foreach (var x in across)
                pieces.Add((new Rect(x.From / place.Width, y.From / place.Height, (x.To - x.From) / place.Width, (y.To - y.From) / place.Height),
                    new Rect(x.First, y.First, x.Last - x.First, y.Last - y.First)));
        return pieces;
    }

    private static void Cut(scoped ref Span<Piece> across, scoped ref Span<Piece> up, Sprite sprite, in Rect place, SpriteDrawMode mode, float unit)
    {
        bool tiled = mode == SpriteDrawMode.Tiled;
        across = across[..Cut(across, place.Width, sprite.Size.X * unit, sprite.Border.X, sprite.Border.Z, tiled)];
        up = up[..Cut(up, place.Height, sprite.Size.Y * unit, sprite.Border.Y, sprite.Border.W, tiled)];
    }

    /// <summary>Divides one direction into its first border, the middle (once or repeated) and its last border.</summary>
    private static int Cut(Span<Piece> pieces, float length, float natural, float first, float last, bool tiled)
    {
        int count = 0;
        float start = first * natural, end = last * natural;
        if (start + end > length) (start, end) = (length * first / (first + last), length * last / (first + last));
        if (start > 0) pieces[count++] = new Piece(0, start, 0, first, false);

        float middle = length - start - end, step = natural * (1 - first - last);
        if (middle > 1e-5f * natural)
        {
            if (!tiled || step <= 0) step = middle;
            step = Math.Max(step, middle / (MostSpans - 3));
            for (float from = 0; from < middle - 1e-3f * step; from += step)
            {
                float part = tiled ? Math.Min(1, (middle - from) / step) : 1;
                pieces[count++] = new Piece(start + from, start + from + part * step, first, first + part * (1 - first - last), true);
            }
        }

        if (end > 0) pieces[count++] = new Piece(length - end, length, 1 - last, 1, false);
        return count;
    }

    /// <summary>From and To are places on the rectangle, First and Last parts of the picture.</summary>
    private readonly record struct Piece(float From, float To, float First, float Last, bool Middle);
}
