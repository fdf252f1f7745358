/*
 * Interpolates a float over time with cubic Hermite pieces between keys. The constructor copies
 * the keys in order of time, and Length and Evaluate rely on that order; Constant, Line and Smooth
 * only choose keys and slopes for it.
 */
namespace Engine;

/// <summary>A smooth line through keys, constant before the first and after the last.</summary>
public sealed class Curve : ISharedData
{
    private readonly CurveKey[] keys;

    public Curve(params CurveKey[] keys) => this.keys = [.. keys.OrderBy(key => key.Time)];

    public IReadOnlyList<CurveKey> Keys => keys;

    public float Length => keys.Length == 0 ? 0 : keys[^1].Time;

    public static Curve Constant(float value) => new(new CurveKey(0, value));

    public static Curve Line(float from, float to) => new(new CurveKey(0, from, 0, to - from), new CurveKey(1, to, to - from, 0));

    /// <summary>Through the points with a tangent at each that follows its neighbours, level at the ends.</summary>
    public static Curve Smooth(params (float Time, float Value)[] points)
    {
        var keys = new CurveKey[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            float slope = 0;
            // The slope of the line between both neighbours: (0, 0), (1, 3), (2, 4) give the
            // middle point (4 - 0) / (2 - 0) = 2. Points must come in order of time, since this
            // runs before the sorting.
            if (i > 0 && i < points.Length - 1)
                slope = (points[i + 1].Value - points[i - 1].Value) / (points[i + 1].Time - points[i - 1].Time);
            keys[i] = new CurveKey(points[i].Time, points[i].Value, slope, slope);
        }
        return new Curve(keys);
    }

    public float Evaluate(float time)
    {
        if (keys.Length == 0) return 0;
        if (time <= keys[0].Time) return keys[0].Value;
        if (time >= keys[^1].Time) return keys[^1].Value;
        int next = 1;
        while (keys[next].Time < time) next++;
        var (a, b) = (keys[next - 1], keys[next]);
        // Greater than 0, because a.Time < time <= b.Time here.
        float span = b.Time - a.Time;
        if (float.IsInfinity(a.Out) || float.IsInfinity(b.In)) return a.Value; // a step
        float t = (time - a.Time) / span, t2 = t * t, t3 = t2 * t;
        // Slopes are per unit of time, so span scales them to t's range of 0 to 1.
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * span * a.Out
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * span * b.In;
    }
}
