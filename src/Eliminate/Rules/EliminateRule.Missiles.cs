using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Finds the cell where a missile does the most good.</summary>
public sealed partial class EliminateRule
{
    private const int Forbidden = -100000;
    private const int LineFactor = 10;
    private const int BombReach = 2;

    private static readonly Dictionary<EliminateItemType, int[]> usualWeights = new EliminateItemWeight().itemWeights;
    private Dictionary<EliminateItemType, int[]> levelWeights = [];

    // What a hit on each cell is worth, and below which falling targets that was already counted.
    private readonly int[,] priorities = new int[CellSet.Height, CellSet.Width];
    private UInt128 countedWays;

    /// <summary>The level's own weights, in parallel lists; types that it leaves out keep the usual ones.</summary>
    public void SetLevelMissleDestroyWeights(EliminateItemType[] missleDestroyTypes, int[] missleHitWeights, int[] missleHitTargetWeights)
    {
        levelWeights = [];
        for (int i = 0; i < missleDestroyTypes.Length; i++) levelWeights[missleDestroyTypes[i]] = [missleHitWeights[i], missleHitTargetWeights[i]];
        EliminateItemWeight.ShareWeights(levelWeights);
    }

    /// <param name="missleType">What the missile carries: a bomb or a line; anything else hits one cell.</param>
    public EliminateGrid? FindMostDestroyGrid(bool ignoreUnderGrass, out int targetGridPriority, EliminateItemType missleType)
    {
        targetGridPriority = Forbidden;
        if (manager.GetCurrentGrids() is not { } grids) return null;
        int best = CountPriorities(grids, ignoreUnderGrass);
        if (missleType is Bomb or Horizon or Vertical) best = AddPayload(grids, missleType);

        var found = new List<EliminateGrid>();
        for (int h = CellSet.Height - 1; h >= 0; h--)
            for (int w = 0; w < CellSet.Width; w++)
                if (grids[h, w] is { } grid && priorities[h, w] == best) found.Add(grid);
        if (found.Count > 0)
        {
            int weight = found.Max(grid => grid.weight);
            found.RemoveAll(grid => grid.weight != weight);
            if (found.Exists(IsFreeTarget)) found.RemoveAll(grid => !IsFreeTarget(grid)); // an empty cell is worth as much as a plain piece
            found = found.FindAll(grid => grid.GetMatchItem() is not { itemType: TrainPathListener } rail || IsNextToTrain(grid, rail.GetItemController()!));
            targetGridPriority = best;
            return Scene.Random.Pick(found);
        }

        // The best value was taken back by a later cell.
        foreach (var grid in grids)
            if (grid is { missleLock: false }) found.Add(grid);
        if (found.Count == 0) return null;
        var target = found[Scene.Random.Below(2 * found.Count) % found.Count];
        targetGridPriority = priorities.At(target);
        return target;

        static bool IsFreeTarget(EliminateGrid grid) => !grid.AwaitsMissle() && grid.HasSomethingForMissle();

        // Any rail moves the train, but it has to look aimed at: where it is about to leave, the next rail is where it will be.
        bool IsNextToTrain(EliminateGrid rail, EliminateItem train) =>
            !found.Contains(train.GetContainGrid()!) && Array.FindLast(train.GetListenerGrids(), found.Contains) == rail;
    }

    /// <summary>What the cell is worth to a missile on its way.</summary>
    public int CountOneGridPriority(EliminateGrid grid, bool ignoreUnderGrass, EliminateItemType missleType)
    {
        manager.TutoralMissleGrids(out bool[,]? forbidden);
        Array.Clear(priorities);
        countedWays = 0;
        int highest = 0;
        foreach (var cell in manager.GetCurrentGrids()!)
        {
            if (cell is null || cell.IsFallFreezed() || cell.GetMatchItem() is not { } item) continue;
            var controller = item.GetItemController();
            var key = (controller ?? item).GetItemType();
            if (key is not (Penguin or DoughNut) || !(manager.IsTarget(item.TargetType()) || manager.IsTarget(item.TargetTypeOnDestroy()))) continue;
            var down = LowestCell(key, controller, cell);
            if (!IsHeld(key, controller, down)) CountWay(down, Weight(key, true) + EliminateItemWeight.targetFallPathWeight, isAdded: false, ref highest);
        }
        int onTheWay = priorities.At(grid);
        return onTheWay + CountOneGridPriority(grid, forbidden?.At(grid) ?? false, ignoreUnderGrass, ref highest);
    }

    /// <summary>Counts every cell for itself. The answer is the highest value met, which a later cell may have taken back.</summary>
    private int CountPriorities(EliminateGrid?[,] grids, bool ignoreUnderGrass)
    {
        Array.Clear(priorities);
        countedWays = 0;
        manager.TutoralMissleGrids(out bool[,]? forbidden);
        int highest = int.MinValue;
        for (int h = 0; h < CellSet.Height; h++)
            for (int w = 0; w < CellSet.Width; w++)
            {
                int onTheWay = priorities[h, w]; // from falling targets; what the cell now adds to itself is dropped
                priorities[h, w] = onTheWay + CountOneGridPriority(grids[h, w], forbidden?[h, w] ?? false, ignoreUnderGrass, ref highest);
                highest = Math.Max(highest, priorities[h, w]);
            }
        return highest;
    }

    private int CountOneGridPriority(EliminateGrid? grid, bool isTutoralLockedGrid, bool ignoreUnderGrass, ref int highest)
    {
        if (grid is null || isTutoralLockedGrid) return Forbidden;
        int value = 0, missiles = grid.MissleLockCount();
        for (int layer = EliminateConstant.MAX_LAYER_NUMBER - 1; layer >= 0; layer--)
        {
            if (grid.items[layer] is not { dying: false } item) continue;
            var controller = item.GetItemController();
            var counted = controller ?? item;
            int lifeWeight = item.LifeHitWeight() + (controller?.LifeHitWeight() ?? 0);
            missiles += controller?.GetListenerGrids().Sum(other => other == grid ? 0 : other.MissleLockCount()) ?? 0;
            missiles -= counted.lifeIndex;
            if (missiles > 0) continue; // those on their way take it

            var key = counted.GetItemType();
            bool isTarget = manager.IsTarget(key) || manager.IsTarget(counted.TargetType()) || manager.IsTarget(counted.TargetTypeOnDestroy());
            if (item.itemType == Grass && !ignoreUnderGrass) value -= Weight(key, isTarget);
            if (Obstacles.Of(item.itemType).WeighsAtLife?.Invoke(item.lifeIndex) is { } weighed and not None) key = weighed;

            if (Obstacles.Of(key).FallsOut)
            {
                if (isTarget) value += CountFallingTarget(key, controller, grid, layer, ref highest);
            }
            else if (HasWeight(key) && item.CanDestroy(All)) value += lifeWeight + Weight(key, isTarget);
            if (Obstacles.Of(item.itemType).HidesCell) break;
        }
        return value;
    }

    /// <summary>A target that has to fall out of the board is helped by clearing its way, or by freeing it.</summary>
    private int CountFallingTarget(EliminateItemType key, EliminateItem? controller, EliminateGrid grid, int layer, ref int highest)
    {
        var down = LowestCell(key, controller, grid);
        if (countedWays.Has(down)) return 0;
        countedWays |= CellSet.Of(down);
        int weight = Weight(key, true);
        if (IsHeld(key, controller, down)) return weight + EliminateItemWeight.targetFallFreezeWeight;
        if (CountWay(down, weight + EliminateItemWeight.targetFallPathWeight, isAdded: true, ref highest)) return 0;
        for (int above = layer + 1; above < EliminateConstant.MAX_LAYER_NUMBER; above++)
            if (grid.items[above] is { enableFall: true }) priorities.At(down) += weight;
        return 0;
    }

    private static bool IsHeld(EliminateItemType key, EliminateItem? controller, EliminateGrid down) =>
        down.IsFallFreezed() || (key == Penguin && controller is { lifeIndex: > 0 });

    /// <summary>Gives the value to the cells that come next below a falling target. False when there are none.</summary>
    private bool CountWay(EliminateGrid down, int value, bool isAdded, ref int highest)
    {
        down.GetNextGrids(out var nexts, out bool[] straights);
        bool fallsStraight = straights.Contains(true);
        for (int i = 0; i < nexts.Length; i++)
            if (straights[i] == fallsStraight) Count(nexts[i], fallsStraight, ref highest);
        if (!down.ExistPortal(out _, out _, out var exit)) return nexts.Length > 0;
        Count(exit!, true, ref highest);
        return true;

        void Count(EliminateGrid next, bool alwaysRaises, ref int highest)
        {
            ref int priority = ref priorities.At(next);
            bool helps = next.GetMatchItem() is { } piece && piece.GetItemType() != DoughNut && !next.IsMissleLock();
            if (helps) priority = value + (isAdded ? priority : 0);
            if (helps || alwaysRaises) highest = Math.Max(highest, priority);
        }
    }

    /// <summary>Where a falling target stands, or will in a moment when there is nothing under it, as where a missile has just started.</summary>
    private static EliminateGrid LowestCell(EliminateItemType key, EliminateItem? controller, EliminateGrid grid)
    {
        var down = GetControllerDownGrid(controller, grid);
        if (key == Penguin || down.IsFallFreezed()) return down; // a penguin is two cells wide
        while (NextBelow(down) is { } next && next.CanFallToWithNoFallLock(EliminateLayer.Middle)) down = next;
        return down;

        static EliminateGrid? NextBelow(EliminateGrid grid)
        {
            grid.GetNextGrids(out var nexts, out bool[] straights);
            int straight = Array.IndexOf(straights, true);
            return straight < 0 ? null : nexts[straight];
        }
    }

    /// <summary>The cell under an item of several cells, in the column of this one.</summary>
    private static EliminateGrid GetControllerDownGrid(EliminateItem? controller, EliminateGrid grid)
    {
        var lowest = grid;
        if (controller?.GetListenerGrids() is { Length: > 1 } cells)
            foreach (var cell in cells)
                if (cell.wIndex == grid.wIndex && cell.hIndex < lowest.hIndex) lowest = cell;
        return lowest;
    }

    private bool HasWeight(EliminateItemType type) => levelWeights.ContainsKey(type) || usualWeights.ContainsKey(type);

    private int Weight(EliminateItemType type, bool isTarget) =>
        levelWeights.TryGetValue(type, out int[]? weights) || usualWeights.TryGetValue(type, out weights) ? weights[isTarget ? 1 : 0] : 0;

    /// <summary>Adds what the bomb or line hits around each cell. The answer is the highest value.</summary>
    private int AddPayload(EliminateGrid?[,] grids, EliminateItemType payload)
    {
        int[,] alone = (int[,])priorities.Clone();
        int highest = int.MinValue;
        foreach (var grid in grids)
        {
            if (grid is null) continue;
            var (h, w) = (grid.hIndex, grid.wIndex);
            if (payload == Horizon) priorities[h, w] += LineFactor * Sum(h, 0, h, CellSet.Width - 1);
            else if (payload == Vertical) priorities[h, w] += LineFactor * Sum(0, w, CellSet.Height - 1, w);
            else if (alone[h, w] > 0) priorities[h, w] = Sum(h - BombReach, w - BombReach, h + BombReach, w + BombReach);
            highest = Math.Max(highest, priorities[h, w]);
        }
        return highest;

        int Sum(int bottom, int left, int top, int right)
        {
            int sum = 0;
            for (int h = Math.Max(bottom, 0); h <= Math.Min(top, CellSet.Height - 1); h++)
                for (int w = Math.Max(left, 0); w <= Math.Min(right, CellSet.Width - 1); w++)
                    if (grids[h, w] is not null) sum += alone[h, w];
            return sum;
        }
    }
}
