/*
 * Clears the cells around a missile's start, then sends one copy or three through the air to cells
 * that the manager rates highest. Control runs from the public reactions through ClearCross to
 * MisslesFlyReaction, which creates a MissleFlight for each copy. A flight locks its target, may
 * turn to another one once, and on arrival calls back for a plain hit or for the special that it
 * carries. The locks on the cells are what flights share, so each lock taken must be given back on
 * arrival or on turning. The caller's onComplete travels with the flights, not with the blast at
 * the start.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Missiles clear the cross around them and fly to the cell whose destruction helps most; another special may ride along.</summary>
public sealed partial class EliminateReact
{
    /// <summary>The part of its way after which a missile looks whether its target is still worth it.</summary>
    private const float SecondLook = 0.6f;

    /// <summary>
    /// Seconds that a landed copy stays out of the pool, so that its trail can fade.
    /// </summary>
    private const float MissleReleaseDelay = 3;

    private static readonly BlastPattern exploreMapMissle = MissleCross(0.15f);
    private static readonly BlastPattern trippleMissleCross = MissleCross(0.01f);

    /// <summary>A missile that a colour ball made stands among others, and hits only where it stood.</summary>
    private static readonly BlastPattern ownCell = BlastPattern.Of((0, 0, 0.5f, 0));

    /// <summary>
    /// The start cell and its four neighbours share one delay; only the last value differs, 0 for
    /// the middle and 1 for the arms.
    /// </summary>
    private static BlastPattern MissleCross(float delay) =>
        BlastPattern.Of((1, 0, delay, 1), (0, -1, delay, 1), (0, 0, delay, 0), (0, 1, delay, 1), (-1, 0, delay, 1));

    /// <summary>
    /// The special leaves the board while the arguments are evaluated, so the overload below
    /// already works on the cell without it.
    /// </summary>
    public void MissleReaction(EliminateReactInfo reactInfo, bool isExchangeReact, Action? onComplete) =>
        MissleReaction(TakeOffBoard(reactInfo.propItem!, 1, out _), reactInfo.reactType, isExchangeReact, onComplete);

    /// <summary>Completes when the missile has arrived and what it carries is done.</summary>
    public void MissleReaction(EliminateGrid reactGrid, EliminateReactType reactType, bool isExchangeReact, Action? onComplete)
    {
        // Read once before the blast, so that blast and flight act on the same answer.
        bool grass = reactGrid.ExistGrass();
        ClearCross(reactGrid, isExchangeReact ? ownCell : exploreMapMissle, grass, ReactionCount());
        // The blast covers only the own cell here, but walls are still hit along the whole cross.
        if (isExchangeReact) DestroyCoveredClapBoards(exploreMapMissle.Offsets, exploreMapMissle.Delays, reactGrid.hIndex, reactGrid.wIndex);
        MisslesFlyReaction(reactGrid, reactType, isExchangeReact, grass, onComplete);
    }

    public void TrippleMissleReaction(EliminateReactInfo reactInfo, Action? onComplete)
    {
        // The partner's cell is looked up before TakeOffBoard changes the board; grass under
        // either of the two is enough for all three missiles.
        var partnerCell = reactInfo.mixItem?.GetContainGrid();
        // The reaction index from the removal is used again for the cross, so both count as one
        // reaction. A single missile draws a new index for its cross instead.
        var cell = TakeOffBoard(reactInfo.propItem!, 0, out int index);
        bool grass = cell.ExistGrass() || partnerCell?.ExistGrass() == true;
        ClearCross(cell, trippleMissleCross, grass, index);
        MisslesFlyReaction(cell, EliminateReactType.trippleMissle, false, grass, onComplete);
    }

    private void ClearCross(EliminateGrid cell, BlastPattern pattern, bool grass, int reactionIndex)
    {
        var position = cell.Object.Position;
        Blast(pattern, grass, cell.hIndex, cell.wIndex, EliminateItemType.Missle, reactionIndex, position.AsVector2(), null);
    }

    private void MisslesFlyReaction(EliminateGrid fromG, EliminateReactType missleType, bool isExchangeReact, bool shouldMissleSpreadGrass, Action? onComplete)
    {
        var position = fromG.Object.Position;
        if (!isExchangeReact) ShowBaseParticle(ShowsLightEffects ? EliminateConstant.PARTICLE_MISSLE_LOW : EliminateConstant.PARTICLE_MISSLE, position);
        manager.PlaySound(EliminateSoundType.Missle, position);
        somethingFlying = true;
        switch (missleType)
        {
            // The carried special receives onComplete and finishes the reaction itself; Carry
            // calls it only when no target was found.
            case EliminateReactType.horizonMissle:
                Carry(EliminateConstant.LINE_FLY_MISSLE, EliminateItemType.Horizon, cell => HorizonReaction(cell.hIndex, cell.wIndex, true, onComplete));
                break;
            case EliminateReactType.verticalMissle:
                Carry(EliminateConstant.LINE_FLY_MISSLE, EliminateItemType.Vertical, cell => VerticalReaction(cell.hIndex, cell.wIndex, true, onComplete));
                break;
            case EliminateReactType.bombMissle:
                Carry(EliminateConstant.BOMB_FLY_MISSLE, EliminateItemType.Bomb, cell =>
                    BombReaction(cell.hIndex, cell.wIndex, cell.Object.Position.AsVector2(), true, -1, onComplete));
                break;
            default:
                int count = missleType == EliminateReactType.trippleMissle ? 3 : 1;
                // Called once per missile, with or without a target, so three missiles give three
                // calls even if the last finds nothing to hit.
                var landed = After(count, onComplete);
                for (; count > 0; count--) // each sees the targets of those before it
                    new MissleFlight(this, fromG, EliminateItemType.Missle, (cell, target) =>
                    {
                        if (cell is not null) OnOneMissleFlyComplete(cell, target, shouldMissleSpreadGrass);
                        landed();
                    }).Start(EliminateConstant.NORMAL_FLY_MISSLE);
                break;
        }

        void Carry(string copyName, EliminateItemType load, Action<EliminateGrid> fire) => new MissleFlight(this, fromG, load, (cell, _) =>
        {
            if (cell is null)
            {
                onComplete?.Invoke();
                return;
            }
            if (shouldMissleSpreadGrass) cell.SpreadGrass();
            fire(cell);
        }).Start(copyName);
    }

    /// <summary>
    /// A plain missile may aim at the middle of an item that spans several cells, though the hit
    /// still goes to the target cell. One with a load flies to the cell itself, because the load
    /// fires from there.
    /// </summary>
    private Vector3 MissleTargetPosition(EliminateGrid targetGrid, EliminateItemType load) =>
        load == EliminateItemType.Missle && targetGrid.TryPropDestroy(EliminateItemType.Missle).FirstOrDefault()?.GetItemController() is { } controller
        && Obstacles.Of(controller.itemType).IsAimedAtMiddle ? controller.Object.Position : targetGrid.Object.Position;

    /// <summary>The hit of a missile that carries nothing. A special there fires.</summary>
    private void OnOneMissleFlyComplete(EliminateGrid toG, Vector3 targetPosition, bool shouldSpreadGrass)
    {
        // The page may have been hidden during the flight. The hit is then dropped, but the caller
        // still counts the missile as landed.
        if (!toG.GetParentPage().Object.ActiveSelf) return;
        manager.PlaySound(EliminateSoundType.MissleHit, targetPosition);
        // Only an uncovered special fires; under a cover the cell takes an ordinary hit. The
        // missile counts as landed without waiting for that special.
        if (toG.GetTopCoverItem() is null && manager.Combine(toG.GetMatchItem(), null) is { reactType: not EliminateReactType.none } special)
        {
            if (shouldSpreadGrass) toG.SpreadGrass();
            StartRoutine(DelayPropReaction(-1, special));
            return;
        }
        if (!ShowsLightEffects) ShowBaseParticle(EliminateConstant.PARTICLE_MISSLE_HIT, targetPosition);
        if (shouldSpreadGrass && toG.CanSpreadGrass()) toG.SpreadGrass();
        DestroyOneGridOneLife(toG, EliminateItemType.Missle, ReactionCount(), false);
        isReactionForDynamicStrategy = true;
    }

    private IEnumerator<Wait> DelayReleaseMissleFlyGO(SceneObject missle)
    {
        SetPartsActive(false); // its trail stays in the air for a while
        yield return Wait.Seconds(MissleReleaseDelay);
        // The copy goes back to the pool with its parts visible again, or the next flight that
        // takes it would show nothing.
        SetPartsActive(true);
        manager.ReleaseEffect(missle);

        void SetPartsActive(bool active)
        {
            foreach (string part in (string[])["show", "shadow"]) missle.Find(part)?.SetActive(active);
        }
    }

    /// <summary>One missile in the air. Its target stays locked, so that others look elsewhere.</summary>
    /// <param name="react">The reactions.</param>
    /// <param name="fromG">Where it starts.</param>
    /// <param name="load">The special that it carries, or a missile for none.</param>
    /// <param name="onArrived">Called once, with the cell that it reached; without one when there was no target.</param>
    private sealed class MissleFlight(EliminateReact react, EliminateGrid fromG, EliminateItemType load, Action<EliminateGrid?, Vector3> onArrived)
    {
        private readonly EliminateManager manager = react.manager;
        private EliminateGrid target = null!;
        private Vector3 end;
        /// <summary>
        /// The target's value when it was chosen, against which the second look compares.
        /// </summary>
        private int priority;
        private bool judged;
        private bool mayTurn = load == EliminateItemType.Missle; // once
        private SceneObject? missle;
        /// <summary>
        /// The first flight only. The one after a turn is not kept, since mayTurn rules out
        /// stopping it.
        /// </summary>
        private Routine? flight;

        /// <summary>
        /// Asked anew at each use, so it follows the grass on the start cell during the flight.
        /// </summary>
        private bool IgnoreUnderGrass => !fromG.ExistGrass();

        public void Start(string copyName)
        {
            // FindTarget has already reported the missing target through onArrived, so nothing may
            // be called here.
            if (!FindTarget()) return;
            react.ShowBaseParticle(EliminateConstant.PARTICLE_MISSLE_TARGET, end);
            manager.ShakeScreen(ScreenShakeArea.Missile);
            missle = manager.GetEffect(copyName);
            if (missle?.Find("show/load")?.Get<SpriteRenderer>() is { } carried) carried.Sprite = manager.GetItemIcon(load); // rows and columns share a copy
            if (missle is null) Arrive();
            else flight = manager.MissleFly(fromG, end, missle, -1, load, OnFlying);
        }

        /// <summary>
        /// Chooses, locks and aims. Without a target it also ends the flight: the copy, if one is
        /// already in the air, is released and onArrived gets null.
        /// </summary>
        private bool FindTarget()
        {
            if (manager.FindMostDestroyGrid(IgnoreUnderGrass, out priority, load) is not { } found)
            {
                manager.ReleaseEffect(missle);
                onArrived(null, default);
                return false;
            }
            target = found;
            target.MissleLock(true, record: true);
            end = react.MissleTargetPosition(target, load);
            return true;
        }

        private void OnFlying(bool isFinished, float rate, float speed)
        {
            if (isFinished)
            {
                Arrive();
                return;
            }
            react.somethingFlying = true;
            // Checked in each step beyond 0.6 of the way until the missile has turned.
            if (mayTurn && rate > SecondLook && !IsStillWorthIt()) ChangeTarget(speed);
        }

        /// <summary>Others may take the target away until the last moment; its value is asked once.</summary>
        private bool IsStillWorthIt()
        {
            if (!target.HasSomethingForMissle()) return false;
            if (judged) return true;
            judged = true;
            target.MissleLock(false, record: true); // its own lock would count against the target
            int now = manager.CountOneGridPriority(target, IgnoreUnderGrass, load);
            target.MissleLock(true, record: true);
            // An equal value is enough to stay: chosen at 5, the target is kept at 5 and given up
            // at 4.
            return now >= priority;
        }

        private void ChangeTarget(float speed)
        {
            mayTurn = false;
            // The old flight must end before the search, or it could still arrive after FindTarget
            // has reported the end, and onArrived would run twice.
            flight!.Stop();
            target.MissleLock(false, record: true);
            if (!FindTarget()) return;
            var start = missle!.Position;
            // At angle 0 the copy points up, hence the 90 degrees. The corner lies straight ahead
            // at 0.8 of the distance, so the missile bends away without a kink: with 10 units to
            // go it is 8 units ahead.
            float heading = float.DegreesToRadians(missle.Angle + 90);
            float way = Vector2.Distance(start.AsVector2(), end.AsVector2());
            var corner = start with { Z = 0 } + 0.8f * way * new Vector3(MathF.Cos(heading), MathF.Sin(heading), 0);
            // Both legs, flown at 1.3 times the present speed but at no less than 5, which also
            // keeps a speed of 0 from dividing by zero. Legs of 8 and 12 at speed 3 take 20 / 5 =
            // 4 seconds.
            float timeCost = (Vector3.Distance(start, corner) + Vector3.Distance(corner, end)) / MathF.Max(speed * 1.3f, 5);
            manager.BesierMove(missle, start, corner, end, timeCost, -1, onComplete: OnFlying, speedScale: 1, speedAccelerate: 1, needCurve: false);
        }

        private void Arrive()
        {
            if (missle is not null)
            {
                missle.Position = end;
                react.StartRoutine(react.DelayReleaseMissleFlyGO(missle));
            }
            onArrived(target, end);
            // Unlocked only after the hit, so that a search started during onArrived still finds
            // this cell taken.
            target.MissleLock(false, record: true);
        }
    }
}
