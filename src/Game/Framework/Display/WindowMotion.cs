using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>How windows and cards come up over the game. <see cref="BaseUIForm"/> and <see cref="UIMgr"/> begin it.</summary>
public static class WindowMotion
{
    /// <summary>The window itself, in its form.</summary>
    public static void SpringOpen(this SceneObject panel)
    {
        panel.LocalScale = new Vector3(0.7f, 0.7f, 1);
        new Sequence(panel).Append(panel.ScaleTo(1.04f, 0.17f).Ease(Ease.OutQuad)).Append(panel.ScaleTo(1, 0.09f).Ease(Ease.InOutQuad));
    }

    /// <summary>The whole form, its ground included, settles meanwhile.</summary>
    public static void ShrinkIn(this SceneObject form)
    {
        form.GetOrAdd<CanvasGroup>().Alpha = 1;
        form.LocalScale = new Vector3(1.08f, 1.08f, 1);
        new SequenceAnimation()
            .Append(ToolsAnimation.DOLocalScale(form, new Vector3(1.02f, 1.02f, 1), 0.018f))
            .Append(ToolsAnimation.DOLocalScale(form, new Vector3(0.98f, 0.98f, 1), 0.045f))
            .Append(ToolsAnimation.DOLocalScale(form, Vector3.One, 0.072f));
    }
}
