using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The paid season pass is bought: the player's face in its golden frame, the golden name, and more lives.</summary>
public sealed class PassCheckGoldenPlayer : PassCheckMoment
{
    /// <summary>Seconds until the form is seen again.</summary>
    public const float Seconds = 3.5f;

    private const float GrowTime = 0.35f;
    private const string Template = "UITemplates/UIPopUps/PassCheck/GoldenPlayer";

    public HeadItem _Face = null!;
    public NameItem _Name = null!;
    public Text _Lives = null!;

    /// <summary>Over whatever form the player sees. Touches go through.</summary>
    public static void Show()
    {
        if (UIMgr.GetInstance().CurrentShowUIFormsTop() is not { } form || ResourcesMgr.GetInstance().LoadAsset(Template) is not { } player) return;
        player.SetParent(form.Object, keepWorld: false);
        form.UpdateSortingLayer();
        player.Get<PassCheckGoldenPlayer>()!.Play();
    }

    private void Play()
    {
        Come();
        _Face.InitShowVip();
        _Name.Init(Color.White, NameItem.Golden);
        _Lives.Content = $"{ServiceMgr.Get<LifeServices>().m_MaxLife}";
        SceneObject[] parts = [_Face.Object, _Name.Object, _Lives.Object.Parent!];
        for (int i = 0; i < parts.Length; i++)
        {
            parts[i].LocalScale = new(0, 0, 1);
            new Sequence(parts[i]).Interval(i * GrowTime / 2).Append(parts[i].ScaleTo(1, GrowTime).Ease(Ease.OutBack));
        }
        SoundMgr.GetInstance().PlayAudioEffect("UI_BuyProps");
        new Sequence(_Lives.Object).Interval(Seconds).Call(() => Leave(() => Object.Destroy()));
    }
}
