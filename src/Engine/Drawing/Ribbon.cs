using System.Numerics;

namespace Engine;

/// <summary>A band along a row of points, for lines and trails.</summary>
internal static class Ribbon
{
    /// <summary>A point of the band in the world; <paramref name="Along"/> is its part of the way, from 0 to 1.</summary>
    public readonly record struct Point(Vector2 Place, float Along, float Width, Color Color);

    /// <summary>The texture's width runs along the band once.</summary>
    public static void Write(QuadBatch batch, Material? material, ReadOnlySpan<Point> points)
    {
        if (points.Length < 2) return;
        var texture = material?.MainTexture ?? SoftEdges.Texture;
        var (left, right) = Sides(points, 0);
        for (int i = 1; i < points.Length; i++)
        {
            var (nextLeft, nextRight) = Sides(points, i);
            float from = points[i - 1].Along * texture.Width, to = points[i].Along * texture.Width;
            batch.Add(texture, material,
                new Vertex(left, new Vector2(from, 0), points[i - 1].Color), new Vertex(nextLeft, new Vector2(to, 0), points[i].Color),
                new Vertex(nextRight, new Vector2(to, texture.Height), points[i].Color), new Vertex(right, new Vector2(from, texture.Height), points[i - 1].Color));
            (left, right) = (nextLeft, nextRight);
        }
    }

    private static (Vector2 Left, Vector2 Right) Sides(ReadOnlySpan<Point> points, int at)
    {
        var point = points[at];
        var before = at > 0 ? Direction(points[at - 1].Place, point.Place) : Vector2.Zero;
        var after = at < points.Length - 1 ? Direction(point.Place, points[at + 1].Place) : before;
        if (before == Vector2.Zero) before = after;
        var across = before + after;
        across = across.LengthSquared() < 1e-6f ? before : Vector2.Normalize(across);
        // At a bend the band keeps its width, but a sharp one must not grow a thorn.
        float stretch = 1 / Math.Max(0.5f, Vector2.Dot(across, after));
        var side = new Vector2(-across.Y, across.X) * (point.Width / 2 * stretch);
        return (point.Place + side, point.Place - side);
    }

    private static Vector2 Direction(Vector2 from, Vector2 to) => from == to ? Vector2.Zero : Vector2.Normalize(to - from);
}
