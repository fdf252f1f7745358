using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Which cells must be hit, and how often, for all targets to be met.</summary>
internal sealed partial class Foresight
{
    private readonly EliminateItemType[] targetTypeGrids = new EliminateItemType[Height * Width];

    /// <summary>Which target piece needs the cell to be hit; −1 for none.</summary>
    private readonly int[] itemIDGrids = [.. Enumerable.Repeat(-1, Height * Width)];

    private readonly Dictionary<EliminateItem, int> itemIDs = [];

    /// <summary>How many hits each target piece needs.</summary>
    private readonly List<int> itemTotalLife = [];

    /// <summary>Cells that need no grass.</summary>
    private UInt128 grassDone;

    /// <summary>On the way of something that has to fall out, where no missile helps.</summary>
    private UInt128 pathToLongGrids;

    /// <summary>One thing that falls out may lie on another, as both go. A hint counts on that; whether a level can still be won is judged more strictly.</summary>
    private bool stacksFall;

    /// <summary>False when a target stands where this can't foresee its end.</summary>
    private bool RegisterTargets()
    {
        for (int h = 0; h < Height; h++)
            for (int w = 0; w < Width; w++)
                if (grids[h, w] is not { } grid) grassDone |= CellSet.Of(h, w);
                else if (!RegisterCell(grid)) return false;
        return true;
    }

    private bool RegisterCell(EliminateGrid grid)
    {
        int cell = grid.hIndex * Width + grid.wIndex;
        bool found = false;
        foreach (var part in grid.items)
        {
            if (part is null) continue;
            var item = part.itemController ?? part;
            var type = Target(item.itemType);
            if (!manager.State.IsTarget(type))
            {
                if (found && part.layer > EliminateLayer.Middle) return false; // a cover over a target
                continue;
            }
            if (itemIDGrids[cell] >= 0 && itemIDGrids[cell] != itemIDs.GetValueOrDefault(item, -1)) return false;
            found = true;
            targetTypeGrids[cell] = type;
            if (!Register(type, item, part, grid, cell)) return false;
        }
        return true;
    }

    private bool Register(EliminateItemType type, EliminateItem item, EliminateItem part, EliminateGrid grid, int cell)
    {
        var kind = Obstacles.Of(type);
        if (Obstacles.Of(item.itemType).IsUnforeseeable?.Invoke(item) == true) return false;
        if (kind.FallsOut) return kind.Cells.Width > 1 ? itemIDs.ContainsKey(item) || RegisterWideFall(item, grid) : RegisterFall(item, grid);
        switch (kind.Foreseen)
        {
            case Foreseen.ByGrowing:
                grassDone |= UInt128.One << cell;
                return true;
            case Foreseen.ByCovers:
                Need(part, part.BroadLifeCount(), cell);
                return true;
            case Foreseen.ByCells:
                if (part.CanDestroy(All)) Need(item, 1, cell);
                return true;
            default:
                Need(item, item.BroadLifeCount(), cell);
                return true;
        }
    }

    private void Need(EliminateItem item, int hits, int cell) => itemIDGrids[cell] = IDOf(item, hits);

    private int IDOf(EliminateItem item, int hits)
    {
        if (itemIDs.TryGetValue(item, out int id)) return id;
        itemTotalLife.Add(hits);
        return itemIDs[item] = itemTotalLife.Count - 1;
    }

    /// <summary>What has to fall out of the board: all cells on its way must be hit.</summary>
    private bool RegisterFall(EliminateItem piece, EliminateGrid start)
    {
        int last = start.hIndex;
        while (last > 0 && grids[last - 1, start.wIndex] is not null) last--;
        for (int h = start.hIndex - 1; h > last; h--)
            if (!Clears(h, start.wIndex)) return false;
        if (!grids[last, start.wIndex]!.Exit(piece.itemType, out _)) return false;

        int id = IDOf(piece, start.hIndex - last);
        for (int h = start.GetTopCoverItem() is null ? start.hIndex - 1 : start.hIndex; h >= last; h--) Mark(h, start.wIndex, id, piece.itemType);
        return true;
    }

    /// <summary>The same for one that is two cells wide, and frees itself first.</summary>
    private bool RegisterWideFall(EliminateItem piece, EliminateGrid lowerLeft)
    {
        var (first, w) = (lowerLeft.hIndex - 1, lowerLeft.wIndex);
        int last = lowerLeft.hIndex;
        while (last > 0 && grids[last - 1, w] is not null) last--;
        for (int h = first - 1; h >= last; h--)
            if (!Clears(h, w) || !Clears(h, w + 1)) return false;
        if (!grids[last, w]!.Exit(piece.itemType, out _)) return false;

        int id = IDOf(piece, piece.lifeIndex + 2 * (first - last + 1));
        for (int h = first; h >= last; h--)
            for (int side = 0; side < 2; side++) Mark(h, w + side, id, piece.itemType);
        if (piece.lifeIndex > 0)
            foreach (var own in piece.GetListenerGrids()) Mark(own.hIndex, own.wIndex, id, piece.itemType);
        return true;
    }

    /// <summary>Whether one hit opens the cell for what has to fall through it.</summary>
    private bool Clears(int h, int w)
    {
        pathToLongGrids |= CellSet.Of(h, w);
        if (grids[h, w] is not { } grid) return true;
        return grid.GetTopCoverItem() is null
            && (grid.GetMatchItem() is not { } piece || (piece.lifeIndex == 0 && piece.CanDestroy(All)) || (stacksFall && Obstacles.Of(piece.itemType) is { FallsOut: true, Cells.Width: <= 1 }));
    }

    private void Mark(int h, int w, int id, EliminateItemType type) => (itemIDGrids[h * Width + w], targetTypeGrids[h * Width + w]) = (id, type);

    /// <summary>Whether the hits of the tried reaction meet all targets. Missiles make up for what is missing.</summary>
    private bool AlmostJudge()
    {
        bool exsitTargetGrass = manager.State.IsTarget(Grass);
        var hits = new SortedDictionary<int, int>();
        var counts = new OrderedDictionary<EliminateItemType, int>();
        var seenAtOnce = new HashSet<int>();
        for (int cell = 0; cell < itemIDGrids.Length; cell++)
        {
            if (exsitTargetGrass && !grassSpread.Has(cell))
            {
                if (!Spend(1)) return false;
                continue;
            }
            if (itemIDGrids[cell] is not (>= 0 and var id)) continue;
            int hit = gridReactionCount[cell];
            var type = targetTypeGrids[cell];
            var kind = Obstacles.Of(type);
            if (kind.FallsOut)
            {
                if (hit == 0 && (pathToLongGrids.Has(cell) || !Spend(1))) return false;
                continue;
            }
            switch (kind.Foreseen)
            {
                case Foreseen.ByCells:
                    if (hit == 0 && !Spend(1)) return false;
                    break;
                case Foreseen.ByHits:
                    counts[type] = counts.GetValueOrDefault(type) + hit;
                    break;
                case Foreseen.ByLivesAtOnce:
                    counts.TryAdd(type, 0);
                    if (hit >= itemTotalLife[id] && seenAtOnce.Add(id)) counts[type]++;
                    break;
                default:
                    hits[id] = Math.Max(hits.GetValueOrDefault(id), hit);
                    break;
            }
        }
        foreach (var (id, hit) in hits)
            if (!Spend(itemTotalLife[id] - hit)) return false;
        foreach (var (type, count) in counts)
            if (count < Wanted(type) && (Obstacles.Of(type).Foreseen == Foreseen.ByLivesAtOnce || !Spend(Wanted(type) - count))) return false;
        return true;
    }

    private bool Spend(int missiles)
    {
        if (missiles > missileCount) return false;
        missileCount -= Math.Max(missiles, 0);
        return true;
    }
}
