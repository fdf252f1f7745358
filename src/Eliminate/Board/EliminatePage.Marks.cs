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

    /// <summary>
    /// Where pieces fall on to another island of the board, an arrow before it leads to them. Portals that are seen need none, and a hole within
    /// an island is an eye or a window.
    /// </summary>
    private void MarkGap(EliminateGrid grid)
    {
        if (grid.HiddenWayOut is not { } far || SameIsland(grid, far)) return;
        var way = far.GetCurrentDirection();
        var (dh, dw) = EliminateGrid.Offset(way);
        if (far.Neighbor(-dh, -dw) is null && Mark(EliminateConstant.GRID_GAP, far.hIndex - dh, far.wIndex - dw) is { } arrow)
            arrow.Angle = EliminatePortal.Turn(way);
    }

    private static bool SameIsland(EliminateGrid from, EliminateGrid to)
    {
        var reached = new List<EliminateGrid> { from };
        for (int i = 0; i < reached.Count; i++)
            reached.AddRange(EliminateGrid.Sides.Select(reached[i].Neighbor).OfType<EliminateGrid>().Except(reached));
        return reached.Contains(to);
    }

    private SceneObject? Mark(string template, int h, int w)
    {
        if (manager.GetInstance(template) is not { } mark) return null;
        mark.SetParent(marks, keepWorld: false);
        mark.Position = GetGridPosition(h, w);
        return mark;
    }
}
