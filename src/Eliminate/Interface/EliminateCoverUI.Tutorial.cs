using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The tutorial's dark screen with its holes, the speech bubble, the hand and the arrow.</summary>
public sealed partial class EliminateCoverUI
{
    /// <summary>From the bubble's place to its edge, and from the middle of a row to its edge.</summary>
    private const float Foot = 0.2f + 0.36f;

    /// <summary>On the canvas: the height of a bubble with three lines, which just fits in below the bar, and where its tail meets the bear.</summary>
    private const float FittingHeight = 162, BearPaw = 446;

    // Set by the template.
    public Image? tutoralMask;
    public SceneObject? tutoralHint;

    /// <summary>
    /// Places of the bubble: below the status bar, so that the goals are seen with what he speaks of; beside the bear in the bar, where
    /// bright cells lie too high for that; and lower, with room for an arrow, while he speaks of the goals themselves.
    /// </summary>
    public SceneObject? tutoralHintBelowBar;
    public SceneObject? tutoralHintBesideBear;
    public SceneObject? tutoralHintBelowArrow;

    /// <summary>The bubble's tails: to the bear beside it, and to him above it.</summary>
    public SceneObject? tutoralHintTailLeft;
    public SceneObject? tutoralHintTailUp;
    public Text[] tutoralHintContains = [];
    public SceneObject? tutoralHoleTargetGO;
    public SceneObject? tutoralHoleInteractionGO;
    public SceneObject? tutoralHoleBearGO;
    public SceneObject? tutoralHoleHammerGO;
    public SceneObject? tutoralHoleHorizonGO;
    public SceneObject? tutoralHoleVerticalGO;
    public SceneObject? tutoralHoleDiceGO;
    public SceneObject? handHook;
    public Animator? handAnimator;
    public SceneObject? tutoralArrow;
    public SceneObject? tutoralArrowPositionTarget;
    public SceneObject? tutoralArrowPositionMove;
    public SceneObject? tutoralArrowPositionHammer;
    public SceneObject? tutoralArrowPositionHorizon;
    public SceneObject? tutoralArrowPositionVertical;
    public SceneObject? tutoralArrowPositionDice;

    private RectArea? currentHintPanelRect;
    private Vector2 originHintPanelSize;
    private int hintChangeSizeCountDown;
    private SceneObject? hintPlace;
    private long darkUntil = -1;

    private void InitialHint()
    {
        if (currentHintPanelRect is not null) return; // later pages find the panel as the last text left it
        currentHintPanelRect = tutoralHint!.Find("panel")!.Area!;
        originHintPanelSize = currentHintPanelRect.Rect.Size;
    }

    /// <param name="contain">The text itself, or the number of one.</param>
    /// <param name="mask">What stays bright.</param>
    public void ShowTutoral(string contain, Vector3 screenPosition, RenderTexture? mask)
    {
        ShowHint(int.TryParse(contain, out int id) ? manager.GetLocalizationTextByID(id) : contain, screenPosition);
        hintChangeSizeCountDown = 3;
        tutoralMask!.Material!.MainTexture = mask;
        tutoralMask.Object.SetActive(true);
        if (darkUntil == Scene.Clock.Steps) tutoralMask.Object.Get<Animator>()!.Play("fall", 1); // one lesson follows another: it stays dark
    }

    /// <summary>Only the bubble.</summary>
    /// <param name="contain">The number of a text.</param>
    public void ShowTutoral(string contain, Vector3 screenPosition)
    {
        ShowHint(manager.GetLocalizationTextByID(int.Parse(contain)), screenPosition);
        tutoralMask!.Object.SetActive(false);
    }

    private void ShowHint(string text, Vector3 screenPosition)
    {
        tutoralHint!.SetActive(text.Length > 0);
        if (text.Length == 0) return;
        hintPlace ??= tutoralHintBesideBear;
        tutoralHint.Position = hintPlace == tutoralHintBelowBar ? hintPlace!.Position
            : hintPlace!.Position with { Y = Math.Max(hintPlace.Position.Y, FromScreen(screenPosition).Y) };
        tutoralHintTailLeft!.SetActive(hintPlace == tutoralHintBesideBear);
        tutoralHintTailUp!.SetActive(hintPlace != tutoralHintBesideBear);
        foreach (var label in tutoralHintContains) label.Content = text;
        tutoralHint.Get<Animator>()!.Play("show");
    }

    /// <summary>
    /// The panel follows its text, which is laid out at the end of the step. A low one moves up to the bar, so that it hides little of the
    /// board, and the tail reaches to the bear.
    /// </summary>
    private void FixHintInforPanelSize()
    {
        if (hintChangeSizeCountDown <= 0 || !tutoralHint!.ActiveSelf) return;
        hintChangeSizeCountDown--;
        float height = originHintPanelSize.Y + tutoralHint.Find("contain")!.Area!.Height;
        currentHintPanelRect!.SetSize(originHintPanelSize with { Y = height });
        if (hintPlace == tutoralHintBelowBar)
            tutoralHint.LocalPosition = hintPlace!.LocalPosition + new Vector3(0, Math.Max(0, FittingHeight - height), 0);
        var tail = tutoralHintTailUp!.Area!;
        tail.SetHeight(BearPaw - tutoralHint.LocalPosition.Y - currentHintPanelRect.AnchoredPosition.Y - height - tail.AnchoredPosition.Y);
    }

    public void HideTutoral()
    {
        if (tutoralMask!.Object.ActiveSelf) darkUntil = Scene.Clock.Steps;
        tutoralMask.Object.SetActive(false);
        tutoralHint!.SetActive(false);
        tapToContinueGO!.SetActive(false);
    }

    /// <summary>The hand shows a tap, or the way a piece is dragged.</summary>
    public void ShowHand(Vector3 handScreenPosition, EliminateDirection moveDir)
    {
        handHook!.Position = FromScreen(handScreenPosition);
        handHook.SetActive(true);
        handAnimator!.Play(moveDir == EliminateDirection.None ? "click" : moveDir.ToString().ToLowerInvariant());
    }

    public void HideHandAndArrow()
    {
        handHook!.SetActive(false);
        tutoralArrow!.SetActive(false);
    }

    public void ShowTutoralArrow(bool isTarget, bool isInteraction, PropType propType)
    {
        var marker = isTarget ? tutoralArrowPositionTarget : isInteraction ? tutoralArrowPositionMove : propType switch
        {
            PropType.Hammer => tutoralArrowPositionHammer,
            PropType.Horizon => tutoralArrowPositionHorizon,
            PropType.Vertical => tutoralArrowPositionVertical,
            PropType.Shuffle => tutoralArrowPositionDice,
            _ => tutoralArrowPositionTarget,
        };
        (tutoralArrow!.Position, tutoralArrow.Angles) = (marker!.Position, marker.Angles);
        tutoralArrow.SetActive(true);
    }

    /// <summary>Opens a hole over a part of the status bar while the mask is rendered.</summary>
    /// <param name="screenPosition">The middle of the row above the bright cells.</param>
    public void ShowTutoralUIHole(bool isTarget, bool isInteraction, PropType propType, Vector3 screenPosition)
    {
        HideTutoralUIHole();
        hintPlace = isTarget ? tutoralHintBelowArrow
            : isInteraction || FromScreen(screenPosition).Y <= tutoralHintBelowBar!.Position.Y + Foot ? tutoralHintBelowBar : tutoralHintBesideBear;
        if (hintPlace == tutoralHintBelowBar && !isInteraction) tutoralHoleTargetGO!.SetActive(true);
        (isTarget ? tutoralHoleTargetGO : isInteraction ? tutoralHoleInteractionGO : propType switch
        {
            PropType.Hammer => tutoralHoleHammerGO,
            PropType.Horizon => tutoralHoleHorizonGO,
            PropType.Vertical => tutoralHoleVerticalGO,
            PropType.Shuffle => tutoralHoleDiceGO,
            PropType.None => tutoralHoleBearGO,
            _ => null,
        })?.SetActive(true);
    }

    public void HideTutoralUIHole()
    {
        foreach (var hole in new[]
        {
            tutoralHoleTargetGO, tutoralHoleInteractionGO, tutoralHoleBearGO, tutoralHoleHammerGO, tutoralHoleHorizonGO, tutoralHoleVerticalGO, tutoralHoleDiceGO,
        })
            hole!.SetActive(false);
    }
}
