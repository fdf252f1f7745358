using Engine;

namespace EliminateModule;

/// <summary>Shuffles the colours by itself when no move is left.</summary>
public sealed partial class EliminateRule
{
    /// <summary>Plans the moves that leave a swap for a line of three. False when no place has room for one.</summary>
    public bool RefreshGrids(out List<EliminateRefreshInfo> refreshInfos)
    {
        var moves = refreshInfos = [];
        if (manager.GetCurrentGrids() is not { } grids) return false;
        var pieces = Array.ConvertAll(matchTypes, _ => new List<EliminateItem>());
        var cells = ShufflableColours(grids, pieces);
        if (LineSlots(grids, cells) is not { } slots)
        {
            Log.Warning("<color=red>需要刷新，但是居然找不到刷新的三个槽</color>");
            return false;
        }

        var free = pieces.SelectMany(list => list).Select(piece => piece.GetContainGrid()!).ToList();
        int colour = Array.FindIndex(pieces, list => list.Count >= slots.Length);
        if (colour < 0)
        {
            colour = DrawTwice(matchTypes.Length);
            while (pieces[colour].Count < slots.Length) pieces[colour].Add(NewPiece(matchTypes[colour]));
        }
        for (int i = slots.Length - 1; i >= 0; i--)
        {
            var piece = pieces[colour][i];
            moves.Add(new() { item = piece, fromG = piece.Object.ActiveSelf ? piece.GetContainGrid() : null, toG = slots[i] });
            pieces[colour].RemoveAt(i);
            free.Remove(slots[i]);
        }
        Fill(free, [.. pieces.SelectMany(list => list)], moves);
        return true;
    }

    /// <summary>The player may shuffle while some pieces still fall or burst; those stay.</summary>
    private static bool CanShuffle(EliminateGrid grid) =>
        grid.GetTopCoverItem() is null && !grid.EnableInDisableOut() && grid.GetMatchItem()?.IsItemBusy() != true;

    /// <summary>Lists the colours that may be shuffled, rows from the bottom and each row from the right.</summary>
    private static UInt128 ShufflableColours(EliminateGrid?[,] grids, List<EliminateItem>[] pieces)
    {
        UInt128 cells = 0;
        for (int h = 0; h < CellSet.Height; h++)
            for (int w = CellSet.Width - 1; w >= 0; w--)
            {
                if (grids[h, w] is not { } grid || !CanShuffle(grid) || grid.GetMatchItem() is not { } piece || !piece.itemType.IsColour()) continue;
                pieces[piece.GetItemType() - matchTypes[0]].Add(piece);
                cells |= CellSet.Of(h, w);
            }
        return cells;
    }

    /// <summary>Three cells that become a line by a swap which no wall bars.</summary>
    private static EliminateGrid[]? LineSlots(EliminateGrid?[,] grids, UInt128 cells)
    {
        var swaps = SwapMap.Within(cells, grids);
        var line = MatchKinds.OneSwapAway[MatchKinds.Plain];
        var corners = line.CornersIn(cells, swaps);
        if (corners == 0) return null;
        int corner = corners.TakeFirst();
        return Array.ConvertAll(line.FirstAt(corner, cells, swaps)!.Pieces.ToArray(), piece => grids.At(corner + piece)!);
    }

    /// <summary>Deals the pieces to the cells. What is missing is new, what is left over leaves the board.</summary>
    private void Fill(List<EliminateGrid> cells, List<EliminateItem> pieces, List<EliminateRefreshInfo> moves)
    {
        while (cells.Count > 0)
        {
            var grid = TakeAt(cells, DrawTwice(cells.Count));
            if (pieces.Count == 0) moves.Add(new() { item = NewPiece(matchTypes[DrawTwice(matchTypes.Length)]), toG = grid });
            else
            {
                var piece = TakeAt(pieces, DrawTwice(pieces.Count));
                moves.Add(new() { item = piece, fromG = piece.GetContainGrid(), toG = grid });
            }
        }
        foreach (var piece in pieces) moves.Add(new() { item = piece, fromG = piece.GetContainGrid() });
    }

    /// <summary>An index below the count, from a draw below twice the count.</summary>
    private int DrawTwice(int count) => Scene.Random.Below(2 * count) % count;

    private static T TakeAt<T>(List<T> list, int index)
    {
        var taken = list[index];
        list.RemoveAt(index);
        return taken;
    }

    /// <summary>Hidden until it gets its cell, which also tells it from those on the board.</summary>
    private EliminateItem NewPiece(EliminateItemType colour)
    {
        var piece = manager.TakeItem(colour) ?? throw new InvalidOperationException($"There is no piece for {colour}.");
        piece.Object.SetActive(false);
        return piece;
    }
}
