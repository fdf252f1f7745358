using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A line through points, with a colour and an alpha that change along it.</summary>
public sealed class LineRenderer : Renderer
{
    private static readonly Gradient white = new([(0, Color.White)], [(0, 1)]);
    private readonly List<float> stops = [];
    private readonly List<Ribbon.Point> band = [];
    private List<Vector3> points = [];
    private float width = 0.1f;
    private Gradient gradient = white;

    /// <summary>In the object's coordinates. Set the list anew to change it.</summary>
    public List<Vector3> Points
    {
        get => points;
        set => Set(ref points, value);
    }

    /// <summary>In world units.</summary>
    public float Width
    {
        get => width;
        set => Set(ref width, value);
    }

    /// <summary>From the first point to the last.</summary>
    public Gradient Gradient
    {
        get => gradient;
        set => Set(ref gradient, value);
    }

    /// <summary>Changes where the line shows, and leaves its colours as they are.</summary>
    public void SetAlphas(IReadOnlyList<(float Time, float Alpha)> alphas) => Gradient = new Gradient(gradient.Colors, alphas);

    protected internal override void Draw(QuadBatch batch)
    {
        float length = 0;
        for (int i = 1; i < points.Count; i++) length += Vector3.Distance(points[i - 1], points[i]);
        if (length <= 0) return;

        // The colour is blended between neighbouring corners, so there must be one at each key.
        stops.Clear();
        foreach (var (time, _) in gradient.Colors) stops.Add(time);
        foreach (var (time, _) in gradient.Alphas) stops.Add(time);
        stops.Sort();

        band.Clear();
        var world = Object.WorldMatrix;
        int stop = 0;
        float way = 0;
        Add(0, points[0]);
        for (int i = 1; i < points.Count; i++)
        {
            float part = Vector3.Distance(points[i - 1], points[i]) / length;
            if (part <= 0) continue;
            for (; stop < stops.Count && stops[stop] < way + part; stop++)
                if (stops[stop] > band[^1].Along + 1e-4f) Add(stops[stop], Vector3.Lerp(points[i - 1], points[i], (stops[stop] - way) / part));
            way += part;
            Add(way, points[i]);
        }
        Ribbon.Write(batch, Material, CollectionsMarshal.AsSpan(band));

        void Add(float along, Vector3 point) =>
            band.Add(new Ribbon.Point(Vector2.Transform(new Vector2(point.X, point.Y), world), along, width, gradient.Evaluate(along)));
    }
}
