namespace Engine;

/// <summary>
/// Its fill covers the bar up to the value, its knob stands there. Without <see cref="Control.Interactable"/> it is a progress bar.
/// </summary>
public sealed class Slider : ValueBar
{
    public RectArea? Fill { get; set => Change(ref field, value); }

    public RectArea? Knob { get; set => Change(ref field, value); }

    protected override void Show()
    {
        if (Fill is not null) Fill.AnchorMax = MoveTo(Value, Fill.AnchorMax);
        if (Knob is not null) (Knob.AnchorMin, Knob.AnchorMax) = (MoveTo(Value, Knob.AnchorMin), MoveTo(Value, Knob.AnchorMax));
    }
}
