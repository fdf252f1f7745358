using static EliminateModule.EliminateDirection;

namespace EliminateModule;

/// <summary>New pieces for empty cells.</summary>
public sealed partial class EliminateMove
{
    /// <summary>
    /// The new piece, and the cover that comes with it; none when no spawner can feed the cell. One whose own spawner is walled off
    /// borrows from a neighbour at its side.
    /// </summary>
    public EliminateItem[]? Spawn(EliminateGrid grid, ref EliminateGrid?[,] grids)
    {
        var direction = grid.GetCurrentDirection();
        var behind = EliminateUtility.OppositeDirection(direction);
        if (!grid.ExistClapBoard(behind)) return grid.Spawn(grid);

        bool odd = Scene.Random.Below(10) % 2 == 1;
        var (first, second) = direction switch
        {
            Up or Down => odd ? (Right, Left) : (Left, Right),
            Left or Right => odd ? (Down, Up) : (Up, Down),
            _ => (None, None),
        };
        return Borrow(first, grids) is { Length: > 0 } pieces ? pieces : Borrow(second, grids);

        EliminateItem[]? Borrow(EliminateDirection side, EliminateGrid?[,] grids)
        {
            if (side == None || grid.ExistClapBoard(side)) return null;
            var (h, w) = EliminateGrid.Offset(side);
            return NeighborGridSpawn(grid, grid.hIndex + h, grid.wIndex + w, ref grids, direction, behind);
        }
    }

    private static EliminateItem[]? NeighborGridSpawn(EliminateGrid spawnedToGrid, int h, int w, ref EliminateGrid?[,] grids,
        EliminateDirection gridDirection, EliminateDirection oppositeDirection) =>
        h is >= 0 and < Height && w is >= 0 and < Width && grids[h, w] is { } neighbor
        && neighbor.GetCurrentDirection() == gridDirection && !neighbor.ExistClapBoard(oppositeDirection) ? neighbor.Spawn(spawnedToGrid) : null;
}
