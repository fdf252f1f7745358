using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>A window that springs open over a veil, and shrinks and fades when it goes.</summary>
public sealed class DemoWindow : Component
{
    private const float ClosingTime = 0.16f;

    public SceneObject panel = null!;
    public CanvasGroup group = null!;
    public Skeleton? bear;

    public Image? ground;
    public Image? trim;
    public Image? ribbon;
    public Text? title;

    public bool IsOpen { get; private set; }

    public void Open()
    {
        IsOpen = true;
        Object.KillTweens();
        panel.KillTweens();
        (group.Alpha, group.CatchesPointer) = (0, true);
        panel.LocalScale = new Vector3(0.7f, 0.7f, 1);
        Tint(1);
        Object.SetActive(true);
        Object.FadeTo(1, 0.1f);
        new Sequence(panel).Append(panel.ScaleTo(1.04f, 0.17f).Ease(Ease.OutQuad)).Append(panel.ScaleTo(1, 0.09f).Ease(Ease.InOutQuad));
    }

    public void Close()
    {
        if (!IsOpen) return;
        IsOpen = false;
        group.CatchesPointer = false;
        Object.KillTweens();
        panel.KillTweens();
        panel.ScaleTo(0.85f, ClosingTime);
        Object.FadeTo(0, ClosingTime).Then(() => Object.SetActive(false));
        Tween.Number(1, 0, ClosingTime, Tint, Object);
    }

    /// <summary>Skin: nothing, _hard or _super.</summary>
    public void Dress(string skin, string edge)
    {
        ground!.Sprite = Scene.Assets.Load<Sprite>($"art/ui/panel{skin}");
        trim!.Sprite = Scene.Assets.Load<Sprite>($"art/ui/trim{skin}");
        ribbon!.Sprite = Scene.Assets.Load<Sprite>($"art/ui/ribbon{skin}");
        title!.EdgeColor = Color.Parse(edge);
    }

    private void Tint(float alpha)
    {
        if (bear is not null) bear.Color = Color.White.WithAlpha(alpha);
    }
}
