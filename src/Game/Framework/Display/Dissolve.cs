using Engine;

namespace UIFramework;

/// <summary>The last picture fades over the next one, so that nothing comes or goes at a stroke. It lies over all forms and catches no touch.</summary>
public sealed class Dissolve : Component
{
    private const float WindowTime = 0.14f, PlaceTime = 0.36f, Darkest = 0.4f;

    private static readonly Color dark = Color.Parse("#1c1840");

    /// <summary>Used by turns: a picture that still fades is part of the next one.</summary>
    private readonly Sprite[] pictures = [NewPicture(), NewPicture()];
    private int turn;
    private long step = -1;
    private float duration;
    private Tween? fading;

    public Image picture = null!;

    /// <summary>In this step: whatever changes now fades already.</summary>
    internal static bool Begins => Find() is { } dissolve && dissolve.step == dissolve.Scene.Clock.Steps;

    /// <summary>Call it before a window opens that brings its own ground.</summary>
    public static void Window() => Begin(WindowTime);

    /// <summary>Call it before the player leaves a place for another: the map, a level.</summary>
    public static void Place() => Begin(PlaceTime);

    protected override void OnDestroy() => Release();

    private static Sprite NewPicture() => new()
    {
        Name = "last picture", Texture = new RenderTexture(Screen.Width, Screen.Height), Area = new Rect(0, 0, Screen.Width, Screen.Height), Size = Canvas.Size * Canvas.Unit,
    };

    private static Dissolve? Find() => UIMgr.GetInstance().GetTraCanvasTransfrom().Find("dissolve")?.Get<Dissolve>();

    private static void Begin(float seconds) => Find()?.Fade(seconds);

    private void Fade(float seconds)
    {
        bool again = step == Scene.Clock.Steps; // of several changes at once, the picture before the first was seen, and the slowest counts
        if (again && (fading is null || seconds <= duration)) return;
        if (!again)
        {
            step = Scene.Clock.Steps;
            turn = 1 - turn;
            if (!((RenderTexture)pictures[turn].Texture).DrawScreen(Scene)) return;
            picture.Sprite = pictures[turn];
            picture.Object.SetActive(true);
        }
        duration = seconds;
        fading?.Kill();
        bool place = seconds >= PlaceTime;
        fading = Tween.Number(0, 1, seconds, part => picture.Color = place ? Dusk(part) : Color.White.WithAlpha(1 - part), Object).Ease(Ease.Linear).Then(End);
    }

    /// <summary>Of two places only one is seen at a time: the old one darkens, and the new one comes out of the dark.</summary>
    private static Color Dusk(float part) =>
        part < Darkest ? Color.Lerp(Color.White, dark, part / Darkest) : dark.WithAlpha((1 - part) / (1 - Darkest));

    private void End()
    {
        picture.Object.SetActive(false);
        Release();
    }

    private void Release()
    {
        foreach (var sprite in pictures) ((RenderTexture)sprite.Texture).Release();
    }
}
