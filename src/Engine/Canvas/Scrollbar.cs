namespace Engine;

/// <summary>Shows with its handle which part of something long is seen, and moves it.</summary>
public sealed class Scrollbar : ValueBar
{
    private float grip;

    public RectArea? Handle { get; set => Change(ref field, value); }

    /// <summary>The handle's length as part of the bar.</summary>
    public float Size { get; set => Change(ref field, Math.Clamp(value, 0.05f, 1)); } = 0.2f;

    private float HandleStart => Value * (1 - Size);

    public override void OnPointerDown(PointerEvent pointer)
    {
        float held = PlaceOf(pointer) - HandleStart;
        grip = held >= 0 && held <= Size ? held : Size / 2; // beside the handle: it jumps there
        base.OnPointerDown(pointer);
    }

    protected override float ValueAt(float place) => Size < 1 ? (place - grip) / (1 - Size) : Value;

    protected override void Show()
    {
        if (Handle is not null) (Handle.AnchorMin, Handle.AnchorMax) = (MoveTo(HandleStart, Handle.AnchorMin), MoveTo(HandleStart + Size, Handle.AnchorMax));
    }
}
