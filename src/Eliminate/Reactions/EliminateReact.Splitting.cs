using System.Numerics;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Items of several cells that fall into smaller ones.</summary>
public sealed partial class EliminateReact
{
    // The second cell of a piece that has two, and what stands for it in both.
    private static readonly Dictionary<EliminateItemType, (EliminateDirection Second, EliminateItemType Listener)> doublePieces = new()
    {
        [Diaper3] = (EliminateDirection.Down, DiaperListener),
        [FishBiscuitBoxHorizon] = (EliminateDirection.Left, FishBiscuitBoxMoveListener),
        [FishBiscuitBoxVertical] = (EliminateDirection.Down, FishBiscuitBoxMoveListener),
    };

    /// <summary>Throws the parts of a destroyed item onto the board. Most items have none.</summary>
    public void GenerateItemController(EliminateItem destroyItem)
    {
        Vector3 right = new(CellSize / 2, 0, 0), up = new(0, CellSize / 2, 0);
        switch (destroyItem.itemType)
        {
            case Diaper2 or Diaper3:
                Split(destroyItem, Diaper1, -up, up);
                break;
            case Diaper4 or Diaper5 or Diaper6:
                Split(destroyItem, Diaper3, -right, right);
                break;
            case FishBiscuitBox:
                Split(destroyItem, FishBiscuitBoxHorizon, Vector3.Zero);
                Split(destroyItem, FishBiscuitBoxVertical, Vector3.Zero);
                break;
            case FishBiscuitBoxHorizon:
                Split(destroyItem, FishBiscuit, -right, right);
                break;
            case FishBiscuitBoxVertical:
                Split(destroyItem, FishBiscuit, -up, up);
                break;
        }
    }

    private void Split(EliminateItem whole, EliminateItemType piece, params ReadOnlySpan<Vector3> starts)
    {
        var (second, listener) = doublePieces.GetValueOrDefault(piece, (EliminateDirection.None, None));
        var free = CanGenerateGrids(cell => !cell.EnableInDisableOut() && (listener == None || !cell.ExistConveyBelt()));
        var (places, ownPlaces) = (Places(free, second), Places(whole.GetListenerGrids(), second));
        foreach (var start in starts)
        {
            // Its own cells, which something may be bound for, come last.
            if ((TakeAny(places) ?? TakeAny(ownPlaces)) is not { } cells) return;
            ownPlaces.RemoveAll(own => own.Intersect(cells).Any());
            GenerateOneItemFly(whole.itemType, piece, listener, whole.Object.Position + start, cells, TakeGeneratedCopy(piece));
        }
    }

    /// <summary>Where a piece of one or two cells fits in, so that no two places overlap.</summary>
    private static List<EliminateGrid[]> Places(IEnumerable<EliminateGrid> cells, EliminateDirection second)
    {
        if (second == EliminateDirection.None) return [.. cells.Select(cell => new[] { cell })];
        var (places, free) = (new List<EliminateGrid[]>(), cells.ToHashSet());
        foreach (var cell in cells)
        {
            if (!free.Contains(cell) || cell.ExistClapBoard(second) || cell.Neighbor(second) is not { } other || !free.Remove(other)) continue;
            free.Remove(cell);
            places.Add([cell, other]);
        }
        return places;
    }
}
