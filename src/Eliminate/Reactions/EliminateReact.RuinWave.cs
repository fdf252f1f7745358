/*
 * Runs a wave outward from a centre and hits each cell once, at a time set by its distance.
 * RuinBallReaction takes the ball off the board, winds up, and waits for RuinWave, which locks the
 * free pieces, then unlocks and hits them cell by cell through RuinCell. Flags for running effects
 * are raised in each step of both waits.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Two colour balls together, and the UFO: after a wind-up a wave runs over the whole page.</summary>
public sealed partial class EliminateReact
{
    private const float WaveSecondsPerUnit = 0.05f;
    private const float RuinBallReleaseDelay = 2;

    public IEnumerator<Wait> RuinBallReaction(EliminateReactInfo reactInfo, float delay, Action? onComplete)
    {
        var partnerCell = reactInfo.mixItem?.GetContainGrid();
        var cell = TakeOffBoard(reactInfo.propItem!, 0, out int index);
        var center = cell.Object.Position;
        var effect = ShowAt(EliminateConstant.PARTICLE_EXCHANGE_TWO, center);
        manager.PlaySound(EliminateSoundType.ExhangeTwo, center);
        // The 0.2 seconds beyond the wind-up keep both cells from refilling before the wave has
        // locked the pieces.
        cell.FallLockCountDown(delay + 0.2f);
        partnerCell?.FallLockCountDown(delay + 0.2f);
        yield return Wait.For(WindUp(delay));
        yield return Wait.For(RuinWave(center, ScreenShakeArea.TwoExchange, cell.ExistGrass() || partnerCell?.ExistGrass() == true, index));
        // Called before the release delay, so the caller need not wait for the picture to fade.
        onComplete?.Invoke();
        yield return Wait.Seconds(RuinBallReleaseDelay);
        manager.ReleaseEffect(effect);
    }

    private IEnumerator<Wait> WindUp(float delay)
    {
        for (; delay > 0; delay -= Scene.Clock.StepTime)
        {
            somethingFlying = isReactionForDynamicStrategy = true;
            yield return Wait.Step;
        }
    }

    /// <summary>Holds every piece until the wave has come to its cell, so that nothing falls out of its way.</summary>
    private IEnumerator<Wait> RuinWave(Vector3 center, ScreenShakeArea shake, bool existGrass, int reactionIndex)
    {
        manager.PlaySound(EliminateSoundType.Bomb, center);
        // Ends only the wave; RuinBallReaction goes on and still calls onComplete.
        if (manager.GetCurrentPage() is not { } page) yield break;
        var waiting = new List<(EliminateGrid Cell, float Delay, HeldItem? Held)>();
        foreach (var cell in manager.Cells)
        {
            var way = cell.Object.Position - center;
            // A piece that is already locked is not held, so the wave never undoes a lock it did
            // not set. Its cell is hit all the same.
            HeldItem? held = cell.GetMatchItem() is { itemLock: false } piece ? new HeldItem(piece) : null;
            held?.Item.LockItem();
            // A cell 6 units away is reached after 0.3 seconds, the centre in the first step.
            waiting.Add((cell, WaveSecondsPerUnit * way.AsVector2().Length(), held));
        }
        manager.ShakeScreen(shake);

        for (float time = 0; waiting.Count > 0; time += Scene.Clock.StepTime)
        {
            var flights = new List<FlyInfo>();
            foreach (var (cell, delay, held) in waiting)
            {
                if (delay > time) continue;
                // Unlocked before the hit, and only while the cell's held piece is still the same
                // one.
                if (held is { Same: true }) held.Value.Item.UnLockItem();
                RuinCell(cell, existGrass, reactionIndex, flights);
            }
            // Uses the same limit as the loop above, so a cell that was hit leaves the list and is
            // not hit twice. Removal waits until the loop is over, as a list must not change while
            // it is enumerated.
            waiting.RemoveAll(next => next.Delay <= time);
            TargetFlyReaction(flights);
            somethingFlying = isReactionForDynamicStrategy = true;
            yield return Wait.Step;
        }
        for (int h = 0; h < EliminateConstant.MAX_GRID_HEIGHT; h++)
            for (int w = 0; w < EliminateConstant.MAX_GRID_WIDTH; w++) page.OnGridDestroy(h, w);
    }

    /// <summary>The hit of a colour ball on whatever it reaches there; specials fire.</summary>
    private void RuinCell(EliminateGrid cell, bool existGrass, int reactionIndex, List<FlyInfo> flights)
    {
        var reached = cell.TryPropDestroy(EliminateItemType.Exchange);
        if (reached.Count > 0 && existGrass && cell.CanSpreadGrass()) cell.SpreadGrass();
        foreach (var item in reached)
        {
            // An item that makes a reaction of its own fires in a separate routine instead of
            // taking a hit, so the wave does not wait for it.
            if (manager.Combine(item, null) is { reactType: not EliminateReactType.none } special)
                StartRoutine(DelayPropReaction(-1, special));
            else if (item.itemType != EliminateItemType.DyeBag) PropDestroyItem(item, EliminateItemType.Exchange, -1, flights, reactionIndex);
        }
        // Dye bags are passed over in the loop and handled here, once the hits have uncovered
        // them.
        if (UncoveredDyeBag(cell) is { itemLock: false } bag) ReactionDyeItem(bag, reactionIndex);
        cell.RemoveClapBoard(OnOneClapboardDestroyed);
    }
}
