/*
 * Passes presses to a PressMotion, made at the first one, and raises Clicked if the button
 * responds.
 */
namespace Engine;

public class Button : Control, IPointerDown, IPointerUp, IPointerClick, IAnimated
{
    private PressMotion? motion;

    /// <summary>Sinks and springs back under the finger.</summary>
    public bool Moves { get; set; } = true;

    public event Action? Clicked;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Moves && Responds) (motion ??= new PressMotion(Object)).Press();
    }

    /// <summary>
    /// Asks nothing about Responds, so a button switched off while held is still released.
    /// </summary>
    public void OnPointerUp(PointerEvent pointer) => motion?.Release();

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (Responds) Clicked?.Invoke();
    }

    public void Advance(float step) => motion?.Advance(step);

    protected override void OnDisable() => motion?.Stop();
}
