using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Makes something that is too high as small as what it lies in.</summary>
public sealed class ScreenScaleSafeAreaHight : Component
{
    public RectArea _Content = null!;
    public RectArea _Fitted = null!;

    /// <summary>Room to leave above and below it.</summary>
    public float _Num;

    protected override void OnStart()
    {
        if (_Fitted.Height > _Content.Height - _Num) _Fitted.Object.LocalScale = new Vector3(_Content.Height / (_Fitted.Height + _Num));
    }
}
