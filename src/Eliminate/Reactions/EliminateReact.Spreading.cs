using Engine;

namespace EliminateModule;

/// <summary>How an obstacle grows by a cell after a move.</summary>
public sealed partial class EliminateReact
{
    /// <summary>Takes one of the cells beside the obstacle, each as likely; none when there is none. It is one more to clear.</summary>
    private EliminateGrid? Spread(EliminateItemType type, EliminateSoundType sound, Func<EliminateGrid, bool> holds, Func<EliminateGrid, EliminateDirection, EliminateGrid, bool> reaches)
    {
        if (manager.GetItemTemplate(type) is not { layer: var layer }) return null;
        var free = new HashSet<EliminateGrid>();
        foreach (var from in manager.Cells.Where(holds))
            foreach (var side in EliminateGrid.Sides)
                if (from.Neighbor(side) is { } cell && cell.GetItemInLayer(layer) is null && reaches(from, side, cell)) free.Add(cell);
        if (free.Count == 0) return null;

        var target = Scene.Random.Pick([.. free.OrderBy(cell => cell.hIndex).ThenBy(cell => cell.wIndex)]);
        if (manager.TakeItem(type) is not { } piece) return null;
        target.Born(piece, piece.layer, isPropBorn: false, shouldLock: false);
        manager.PlaySound(sound, target.Object.Position);
        manager.FreshTarget(type, 1);
        return target;
    }
}
