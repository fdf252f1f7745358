using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Finds the move that is worth showing.</summary>
public sealed partial class EliminateRule
{
    /// <summary>
    /// A move that wins the level, also with a special; else the one that makes the best match, and of several alike the one that does most for the targets.
    /// Without any, a special that could fire.
    /// </summary>
    public EliminateHintInfo? FindMostHint()
    {
        if (manager.GetCurrentGrids() is not { } grids) return null;
        var free = SwappableCells(grids);
        var swaps = SwapMap.Within(free, grids);
        var hint = BestMatch(type => PiecesOf(type, free, grids), swaps, grids, out int gain);
        if (gain != Won && manager.State is { Targets: not null, CollectsCoins: false } && new Foresight(grids, manager).ClearingMove(swaps) is { } winning) return winning;
        return hint ?? FindPropHint(grids);
    }

    /// <summary>A match that leans on pieces which can't be swapped themselves, such as those in ice: the last resort before a reshuffle.</summary>
    public EliminateHintInfo? FindHintWithHeldPieces()
    {
        if (manager.GetCurrentGrids() is not { } grids) return null;
        UInt128 movable = 0;
        foreach (var grid in grids)
            if (grid is not null && grid.CanSwitch()) movable |= CellSet.Of(grid);
        return BestMatch(type => MatchableCells(type, grids), SwapMap.Within(movable, grids), grids, out _);
    }

    private EliminateHintInfo? BestMatch(Func<EliminateItemType, UInt128> piecesOf, in SwapMap swaps, EliminateGrid?[,] grids, out int most)
    {
        EliminateHintInfo? hint = null;
        int best = MatchKinds.OneSwapAway.Length;
        most = 0;
        foreach (var type in (ReadOnlySpan<EliminateItemType>)[.. matchTypes, .. Obstacles.MatchingAlike])
        {
            var cells = piecesOf(type);
            for (int i = 0; i < MatchKinds.OneSwapAway.Length; i++)
                foreach (var (shape, corner) in MatchKinds.OneSwapAway[i].PlacesIn(cells, swaps))
                {
                    int gain = Gain(type, shape.MatchAt(corner), grids);
                    bool better = (gain == Won) != (most == Won) ? gain == Won : i != best ? i < best : gain > most;
                    if (!better) continue;
                    hint = SwapHint(shape, corner, grids);
                    hint.isMatch = i == MatchKinds.Plain;
                    (best, most) = (i, gain);
                }
        }
        return hint;
    }

    private static EliminateHintInfo SwapHint(BoardShape shape, int corner, EliminateGrid?[,] grids)
    {
        var others = new List<EliminateGrid>();
        foreach (int piece in shape.Pieces)
            if (piece != shape.MovingPiece) others.Add(grids.At(corner + piece)!);
        return new()
        {
            switchFromGrid = grids.At(corner + shape.MovingPiece),
            switchToGrid = grids.At(corner + shape.Center),
            otherGrids = [.. others],
        };
    }

    /// <summary>A colour ball needs a partner; other specials fire where they are.</summary>
    private static EliminateHintInfo? FindPropHint(EliminateGrid?[,] grids)
    {
        foreach (var grid in grids)
        {
            if (grid?.GetMatchItem() is not { } piece || !piece.GetItemType().IsSpecial() || grid.GetTopCoverItem() is not null) continue;
            if (piece.GetItemType() != Exchange)
            {
                if (grid.CanDoubleTap()) return new() { otherGrids = [grid] };
                continue;
            }
            if (!grid.CanSwitch()) continue; // something may hold it, as a phonograph does
            foreach (var side in EliminateGrid.Sides)
            {
                if (grid.Neighbor(side) is not { } partner || !partner.CanSwitch() || grid.ExistClapBoard(side)) continue;
                var type = partner.GetMatchItem()!.GetItemType();
                if (type.IsSpecial() || (type.IsColour() && partner.CanMatch())) return new() { switchFromGrid = grid, switchToGrid = partner, otherGrids = [partner] };
            }
        }
        return null;
    }

    /// <summary>Whether a wall stands between two neighbouring cells.</summary>
    public bool IsStoppedByClapboard(EliminateGrid fromG, EliminateGrid toG) =>
        Array.Exists(EliminateGrid.Sides, side => EliminateGrid.Offset(side) == (toG.hIndex - fromG.hIndex, toG.wIndex - fromG.wIndex) && fromG.ExistClapBoard(side));
}
