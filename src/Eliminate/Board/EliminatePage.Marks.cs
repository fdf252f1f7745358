using Engine;

namespace EliminateModule;

/// <summary>What is painted on the ground: the merged picture of the tiles shows it too.</summary>
public sealed partial class EliminatePage
{
    private SceneObject marks = null!;

    private void MarkCells() => ForEachGrid(grid =>
    {
        if (grid.EnableDye() && Mark(EliminateConstant.GRID_DYE, grid.hIndex, grid.wIndex)?.Find("show")?.Get<SpriteRenderer>() is { } picture)
            picture.SortingOrder = grid.wIndex - EliminateConstant.MAX_GRID_WIDTH * grid.hIndex;
        MarkGap(grid);
    });

    /// <summary>Where pieces fall on behind a gap of the board, an arrow at its end leads to them. Portals that are seen need none.</summary>
    private void MarkGap(EliminateGrid grid)
    {
        if (grid.HiddenWayOut is not { } far) return;
        var way = far.GetCurrentDirection();
        var (dh, dw) = EliminateGrid.Offset(way);
        if (far.Neighbor(-dh, -dw) is null && Mark(EliminateConstant.GRID_GAP, far.hIndex - dh, far.wIndex - dw) is { } arrow)
            arrow.Angle = EliminatePortal.Turn(way);
    }

    private SceneObject? Mark(string template, int h, int w)
    {
        if (manager.GetInstance(template) is not { } mark) return null;
        mark.SetParent(marks, keepWorld: false);
        mark.Position = GetGridPosition(h, w);
        return mark;
    }
}
