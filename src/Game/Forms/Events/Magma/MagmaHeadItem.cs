using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Somebody on the volcano. The form moves them from place to place; here they hop, or sink.</summary>
public sealed class MagmaHeadItem : Component
{
    private const float Depth = 200, SinkTime = 1, TurnTime = 0.4f, TurnDelay = 0.2f;

    public HeadItem _HeadItem = null!;

    /// <summary>Where the lava closes over them.</summary>
    public SceneObject _effect = null!;

    /// <summary>A light behind the player.</summary>
    public SceneObject _Own = null!;

    private SceneObject Head => _HeadItem.Object;

    public void Await()
    {
        _effect.SetActive(false);
        Head.LocalPosition = default;
    }

    /// <summary>To the next rock.</summary>
    public void Victory(float delay) => Hop(delay);

    /// <summary>Beside it.</summary>
    public void Failure(float delay)
    {
        var random = Scene.Random;
        float angle = random.Between(0, 100) <= 50 ? -random.Between(10f, 24) : random.Between(10f, 24);
        Hop(delay).Call(() =>
        {
            _Own.SetActive(false);
            _effect.SetActive(true);
            SoundMgr.GetInstance().PlayAudioEffect("sink");
        }).Append(Head.LocalMoveYTo(-Depth, SinkTime).Ease(Ease.InQuad));
        Head.TurnTo(angle, TurnTime).Delay(delay + TurnDelay);
    }

    public void Close() => Head.KillTweens();

    private Sequence Hop(float delay)
    {
        Head.LocalPosition = default;
        return new Sequence(Head).Interval(delay).Call(static () => SoundMgr.GetInstance().PlayAudioEffect("hop"))
            .Append(Head.ScaleTo(new Vector3(0.8f, 0.8f, 1), 0.1f))
            .Append(Head.ScaleTo(new Vector3(0.8f, 1.2f, 1), 0.1f))
            .Append(Head.ScaleTo(1, 0.2f));
    }
}
