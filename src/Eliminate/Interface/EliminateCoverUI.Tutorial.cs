using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The tutorial's dark screen with its holes, the speech bubble, the hand and the arrow.</summary>
public sealed partial class EliminateCoverUI
{
    /// <summary>On the canvas: half a row of cells, how wide the board's frame is, and how high a bubble of two lines.</summary>
    private const float HalfRow = 36, Frame = 14, BubbleHeight = 83;

    /// <summary>Words that need more than a line are a little smaller and lie closer to the bubble's edge.</summary>
    private const float OneLine = 32, Longer = 30, Closer = 12;

    /// <summary>Seconds in which the dark comes and goes.</summary>
    private const float Dusk = 0.2f, Dawn = 0.15f;

    // Set by the template.
    public Image? tutoralMask;
    public SceneObject? tutoralHint;

    /// <summary>Where the bubble hangs: from the status bar, in which the bear sits; or lower, with room for an arrow while he speaks of the bar itself.</summary>
    public SceneObject? tutoralHintBelowBar;
    public SceneObject? tutoralHintBelowArrow;

    /// <summary>The bubble covers goals and moves where a tall board, or a sign that hangs there, leaves no room below the bar.</summary>
    public RectArea? tutoralHintBesideBear;
    public Text[] tutoralHintContains = [];
    public SceneObject? tutoralHoleTargetGO;
    public SceneObject? tutoralHoleInteractionGO;
    public SceneObject? tutoralHoleBearGO;
    public SceneObject? tutoralHolePagesGO;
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
    private float hintMargins;
    private int hintChangeSizeCountDown;
    private Vector3 hintPlace;
    private bool isBesideBear;
    private float aboveBright;
    private RenderTexture? holes;

    /// <summary>A lesson is in view. Its dark may still be going when it no longer is.</summary>
    public bool IsDark { get; private set; }

    private void InitialHint()
    {
        if (currentHintPanelRect is not null) return; // later pages find the panel as the last text left it
        currentHintPanelRect = tutoralHint!.Find("panel")!.Area!;
        originHintPanelSize = currentHintPanelRect.Rect.Size;
        hintMargins = originHintPanelSize.X - tutoralHint.Find("contain")!.Area!.Width;
    }

    /// <param name="contain">The text itself, or the number of one.</param>
    /// <param name="screenPosition">The middle of the row above the bright cells.</param>
    /// <param name="mask">What stays bright.</param>
    public void ShowTutoral(string contain, Vector3 screenPosition, RenderTexture? mask)
    {
        ShowHint(int.TryParse(contain, out int id) ? manager.GetLocalizationTextByID(id) : contain, screenPosition);
        tutoralMask!.Material!.MainTexture = holes = mask;
        Darken(true);
    }

    /// <summary>Only the bubble.</summary>
    /// <param name="contain">The number of a text.</param>
    public void ShowTutoral(string contain, Vector3 screenPosition)
    {
        ShowHint(manager.GetLocalizationTextByID(int.Parse(contain)), screenPosition);
        Darken(false);
    }

    /// <summary>From how dark it is now: where one lesson follows another it stays so.</summary>
    private void Darken(bool dark)
    {
        if (IsDark == dark) return;
        IsDark = dark;
        var cover = tutoralMask!.Object;
        cover.KillTweens();
        if (dark)
        {
            cover.SetActive(true);
            cover.FadeTo(1, Dusk).Ease(Ease.OutQuad);
            return;
        }
        cover.FadeTo(0, Dawn).Ease(Ease.Linear).Then(() =>
        {
            cover.SetActive(false);
            holes?.Release(); // each lesson draws its own
        });
    }

    private void ShowHint(string text, Vector3 screenPosition)
    {
        tutoralHint!.SetActive(text.Length > 0);
        if (text.Length == 0) return;
        aboveBright = LowerEdge(screenPosition);
        tutoralHint.LocalPosition = hintPlace;
        tutoralHint.Find("panel/tail")!.SetActive(!isBesideBear);
        tutoralHint.Find("panel/tail_beside")!.SetActive(isBesideBear);
        foreach (var label in tutoralHintContains)
        {
            var words = label.Object.Area!;
            words.SetSize(new(HintWidth - hintMargins, words.Height));
            (label.Content, label.FontSize) = (text, OneLine);
            if (label.Lines.Count > 1) label.FontSize = Longer;
        }
        hintChangeSizeCountDown = 3;
        tutoralHint.Get<Animator>()!.Play("show");
    }

    private float HintWidth => isBesideBear ? tutoralHintBesideBear!.Width : originHintPanelSize.X;

    /// <summary>Of a row of the board, on the canvas.</summary>
    private float LowerEdge(Vector3 middleOfRow) => tutoralHint!.Parent!.ToLocal(FromScreen(middleOfRow)).Y - HalfRow;

    /// <summary>The upper edge of its frame, on the canvas.</summary>
    private float TopOfBoard
    {
        get
        {
            int rowAboveBoard = manager.Cells.Select(cell => cell.hIndex).DefaultIfEmpty().Max() + 1;
            return LowerEdge(new(manager.baseCamera!.WorldToScreen(manager.GetGridPosition(rowAboveBoard, 0)), 0)) + Frame;
        }
    }

    private bool FitsAboveBoard(Vector3 place) => place.Y - BubbleHeight >= TopOfBoard;

    /// <summary>The panel follows its text, which is laid out at the end of the step.</summary>
    private void FixHintInforPanelSize()
    {
        if (hintChangeSizeCountDown <= 0 || !tutoralHint!.ActiveSelf) return;
        hintChangeSizeCountDown--;
        var words = tutoralHint.Find("contain")!.Area!;
        float edge = originHintPanelSize.Y - (tutoralHintContains[0].FontSize == Longer ? Closer : 0);
        float height = isBesideBear ? tutoralHintBesideBear!.Height : edge + words.Height;
        words.AnchoredPosition = new Vector2(0, (words.Height - height) / 2);
        currentHintPanelRect!.SetSize(new(HintWidth, height));
        tutoralHint.LocalPosition = hintPlace with { Y = isBesideBear ? hintPlace.Y + height / 2 : MathF.Max(hintPlace.Y, aboveBright + height) };
    }

    public void HideTutoral()
    {
        Darken(false);
        tutoralHint!.SetActive(false);
        if (tapToContinueGO!.ActiveSelf) gamingUI!.FadeBoosters(1);
        tapToContinueGO.SetActive(false);
    }

    /// <summary>The hand shows a tap, or the way a piece is dragged.</summary>
    public void ShowHand(Vector3 handScreenPosition, EliminateDirection moveDir)
    {
        handHook!.Position = FromScreen(handScreenPosition);
        handHook.SetActive(true);
        handAnimator!.Play(moveDir == EliminateDirection.None ? "click" : moveDir.ToString().ToLowerInvariant());
    }

    /// <summary>How far it has come, from 0 to 1; 0 while it is away.</summary>
    public float HandRound => handHook!.ActiveSelf ? handAnimator!.NormalizedTime : 0;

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
    /// <param name="isWind">Its sign hangs between bar and board, and stays in sight.</param>
    /// <param name="isPages">So does that of the pages.</param>
    public void ShowTutoralUIHole(bool isTarget, bool isInteraction, PropType propType, bool isWind, bool isPages)
    {
        HideTutoralUIHole();
        bool isOfBar = isTarget || isInteraction;
        isBesideBear = !isOfBar && (isWind || isPages || !FitsAboveBoard(tutoralHintBelowBar!.LocalPosition));
        hintPlace = (isOfBar ? tutoralHintBelowArrow : isBesideBear ? tutoralHintBesideBear!.Object : tutoralHintBelowBar)!.LocalPosition;
        (isTarget ? tutoralHoleTargetGO : isInteraction ? tutoralHoleInteractionGO : propType switch
        {
            PropType.Hammer => tutoralHoleHammerGO,
            PropType.Horizon => tutoralHoleHorizonGO,
            PropType.Vertical => tutoralHoleVerticalGO,
            PropType.Shuffle => tutoralHoleDiceGO,
            PropType.None => isPages ? tutoralHolePagesGO : tutoralHoleBearGO,
            _ => null,
        })?.SetActive(true);
    }

    public void HideTutoralUIHole()
    {
        foreach (var hole in new[]
        {
            tutoralHoleTargetGO, tutoralHoleInteractionGO, tutoralHoleBearGO, tutoralHolePagesGO, tutoralHoleHammerGO, tutoralHoleHorizonGO, tutoralHoleVerticalGO, tutoralHoleDiceGO,
        })
            hole!.SetActive(false);
    }
}
