using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A rock that carries the climbers, and sinks when they have left it.</summary>
public sealed class MagmaRock : BaseItem
{
    private const float Patience = 1, LoosenTime = 0.5f, LoosenWay = 25, FallTime = 1, CloseTime = 1.5f;

    private Vector3 _EffectScale;

    /// <summary>Shows the rock down to the lava.</summary>
    public SceneObject _Mask = null!;
    public SceneObject _Rock = null!;

    /// <summary>The lava in which it sinks.</summary>
    public SceneObject _Effect = null!;

    public void Display()
    {
        Stop();
        _Effect.SetActive(false);
        _Effect.LocalScale = _EffectScale;
        _Mask.SetActive(true);
        _Rock.LocalPosition = default;
    }

    /// <summary>It has sunk before.</summary>
    public void Hide()
    {
        Stop();
        _Mask.SetActive(false);
        _Effect.SetActive(false);
    }

    /// <summary>It shakes loose, falls, and the lava closes over it.</summary>
    public void Falling()
    {
        _Effect.SetActive(true);
        _Effect.LocalScale = new Vector3(0, 0, 1);
        _Effect.ScaleTo(_EffectScale, Patience).Ease(Ease.OutBack);
        float bottom = _Mask.Area!.Rect.Y - _Rock.Area!.Height;
        new Sequence(_Rock).Interval(Patience)
            .Append(_Rock.LocalMoveYTo(-LoosenWay, LoosenTime).Ease(Ease.OutBounce))
            .Append(_Rock.LocalMoveYTo(bottom, FallTime).Ease(Ease.InQuad))
            .Call(() => _Mask.SetActive(false))
            .Append(_Effect.ScaleTo(new Vector3(0, 0, 1), CloseTime - FallTime))
            .Call(() => _Effect.SetActive(false));
    }

    protected override void OnCreate() => _EffectScale = _Effect.LocalScale;

    private void Stop()
    {
        _Rock.KillTweens();
        _Effect.KillTweens();
    }
}
