using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>An entrance's place in its column. While its event shows nothing, the column closes up.</summary>
public sealed class EntranceSlot : Component, IUpdate
{
    private const float AppearTime = 0.3f;

    /// <summary>What the event shows and hides.</summary>
    public SceneObject tile = null!;

    /// <summary>The part that hops on it.</summary>
    public SceneObject picture = null!;

    public LayoutItem place = null!;

    public bool Shown => tile.ActiveSelf;

    /// <summary>Reminds the player of the entrance.</summary>
    public void Hop()
    {
        if (picture.Parent is null || !picture.ActiveInHierarchy) return;
        float ground = picture.LocalPosition.Y;
        new Sequence(picture)
            .Append(picture.ScaleTo(new Vector3(1.08f, 0.9f, 1), 0.1f))
            .Append(picture.LocalMoveYTo(ground + 14, 0.16f).Ease(Ease.OutQuad)).Join(picture.ScaleTo(new Vector3(0.95f, 1.06f, 1), 0.16f))
            .Append(picture.LocalMoveYTo(ground, 0.14f).Ease(Ease.InQuad))
            .Append(picture.ScaleTo(new Vector3(1.08f, 0.93f, 1), 0.07f))
            .Append(picture.ScaleTo(1, 0.12f));
    }

    protected override void OnStart() => place.Ignored = !Shown;

    void IUpdate.Update()
    {
        if (place.Ignored != Shown) return;
        place.Ignored = !Shown;
        if (!Shown) return;
        tile.KillTweens();
        tile.LocalScale = new Vector3(0, 0, 1);
        tile.ScaleTo(1, AppearTime).Ease(Ease.OutBack);
    }
}
