namespace EliminateModule;

/// <summary>Sets of cells, a bit each: the lowest bit is the lower left cell, nine bits make a row.</summary>
internal static class CellSet
{
    public const int Width = EliminateConstant.MAX_GRID_WIDTH;
    public const int Height = EliminateConstant.MAX_GRID_HEIGHT;

    public static UInt128 Of(int h, int w) => UInt128.One << (h * Width + w);

    public static UInt128 Of(EliminateGrid grid) => Of(grid.hIndex, grid.wIndex);

    public static bool Has(this UInt128 cells, EliminateGrid grid) => cells.Has(grid.hIndex * Width + grid.wIndex);

    public static bool Has(this UInt128 cells, int h, int w) => h is >= 0 and < Height && w is >= 0 and < Width && cells.Has(h * Width + w);

    public static bool Has(this UInt128 cells, int cell) => (cells >> cell & UInt128.One) != 0;

    /// <summary>The cell that comes first, row by row from the bottom and each row from the left. It leaves the set.</summary>
    public static int TakeFirst(ref this UInt128 cells)
    {
        int first = (int)UInt128.TrailingZeroCount(cells);
        cells &= cells - UInt128.One;
        return first;
    }

    /// <summary>What a map of the page holds for the cell.</summary>
    public static ref T At<T>(this T[,] map, EliminateGrid cell) => ref map[cell.hIndex, cell.wIndex];

    public static EliminateGrid? At(this EliminateGrid?[,] grids, int cell) => grids[cell / Width, cell % Width];
}
