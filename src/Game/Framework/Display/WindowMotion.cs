using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>How windows and cards come up over the game.</summary>
public static class WindowMotion
{
    public static void SpringOpen(this SceneObject panel)
    {
        panel.LocalScale = new Vector3(0.7f, 0.7f, 1);
        new Sequence(panel).Append(panel.ScaleTo(1.04f, 0.17f).Ease(Ease.OutQuad)).Append(panel.ScaleTo(1, 0.09f).Ease(Ease.InOutQuad));
    }
}
