using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// The status bar of a level: targets, moves, stars, the bear, the boosters and the settings. The level manager makes it anew for
/// each level; it shows the <see cref="LevelState"/> and hears of its changes.
/// </summary>
public sealed partial class EliminateGamingUI : Component, IUpdate
{
    // Set by the template.
    public SceneObject[] fixScaleTransforms = [];
    public RectArea[] startShowGO = [];
    public Curve startShowCurve = Curve.Line(0, 1);
    public float startShowSpeed = 1;
    public SceneObject? cornerTopLeftTransform;
    public SceneObject? cornerTopRightTransform;
    public SceneObject? cornerBottomLeftTransform;
    public SceneObject? cornerBottomRightTransform;

    private EliminateManager manager = null!;
    private LevelState state = null!;
    private Camera uiCamera = null!;
    private EliminateCoverUI coverUI = null!;

    public void Initialize(EliminateTargetData[]? targetData, int interactionCountDown, EliminateManager manager, Camera uiCamera, EliminateCoverUI coverUI)
    {
        if (Object.Area is { } area) area.AnchoredPosition = Vector2.Zero;
        (this.manager, this.uiCamera, state) = (manager, uiCamera, manager.State);
        InitialTargets(targetData);
        InitializeInteraction(interactionCountDown);
        InitializeBonusTime();
        InitializeBear();
        InitialUIProps(coverUI);
        InitializeStar();
        InitializeSetting();
        state.MovesSet += ShowMoves;
        state.Counted += ShowTarget;
        state.BonusChanged += ShowBonus;
        state.Changed += CheckHammerPromptState;
        state.Changed += BearSeeTargets;

        float scale = InterfaceScale(Screen.Width / (float)Screen.Height);
        foreach (var part in fixScaleTransforms) part.LocalScale = new Vector3(scale, scale, 1);
        StartRoutine(StartShow());
    }

    void IUpdate.Update()
    {
        if (manager is null) return;
        BearIdle();
        UpdatePropFreeSeconds();
        TakeWanted();
    }

    public void HideUI() => targetRootGO?.SetActive(false);

    /// <summary>Nothing to hide: the host's own picture of the win covers the bar.</summary>
    public void HideUIOnBonusEnd() { }

    public void OnRelease() { }

    /// <summary>The screen's corners in the board's world.</summary>
    public Vector3 GetCornerPosition(EliminateSceneCorner corner) => corner switch
    {
        EliminateSceneCorner.TopLeft => ToBoard(cornerTopLeftTransform!),
        EliminateSceneCorner.TopRight => ToBoard(cornerTopRightTransform!),
        EliminateSceneCorner.BottomLeft => ToBoard(cornerBottomLeftTransform!),
        EliminateSceneCorner.BottomRight => ToBoard(cornerBottomRightTransform!),
        _ => manager.baseCamera!.ScreenToWorld(Vector2.Zero),
    };

    /// <summary>Narrow screens get a smaller bar.</summary>
    internal static float InterfaceScale(float aspect) => Math.Clamp((aspect - 0.25f) * 1.776f + 0.445f, 0.445f, 1);

    /// <summary>Where the board has to aim at to hit a part of the interface.</summary>
    private Vector3 ToBoard(SceneObject part) => manager.baseCamera!.ScreenToWorld(uiCamera.WorldToScreen(part.Position));

    /// <summary>The parts slide in from where the template has them.</summary>
    private IEnumerator<Wait> StartShow()
    {
        var from = Places(startShowGO);
        uiPropVerticalHideShowGOPositions = Places(uiPropVerticalHideShowGO);
        endHidePositions = Places(endHideGO);
        for (float rate = 1; rate > 0; rate -= Scene.Clock.StepTime * startShowSpeed)
        {
            Place(startShowGO, from, startShowCurve.Evaluate(rate));
            yield return Wait.Step;
        }
        Place(startShowGO, from, 0);
    }

    private static Vector2[] Places(RectArea[] parts) => Array.ConvertAll(parts, part => part.AnchoredPosition);

    private static void Place(RectArea[] parts, Vector2[] places, float factor)
    {
        for (int i = 0; i < parts.Length; i++) parts[i].AnchoredPosition = places[i] * factor;
    }

    /// <summary>One panel for ordinary levels; another holds the parts of hard and of super-hard ones.</summary>
    private void ShowPanel(SceneObject normal, SceneObject other, string[] hard, string[] superHard)
    {
        normal.SetActive(manager.levelDifficulty == LevelDifficulty.Normal);
        other.SetActive(manager.levelDifficulty != LevelDifficulty.Normal);
        foreach (string part in hard) other.Find(part)!.SetActive(manager.levelDifficulty == LevelDifficulty.Hard);
        foreach (string part in superHard) other.Find(part)!.SetActive(manager.levelDifficulty == LevelDifficulty.SuperHard);
    }

    /// <summary>Shows the one of a button's backgrounds that fits the level.</summary>
    /// <param name="skins">In the order of <see cref="LevelDress"/>.</param>
    private void ShowSkin(SceneObject button, params ReadOnlySpan<string> skins)
    {
        for (int i = 0; i < skins.Length; i++) button.Find(skins[i])!.SetActive(i == (int)manager.Dress);
    }

    private static void SetText(SceneObject? item, string text)
    {
        if (item?.Get<Text>() is { } label) label.Content = text;
    }
}
