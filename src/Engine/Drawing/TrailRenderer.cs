using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A band along the way that its object has moved of late.</summary>
public sealed class TrailRenderer : Renderer, ILateUpdate
{
    private readonly List<(Vector2 Place, double Time)> way = [];
    private readonly List<Ribbon.Point> band = [];

    /// <summary>How long each piece of it stays, in seconds.</summary>
    public float Time { get; set; } = 0.5f;

    /// <summary>In world units, from the object (0) to the end (1).</summary>
    public Curve Width { get; set; } = Curve.Line(0.3f, 0);

    /// <summary>From the object (0) to the end (1).</summary>
    public Gradient Gradient { get; set; } = new([(0, Color.White)], [(0, 1), (1, 0)]);

    /// <summary>Way between two corners of the band, in world units.</summary>
    public float Step { get; set; } = 0.05f;

    /// <summary>Forgets the way so far: for objects that were put elsewhere.</summary>
    public void Clear()
    {
        way.Clear();
        Object?.Scene?.Changed();
    }

    public void LateUpdate()
    {
        var place = Here;
        double now = Scene.Clock.Elapsed;
        if (way.Count == 0 || Vector2.DistanceSquared(way[^1].Place, place) >= Step * Step) way.Add((place, now));
        int old = 0;
        while (old < way.Count && way[old].Time < now - Time) old++;
        // Of an object at rest nothing is left but the point it stands on.
        if (old == way.Count) old--;
        way.RemoveRange(0, old);
        if (old > 0 || way.Count > 1) Scene.Changed();
    }

    protected override void OnDisable() => way.Clear();

    protected internal override void Draw(QuadBatch batch)
    {
        if (way.Count == 0) return;
        double now = Scene.Clock.Elapsed;
        band.Clear();
        Add(Here, 0);
        for (int i = way.Count - 1; i >= 0; i--)
            if (way[i].Place != band[^1].Place) Add(way[i].Place, Math.Min(1, (float)(now - way[i].Time) / Time));
        Ribbon.Write(batch, Material, CollectionsMarshal.AsSpan(band));

        void Add(Vector2 place, float age) => band.Add(new Ribbon.Point(place, age, Width.Evaluate(age), Gradient.Evaluate(age)));
    }

    private Vector2 Here => Object.WorldMatrix.Translation;
}
