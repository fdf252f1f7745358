using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>How a level begins: its pieces drop into their cells from behind the frame, row after row from below. All lie still before the first move.</summary>
public sealed partial class EliminateMove
{
    private const float Start = 0.3f; // the frame and the status bar come first; the last piece lies when the first move is allowed
    private const float RowStagger = 0.036f;
    private const float ColumnStagger = 0.012f;
    private const float Foot = -0.32f;

    /// <summary>How high a piece still is above its cell, in cells, by the seconds since it set off.</summary>
    public Curve dropInHeight = Curve.Constant(0);

    /// <summary>How much wider than high a piece is squeezed then.</summary>
    public Curve dropInSqueeze = Curve.Constant(0);

    public void DropIn(EliminateGrid?[,] grids)
    {
        var dropping = new List<(HeldItem Item, float Delay)>();
        foreach (var grid in grids)
            for (var layer = EliminateLayer.Middle; grid is not null && layer <= EliminateLayer.Top; layer++)
                if (grid.GetItemInLayer(layer) is { } item && item.GetWaveTransform() is not null)
                {
                    item.ShowOnly(BelowFrame(grids, grid));
                    dropping.Add((new HeldItem(item), Start + grid.hIndex * RowStagger + grid.wIndex * ColumnStagger));
                }
        if (dropping.Count > 0) StartRoutine(DropIn(dropping));
    }

    /// <summary>What lies below the upper edge of the cell's column, or of the part of it below a hole.</summary>
    private static HalfPlane BelowFrame(EliminateGrid?[,] grids, EliminateGrid grid)
    {
        int top = grid.hIndex;
        while (top + 1 < Height && grids[top + 1, grid.wIndex] is not null) top++;
        return HalfPlane.Beyond(grids[top, grid.wIndex]!.Object.Position.AsVector2() + new Vector2(0, Cell / 2), -Vector2.UnitY);
    }

    private IEnumerator<Wait> DropIn(List<(HeldItem Item, float Delay)> dropping)
    {
        float length = Math.Max(dropInHeight.Length, dropInSqueeze.Length), end = length + dropping.Max(piece => piece.Delay);
        for (float time = 0; time < end; time += StepTime)
        {
            foreach (var (held, delay) in dropping)
                if (held.Alive) Place(held.Item.GetWaveTransform()!, Math.Clamp(time - delay, 0, length));
            yield return Wait.Step;
        }
        foreach (var (held, _) in dropping)
        {
            if (!held.Alive) continue;
            held.Item.ResetWaveTransform();
            held.Item.ShowOnly(null);
        }

        void Place(SceneObject piece, float time)
        {
            float squeeze = dropInSqueeze.Evaluate(time);
            piece.LocalScale = new Vector3(1 + squeeze, 1 - squeeze, 1);
            piece.LocalPosition = new Vector3(0, dropInHeight.Evaluate(time) * Cell + Foot * squeeze, 0);
        }
    }
}
