using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>How a wave appears: the dark screen with holes, the bubble, the hand or the arrow.</summary>
public sealed partial class EliminateTutoral
{
    /// <summary>How far an opening in the frame, and a basket below it, reach beyond their cell, as a part of a cell.</summary>
    private const float HatchReach = 0.3f, ExitReach = 0.9f, LowExitReach = 0.45f;

    private const int Hops = 4;
    private const float HopHeight = 0.14f;

    // Set by the template.
    public EliminateGridBackground? maskBGGrid;

    private RenderTexture? tutoralMask;

    /// <summary>Shows the wave after that many steps. False when there is none.</summary>
    public bool ShowTutoral(int frame)
    {
        if (Wave is not { } wave)
        {
            HideTutoral();
            return false;
        }
        coverUI.HideHandAndArrow();
        StartRoutine(After(frame, () => ShowMaskAndHint(wave)));
        StartRoutine(After(frame, () => ShowHand(wave)));
        manager.TutoralFinishStep(waveCount);
        return true;
    }

    private IEnumerator<Wait> After(int frames, Action show)
    {
        for (; frames > 0; frames--)
        {
            tutoralForbidInteraction = true;
            yield return Wait.Step;
        }
        show();
    }

    private void ShowMaskAndHint(EliminateTutoralData.TutoralWave wave)
    {
        manager.PlaySound(EliminateSoundType.TutoralShow, Vector3.Zero);
        Object.LocalScale = Vector3.One;
        var aboveBright = OnScreen(manager.GetGridPosition(wave.infoH + rowsMoved, wave.infoW));
        coverUI.ShowTutoralUIHole(wave.target == 1, wave.target == 0, wave.uiProp, WindSign is not null, !manager.IsLastPage());
        var pieces = BuildHoles();
        EliminateUtility.CreateTutoralMask(manager.maskCamera!, ref tutoralMask);
        coverUI.HideTutoralUIHole();
        foreach (var piece in pieces)
        {
            piece.SetActive(false);
            piece.Destroy();
        }
        coverUI.ShowTutoral(wave.info, aboveBright, tutoralMask);
        foreach (var cell in showGrids)
        {
            if (cell.Hatch?.Find("show") is { } opening) Hop(opening);
            if (TellsOfExits && cell.WayOut?.Basket is { } basket) Hop(basket);
        }
        if (IsNoInteractTutoral())
            foreach (var wall in showGrids.SelectMany(static cell => cell.Walls).Distinct()) Swing(wall.Object);
        if (WindSign?.now is { } vane) Swing(vane);
        if (IsNoInteractTutoral() && !TellsOfBar) coverUI.AskForTap();
    }

    /// <summary>A few times, the way that the pieces go.</summary>
    private static void Hop(SceneObject opening)
    {
        opening.KillTweens();
        var (rest, hops) = (opening.LocalPosition, new Sequence(opening));
        for (int i = 0; i < Hops; i++)
            hops.Append(opening.LocalMoveTo(rest - new Vector3(0, HopHeight, 0), 0.25f).Ease(Ease.OutQuad)).Append(opening.LocalMoveTo(rest, 0.3f).Ease(Ease.InQuad)).Interval(0.15f);
    }

    /// <summary>To and fro, less and less.</summary>
    private static void Swing(SceneObject thing)
    {
        thing.KillTweens();
        float rest = thing.LocalAngle;
        var swings = new Sequence(thing).Interval(0.4f);
        foreach (float angle in (float[])[10, -8, 5, -3, 0]) swings.Append(thing.TurnTo(rest + angle, 0.14f).Ease(Ease.InOutSine));
    }

    /// <summary>The wave only tells something of the status bar. The board stays bright: the next move sends the hint away.</summary>
    private bool TellsOfBar => IsNoInteractTutoral() && Wave!.target >= 0;

    /// <summary>A lesson about something else that lies above exits leaves them dark.</summary>
    private bool TellsOfExits => IsNoInteractTutoral()
        || Array.Exists(showGrids, static cell => cell.GetMatchItem() is { } item && Obstacles.Of((item.GetItemController() ?? item).GetItemType()).FallsOut);

    private bool TellsOfPage => Wave is { } wave && IsOfPage(wave);

    private static bool IsOfPage(EliminateTutoralData.TutoralWave wave) =>
        wave is { uiProp: PropType.None, target: < 0, interactGridsH: [], showGridsH: [] };

    /// <summary>A wave that only tells something lights it too, where one hangs.</summary>
    private EliminateWindSign? WindSign => IsNoInteractTutoral() ? manager.GetCurrentPage()?.WindSign : null;

    private List<SceneObject> BuildHoles()
    {
        var bright = NewMap();
        foreach (var grid in TellsOfBar || TellsOfPage ? manager.GetCurrentGrids()!.OfType<EliminateGrid>() : showGrids) bright.At(grid) = true;
        var pieces = new List<SceneObject>();
        HoleShape.Build(bright, (h, w) => Place(h, w, Vector3.Zero), quarters: true);
        AddBeyond(static cell => cell.Hatch is not null, -HatchReach);
        AddBeyond(cell => TellsOfExits && cell.WayOut is { IsLow: false }, ExitReach);
        AddBeyond(cell => TellsOfExits && cell.WayOut is { IsLow: true }, LowExitReach);
        if (WindSign is { } sign)
        {
            var plaque = sign.ground!.Copy(sign.Object);
            plaque.Layer = EliminateConstant.LAYER_HOLE;
            pieces.Add(plaque);
        }
        return pieces;

        void AddBeyond(Func<EliminateGrid, bool> has, float reach)
        {
            foreach (var cells in showGrids.Where(has).GroupBy(static cell => cell.GetCurrentDirection()))
            {
                bright = NewMap();
                foreach (var cell in cells) bright.At(cell) = true;
                var beyond = reach * EliminateGrid.Step(cells.Key);
                HoleShape.Build(bright, (h, w) => Place(h, w, beyond), quarters: true);
            }
        }

        EliminateGridBackground Place(int h, int w, Vector3 beside)
        {
            var piece = maskBGGrid!.Object.Copy(maskBGGrid.Object.Parent);
            (piece.Position, piece.Angles) = (manager.GetGridPosition(h, w) + beside, Vector3.Zero);
            piece.SetActive(true);
            pieces.Add(piece);
            return piece.Get<EliminateGridBackground>()!;
        }
    }

    private void ShowHand(EliminateTutoralData.TutoralWave wave)
    {
        if (wave.uiProp != PropType.None || wave.target >= 0)
        {
            coverUI.HideHandAndArrow();
            coverUI.ShowTutoralArrow(wave.target == 1, wave.target == 0, wave.uiProp);
        }
        else if (interGrids is [var only]) coverUI.ShowHand(OnScreen(only.Object.Position), EliminateDirection.None);
        else if (Drag is var (from, to)) coverUI.ShowHand(OnScreen(from.Object.Position), Way(from, to));
        else coverUI.HideHandAndArrow();
    }

    /// <summary>What the hand drags and where, in a wave that asks for a swap.</summary>
    private (EliminateGrid From, EliminateGrid To)? Drag =>
        Wave is { uiProp: PropType.None, target: < 0 } && interGrids is [var from, var to, ..] && from != to ? (from, to) : null;

    /// <summary>The player has tried something else: what is bright shakes, and the hand starts again. False when no move is asked for.</summary>
    public bool PointAgain()
    {
        if (Wave is not { uiProp: PropType.None } wave || interGrids.Length == 0 || !coverUI.IsDark) return false;
        foreach (var cell in showGrids) cell.Rattle();
        ShowHand(wave);
        return true;
    }

    private static EliminateDirection Way(EliminateGrid from, EliminateGrid to) =>
        from.hIndex > to.hIndex ? EliminateDirection.Down
        : from.hIndex < to.hIndex ? EliminateDirection.Up
        : from.wIndex < to.wIndex ? EliminateDirection.Right : EliminateDirection.Left;

    private Vector3 OnScreen(Vector3 position) => new(manager.baseCamera!.WorldToScreen(position), 0);
}
