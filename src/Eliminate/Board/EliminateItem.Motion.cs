using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>What gravity, swaps, blasts and colour balls ask of the item while they move it.</summary>
public sealed partial class EliminateItem
{
    private const int RaisedOrders = EliminateConstant.MAX_GRID_WIDTH + 1; // the neighbour below is one row of orders higher
    private const float RattleNudge = 0.12f;
    private const float PushTime = 0.4f;

    private Routine? waveRoutine;

    /// <summary>The fall that moves the item now. An item back from the pool is no longer that fall's.</summary>
    internal object? carrier;

    /// <summary>Nothing holds it. Whether it falls at all its template says, and covers may freeze it.</summary>
    public bool CanFall() =>
        !dying && !switching && !bornFallLock && !syntheticFallLock && !itemLock && Object.ActiveSelf && !exchangeShine && !falling && !conveying;

    public void StartFall(bool isSpawnFall)
    {
        (falling, animating) = (true, false);
        animator?.StartFall(isSpawnFall);
        skeletonAnimator?.Fall();
    }

    public void FallTo(EliminateGrid cell)
    {
        parentGrid = cell;
        obstacle?.OnFallTo(cell);
        if (itemListeners is not null) FindListenerGrids(); // a block's parts are in their new cells by now
    }

    /// <summary>Something landed under this cover.</summary>
    public void SomeItemFallToSameGrid() => obstacle?.OnLandedBelow();

    /// <summary>Something has left its cell.</summary>
    public void OnBelongedGridRemoveItem() => obstacle?.OnCellCleared();

    public void FinishFall(float fallSpeed)
    {
        for (var item = this; item is not null; item = item.itemController)
        {
            item.falling = false;
            if (!item.Object.ActiveInHierarchy) return;
            item.animator?.FinishFall(fallSpeed, item.parentGrid?.GetCurrentDirection() ?? EliminateDirection.Down);
            item.skeletonAnimator?.FallFinish();
        }
    }

    public void StartConvey() => conveying = true;

    public void FinishConvey() => conveying = false;

    public void SetControllerMove(EliminateMove.ControllerMove? move) => controllerMoveInfor = move;

    public EliminateMove.ControllerMove? GetControllerMove() => controllerMoveInfor;

    /// <summary>While it slides in or out beneath an edge; null shows it whole.</summary>
    public void ShowOnly(HalfPlane? part)
    {
        if (sortingGroup is not null) sortingGroup.Seen = part;
    }

    /// <summary>Draws the picture smaller than it is; what the clips do to it goes on all the same.</summary>
    internal void ShowInSize(float size)
    {
        if (spriteRenderer?.Sprite is not { } picture) return;
        spriteRenderer.DrawMode = size == 1 ? SpriteDrawMode.Simple : SpriteDrawMode.Sliced;
        spriteRenderer.Size = picture.Size * size;
    }

    /// <summary>Draws the piece over the one it is moved onto.</summary>
    public void Upper()
    {
        if (showGO?.Get<SpriteRenderer>() is not { } picture) return;
        if (switchOriginShowSortingOrder >= 0) return;
        switchOriginShowSortingOrder = picture.SortingOrder;
        picture.SortingOrder += RaisedOrders;
        if (sortingGroup is not null) sortingGroup.SortingOrder += RaisedOrders;
    }

    public void ResetSwitchShowSortingOrder()
    {
        if (switchOriginShowSortingOrder < 0) return;
        if (showGO?.Get<SpriteRenderer>() is { } picture) picture.SortingOrder = switchOriginShowSortingOrder;
        if (parentGrid is { } cell) SetSortingOrder(cell.hIndex, cell.wIndex);
        switchOriginShowSortingOrder = -1;
    }

    /// <summary>The nudge of a refused swap.</summary>
    public void SwitchFailed(Vector3 startPosition, Vector3 endPosition)
    {
        if (!enableSwitch) return;
        float x = endPosition.X - startPosition.X, y = endPosition.Y - startPosition.Y;
        var side = MathF.Abs(y) > MathF.Abs(x) ? y > 0 ? EliminateDirection.Up : EliminateDirection.Down
            : MathF.Abs(y) < MathF.Abs(x) ? x < 0 ? EliminateDirection.Left : EliminateDirection.Right
            : EliminateDirection.None;
        if (side == EliminateDirection.None) return;
        animator?.PlaySwitchFail(side);
        if (lifeAnimator?.CurrentState == "item_idle") lifeAnimator.Play($"switch{side}");
    }

    /// <summary>Part of a larger thing shakes all of it. What has no animation for that is nudged.</summary>
    public void Rattle()
    {
        if (animator is not null) animator.Rattle();
        else if (!freezeWave) Push(new Vector3(RattleNudge, 0, 0));
        itemController?.Rattle();
    }

    /// <summary>The picture gives way and swings back, whatever else the piece does.</summary>
    internal void Push(Vector3 way, float delay = 0) =>
        waveTransform?.MoveAlong([way, way * -0.6f, way * 0.3f, Vector3.Zero], PushTime, local: true).Delay(delay);

    /// <summary>Something has landed on it.</summary>
    public void Press() => animator?.Press();

    /// <summary>It has just been freed.</summary>
    public void Hop() => animator?.Hop();

    /// <summary>A colour ball marks the piece; until it is hit nothing else may touch it.</summary>
    public bool ExchangeShine()
    {
        if (exchangeShine || !CanInterrupt()) return false;
        return exchangeShine = true;
    }

    public void ExchangeShineOver() => exchangeShine = false;

    public void PlayExchangeShineHitAnimation() => animator?.ShineShake();

    /// <summary>Pushes the piece away from a blast and lets it swing back. At wave speed 0 nothing waves.</summary>
    public void Wave(Vector3 influenceForce, float delay)
    {
        waveRoutine?.Stop();
        if (waveTransform is null || EliminateMoveConfig.Instance.waveSpeed <= 0) return;
        var pushed = waveTransform.LocalPosition;
        float distance = pushed.AsVector2().Length();
        var force = pushed + influenceForce / (10 * distance + 1);
        var back = -0.152f * Unit(pushed + force);
        waveRoutine = StartRoutine(BesierWave([pushed, force, force * 0.5f, back, back * 0.5f, -0.038f * Unit(back), Vector3.Zero], delay));

        static Vector3 Unit(Vector3 vector) => vector.Length() <= 0.00001f ? Vector3.Zero : Vector3.Normalize(vector);
    }

    private IEnumerator<Wait> BesierWave(Vector3[] points, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        for (int i = 0; i + 2 < points.Length; i += 2)
        {
            var (start, corner, end) = (points[i], points[i + 1], points[i + 2]);
            float speed = EliminateMoveConfig.Instance.waveSpeed
                / (Vector3.Distance(start, corner) + Vector3.Distance(corner, end) + Vector3.Distance(start, end) + 1);
            for (float rate = 0; rate < 1; rate += Scene.Clock.StepTime * speed)
            {
                waveTransform!.LocalPosition = EliminateMove.GetBesierRateValue(start, corner, end, rate);
                yield return Wait.Step;
            }
        }
        waveTransform!.LocalPosition = points[^1];
    }

    /// <summary>Where the copy starts that flies to the target display.</summary>
    public void GetTargetFlyInfo(out Vector3 position, out Vector3 scale, out Vector3 angle, ref float delay, EliminateItemType subType)
    {
        (position, scale, angle) = (Object.Position, Obstacles.Of(itemType).FlightScale ?? Object.LocalScale, Object.Angles);
        obstacle?.AdjustFlight(subType, ref position, ref delay);
    }

    /// <inheritdoc cref="Obstacle.LostPart"/>
    internal (Vector3 Place, Sprite? Look) LostPart(int life, EliminateItemType flavour, Vector3 start) => obstacle?.LostPart(life, flavour, start) ?? (start, null);
}
