using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A line through points, with a colour and an alpha that change along it.</summary>
public sealed class LineRenderer : Renderer
{
    private static readonly Gradient white = new([(0, Color.White)], [(0, 1)]);
    private readonly List<float> stops = [];
    private readonly List<Ribbon.Point> band = [];

    /// <summary>In the object's coordinates. Set the list anew to change it.</summary>
    public List<Vector3> Points { get; set => Set(ref field, value); } = [];

    /// <summary>In world units.</summary>
    public float Width { get; set => Set(ref field, value); } = 0.1f;

    /// <summary>From the first point to the last.</summary>
    public Gradient Gradient { get; set => Set(ref field, value); } = white;

    public float Opacity { get; set => Set(ref field, value); } = 1;

    /// <summary>Changes where the line shows, and leaves its colours as they are.</summary>
    public void SetAlphas(IReadOnlyList<(float Time, float Alpha)> alphas) => Gradient = new Gradient(Gradient.Colors, alphas);

    private Color Lit(Color color) => Opacity == 1 ? color : color.WithAlpha(color.A * Opacity);

    protected internal override void Draw(QuadBatch batch)
    {
        float length = 0;
        for (int i = 1; i < Points.Count; i++) length += Vector3.Distance(Points[i - 1], Points[i]);
        if (length <= 0) return;

        // The colour is blended between neighbouring corners, so there must be one at each key.
        stops.Clear();
        foreach (var (time, _) in Gradient.Colors) stops.Add(time);
        foreach (var (time, _) in Gradient.Alphas) stops.Add(time);
        stops.Sort();

        band.Clear();
        var world = Object.WorldMatrix;
        int stop = 0;
        float way = 0;
        Add(0, Points[0]);
        for (int i = 1; i < Points.Count; i++)
        {
            float part = Vector3.Distance(Points[i - 1], Points[i]) / length;
            if (part <= 0) continue;
            for (; stop < stops.Count && stops[stop] < way + part; stop++)
                if (stops[stop] > band[^1].Along + 1e-4f) Add(stops[stop], Vector3.Lerp(Points[i - 1], Points[i], (stops[stop] - way) / part));
            way += part;
            Add(way, Points[i]);
        }
        Ribbon.Write(batch, Material, CollectionsMarshal.AsSpan(band));

        void Add(float along, Vector3 point) =>
            band.Add(new Ribbon.Point(Vector2.Transform(new Vector2(point.X, point.Y), world), along, Width, Lit(Gradient.Evaluate(along))));
    }
}
