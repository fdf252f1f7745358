using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class QuadBatch
{
    private RectMask? mask;

    /// <summary>Pixels of the canvas in one world unit: so sharp must letters be.</summary>
    internal float Density => MathF.Sqrt(MathF.Abs(view.GetDeterminant())) * Shrunk;

    /// <summary>How much smaller the canvas is than the window whose letters it borrows.</summary>
    internal float Shrunk { get; set; } = 1;

    /// <summary>Only what lies inside it, and inside the masks around it, is seen from now on.</summary>
    internal RectMask? Mask
    {
        set
        {
            if (mask == value) return;
            Flush();
            mask = value;
            if (Recording is not null) Recording.Broken = true; // masks may move or go
            if (Gathered is not null)
            {
                Gathered.Look(view, value);
                return;
            }
            canvas.Restore();
            canvas.Save();
            Enter(view, value);
        }
    }

    /// <summary>From now on the canvas counts in world units and shows only what lies inside the masks.</summary>
    private void Enter(in Matrix3x2 view, RectMask? mask)
    {
        canvas.Concat(Matrix(view));
        for (var each = mask; each is not null; each = each.Outer) Clip(each.Area);
    }

    private void Clip(RectArea? area)
    {
        if (area is null) return;
        var corners = area.WorldCorners();
        using var builder = new SKPathBuilder();
        builder.MoveTo(corners[0].X, corners[0].Y);
        foreach (var corner in corners.AsSpan(1)) builder.LineTo(corner.X, corner.Y);
        builder.Close();
        using var path = builder.Detach();
        canvas.ClipPath(path, SKClipOperation.Intersect, antialias: true);
    }
}
