using System.Numerics;

namespace UIFramework;

/// <summary>Curves that begin at their first point, are pulled towards those between, and end at the last.</summary>
public static class CreatCurvePoints
{
    /// <param name="t">From 0 at the beginning to 1 at the end.</param>
    public static Vector3 GetPos(ReadOnlySpan<Vector3> points, float t)
    {
        Span<Vector3> between = stackalloc Vector3[points.Length];
        points.CopyTo(between);
        for (int left = points.Length - 1; left > 0; left--)
            for (int i = 0; i < left; i++)
                between[i] = Vector3.Lerp(between[i], between[i + 1], Math.Clamp(t, 0, 1));
        return between[0];
    }
}
