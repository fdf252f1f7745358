using System.Numerics;

namespace EliminateModule;

/// <summary>Multi-cell items fall as blocks: wherever the lead goes, the rest must be able to follow.</summary>
public sealed partial class EliminateMove
{
    public EliminateGrid? ControllerNextGrid(ControllerMove controller, EliminateItem fallItem, bool ignoreDynamicStrategy,
        out bool existPortal, out Vector3 portalPosition, out Vector3 freightPosition)
    {
        (existPortal, portalPosition, freightPosition) = (false, default, default);
        if (manager.GetCurrentGrids() is null || Array.Exists(controller.items, part => part.parentGrid!.AwaitsMissle())) return null;
        var front = controller.FrontItems();
        var lead = fallItem.parentGrid!;
        if (IsPartlyOverPortal(front, out var jump))
        {
            foreach (var item in front)
                if (!Reaches(item, jump)) return null;
            return lead.Neighbor(jump.H, jump.W);
        }

        var head = controller.Head(lead.GetCurrentDirection());
        var next = NextGridToFall(head, ignoreDynamicStrategy, out existPortal, out portalPosition, out freightPosition);
        if (next is null) return null;
        if (existPortal) return FitsThroughPortals(controller, front, next) ? next : null;
        var way = Way(head.parentGrid!, next);
        return FitsBeside(controller, head, way) ? lead.Neighbor(way.H, way.W) : null;
    }

    /// <summary>Some of the front stands over portals, some doesn't. The way through is that of the first portal that leads straight on.</summary>
    private static bool IsPartlyOverPortal(ReadOnlySpan<EliminateItem> front, out (int H, int W) jump)
    {
        (jump, bool found, bool all) = (default, false, true);
        foreach (var item in front)
        {
            var grid = item.parentGrid!;
            if (!grid.ExistPortal(out _, out _, out var far)) all = false;
            else if (!found && (far!.hIndex == grid.hIndex || far.wIndex == grid.wIndex)) (jump, found) = (Way(grid, far), true);
        }
        return found && !all;
    }

    /// <summary>Whether the part gets that far through its portal or, without one, by falling straight.</summary>
    private static bool Reaches(EliminateItem item, (int H, int W) jump)
    {
        var grid = item.parentGrid!;
        if (grid.ExistPortal(out _, out _, out var far)) return Way(grid, far!) == jump && far!.CanFallTo(item.layer);
        var next = Below(grid);
        for (int steps = 0; steps < Height && next is not null && next.CanFallTo(item.layer); steps++)
        {
            if (Way(grid, next) == jump) return true;
            next = Below(next);
        }
        return false;
    }

    private static bool FitsThroughPortals(ControllerMove controller, ReadOnlySpan<EliminateItem> front, EliminateGrid next)
    {
        int leadColumn = controller.ItemToMove().parentGrid!.wIndex;
        for (int i = 0; i < front.Length; i++)
        {
            var grid = front[i].parentGrid!;
            if (!grid.ExistPortal(out _, out _, out var cell) || cell!.hIndex != next.hIndex || leadColumn - grid.wIndex != next.wIndex - cell.wIndex) return false;
            for (int depth = 0; depth < controller.columnCount[i]; depth++) // the whole column comes through
            {
                if (cell is null || !cell.CanFallTo(front[i].layer)) return false;
                cell = Below(cell);
            }
        }
        return true;
    }

    /// <summary>All of the block moves at once: each part needs a free cell, or one that the block itself leaves.</summary>
    private bool FitsBeside(ControllerMove controller, EliminateItem head, (int H, int W) way)
    {
        if (way.W != 0 && Obstacles.Of(controller.controller.itemType).FallsStraight) return false;
        var lead = controller.ItemToMove().parentGrid!;
        for (int i = 0; i < controller.items.Length; i++)
        {
            var item = controller.items[i];
            if (item == head) continue;
            var (h, w) = (controller.offsetIndex[i, 0], controller.offsetIndex[i, 1]);
            bool isLeftBehind = i > 0 && item.parentGrid != lead.Neighbor(h, w); // before the portal that the others have passed
            var next = isLeftBehind ? lead.Neighbor(h + way.H, w + way.W) : item.parentGrid!.Neighbor(way.H, way.W);
            if (next?.GetMatchItem()?.itemController == controller.controller) continue;
            if (isLeftBehind ? next?.CanFallTo(item.layer) != true : !CanGo(item, way)) return false;
        }
        return true;
    }

    private bool CanGo(EliminateItem item, (int H, int W) way)
    {
        item.parentGrid!.GetNextGrids(out var nextGrids, out _);
        foreach (var next in nextGrids)
            if (Way(item.parentGrid, next) == way)
                return next.CanFallTo(item.layer) && (way.H == 0 || way.W == 0 || !highWeights.At(next));
        return false;
    }

    private static (int H, int W) Way(EliminateGrid from, EliminateGrid to) => (to.hIndex - from.hIndex, to.wIndex - from.wIndex);

    private static EliminateGrid? Below(EliminateGrid grid)
    {
        grid.GetNextGrids(out var nextGrids, out bool[] straights);
        int straight = Array.IndexOf(straights, true);
        return straight < 0 ? null : nextGrids[straight];
    }

    /// <summary>
    /// Places the whole block with its lead in that cell; before, all its parts have left theirs. Through a portal only the lowest of
    /// each column goes first: the others keep their cells until the next step down.
    /// </summary>
    public void ControllerFallTo(ControllerMove controller, EliminateGrid nextGrid, bool existPortal)
    {
        if (manager.GetCurrentGrids() is null) return;
        for (int i = 1; i < controller.items.Length; i++)
        {
            var item = controller.items[i];
            bool stays = existPortal && controller.nextItemIndex[i] >= 0;
            (stays ? item.parentGrid : nextGrid.Neighbor(controller.offsetIndex[i, 0], controller.offsetIndex[i, 1]))?.FallTo(item);
        }
        nextGrid.FallTo(controller.ItemToMove());
        if (nextGrid.Neighbor(controller.controllerOffsetIndex[0], controller.controllerOffsetIndex[1]) is { } anchor) controller.controller.FallTo(anchor);
        controller.controller.Object.Position = controller.ItemToMove().Object.Position + controller.controllerOffset;
    }
}
