using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>An object that shrinks a little under the finger.</summary>
public sealed class ButtomEffects : Component, IPointerDown, IPointerUp
{
    public SceneObject obj = null!;
    public float _Scale = 0.05f;

    /// <summary>Seconds to shrink, and to grow back.</summary>
    public float _Narrow = 0.05f, _Enlarge = 0.05f;

    private Vector3 objScale = Vector3.One;

    public void OnPointerDown(PointerEvent pointer) => obj.ScaleTo(objScale - new Vector3(_Scale), _Narrow);

    public void OnPointerUp(PointerEvent pointer) => obj.ScaleTo(objScale, _Enlarge);

    protected override void OnStart() => objScale = obj.LocalScale;
}
