namespace EliminateModule;

/// <summary>
/// An arrangement of equal pieces, drawn row by row from the top: o and O are pieces, a dot is any cell. An arrow is a piece
/// too, which has to be swapped to where it points.
/// </summary>
internal sealed class BoardShape
{
    private const string Arrows = "^v<>"; // in the order of EliminateDirection

    // Seen from the shape's lower left corner, as if that were the board's.
    private readonly int[] pieces;
    private readonly UInt128 mask;
    private readonly int moving;
    private readonly EliminateDirection move = EliminateDirection.None;

    /// <summary>Where the lower left corner may lie, so that all of the shape is on the board.</summary>
    private readonly UInt128 corners;

    public BoardShape(string drawing)
    {
        var rows = drawing.Split('/');
        var found = new List<int>();
        for (int h = 0; h < rows.Length; h++)
            for (int w = 0; w < rows[0].Length; w++)
            {
                char symbol = rows[^(h + 1)][w];
                if (symbol == '.') continue;
                int cell = h * CellSet.Width + w;
                found.Add(cell);
                mask |= CellSet.Of(h, w);
                if (symbol == 'O') Center = cell;
                if (Arrows.Contains(symbol))
                {
                    (moving, move) = (cell, (EliminateDirection)Arrows.IndexOf(symbol));
                    var (dh, dw) = EliminateGrid.Offset(move);
                    Center = cell + dh * CellSet.Width + dw;
                }
            }
        pieces = [.. found];
        for (int h = 0; h <= CellSet.Height - rows.Length; h++)
            for (int w = 0; w <= CellSet.Width - rows[0].Length; w++)
                corners |= CellSet.Of(h, w);
    }

    /// <summary>The cell of the O, or the one that the arrow points to.</summary>
    public int Center { get; }

    public int MovingPiece => moving;

    /// <summary>From the bottom row up, each row from the left.</summary>
    public ReadOnlySpan<int> Pieces => pieces;

    /// <summary>Where the shape fits into the cells: the places of its lower left corner.</summary>
    public UInt128 CornersIn(UInt128 cells, in SwapMap swaps)
    {
        var fitting = corners;
        foreach (int piece in pieces)
        {
            fitting &= cells >> piece;
            if (fitting == 0) return 0;
        }
        return fitting & swaps[move] >> moving;
    }

    public bool FitsAt(int corner, UInt128 cells, in SwapMap swaps) =>
        corners.Has(corner) && (mask << corner & ~cells) == 0 && swaps[move].Has(corner + moving);

    public UInt128 CellsAt(int corner) => mask << corner;

    /// <summary>The same once the moving piece has changed places.</summary>
    public UInt128 MatchAt(int corner) => (mask & ~(UInt128.One << moving) | UInt128.One << Center) << corner;
}
