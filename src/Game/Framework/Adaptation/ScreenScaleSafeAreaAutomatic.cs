using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Scales something until it covers all of what it lies in.</summary>
public sealed class ScreenScaleSafeAreaAutomatic : Component
{
    public RectArea _Content = null!;
    public RectArea _Fitted = null!;

    protected override void OnStart() =>
        _Fitted.Object.LocalScale = new Vector3(Math.Max(_Content.Width / _Fitted.Width, _Content.Height / _Fitted.Height));
}
