using System.Numerics;
using Engine;

namespace MatchGame;

internal static class HopMove
{
    /// <summary>It crouches, hops and lands softly.</summary>
    /// <param name="ground">Where it stands at rest; it may be in the middle of another hop.</param>
    public static void Hop(this SceneObject picture, float ground) => new Sequence(picture)
        .Append(picture.ScaleTo(new Vector3(1.08f, 0.9f, 1), 0.1f))
        .Append(picture.LocalMoveYTo(ground + 14, 0.16f).Ease(Ease.OutQuad)).Join(picture.ScaleTo(new Vector3(0.95f, 1.06f, 1), 0.16f))
        .Append(picture.LocalMoveYTo(ground, 0.14f).Ease(Ease.InQuad))
        .Append(picture.ScaleTo(new Vector3(1.08f, 0.93f, 1), 0.07f))
        .Append(picture.ScaleTo(1, 0.12f));
}
