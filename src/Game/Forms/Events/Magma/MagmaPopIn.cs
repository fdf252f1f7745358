using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>How the parts of the climb's festive forms come in, one after the other.</summary>
internal static class MagmaPopIn
{
    private const float GrowTime = 0.3f;

    /// <param name="settle">Seconds from its largest size to its own.</param>
    public static Sequence PopIn(this SceneObject node, float delay, float settle)
    {
        node.KillTweens();
        node.SetActive(false);
        node.LocalScale = new Vector3(0.5f, 0.5f, 1);
        return new Sequence(node).Interval(delay).Call(() => node.SetActive(true))
            .Append(node.ScaleTo(new Vector3(1.2f, 1.2f, 1), GrowTime)).Append(node.ScaleTo(1, settle));
    }

    /// <summary>Faces are many and small: each for itself in a moment.</summary>
    /// <param name="scale">Its size at rest.</param>
    public static void PopFace(this SceneObject face, Vector3 scale, float delay, float settle)
    {
        face.KillTweens();
        face.SetActive(false);
        face.LocalScale = new Vector3(0.5f, 0.5f, 1);
        new Sequence(face).Interval(delay).Call(() => face.SetActive(true))
            .Append(face.ScaleTo(scale - new Vector3(0.2f, 0.2f, 0), 0.1f)).Append(face.ScaleTo(scale, settle));
    }
}
