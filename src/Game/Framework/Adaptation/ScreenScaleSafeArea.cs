using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Scales something to the width of what it lies in.</summary>
public sealed class ScreenScaleSafeArea : Component
{
    public RectArea _Content = null!;
    public RectArea _Fitted = null!;

    /// <summary>Room to leave beside it.</summary>
    public float _Num;

    /// <summary>When it is too wide.</summary>
    public bool _pdGreaterThan = true;

    /// <summary>When it is too narrow, too.</summary>
    public bool _pd;

    protected override void OnStart()
    {
        float room = _Content.Width - _Num;
        if (_pdGreaterThan && _Fitted.Width > room || _pd && _Fitted.Width != room) _Fitted.Object.LocalScale = new Vector3(_Content.Width / (_Fitted.Width + _Num));
    }
}
