using System.Numerics;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Items of several cells that fall into smaller ones.</summary>
public sealed partial class EliminateReact
{
    /// <summary>Throws the parts of a destroyed item onto the board. Most items have none.</summary>
    public void GenerateItemController(EliminateItem destroyItem) => destroyItem.FallApart(this);

    /// <summary>Throws one piece from each of these places, seen from the middle of the whole.</summary>
    internal void Split(EliminateItem whole, EliminateItemType piece, params ReadOnlySpan<Vector3> starts)
    {
        var (listener, width, height) = Obstacles.Of(piece).Cells;
        var second = width > 1 ? EliminateDirection.Left : height > 1 ? EliminateDirection.Down : EliminateDirection.None;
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
