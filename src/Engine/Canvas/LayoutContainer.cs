using System.Numerics;

namespace Engine;

/// <summary>
/// Places the active children of its object inside its rectangle, in their order. A child may grow, shrink and pulse by its scale: its
/// neighbours stay where they are.
/// </summary>
public abstract class LayoutContainer : LayoutComponent, ILayoutSize
{
    private readonly List<RectArea> children = [];

    /// <summary>Free room at the left, bottom, right and top.</summary>
    public Vector4 Padding;

    /// <summary>Where the children stand together when there is room left.</summary>
    public TextAlignment Alignment = TextAlignment.UpperLeft;

    public abstract float PreferredWidth { get; }

    public abstract float HeightAt(float width);

    public sealed override void Apply()
    {
        if (Object.Area is not { } area) return;
        // The fitter on the same object may stand behind this component.
        if (Get<SizeFitter>() is { Running: true } fitter) fitter.Apply();
        Place(area);
    }

    protected abstract void Place(RectArea area);

    protected float PaddingWidth => Padding.X + Padding.Z;

    protected float PaddingHeight => Padding.Y + Padding.W;

    /// <summary>0 at the left, 1 at the right.</summary>
    protected float AlignX => (int)Alignment % 3 / 2f;

    /// <summary>0 at the top, 1 at the bottom.</summary>
    protected float AlignDown => (int)Alignment / 3 / 2f;

    /// <summary>Those that get a place. It is the same list each time, since it is wanted in nearly every step.</summary>
    protected List<RectArea> Children
    {
        get
        {
            children.Clear();
            var all = Object.Children;
            for (int i = 0; i < all.Count; i++)
                if (all[i] is { ActiveSelf: true, Destroyed: false, Area: { } area } child && child.Get<LayoutItem>() is not { Ignored: true }) children.Add(area);
            return children;
        }
    }

    /// <summary>Puts the upper left corner of a child there, counted from the container's upper left corner, y down.</summary>
    protected void Put(RectArea child, float x, float y, Vector2 size)
    {
        if (Vector2.DistanceSquared(child.Rect.Size, size) > 1e-6f) child.SetSize(size);
        var rect = Object.Area!.Rect;
        var place = new Vector3(rect.X + x + child.Pivot.X * size.X, rect.Top - y - (1 - child.Pivot.Y) * size.Y, child.Object.LocalPosition.Z);
        child.LayAt(place);
    }
}
