using System.Numerics;

namespace Engine;

/// <summary>Shows which part of something long is seen, and moves it: its handle lies directly on the bar.</summary>
public sealed class Scrollbar : Control, IPointerDown, IDrag
{
    private float value;
    private float size = 0.2f;
    private RectArea? handle;
    private bool vertical;
    private float grip;

    public RectArea? Handle
    {
        get => handle;
        set
        {
            handle = value;
            Show();
        }
    }

    public bool Vertical
    {
        get => vertical;
        set
        {
            vertical = value;
            Show();
        }
    }

    /// <summary>0 with the handle at the left or lower end, 1 at the other.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    /// <summary>The handle's length as part of the bar.</summary>
    public float Size
    {
        get => size;
        set
        {
            size = Math.Clamp(value, 0.05f, 1);
            Show();
        }
    }

    /// <summary>The player moved it; setting <see cref="Value"/> says nothing.</summary>
    public event Action<float>? Changed;

    public void OnPointerDown(PointerEvent pointer)
    {
        float start = value * (1 - size), place = Place(pointer);
        grip = place >= start && place <= start + size ? place - start : size / 2; // beside the handle: it jumps there
        Follow(pointer);
    }

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    // The parts may have got their own anchors after this component's values.
    protected override void OnEnable() => Show();

    private void Follow(PointerEvent pointer)
    {
        if (!Responds || size >= 1) return;
        float old = value;
        Value = (Place(pointer) - grip) / (1 - size);
        if (value != old) Changed?.Invoke(value);
    }

    private float Place(PointerEvent pointer)
    {
        if (Object.Area is not { } bar) return 0;
        var place = (bar.FromScreen(pointer.Position, pointer.Camera) - new Vector2(bar.Rect.X, bar.Rect.Y)) / bar.Rect.Size;
        return vertical ? place.Y : place.X;
    }

    private void Show()
    {
        if (handle is null) return;
        float start = value * (1 - size);
        handle.AnchorMin = vertical ? handle.AnchorMin with { Y = start } : handle.AnchorMin with { X = start };
        handle.AnchorMax = vertical ? handle.AnchorMax with { Y = start + size } : handle.AnchorMax with { X = start + size };
    }
}
