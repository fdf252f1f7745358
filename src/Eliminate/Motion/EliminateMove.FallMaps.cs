namespace EliminateModule;

/// <summary>What gravity knows of the page as a whole, made anew at every pass: row 0 at the bottom.</summary>
public sealed partial class EliminateMove
{
    private const int Height = EliminateConstant.MAX_GRID_HEIGHT, Width = EliminateConstant.MAX_GRID_WIDTH;

    /// <summary>Cells that pieces reach straight from above or through a portal. Nothing slides into them.</summary>
    private readonly bool[,] highWeights = new bool[Height, Width];
    private readonly bool[,] canFallFrom = new bool[Height, Width];
    private readonly bool[,] canFallTo = new bool[Height, Width];
    private readonly bool[,] visited = new bool[Height, Width];

    // A cell can come up twice in one flood: through a portal and from above.
    private readonly EliminateGrid[] oneFloodGrids = new EliminateGrid[2 * Height * Width];

    /// <summary>Hands out the maps themselves. They are as fresh as the last <see cref="FloodSetWeight"/>.</summary>
    public void GetFallInfor(out bool[,] canFallFrom, out bool[,] canFallTo, out bool[,] highWeights) =>
        (canFallFrom, canFallTo, highWeights) = (this.canFallFrom, this.canFallTo, this.highWeights);

    public void FloodSetWeight(ref EliminateGrid?[,] grids)
    {
        Array.Clear(highWeights);
        Array.Clear(visited);
        foreach (var grid in grids)
        {
            if (grid is null) continue;
            canFallFrom.At(grid) = grid.canFallFrom && !grid.enableInDisableOut;
            canFallTo.At(grid) = !grid.isFallFreezed && grid.GetMatchItem() is null;
        }
        for (int h = Height - 1; h >= 0; h--)
            for (int w = 0; w < Width; w++)
            {
                if (grids[h, w] is not { } grid || visited[h, w] || !canFallFrom[h, w]) continue;
                if (grid.GetMatchItem()?.itemController?.controllerMoveInfor is { } block) FloodBlock(block);
                else Flood(grid);
            }
    }

    private void Flood(EliminateGrid source)
    {
        int count = 0;
        Visit(source);
        for (int i = 0; i < count; i++)
        {
            var grid = oneFloodGrids[i];
            grid.GetNextGrids(out var nextGrids, out bool[] straights);
            for (int next = 0; next < nextGrids.Length; next++)
            {
                if (!straights[next]) continue;
                var (h, w) = (nextGrids[next].hIndex, nextGrids[next].wIndex);
                highWeights[h, w] = true;
                if (canFallTo[h, w] && !visited[h, w]) Visit(nextGrids[next]);
            }
            if (!grid.ExistPortal(out _, out _, out var far) || highWeights[far!.hIndex, far.wIndex]) continue;
            highWeights.At(far) = true;
            if (canFallTo.At(far) && !visited.At(far)) oneFloodGrids[count++] = far;
        }

        void Visit(EliminateGrid grid)
        {
            visited.At(grid) = true;
            oneFloodGrids[count++] = grid;
        }
    }

    /// <summary>A block fills cells only as far as its whole front gets.</summary>
    private void FloodBlock(ControllerMove block)
    {
        var front = block.FrontGrids();
        int left = front.Length;
        bool whole = true;
        for (int steps = 0; left > 0 && steps < Height * Width; steps++) // portals may lead round in a ring
        {
            int moved = 0;
            for (int i = 0; i < left; i++)
            {
                visited[front[i].hIndex, front[i].wIndex] = true;
                if (StraightOn(front[i]) is { } next && canFallTo.At(next)) front[moved++] = next;
            }
            whole &= moved == left;
            left = moved;
            for (int i = 0; whole && i < left; i++) highWeights[front[i].hIndex, front[i].wIndex] = true;
        }
    }

    private static EliminateGrid? StraightOn(EliminateGrid grid) => grid.ExistPortal(out _, out _, out var far) ? far : Below(grid);
}
