/*
 * Collects a piece that has reached its exit and books it on its target counter. TryExitMove,
 * which a landing piece calls through its fall, decides whether the piece may go; ExitMove then
 * destroys it and sends a copy flying. The flight reports to Arrive in each step, and its last
 * report releases the copy and settles the count.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Pieces that are collected by leaving the board.</summary>
public sealed partial class EliminateMove
{
    /// <summary>
    /// Turns distances counted in cells into positions, also for the drop-in and the corners of
    /// flights.
    /// </summary>
    private const float Cell = EliminateConstant.GRID_SIDE_SIZE;

    /// <summary>Lets the cell's piece leave when its exit takes it and no cover holds it.</summary>
    public void TryExitMove(EliminateGrid grid)
    {
        var item = grid.GetMatchItem();
        // A cell of a block stands for the whole block, so its controller is what leaves.
        item = item?.itemController ?? item;
        if (item is null || item.dying || !grid.Exit(item, out var exitPosition)) return;
        for (var layer = EliminateLayer.Up1; layer <= EliminateLayer.Top; layer++)
            if (grid.items[(int)layer] is { freezeFall: true } or { enableFall: true }) return;
        // A piece that lists several cells sets off the way out of each; otherwise just this
        // cell's.
        foreach (var cell in item.GetListenerGrids() is { Length: > 0 } cells ? cells : [grid]) cell.WayOut?.Catch();
        ExitMove(item, exitPosition);
    }

    /// <summary>Takes the piece off the board and sends a copy to its counter, which hears of it now and again when it arrives.</summary>
    public void ExitMove(EliminateItem exitItem, Vector3 exitPosition)
    {
        isSomethingFalling = true;
        // Read before the piece is destroyed, as the corner of the flight is reckoned from it
        // later.
        var position = exitItem.Object.Position;
        manager.PlaySound(exitItem.itemType, position, true, -1);
        var targetType = exitItem.TargetType();
        if (!manager.GetTargetInfo(targetType, out var end, out _, out _)) end = exitPosition; // no target of this level
        float delay = -1;
        exitItem.GetTargetFlyInfo(out var start, out var scale, out var angle, ref delay, EliminateItemType.None);
        bool pops = exitItem.FlyType() == EliminateFlyType.TargetPop;
        var copy = manager.GetEffect(EliminateConstant.GetFlyItemName(exitItem.itemType, EliminateItemType.None, FlyType.Target), shouldActive: true);
        exitItem.ExitDestroy();
        // Counts the piece in advance while its copy flies; Arrive takes this 1 back before it
        // changes the count proper.
        manager.FreshTarget(targetType, 1, isPreFrush: true);
        if (copy is null)
        {
            // With no copy to fly, the arrival is booked at once, or the advance count would stay.
            Arrive(true, 1, 0);
            return;
        }
        copy.Find("shadow")?.SetActive(false);
        if (exitItem.showGO?.Find("bear")?.Get<EliminateDoughnutBear>() is { } bear && copy.Find("show/bear")?.Get<Skeleton>() is { } twin)
            EliminateDoughnutBear.Dress(twin, bear.GetSkinIndex());
        (copy.Position, copy.LocalScale, copy.Angles) = (start, scale, angle);

        var config = EliminateMoveConfig.Instance;
        if (pops)
        {
            StartRoutine(PopFly(copy, -1, config.targetPopTimeCost, angle, scale, config.targetFlyTimeCost, start, exitPosition, end, Arrive));
            return;
        }
        // The corner lies one cell below the piece and half a cell left; in column 0 it is
        // straight below.
        StartRoutine(SegmentMove(copy, [start, CornerBelow(position), end], SegmentMoveType.Normal, [0, config.targetCornerAngle, 0],
            [scale.X, scale.X, 1], [Vector3.Zero, new(0.152f, -1.14f, 0), Vector3.Zero], delay, Arrive, true, false));

        void Arrive(bool isFinished, float rate, float speed)
        {
            // Set again at every report, so that the board counts as moving while the copy is
            // under way.
            isSomethingFalling = true;
            if (!isFinished) return;
            manager.ReleaseEffect(copy);
            manager.FreshTarget(targetType, -1, isPreFrush: true);
            manager.FreshTarget(targetType, -1);
        }
    }
}
