namespace EliminateModule;

/// <summary>For each side, the cells whose piece may change places with the one there.</summary>
internal readonly record struct SwapMap(UInt128 Up, UInt128 Down, UInt128 Left, UInt128 Right)
{
    /// <summary>The cells whose piece may change places with some other.</summary>
    public UInt128 Any => Up | Down | Left | Right;

    /// <summary>No side: nothing has to be swapped, so all cells will do.</summary>
    public UInt128 this[EliminateDirection side] => side switch
    {
        EliminateDirection.Up => Up,
        EliminateDirection.Down => Down,
        EliminateDirection.Left => Left,
        EliminateDirection.Right => Right,
        _ => UInt128.MaxValue,
    };

    /// <summary>The swaps among these cells that no wall bars.</summary>
    public static SwapMap Within(UInt128 cells, EliminateGrid?[,] grids)
    {
        UInt128 up = 0, down = 0, left = 0, right = 0;
        for (var rest = cells; rest != 0;)
        {
            var grid = grids.At(rest.TakeFirst())!;
            Add(ref up, EliminateDirection.Up);
            Add(ref down, EliminateDirection.Down);
            Add(ref left, EliminateDirection.Left);
            Add(ref right, EliminateDirection.Right);

            void Add(ref UInt128 swaps, EliminateDirection side)
            {
                var (dh, dw) = EliminateGrid.Offset(side);
                if (cells.Has(grid.hIndex + dh, grid.wIndex + dw) && !grid.ExistClapBoard(side)) swaps |= CellSet.Of(grid);
            }
        }
        return new(up, down, left, right);
    }
}
