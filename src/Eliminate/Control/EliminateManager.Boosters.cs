using System.Numerics;

namespace EliminateModule;

/// <summary>The status bar's boosters and the tutorial's say in them. The status bar selects, pays and animates them.</summary>
public sealed partial class EliminateManager
{
    public bool StepBack() => isShowing && gamingUI is not null && gamingUI.StepBack();

    public bool IsUIPropSelected() => gamingUI?.IsFunctionButtonClicked() ?? false;

    internal bool BoosterTakesTouches => gamingUI?.TakesTouches ?? false;

    /// <summary>A tap while a booster is selected; beside the board it lets go of the booster.</summary>
    public void OnlyClickOneGrid(EliminateGrid? clickedGrid)
    {
        if (clickedGrid is null)
        {
            if (!ShouldTutoral()) gamingUI?.ClearFunctionButtonState();
        }
        else if (tutoral?.IsInteractGrid(clickedGrid, 0, false) ?? true) gamingUI?.OnOneGridClicked(clickedGrid);
    }

    /// <summary>The dice mixes all pieces, so a tap between two parts of the board means it as well as one on a piece.</summary>
    internal EliminateGrid? CellForDice(Vector3 place)
    {
        if (gamingUI?.IsDiceChosen != true || GetCurrentGrids() is not { } grids) return null;
        var cells = grids.OfType<EliminateGrid>().ToArray();
        return Lies(place.X, static cell => cell.Object.Position.X) && Lies(place.Y, static cell => cell.Object.Position.Y)
            ? cells.MinBy(cell => Vector3.DistanceSquared(cell.Object.Position, place)) : null;

        bool Lies(float at, Func<EliminateGrid, float> of) =>
            at > cells.Min(of) - EliminateConstant.GRID_SIDE_SIZE / 2 && at < cells.Max(of) + EliminateConstant.GRID_SIDE_SIZE / 2;
    }

    public bool CanHammerHit(EliminateGrid grid) => reactions!.CanHammerHit(grid);

    public void HammerButtonEvent(EliminateGrid grid)
    {
        reactions!.HammerReaction(grid);
        shouldHint = true;
    }

    public void HorizonButtonEvent(EliminateGrid grid, Action? onComplete) => ClearLine(grid, true, onComplete);

    public void VerticalButtonEvent(EliminateGrid grid, Action? onComplete) => ClearLine(grid, false, onComplete);

    private void ClearLine(EliminateGrid grid, bool isHorizon, Action? onComplete) =>
        reactions!.StartRoutine(reactions.UILineReaction(grid, isHorizon, () =>
        {
            shouldHint = true;
            onComplete?.Invoke();
        }));

    public void ShuffleButtonEvent()
    {
        if (!rules!.UIRefreshGrids(out var moves)) return;
        reactions!.RefreshGrids(moves);
        PlaySound(EliminateSoundType.Refresh, default);
    }

    public void SetUIPropUsable(bool hammer, bool horizon, bool vertical, bool shuffle) => gamingUI?.SetUIPropUsable(hammer, horizon, vertical, shuffle);

    public void SetUIPropUnlock(PropType propType, string text) => gamingUI?.SetUIPropUnlock(propType, text);

    public void ChangePropCount(PropType propType, int count, int freeSeconds) => gamingUI?.ChangePropCount(propType, count, freeSeconds);

    public Vector2 GetUIPropButtonScreenPosition(PropType propType) =>
        gamingUI?.GetPropScreenPosition(propType) is { } position ? position.AsVector2() : default;

    public bool ShouldTutoral() => tutoral?.ShouldTutoral() ?? false;

    public bool IsInteractUIProp(PropType propType) => tutoral?.IsInteractUIProp(propType) ?? true;

    public bool TutoralExistUIProp(PropType propType) => tutoral?.ExistUIProp(propType) ?? false;

    public void OnOneFunctionButtonClicked(PropType propType)
    {
        if (ShouldTutoral() && IsInteractUIProp(propType)) ShowTutoral(true, 0);
    }

    public void TutoralInteractionDone() => tutoral?.TutoralInteractionDone();

    /// <summary>The next step of the tutorial shows once the board is still.</summary>
    public void TutoralAfterStable() => shouldGridStableTutoral = true;

    /// <summary>Only the first page's tutorial keeps its cells from being replaced.</summary>
    public void TutoralAllShowGrids(out bool[,]? allShowGrids)
    {
        allShowGrids = null;
        if (currentPage?.PageIndex == 0) tutoral?.TutoralAllShowGrids(out allShowGrids);
    }

    public void TutoralMissleGrids(out bool[,]? missleGrids)
    {
        missleGrids = null;
        tutoral?.TutoralMissleGrids(out missleGrids);
    }
}
