using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A window that springs open over a dark, blurred picture of what was on the screen, and shrinks and fades when it goes.</summary>
public sealed class DemoWindow : Component
{
    private const float ClosingTime = 0.16f;
    private readonly RenderTexture behind = new(Screen.Width / 4, Screen.Height / 4);

    public SceneObject panel = null!;
    public CanvasGroup group = null!;
    public Image backdrop = null!;
    public Skeleton bear = null!;
    public Image ground = null!;
    public Image trim = null!;
    public Image ribbon = null!;
    public Text title = null!;

    public bool IsOpen { get; private set; }

    public void Open()
    {
        IsOpen = true;
        foreach (var other in Object.Parent!.GetAll<DemoWindow>())
            if (!other.IsOpen) other.Object.SetActive(false); // one that is still closing would be seen in the backdrop
        behind.DrawBackdrop(Scene);
        backdrop.Sprite ??= new Sprite { Name = "backdrop", Texture = behind, Area = new Rect(0, 0, behind.Width, behind.Height), Size = Canvas.Size * Canvas.Unit };
        Object.KillTweens();
        panel.KillTweens();
        (group.Alpha, group.CatchesPointer) = (0, true);
        Object.SetActive(true);
        Object.FadeTo(1, 0.1f);
        panel.SpringOpen();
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
    }

    public void Dress(LevelDifficulty difficulty, bool isGold = false) =>
        DifficultyPanel.SetDifficultyPopup(ground.Object, ribbon.Object, trim.Object, title.Object, null, null, isGold ? LevelBtnEnum.GoldLevels : (LevelBtnEnum)(difficulty + 1));

    protected override void OnDestroy() => behind.Release();
}
