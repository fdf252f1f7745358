using Engine;

namespace UIFramework;

/// <summary>While it is held its form is out of the way, so that the player sees what lies behind.</summary>
public sealed class HoldToLook : Component, IPointerDown, IPointerUp
{
    private const float Seconds = 0.1f;

    private SceneObject Form => Object.GetInParents<BaseUIForm>()!.Object;

    public void OnPointerDown(PointerEvent pointer) => Form.FadeTo(0, Seconds);

    public void OnPointerUp(PointerEvent pointer) => Form.FadeTo(1, Seconds);
}
