using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>Some forms stay open when the back key is pressed. Their button shows how to leave.</summary>
internal static class CloseHint
{
    public static void Show(SceneObject button)
    {
        button.KillTweens();
        new Sequence(button)
            .Append(button.ScaleTo(new Vector3(1.3f, 1.3f, 1), 0.12f)).Append(button.ScaleTo(new Vector3(0.9f, 0.9f, 1), 0.12f))
            .Append(button.ScaleTo(new Vector3(1.15f, 1.15f, 1), 0.12f)).Append(button.ScaleTo(1, 0.12f));
    }
}
