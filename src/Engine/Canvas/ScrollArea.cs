using System.Numerics;

namespace Engine;

/// <summary>
/// Moves its content under a viewport. Drags are counted from where the pointer was when they began, so it does no harm to hand an
/// event on that has already arrived. Subclasses that page or pass drags on override the three drag handlers.
/// </summary>
public class ScrollArea : Control, IDragBegin, IDrag, IDragEnd, ILateUpdate
{
    /// <summary>Part of the speed that is left after a second of coasting.</summary>
    private const float Coasting = 0.135f;
    private const float SpringTime = 0.1f;
    private const float WheelStep = 90;
    private Vector2 dragStart;
    private Vector2 contentStart;
    private Vector2 lastPosition;
    private Vector2 toldPosition;
    private Vector2 velocity;

    /// <summary>Out of its bounds because the player pulled or threw it there, so it swings back; what code has put there jumps.</summary>
    private bool springing;

    public RectArea? Content;

    /// <summary>Null is the area's own rectangle.</summary>
    public RectArea? Viewport;
    public bool Horizontal;
    public bool Vertical = true;

    /// <summary>Can be pulled over its end, and swings back.</summary>
    public bool Elastic = true;

    /// <summary>Goes on when let go in motion.</summary>
    public bool Inertia = true;
    public Scrollbar? HorizontalBar;
    public Scrollbar? VerticalBar;

    /// <summary>The content lies elsewhere than in the step before, whoever has moved it.</summary>
    public event Action? Scrolled;

    public bool Dragging { get; private set; }

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity
    {
        get => velocity;
        set => velocity = value;
    }

    /// <summary>0 shows the left and lower end of the content, 1 the right and upper end.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            if (Content is null) return Vector2.Zero;
            var (view, content) = (View, Bounds);
            return new Vector2(Part(view.X, view.Width, content.X, content.Width), Part(view.Y, view.Height, content.Y, content.Height));

            static float Part(float view, float viewLength, float content, float contentLength) =>
                contentLength - viewLength > 0.01f ? (view - content) / (contentLength - viewLength) : view > content ? 1 : 0;
        }
        set
        {
            if (Content is null) return;
            var (view, content) = (View, Bounds);
            var room = content.Size - view.Size;
            var wanted = new Vector2(view.X, view.Y) - value * room;
            var shift = wanted - new Vector2(content.X, content.Y);
            Position += new Vector2(room.X > 0.01f ? shift.X : 0, room.Y > 0.01f ? shift.Y : 0);
        }
    }

    public float HorizontalPosition
    {
        get => NormalizedPosition.X;
        set => NormalizedPosition = NormalizedPosition with { X = value };
    }

    public float VerticalPosition
    {
        get => NormalizedPosition.Y;
        set => NormalizedPosition = NormalizedPosition with { Y = value };
    }

    /// <summary>Also done by every press from which a drag of this area could begin.</summary>
    public void StopMoving() => velocity = Vector2.Zero;

    public virtual void OnDragBegin(PointerEvent pointer)
    {
        if (Content is null || !Responds) return;
        dragStart = PointerPlace(pointer);
        contentStart = Position;
        velocity = Vector2.Zero;
        Dragging = true;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!Dragging || Content is null) return;
        var wanted = contentStart + PointerPlace(pointer) - dragStart;
        if (!Horizontal) wanted.X = Position.X;
        if (!Vertical) wanted.Y = Position.Y;
        var back = WayBack(wanted - Position);
        wanted += back;
        if (Elastic)
        {
            var view = View;
            wanted -= new Vector2(Stretch(back.X, view.Width), Stretch(back.Y, view.Height));
        }
        Position = wanted;

        static float Stretch(float over, float length) => (1 - 1 / (MathF.Abs(over) * 0.55f / length + 1)) * length * MathF.Sign(over);
    }

    public virtual void OnDragEnd(PointerEvent pointer)
    {
        if (Content is null || !Dragging) return;
        Dragging = false;
        springing = true;
        lastPosition = Position;
    }

    /// <param name="notches">Positive away from the player.</param>
    internal void OnWheel(float notches)
    {
        if (Content is null || !Responds) return;
        var move = new Vector2(0, -notches * WheelStep);
        StopMoving();
        Position += move + WayBack(move);
    }

    public virtual void LateUpdate()
    {
        if (Content is null) return;
        float step = Scene.Clock.StepTime;
        if (Dragging)
        {
            if (Inertia && step > 0) velocity = Vector2.Lerp(velocity, (Position - lastPosition) / step, Math.Min(1, step * 10));
        }
        else
        {
            if (Position != lastPosition) springing = false;
            Coast(step);
        }
        lastPosition = Position;
        ShowOnBars();
        if (toldPosition == Position) return;
        toldPosition = Position;
        Scrolled?.Invoke();
    }

    protected override void OnEnable()
    {
        if (HorizontalBar is not null) HorizontalBar.Changed += ScrollAcross;
        if (VerticalBar is not null) VerticalBar.Changed += ScrollUp;
    }

    protected override void OnDisable()
    {
        Dragging = springing = false;
        velocity = Vector2.Zero;
        if (HorizontalBar is not null) HorizontalBar.Changed -= ScrollAcross;
        if (VerticalBar is not null) VerticalBar.Changed -= ScrollUp;
    }

    private Vector2 Position
    {
        get => new(Content!.Object.LocalPosition.X, Content.Object.LocalPosition.Y);
        set => Content!.Object.LocalPosition = new Vector3(value, Content.Object.LocalPosition.Z);
    }

    private RectArea ViewArea => Viewport ?? Object.Area ?? throw new InvalidOperationException($"The scroll area '{Object}' has no rectangle.");

    private Rect View => ViewArea.Rect;

    /// <summary>The content in the viewport's coordinates; one that is smaller reaches as far as the viewport, from where its pivot holds it.</summary>
    private Rect Bounds
    {
        get
        {
            var (rect, toView) = (Content!.Rect, Content.Object.MatrixTo(ViewArea.Object));
            Vector2 low = Vector2.Transform(new Vector2(rect.X, rect.Y), toView), high = Vector2.Transform(new Vector2(rect.Right, rect.Top), toView);
            var (size, view, pivot) = (high - low, View.Size, Content.Pivot);
            var more = Vector2.Max(view - size, Vector2.Zero);
            return new Rect(low.X - more.X * pivot.X, low.Y - more.Y * pivot.Y, size.X + more.X, size.Y + more.Y);
        }
    }

    private Vector2 PointerPlace(PointerEvent pointer) => ViewArea.FromScreen(pointer.Position, pointer.Camera);

    /// <summary>How the content must move to lie over the whole viewport, once it has moved by <paramref name="shift"/>.</summary>
    private Vector2 WayBack(Vector2 shift = default)
    {
        var (view, content) = (View, Bounds);
        return new Vector2(
            Horizontal ? Way(view.X, view.Right, content.X + shift.X, content.Right + shift.X) : 0,
            Vertical ? Way(view.Y, view.Top, content.Y + shift.Y, content.Top + shift.Y) : 0);

        static float Way(float low, float high, float contentLow, float contentHigh) =>
            contentLow > low + 0.001f ? low - contentLow : contentHigh < high - 0.001f ? high - contentHigh : 0;
    }

    private void Coast(float step)
    {
        var back = WayBack();
        if (back == Vector2.Zero && velocity == Vector2.Zero)
        {
            springing = false;
            return;
        }
        var position = Position;
        (position.X, velocity.X) = Coast(position.X, velocity.X, back.X, step);
        (position.Y, velocity.Y) = Coast(position.Y, velocity.Y, back.Y, step);
        Position = position;
        if (!Elastic) Position += WayBack();
    }

    private (float Position, float Velocity) Coast(float position, float speed, float back, float step)
    {
        if (back != 0)
        {
            if (!Elastic || !springing) return (position + back, 0);
            if (MathF.Abs(back) < 0.5f && MathF.Abs(speed) < 30) return (position + back, 0);
            // A critically damped spring: quick, without swinging over.
            float pull = 2 / SpringTime, part = MathF.Exp(-pull * step), change = (speed - pull * back) * step;
            return (position + back + (-back + change) * part, (speed - pull * change) * part);
        }
        if (!Inertia) return (position, 0);
        speed *= MathF.Pow(Coasting, step);
        return MathF.Abs(speed) < 1 ? (position, 0) : (position + speed * step, speed);
    }

    private void ShowOnBars()
    {
        if (HorizontalBar is null && VerticalBar is null) return;
        var (place, view, content) = (NormalizedPosition, View, Bounds);
        if (HorizontalBar is not null) (HorizontalBar.Size, HorizontalBar.Value) = (view.Width / content.Width, place.X);
        if (VerticalBar is not null) (VerticalBar.Size, VerticalBar.Value) = (view.Height / content.Height, place.Y);
    }

    private void ScrollAcross(float value) => HorizontalPosition = value;

    private void ScrollUp(float value) => VerticalPosition = value;
}
