using System.Numerics;

namespace Engine;

/// <summary>
/// A value on a bar: its fill covers the bar up to there, its knob stands there; both lie directly on the bar.
/// Without <see cref="Control.Interactable"/> it is a progress bar.
/// </summary>
public sealed class Slider : Control, IPointerDown, IDrag
{
    private float value;
    private RectArea? fill;
    private RectArea? knob;
    private bool vertical;

    public RectArea? Fill
    {
        get => fill;
        set
        {
            fill = value;
            Show();
        }
    }

    public RectArea? Knob
    {
        get => knob;
        set
        {
            knob = value;
            Show();
        }
    }

    /// <summary>Grows upwards instead of to the right.</summary>
    public bool Vertical
    {
        get => vertical;
        set
        {
            vertical = value;
            Show();
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    /// <summary>The player moved it; setting <see cref="Value"/> says nothing.</summary>
    public event Action<float>? Changed;

    public void OnPointerDown(PointerEvent pointer) => Follow(pointer);

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    // The parts may have got their own anchors after this component's values.
    protected override void OnEnable() => Show();

    private void Follow(PointerEvent pointer)
    {
        if (!Responds || Object.Area is not { } bar) return;
        var place = (bar.FromScreen(pointer.Position, pointer.Camera) - new Vector2(bar.Rect.X, bar.Rect.Y)) / bar.Rect.Size;
        float old = value;
        Value = vertical ? place.Y : place.X;
        if (value != old) Changed?.Invoke(value);
    }

    private void Show()
    {
        if (fill is not null) fill.AnchorMax = vertical ? new Vector2(fill.AnchorMax.X, value) : new Vector2(value, fill.AnchorMax.Y);
        if (knob is null) return;
        knob.AnchorMin = vertical ? knob.AnchorMin with { Y = value } : knob.AnchorMin with { X = value };
        knob.AnchorMax = vertical ? knob.AnchorMax with { Y = value } : knob.AnchorMax with { X = value };
    }
}
