namespace EliminateModule;

/// <summary>Shapes that make the same special; none for a plain match. Where several fit, the first one counts.</summary>
internal sealed class MatchKind(EliminateItemType special, params string[] drawings)
{
    public EliminateItemType Special => special;

    public BoardShape[] Shapes { get; } = Array.ConvertAll(drawings, drawing => new BoardShape(drawing));

    /// <summary>The lower left corners of all places where a shape fits.</summary>
    public UInt128 CornersIn(UInt128 cells, in SwapMap swaps)
    {
        UInt128 corners = 0;
        foreach (var shape in Shapes) corners |= shape.CornersIn(cells, swaps);
        return corners;
    }

    public BoardShape? FirstAt(int corner, UInt128 cells, in SwapMap swaps)
    {
        foreach (var shape in Shapes)
            if (shape.FitsAt(corner, cells, swaps)) return shape;
        return null;
    }

    /// <summary>All places where a shape fits, row by row from the bottom. Of several shapes in one corner the last comes first.</summary>
    public IEnumerable<(BoardShape Shape, int Corner)> PlacesIn(UInt128 cells, SwapMap swaps)
    {
        for (var corners = CornersIn(cells, swaps); corners != 0;)
        {
            int corner = corners.TakeFirst();
            for (int i = Shapes.Length - 1; i >= 0; i--)
                if (Shapes[i].FitsAt(corner, cells, swaps)) yield return (Shapes[i], corner);
        }
    }
}
