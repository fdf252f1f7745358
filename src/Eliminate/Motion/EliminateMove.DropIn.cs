using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// How a level begins: its pieces drop into their cells from behind the frame, the foremost row first. They come the way that new pieces will:
/// where they rise, the player sees it at once. All lie still before the first move.
/// </summary>
public sealed partial class EliminateMove
{
    private const float Start = 0.3f; // the frame and the status bar come first; the last piece lies when the first move is allowed
    private const float RowStagger = 0.036f;
    private const float ColumnStagger = 0.012f;
    private const float Foot = -0.32f;

    /// <summary>How high a piece still is above its cell, in cells, by the seconds since it set off. Where pieces rise, how deep below it.</summary>
    public Curve dropInHeight = Curve.Constant(0);

    /// <summary>How much wider than high a piece is squeezed then.</summary>
    public Curve dropInSqueeze = Curve.Constant(0);

    public void DropIn(EliminateGrid?[,] grids)
    {
        var dropping = new List<(HeldItem Item, Vector2 Source, float Delay)>();
        foreach (var grid in grids)
        {
            if (grid is null) continue;
            var source = -EliminateGrid.Step(grid.direction).AsVector2() / Cell;
            for (var layer = EliminateLayer.Middle; layer <= EliminateLayer.Top; layer++)
                if (grid.GetItemInLayer(layer) is { } item && item.GetWaveTransform() is not null)
                {
                    item.ShowOnly(InsideFrame(grid));
                    dropping.Add((new HeldItem(item), source, Start + Rank(grid)));
                }
        }
        if (dropping.Count > 0) StartRoutine(DropIn(dropping));
    }

    private static float Rank(EliminateGrid grid) => grid.direction switch
    {
        EliminateDirection.Up => (Height - 1 - grid.hIndex) * RowStagger + grid.wIndex * ColumnStagger,
        EliminateDirection.Left => grid.wIndex * RowStagger + grid.hIndex * ColumnStagger,
        EliminateDirection.Right => (Width - 1 - grid.wIndex) * RowStagger + grid.hIndex * ColumnStagger,
        _ => grid.hIndex * RowStagger + grid.wIndex * ColumnStagger,
    };

    /// <summary>What lies on this side of the edge from which the cell's pieces come: the frame's, or that of a hole.</summary>
    private static HalfPlane InsideFrame(EliminateGrid grid)
    {
        var (first, way) = (grid, EliminateGrid.Step(grid.direction).AsVector2());
        while (first.Neighbor(EliminateUtility.OppositeDirection(grid.direction)) is { } before) first = before;
        return HalfPlane.Beyond(first.Object.Position.AsVector2() - way / 2, way / Cell);
    }

    private IEnumerator<Wait> DropIn(List<(HeldItem Item, Vector2 Source, float Delay)> dropping)
    {
        float length = Math.Max(dropInHeight.Length, dropInSqueeze.Length), end = length + dropping.Max(piece => piece.Delay);
        for (float time = 0; time < end; time += StepTime)
        {
            foreach (var (held, source, delay) in dropping)
                if (held.Alive) Place(held.Item.GetWaveTransform()!, source, Math.Clamp(time - delay, 0, length));
            yield return Wait.Step;
        }
        foreach (var (held, _, _) in dropping)
        {
            if (!held.Alive) continue;
            held.Item.ResetWaveTransform();
            held.Item.ShowOnly(null);
        }

        void Place(SceneObject piece, Vector2 source, float time)
        {
            float squeeze = dropInSqueeze.Evaluate(time), flat = source.X == 0 ? squeeze : -squeeze;
            piece.LocalScale = new Vector3(1 + flat, 1 - flat, 1);
            piece.LocalPosition = new Vector3(source * (dropInHeight.Evaluate(time) * Cell + Foot * squeeze), 0);
        }
    }
}
