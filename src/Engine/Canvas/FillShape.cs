using System.Numerics;

namespace Engine;

/// <summary>The part of a picture that is filled. All places count from 0 to 1 over the whole picture, y up.</summary>
internal static class FillShape
{
    /// <summary>What is filled of one piece of the picture, as quads of four corners: upper left, upper right, lower right, lower left.</summary>
    public static IEnumerable<Vector2[]> Cut(Rect piece, FillDirection direction, float amount)
    {
        if (amount >= 1) return [Corners(piece)];
        var filled = direction switch
        {
            FillDirection.Right => new Rect(0, 0, amount, 1),
            FillDirection.Left => new Rect(1 - amount, 0, amount, 1),
            FillDirection.Up => new Rect(0, 0, 1, amount),
            FillDirection.Down => new Rect(0, 1 - amount, 1, amount),
            _ => default,
        };
        if (filled == default) return Clockwise(piece, amount);
        float x = Math.Max(piece.X, filled.X), y = Math.Max(piece.Y, filled.Y);
        var both = new Rect(x, y, Math.Min(piece.Right, filled.Right) - x, Math.Min(piece.Top, filled.Top) - y);
        return both is { Width: > 0, Height: > 0 } ? [Corners(both)] : [];
    }

    private static Vector2[] Corners(Rect rect) => [new(rect.X, rect.Top), new(rect.Right, rect.Top), new(rect.Right, rect.Y), new(rect.X, rect.Y)];

    /// <summary>From the top, in eighths: within one the rim is a straight line.</summary>
    private static IEnumerable<Vector2[]> Clockwise(Rect piece, float amount)
    {
        var middle = new Vector2(0.5f);
        for (float from = 0; from < amount; from += 0.125f)
        {
            var (start, end) = (Rim(from), Rim(Math.Min(from + 0.125f, amount)));
            var shape = Right(Right(Right([.. Corners(piece)], middle, start), start, end), end, middle);
            for (int i = 1; i + 1 < shape.Count; i += 2) yield return [shape[0], shape[i], shape[i + 1], shape[Math.Min(i + 2, shape.Count - 1)]];
        }

        static Vector2 Rim(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new Vector2(0.5f) + new Vector2(sin, cos) * (0.5f / Math.Max(MathF.Abs(sin), MathF.Abs(cos)));
        }
    }

    /// <summary>What of a shape without dents lies to the right of the way from one point to another.</summary>
    private static List<Vector2> Right(List<Vector2> shape, Vector2 from, Vector2 to)
    {
        var left = new List<Vector2>();
        for (int i = 0; i < shape.Count; i++)
        {
            var (one, next) = (shape[i], shape[(i + 1) % shape.Count]);
            float here = Side(one), there = Side(next);
            if (here >= 0) left.Add(one);
            if (here * there < 0) left.Add(Vector2.Lerp(one, next, here / (here - there)));
        }
        return left;

        float Side(Vector2 point) => (to.Y - from.Y) * (point.X - from.X) - (to.X - from.X) * (point.Y - from.Y);
    }
}
