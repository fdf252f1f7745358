using System.Numerics;

namespace Engine;

/// <summary>
/// Makes its object a rectangle of the interface. The anchors are two points of the parent's rectangle, (0, 0) its lower left and
/// (1, 1) its upper right corner: one point for both holds the rectangle there, two stretch it with its parent. All of it is laid out
/// at once, inside the call that changes something.
/// </summary>
public sealed class RectArea : Component
{
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 sizeDelta = new(100);
    private Vector2 anchoredPosition;
    private (Vector3 Place, Vector2 Anchor)? laid;

    /// <summary>Keeps the anchored position and the size delta, so the rectangle moves.</summary>
    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Set(ref anchorMin, value);
    }

    /// <inheritdoc cref="AnchorMin"/>
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Set(ref anchorMax, value);
    }

    /// <summary>The point of the rectangle that stands on the object's position and that it turns about, as parts of its size. Changing it moves the rectangle, not the position.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>What the rectangle's size has more than the distance of its anchors; its size where both are one point.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Set(ref sizeDelta, value);
    }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set => Set(ref anchoredPosition, value);
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            sizeDelta -= change;
            anchoredPosition += change * (Vector2.One - pivot);
            Fit();
        }
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            sizeDelta += change;
            anchoredPosition += change * pivot;
            Fit();
        }
    }

    /// <summary>The laid-out rectangle in the object's own coordinates: the pivot is at 0.</summary>
    public Rect Rect { get; private set; }

    public float Width => Rect.Width;

    public float Height => Rect.Height;

    /// <summary>The rectangle in the coordinates of the parent, neither turned nor scaled.</summary>
    internal Rect Place => Rect with { X = Rect.X + Object.LocalPosition.X, Y = Rect.Y + Object.LocalPosition.Y };

    /// <summary>Gives the rectangle this width whatever its anchors are.</summary>
    public void SetWidth(float width) => SizeDelta = sizeDelta with { X = width - (anchorMax.X - anchorMin.X) * ParentRect.Width };

    public void SetHeight(float height) => SizeDelta = sizeDelta with { Y = height - (anchorMax.Y - anchorMin.Y) * ParentRect.Height };

    public void SetSize(Vector2 size) => SizeDelta = size - (anchorMax - anchorMin) * ParentRect.Size;

    /// <summary>Covers the parent from edge to edge.</summary>
    public void Fill()
    {
        (anchorMin, anchorMax, sizeDelta, anchoredPosition) = (Vector2.Zero, Vector2.One, Vector2.Zero, Vector2.Zero);
        Fit();
    }

    /// <summary>Runs the fitters and containers on this object and all active ones below it now instead of before the next picture.</summary>
    public void RebuildLayout()
    {
        foreach (var component in Object.GetAll<LayoutComponent>(includeInactive: false))
            if (component.Running) component.Apply();
    }

    /// <summary>Lower left, upper left, upper right and lower right corner in the world.</summary>
    public Vector3[] WorldCorners() =>
    [
        Object.ToWorld(new Vector3(Rect.X, Rect.Y, 0)),
        Object.ToWorld(new Vector3(Rect.X, Rect.Top, 0)),
        Object.ToWorld(new Vector3(Rect.Right, Rect.Top, 0)),
        Object.ToWorld(new Vector3(Rect.Right, Rect.Y, 0)),
    ];

    /// <summary>A point of the screen, seen by that camera, in this rectangle's coordinates.</summary>
    public Vector2 FromScreen(Vector2 point, Camera camera)
    {
        var local = Object.ToLocal(camera.ScreenToWorld(point));
        return new Vector2(local.X, local.Y);
    }

    /// <summary>Never, while it is scaled to nothing.</summary>
    public bool ContainsScreenPoint(Vector2 point, Camera camera) =>
        Object.WorldMatrix.GetDeterminant() != 0 && Rect.Contains(FromScreen(point, camera));

    internal override void OnPlaced()
    {
        Object.Area = this;
        FollowPosition();
        Fit();
    }

    protected override void OnDestroy()
    {
        if (Object.Area == this) Object.Area = null;
    }

    /// <summary>
    /// A container puts it there. As long as it would put it to the same place again, tweens and clips may move it about: it is not
    /// fetched back.
    /// </summary>
    internal void LayAt(Vector3 place)
    {
        var wanted = (place, Anchor);
        if (laid == wanted) return;
        laid = wanted;
        Object.LocalPosition = place;
    }

    internal override void ObjectSwitched(bool active) => laid = null;

    /// <summary>It hangs under another parent now.</summary>
    internal void Rehang()
    {
        laid = null;
        Fit();
    }

    /// <summary>The object was moved by its local position.</summary>
    internal void FollowPosition() => anchoredPosition = new Vector2(Object.LocalPosition.X, Object.LocalPosition.Y) - Anchor;

    /// <summary>Lays the rectangle out anew in its parent, and those below it where their ground has changed.</summary>
    internal void Fit()
    {
        var size = sizeDelta + (anchorMax - anchorMin) * ParentRect.Size;
        Object.PlaceByAnchors(Anchor + anchoredPosition);
        var fitted = new Rect(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);
        if (fitted == Rect) return;
        Rect = fitted;
        Object.Scene?.Changed();
        foreach (var child in Object.Children) child.Area?.Fit();
    }

    private Rect ParentRect => Object.Parent?.Area?.Rect ?? default;

    /// <summary>The point that the anchored position is measured from, in the parent's coordinates.</summary>
    private Vector2 Anchor
    {
        get
        {
            var ground = ParentRect;
            return new Vector2(ground.X, ground.Y) + ground.Size * (anchorMin + (anchorMax - anchorMin) * pivot);
        }
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Fit();
    }
}
