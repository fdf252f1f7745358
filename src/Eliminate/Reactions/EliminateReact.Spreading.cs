using Engine;

namespace EliminateModule;

/// <summary>Obstacles that grow: grass under matches and out of its packs, a virus and plasticine by a cell a move.</summary>
public sealed partial class EliminateReact
{
    private const float UnpackStep = 0.05f;

    /// <summary>When one of the cells has grass, all of them get it, save under covers.</summary>
    public void GrassSpread(EliminateGrid[] spreadGrids)
    {
        if (!Array.Exists(spreadGrids, cell => cell.ExistGrass())) return;
        foreach (var cell in spreadGrids)
            if (cell.GetTopCoverItem() is null) cell.SpreadGrass();
    }

    /// <summary>Unrolls a pack's grass both ways to the page's edges, across holes.</summary>
    public IEnumerator<Wait> UnpackGrass(EliminateGrid[] grassGrids, bool isHorizon)
    {
        if (manager.GetCurrentGrids() is not { } grids) yield break;
        manager.PlaySound(EliminateItemType.GrassPack, Object.Position, true, -1);
        for (int distance = 0; ; distance++)
        {
            var reached = from cell in grassGrids
                          from offset in (int[])[distance, -distance]
                          select isHorizon ? (H: cell.hIndex + offset, W: cell.wIndex) : (H: cell.hIndex, W: cell.wIndex + offset);
            var places = reached.Where(place => IsOnPage(place.H, place.W)).ToList();
            if (places.Count == 0) yield break;
            foreach (var (h, w) in places) grids[h, w]?.SpreadGrass();
            yield return Wait.Seconds(UnpackStep);
        }
    }

    /// <summary>Needs a piece to sit on, and walls stop it.</summary>
    public EliminateGrid? VirusSpread() => Spread(EliminateItemType.Virus, EliminateSoundType.VirusSpread,
        cell => cell.ExistVirus(), (from, side, cell) => cell.CanVirusSpread() && !from.ExistClapBoard(side));

    public EliminateGrid? PlasticineSpread() => Spread(EliminateItemType.Plasticine, EliminateSoundType.PlasticineSpread,
        cell => cell.ExistPlasticine(), (_, _, cell) => cell.CanPlasticineSpread());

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
