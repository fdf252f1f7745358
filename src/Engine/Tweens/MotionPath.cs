using System.Numerics;

namespace Engine;

/// <summary>A way through points, measured so that equal parts of the time are equal parts of the way.</summary>
internal sealed class MotionPath
{
    private const int Pieces = 10; // straight pieces between two points of a smooth way

    private readonly Vector3[] places;
    private readonly float[] lengths;

    public MotionPath(Vector3[] points, bool smooth)
    {
        places = smooth && points.Length > 2 ? Smooth(points) : points;
        lengths = new float[places.Length];
        for (int i = 1; i < places.Length; i++) lengths[i] = lengths[i - 1] + Vector3.Distance(places[i - 1], places[i]);
    }

    public Vector3 At(float rate)
    {
        float way = rate * lengths[^1];
        if (way <= 0 || places.Length == 1) return places[0];
        if (way >= lengths[^1]) return places[^1];
        int next = Array.BinarySearch(lengths, way);
        if (next >= 0) return places[next];
        next = ~next;
        return Vector3.Lerp(places[next - 1], places[next], (way - lengths[next - 1]) / (lengths[next] - lengths[next - 1]));
    }

    private static Vector3[] Smooth(Vector3[] points)
    {
        var result = new Vector3[(points.Length - 1) * Pieces + 1];
        for (int i = 0; i < points.Length - 1; i++)
        {
            var (before, a, b, after) = (points[Math.Max(i - 1, 0)], points[i], points[i + 1], points[Math.Min(i + 2, points.Length - 1)]);
            for (int piece = 0; piece < Pieces; piece++) result[i * Pieces + piece] = Between(before, a, b, after, piece / (float)Pieces);
        }
        result[^1] = points[^1];
        return result;
    }

    /// <summary>Catmull-Rom: passes through a and b, heading as their neighbours lie.</summary>
    private static Vector3 Between(Vector3 before, Vector3 a, Vector3 b, Vector3 after, float t) =>
        0.5f * (2 * a + (b - before) * t + (2 * before - 5 * a + 4 * b - after) * (t * t) + (3 * a - before - 3 * b + after) * (t * t * t));
}
