using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The way of one piece, from its first cell to where it comes to rest.</summary>
public sealed partial class EliminateMove
{
    private const float SlantSpeedScale = 1.41421f;
    private const float PortalSpeedScale = 2;

    /// <summary>
    /// The piece belongs to the next cell from the moment it sets out for it, so that others see at once what is taken. Each leg ends
    /// with the step that would pass the cell, and the next one starts from where the piece is.
    /// </summary>
    public IEnumerator<Wait> OneItemFall(EliminateItem fallItem, EliminateItem[] followers, ControllerMove? controller, EliminateGrid? nextGrid, bool existPortal,
        Vector3 portalPosition, Vector3 freightPosition, bool isSpawned, bool ignoreDynamicStrategy)
    {
        var fall = new Fall(this, fallItem, followers, controller);
        fall.Start(nextGrid!, isSpawned);
        while (nextGrid is not null)
        {
            fall.Enter(nextGrid, existPortal);
            var cell = nextGrid.Object.Position;
            if (existPortal)
            {
                fall.PassEdge(portalPosition, fall.Item.Object.Position - portalPosition);
                fall.SetOut(fall.Item.Object.Position, portalPosition, PortalSpeedScale, carriesOn: true);
                while (!fall.Arrived)
                {
                    if (!fall.Move()) yield break;
                    yield return Wait.Step;
                }
                fall.LeaveRestOfLeg();
                fall.ResetSpeed();
                fall.PassEdge(freightPosition, cell - freightPosition);
                fall.SetOut(freightPosition, cell, PortalSpeedScale);
                while (!fall.Arrived)
                {
                    if (!fall.Move()) yield break;
                    yield return Wait.Step;
                }
                fall.LeaveRestOfLeg();
            }
            else
            {
                var way = cell - fall.Item.Object.Position;
                if (isSpawned) fall.PassEdge(fall.Item.Object.Position, EliminateGrid.Step(nextGrid.GetCurrentDirection()));
                fall.SetOut(fall.Item.Object.Position, cell, MathF.Abs(way.X) > 0.5f && MathF.Abs(way.Y) > 0.5f ? SlantSpeedScale : 1);
                while (!fall.Arrived)
                {
                    if (!fall.Move()) yield break;
                    yield return Wait.Step;
                }
            }
            if (!fall.GoesOn()) yield break;
            fall.LeaveEdge();
            isSpawned = false;
            nextGrid = controller is null
                ? NextGridToFall(fall.Item, ignoreDynamicStrategy, out existPortal, out portalPosition, out freightPosition)
                : ControllerNextGrid(controller, fall.Item, ignoreDynamicStrategy, out existPortal, out portalPosition, out freightPosition);
        }
        fall.Land();
    }

    /// <summary>Puts what travels with the piece at its place, and with <paramref name="shouldSetGrid"/> into its cell.</summary>
    private static void SetFollowers(EliminateItem fallItem, EliminateItem[] followers, bool shouldSetGrid)
    {
        foreach (var follower in followers)
        {
            if (fallItem.carrier is not Fall fall || !fall.Carries(follower)) continue; // broken on the way
            if (shouldSetGrid && follower.parentGrid != fallItem.parentGrid)
            {
                follower.parentGrid!.RemoveItem(follower, true);
                fallItem.parentGrid!.FallTo(follower);
            }
            follower.Object.Position = fallItem.Object.Position;
        }
    }

    /// <summary>Another piece has taken the place of one in mid-air, and falls on from there.</summary>
    internal static void HandOverFall(EliminateItem from, EliminateItem to)
    {
        if (from.carrier is Fall fall && fall.Carries(from)) fall.Exchange(from, to);
    }

    private sealed class Fall(EliminateMove mover, EliminateItem item, EliminateItem[] followers, ControllerMove? block)
    {
        private readonly EliminateMoveConfig config = EliminateMoveConfig.Instance;
        private Vector3 start;
        private Vector3 direction;
        private Vector3 next;
        private float length;
        private float covered;
        private float speed;
        private float speedScale;
        private HalfPlane? seen;

        public EliminateItem Item => item;

        public void Exchange(EliminateItem from, EliminateItem to)
        {
            if (from == item) item = to;
            else followers[Array.IndexOf(followers, from)] = to;
            to.Object.Position = from.Object.Position;
            to.ShowOnly(seen);
            (to.carrier, to.falling, from.carrier, from.falling) = (this, true, null, false);
        }

        /// <summary>False once the item was destroyed, though its last clip may still play or the pool may have handed it out again.</summary>
        public bool Carries(EliminateItem one) => one.carrier == this && one.initialized && one.Exists() && one.Object.ActiveSelf;

        /// <summary>The next step would reach or pass the end of the leg.</summary>
        public bool Arrived => covered >= length;

        public void Start(EliminateGrid nextGrid, bool isSpawned)
        {
            mover.isSomethingFalling = true;
            speed = MathF.Max(isSpawned ? config.spawnStartSpeed : config.fallStartSpeed, nextGrid.speed - config.fallStartFollowSpeedMinus);
            mover.manager.PlaySound(EliminateSoundType.FallFinish, item.Object.Position); // the only sound of a fall, in spite of its name
            item.carrier = this;
            item.StartFall(isSpawned);
            block?.StartFall();
            foreach (var follower in followers)
            {
                follower.carrier = this;
                follower.StartFall(false);
            }
            if (!isSpawned) item.parentGrid!.FallLockCountDown(config.fallLockCountDown);
        }

        public void Enter(EliminateGrid cell, bool existPortal)
        {
            if (item.parentGrid != cell)
            {
                item.parentGrid!.LeaveFrom(item, speed);
                if (block is null) cell.FallTo(item);
                else
                {
                    block.LeaveFrom(speed);
                    mover.ControllerFallTo(block, cell, existPortal);
                }
            }
            mover.manager.OnOneFallChanged();
            SetFollowers(item, followers, true);
        }

        /// <summary>Starts a leg; one into a portal carries on from the distance that the leg before it covered.</summary>
        public void SetOut(Vector3 from, Vector3 to, float speedScale, bool carriesOn = false)
        {
            (start, length, this.speedScale) = (from, Vector3.Distance(from, to), speedScale);
            direction = length < 0.00001f ? Vector3.Zero : (to - from) / length;
            LookAhead(carriesOn ? from + direction * covered : from);
        }

        /// <summary>On its way from or to a place outside, next to a cell, the piece is seen only inside: it slides out from behind the frame.</summary>
        public void PassEdge(Vector3 outside, Vector3 inwards)
        {
            var towards = MathF.Abs(inwards.X) > MathF.Abs(inwards.Y) ? new Vector2(MathF.Sign(inwards.X), 0) : new Vector2(0, MathF.Sign(inwards.Y));
            Show(HalfPlane.Beyond(outside.AsVector2() + towards * EliminateConstant.GRID_SIDE_SIZE / 2, towards));
        }

        /// <summary>A block may still stick in it with its upper rows.</summary>
        public void LeaveEdge()
        {
            if (seen is not null && block is null) Show(null);
        }

        private void Show(HalfPlane? part)
        {
            seen = part;
            item.ShowOnly(part);
            block?.controller.ShowOnly(part);
            foreach (var follower in followers)
                if (Carries(follower)) follower.ShowOnly(part);
        }

        private void LookAhead(Vector3 position)
        {
            next = position + direction * (mover.Scene.Clock.StepTime * speed * speedScale);
            covered = Vector3.Distance(start, next);
        }

        public void LeaveRestOfLeg() => covered -= length;

        public void ResetSpeed() => speed = config.fallStartSpeed;

        /// <summary>False once the piece is destroyed. Covers that have lost it rest, to fall with whatever took its place.</summary>
        public bool GoesOn()
        {
            if (Carries(item)) return true;
            foreach (var follower in followers)
            {
                if (!Carries(follower)) continue;
                follower.Object.Position = follower.parentGrid!.Object.Position;
                End(follower);
                mover.manager.OnOneFallChanged();
            }
            return false;
        }

        /// <summary>One step of the leg; false when the fall has ended.</summary>
        public bool Move()
        {
            if (!GoesOn()) return false;
            if (item.conveying) // a belt has taken the piece
            {
                Finish();
                return false;
            }
            Place(next);
            speed = MathF.Min(speed + config.fallSpeedAcceleration, config.fallMaxSpeed);
            LookAhead(item.Object.Position);
            mover.isSomethingFalling = true;
            return true;
        }

        private void Place(Vector3 position)
        {
            item.Object.Position = position;
            block?.UpdatePosition();
            SetFollowers(item, followers, false);
        }

        public void Land()
        {
            var cell = item.parentGrid!;
            Place(cell.Object.Position);
            Finish();
            if (cell.GetCurrentDirection() == EliminateDirection.Down) Below(cell)?.GetMatchItem()?.Press();
            mover.manager.OnOneItemFallFinish();
            mover.manager.PlaySound(EliminateSoundType.FallFinish, item.Object.Position);
            mover.TryExitMove(cell);
            if (cell.DyeItem() is { } dyed) mover.manager.GridDye(dyed);
        }

        private void Finish()
        {
            foreach (var follower in followers)
                if (Carries(follower)) End(follower);
            End(item);
            block?.controller.ShowOnly(null);
            block?.FinishFall(speed);
        }

        private void End(EliminateItem one)
        {
            one.carrier = null;
            one.ShowOnly(null);
            one.FinishFall(speed);
        }
    }
}
