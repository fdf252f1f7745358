using System.Numerics;

namespace Engine;

/// <summary>A value on a bar, which the player may set there. The parts that show it lie directly on the bar.</summary>
public abstract class ValueBar : Control, IPointerDown, IDrag
{
    /// <summary>From below upwards instead of to the right.</summary>
    public bool Vertical { get; set => Change(ref field, value); }

    /// <summary>0 at the left or lower end, 1 at the other.</summary>
    public float Value { get; set => Change(ref field, Math.Clamp(value, 0, 1)); }

    /// <summary>The player moved it; setting <see cref="Value"/> says nothing.</summary>
    public event Action<float>? Changed;

    public virtual void OnPointerDown(PointerEvent pointer) => Follow(pointer);

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    /// <summary>What a pointer at that part of the bar asks for.</summary>
    protected virtual float ValueAt(float place) => place;

    /// <summary>Where on the bar the pointer is, from 0 to 1.</summary>
    protected float PlaceOf(PointerEvent pointer)
    {
        if (Object.Area is not { } bar) return 0;
        var place = (bar.FromScreen(pointer.Position, pointer.Camera) - new Vector2(bar.Rect.X, bar.Rect.Y)) / bar.Rect.Size;
        return Vertical ? place.Y : place.X;
    }

    /// <summary>An anchor moved to that place on the bar.</summary>
    protected Vector2 MoveTo(float place, Vector2 anchor) => Vertical ? anchor with { Y = place } : anchor with { X = place };

    private void Follow(PointerEvent pointer)
    {
        if (!Responds) return;
        float old = Value;
        Value = ValueAt(PlaceOf(pointer));
        if (Value != old) Changed?.Invoke(Value);
    }
}
