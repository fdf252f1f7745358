using System.Numerics;

namespace EliminateModule;

/// <summary>Gravity: which pieces start to fall, and where each goes next.</summary>
public sealed partial class EliminateMove
{
    /// <summary>
    /// Runs every step; while nothing changes it only counts the fall locks down. From the bottom up, so that a column empties in one
    /// pass; the lock on each cell that is left keeps the pieces above a little behind, or they would come down as one bar.
    /// </summary>
    public void CheckFalling()
    {
        if (manager.GetCurrentGrids() is not { } grids) return;
        bool lockRanOut = false;
        foreach (var grid in grids) lockRanOut |= grid?.FallLockCountDown(-1) ?? false;
        bool changed = manager.ShouldCheckFall() | lockRanOut;
        if (!changed && !manager.IsMissleLockChanged()) return;

        FloodSetWeight(ref grids);
        bool ignoreDynamicStrategy = manager.IsLastCheckFall();
        foreach (var grid in grids)
        {
            if (grid is null || grid.isFallFreezed || grid.enableInDisableOut || grid.IsFallLocked()) continue;
            TryFall(grid, ignoreDynamicStrategy);
            if (grid.CanFallTo(EliminateLayer.Middle) && Spawn(grid, ref grids) is [var piece, .. var covers])
                StartRoutine(OneItemFall(piece, covers, null, grid, false, default, default, true, ignoreDynamicStrategy));
        }
    }

    private void TryFall(EliminateGrid grid, bool ignoreDynamicStrategy)
    {
        var item = grid.GetMatchItem();
        ControllerMove? block = null;
        if (item?.itemController is { } controller)
        {
            block = controller.controllerMoveInfor;
            item = block?.ItemToMove(); // without a recorded shape it stands
        }
        if (item is null || !item.enableFall || !item.CanFall()) return;
        for (var layer = EliminateLayer.Up1; layer <= EliminateLayer.Top; layer++)
            if (grid.items[(int)layer] is { enableFall: true } cover && (cover.itemLock || cover.falling)) return;

        var next = block is null
            ? NextGridToFall(item, ignoreDynamicStrategy, out bool existPortal, out var portalPosition, out var freightPosition)
            : ControllerNextGrid(block, item, ignoreDynamicStrategy, out existPortal, out portalPosition, out freightPosition);
        if (next is not null)
            StartRoutine(OneItemFall(item, FallingCovers(grid), block, next, existPortal, portalPosition, freightPosition, false, ignoreDynamicStrategy));
    }

    /// <summary>What travels with the cell's piece.</summary>
    private static EliminateItem[] FallingCovers(EliminateGrid grid)
    {
        List<EliminateItem>? covers = null;
        foreach (var item in grid.items)
            if (item is { enableFall: true, layer: not EliminateLayer.Middle } && item.CanFall()) (covers ??= []).Add(item);
        return covers?.ToArray() ?? [];
    }

    /// <summary>
    /// A portal first, then straight on, then aside. A piece waits over a cell that is only held up, and slides only where nothing
    /// falls in from above.
    /// </summary>
    public EliminateGrid? NextGridToFall(EliminateItem fallItem, bool ignoreDynamicStrategy, out bool existPortal, out Vector3 portalPosition, out Vector3 freightPosition)
    {
        var grid = fallItem.parentGrid!;
        (existPortal, portalPosition, freightPosition) = (false, default, default);
        if (grid.AwaitsMissle()) return null;

        bool keptForOther = false;
        existPortal = grid.ExistPortal(out portalPosition, out freightPosition, out var far);
        if (existPortal && far!.CanFallTo(fallItem.layer))
        {
            if (Accepts(far)) return far;
            keptForOther = true;
        }
        existPortal = false;

        grid.GetNextGrids(out var nextGrids, out bool[] straights);
        bool forward = Scene.Random.Below(10) % 2 == 1;
        EliminateGrid? slide = null;
        for (int i = 0; i < nextGrids.Length; i++)
        {
            int at = forward ? i : nextGrids.Length - 1 - i;
            var (next, straight) = (nextGrids[at], straights[at]);
            bool free = next.CanFallTo(fallItem.layer);
            if (!Accepts(next)) keptForOther |= free && straight;
            else if (straight && (next.GetMatchItem() is { dying: true } or { itemLock: true } || next.IsMissleLock() || next.IsFallLocked())) return null;
            else if (free && straight) return next;
            else if (free && !highWeights.At(next)) slide = next;
        }
        if (slide is null && keptForOther && !ignoreDynamicStrategy && manager.IsDynamicStrategyEnabled() && IsPlanStuck(fallItem, nextGrids))
            manager.OnDynamicStrategyGoWrong();
        return slide;

        bool Accepts(EliminateGrid cell) => ignoreDynamicStrategy || cell.IsDynamicStrategyItemIDMatch(fallItem.dynamicStrategyID);
    }

    /// <summary>Follows the pieces that must first make room. The plan is stuck when one of them can't move on.</summary>
    private static bool IsPlanStuck(EliminateItem fallItem, EliminateGrid[] nextGrids)
    {
        var grid = Array.Find(nextGrids, next => next.IsDynamicStrategyItemIDMatch(fallItem.dynamicStrategyID));
        for (int i = 0; i < EliminateConstant.GetTotalGridCount() && grid is not null; i++)
        {
            if (grid.isFallFreezed) return true;
            if (grid.GetMatchItem() is not { dying: false, Object.ActiveSelf: true } item) return false;
            if (!item.enableFall) return true;
            grid.GetNextGrids(out var nexts, out _);
            grid = Array.Find(nexts, next => next.IsDynamicStrategyItemIDExist(item.dynamicStrategyID));
        }
        return true;
    }
}
