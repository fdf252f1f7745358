using Engine;

namespace EliminateModule;

/// <summary>Joins the cells that a dark screen leaves bright into holes with round corners, a little larger than the cells.</summary>
internal static class HoleShape
{
    private static readonly (int Side, int Up, Func<EliminateGridBackground, Pieces> Of)[] corners =
    [
        (-1, 1, cell => new(cell.inTopLeft, cell.outTopLeft, cell.topLeft, cell.leftUp, cell.backgroundLeftTop, cell.backgroundLeftTopSmall)),
        (1, 1, cell => new(cell.inTopRight, cell.outTopRight, cell.topRight, cell.rightUp, cell.backgroundRightTop, cell.backgroundRightTopSmall)),
        (-1, -1, cell => new(cell.inBottomLeft, cell.outBottomLeft, cell.bottomLeft, cell.leftDown, cell.backgroundLeftBottom, cell.backgroundLeftBottomSmall)),
        (1, -1, cell => new(cell.inBottomRight, cell.outBottomRight, cell.bottomRight, cell.rightDown, cell.backgroundRightBottom, cell.backgroundRightBottomSmall)),
    ];

    private readonly record struct Pieces(SceneObject? Inner, SceneObject? Outer, SceneObject? Level, SceneObject? Upright, SceneObject? Quarter, SceneObject? SmallQuarter);

    /// <param name="place">Gives a mask cell with all its pieces hidden, standing on that row and column.</param>
    /// <param name="quarters">Fills cells by quarters, small ones where the shape is round; else by their whole background.</param>
    public static void Build(bool[,] bright, Func<int, int, EliminateGridBackground> place, bool quarters)
    {
        for (int h = 0; h < bright.GetLength(0); h++)
            for (int w = 0; w < bright.GetLength(1); w++)
            {
                var cell = bright[h, w] ? place(h, w) : null;
                if (cell is not null && !quarters) cell.background?.SetActive(true);
                foreach (var (toSide, up, of) in corners)
                {
                    bool side = At(h, w + toSide), above = At(h + up, w), across = At(h + up, w + toSide);
                    if (!bright[h, w])
                    {
                        if (side && above) of(cell ??= place(h, w)).Inner?.SetActive(true);
                        continue;
                    }
                    var pieces = of(cell!);
                    bool round = !side && !above && !across;
                    if (round) pieces.Outer?.SetActive(true);
                    else if (!above && !across) pieces.Level?.SetActive(true);
                    else if (!side && !across) pieces.Upright?.SetActive(true);
                    if (quarters) (round ? pieces.SmallQuarter : pieces.Quarter)?.SetActive(true);
                }
            }

        bool At(int h, int w) => h >= 0 && h < bright.GetLength(0) && w >= 0 && w < bright.GetLength(1) && bright[h, w];
    }
}
