namespace EliminateModule;

/// <summary>Estimates what is left to do for a target: lives to take, ways to an exit, and both for pieces that are still to come.</summary>
internal sealed partial class TargetWork
{
    private const int LongestWay = 100;

    private readonly EliminateGrid?[,] grids;
    private readonly LevelState state;

    /// <summary>Items of several cells stand here once.</summary>
    private readonly HashSet<EliminateItem> items = [];

    public TargetWork(EliminateGrid?[,] grids, LevelState state)
    {
        (this.grids, this.state) = (grids, state);
        foreach (var grid in grids)
            foreach (var item in grid?.items ?? [])
                if (item is not null) items.Add(item.itemController ?? item);
    }

    public int Of(EliminateItemType target) => Obstacles.Of(target).Work?.Invoke(this, target) ?? Wanted(target) + CountCollect(target);

    /// <summary>The lives of all that count for the target.</summary>
    public static int ByLives(TargetWork work, EliminateItemType target) => work.ItemLifeTotalCounts(target, true, out _);

    public int Moves => state.Moves;

    public int Wanted(EliminateItemType target) => state.Needed(target);

    public int Lives(params ReadOnlySpan<EliminateItemType> types)
    {
        int lives = 0;
        foreach (var type in types) lives += ItemLifeTotalCounts(type, false, out _);
        return lives;
    }

    public int Count(EliminateItemType type)
    {
        ItemLifeTotalCounts(type, false, out int count);
        return count;
    }

    /// <summary>How many are not on the board yet.</summary>
    public int Missing(EliminateItemType target, params ReadOnlySpan<EliminateItemType> types)
    {
        int missing = Wanted(target);
        foreach (var type in types) missing -= Count(type);
        return Math.Max(missing, 0);
    }

    private int ItemLifeTotalCounts(EliminateItemType itemType, bool shouldMergeType, out int itemCount)
    {
        int lives = itemCount = 0;
        foreach (var item in items)
        {
            if ((shouldMergeType ? Obstacles.CountedAs(item.itemType) : item.itemType) != itemType) continue;
            lives += item.BroadLifeCount();
            itemCount++;
        }
        return lives;
    }

    /// <summary>What collectors still want.</summary>
    private int CountCollect(EliminateItemType collectType) => Controllers().Where(item => item.CollectType == collectType).Sum(item => item.lifeIndex + 1);

    public int ControllerListenerMinLifeCounts(EliminateItemType itemType) =>
        Controllers().Where(item => item.GetItemType() == itemType).Sum(item => item.GetListeners().Select(listener => listener.lifeIndex + 1).DefaultIfEmpty().Min());

    private IEnumerable<EliminateItem> Controllers() => items.Where(item => item.GetListeners().Length > 0);

    private int SpawnerToExitAverageLength(EliminateItemType itemType)
    {
        var ways = grids.OfType<EliminateGrid>().Where(grid => grid.CanSpawn(itemType)).Select(grid => ItemToExitPathLength(itemType, grid)).ToList();
        return ways.Count == 0 ? 0 : ways.Sum() / ways.Count;
    }

    /// <summary>How many cells a piece has to fall; where no way leads out, how far the nearest exit is.</summary>
    private int ItemToExitPathLength(EliminateItemType itemType, EliminateGrid start)
    {
        if (start.Exit(itemType, out _)) return 0;
        var (seen, reached) = (new HashSet<EliminateGrid> { start }, new Queue<(EliminateGrid Grid, int Depth)>([(start, 0)]));
        while (reached.TryDequeue(out var from))
        {
            EliminateGrid[] nexts;
            if (from.Grid.ExistPortal(out _, out _, out var far)) nexts = [far!];
            else from.Grid.GetNextGrids(out nexts, out _);
            foreach (var next in nexts)
            {
                if (next.Exit(itemType, out _)) return Math.Min(from.Depth + 1, LongestWay);
                if (seen.Add(next)) reached.Enqueue((next, from.Depth + 1));
            }
        }
        return grids.OfType<EliminateGrid>().Where(grid => grid.Exit(itemType, out _))
            .Select(grid => Math.Abs(grid.hIndex - start.hIndex) + Math.Abs(grid.wIndex - start.wIndex)).Append(LongestWay).Min();
    }
}
