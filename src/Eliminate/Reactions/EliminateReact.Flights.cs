using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Copies of destroyed pieces that fly to the target display, into a collector or to the moves counter, and are counted when they
/// land. A copy without a template lands at once.
/// </summary>
public sealed partial class EliminateReact
{
    private const float CellSize = EliminateConstant.GRID_SIDE_SIZE;

    /// <summary>How much lower each further copy of one match turns, so that they fan out.</summary>
    private const float CornerGradient = 0.1f;

    private static readonly Vector3[] shadowOffsets = [Vector3.Zero, new(0.2f * CellSize, -1.5f * CellSize, 0), Vector3.Zero];

    /// <summary>The collector on the board that still takes that type, from the top left on.</summary>
    public EliminateItem? GetTypeCollector(EliminateItemType itemType)
    {
        if (itemType == EliminateItemType.None || manager.GetCollectors() is not { } collectors) return null;
        for (int h = collectors.GetLength(0) - 1; h >= 0; h--)
            for (int w = 0; w < collectors.GetLength(1); w++)
                if (collectors[h, w] is { } collector && collector.CollectType == itemType) return collector;
        return null;
    }

    public void CollectFlyReaction(FlyInfo flyItem, EliminateItem collector)
    {
        collector.PreMinusCollectCount(); // a place is taken: later pieces go elsewhere once all are
        somethingFlying = true;
        var held = new HeldItem(collector);
        var (start, end) = (flyItem.position, collector.Object.Position);
        var corner = start + new Vector3(1.5f * CellSize, (start.Y > end.Y ? -3 : 3) * CellSize, 0);
        if (TakeCopy(flyItem.targetType, flyItem.subType) is not { } copy)
        {
            Land();
            return;
        }
        var onStep = Flight(copy, Land);
        manager.BesierMove(copy, start, corner, end, 2.5f, flyItem.delay, onComplete: (isComplete, _, _) => onStep(isComplete), shouldPlayTargetFlySound: true);

        void Land()
        {
            if (held.Alive) Collect(collector);
        }
    }

    /// <summary>A collector takes a piece. With its last one it is destroyed and counts itself.</summary>
    private void Collect(EliminateItem collector)
    {
        var hit = new Hit(this, collector);
        if (!collector.CollectDestroy(hit.IsTarget)) return;
        if (hit is { IsTarget: true, Flight: { } flight }) TargetFlyReaction([flight]);
        else
        {
            ShowBaseParticle(hit.EffectName, hit.Position);
            manager.FreshTarget(hit.TargetType, -1);
        }
        manager.PlaySound(collector.itemType, hit.Position, true, -1);
        hit.Grid.FallLockCountDown(EliminateMoveConfig.Instance.itemDestroyLockGridFall);
        hit.Grid.ShowGridEffect();
    }

    /// <summary>Flies copies to the display. What has no place there is dropped without a count.</summary>
    /// <param name="flyItems">The copies, in the order of their pieces.</param>
    /// <param name="gradientCorner">The copies of one match fan out.</param>
    public void TargetFlyReaction(IReadOnlyList<FlyInfo> flyItems, bool gradientCorner = false)
    {
        if (flyItems.Count == 0) return;
        somethingFlying = true;
        for (int i = 0; i < flyItems.Count; i++)
        {
            var record = flyItems[i];
            var type = record.targetType;
            if (!manager.GetTargetInfo(type, out var slot, out _, out _)) continue;
            manager.FreshTarget(type, 1, isPreFrush: true);
            if ((TakeCopy(type, record.subType) ?? TakePlainCopy(record.look ?? manager.GetItemIcon(type))) is not { } copy)
            {
                Land();
                continue;
            }
            float fall = CellSize * (gradientCorner ? 1 + CornerGradient * i : 1);
            copy.LocalScale = record.scale;
            record.delay = Obstacles.Of(type).FlightDelay ?? record.delay;
            if (type == EliminateItemType.Coin) record.scale = Vector3.One;
            if (record.sprite is { } picture)
                foreach (string part in (ReadOnlySpan<string>)["show", "shadow"])
                    if (copy.Find(part)?.Get<SpriteRenderer>() is { } renderer) renderer.Sprite = picture;
            OneTargetFlyReaction(copy, record, manager.GetMover()!.CornerBelow(record.position, fall), slot, Flight(copy, Land));

            void Land()
            {
                manager.FreshTarget(type, -1, isPreFrush: true);
                manager.FreshTarget(type, -1);
            }
        }
    }

    private void OneTargetFlyReaction(SceneObject copy, FlyInfo record, Vector3 corner, Vector3 end, Action<bool> onStep)
    {
        var times = EliminateMoveConfig.Instance;
        var (start, angle, scale, delay) = (record.position, record.eulerAngle, record.scale, record.delay);
        switch (record.flyType)
        {
            case EliminateFlyType.TargetPop:
                manager.PopFly(copy, delay, times.targetPopTimeCost, angle, scale, times.targetFlyTimeCost, start, corner, end, onStep);
                break;
            case EliminateFlyType.TargetShake:
                manager.ShakeFly(copy, delay, times.targetShakeTimeCost, angle, scale, times.targetFlyTimeCost, start, corner, end, onStep);
                break;
            default:
                var kind = record.targetType == EliminateItemType.Coin ? EliminateMove.SegmentMoveType.Coin : EliminateMove.SegmentMoveType.Normal;
                manager.SegmentMove(copy, [start, corner, end], kind, [0, times.targetCornerAngle, 0], [1, scale.X, 1], shadowOffsets, delay,
                    (isComplete, _, _) => onStep(isComplete), true, false);
                break;
        }
    }

    /// <summary>The moves that a piece gives fly to the counter and are added there.</summary>
    public void StepAddFlyReaction(Vector3 startPosition, EliminateItemType itemType, int addStep)
    {
        somethingFlying = true;
        if (TakeCopy(itemType, EliminateItemType.None) is not { } copy)
        {
            manager.AddInteractionCount(addStep);
            return;
        }
        int order = GetFlySortingOrder();
        foreach (string part in (ReadOnlySpan<string>)["show", "shine", "number"])
        {
            if (copy.Find(part)?.Get<Renderer>() is { } renderer) renderer.SortingOrder = order;
            order++;
        }
        var times = EliminateMoveConfig.Instance;
        var end = manager.GetInteractionShowPosition();
        var corner = new Vector3((startPosition.X + end.X) / 2, startPosition.Y - CellSize * times.stepAddCornerHeightScale, 0);
        manager.StepAddFly(copy, startPosition, corner, end, times.stepAddFlyTimeCost, times.stepAddFlyDelayTime,
            Flight(copy, () => manager.AddInteractionCount(addStep)));
    }

    /// <summary>A piece that counts in the moment in which it is made.</summary>
    public void ItemGenerateTarget(EliminateItem generateItem, EliminateItemType targetTpye)
    {
        manager.PlaySound(generateItem.itemType, generateItem.Object.Position, true, -1);
        var flight = new FlyInfo().SetFlyInfo(generateItem, targetTpye);
        if (targetTpye == EliminateItemType.Train && generateItem.Object.GetAll<EliminateRandonSprite>() is [{ } load, ..])
            flight.sprite = load.Get<SpriteRenderer>()?.Sprite;
        TargetFlyReaction([flight]);
    }

    /// <summary>Its flight places it and only then shows it.</summary>
    private SceneObject? TakeCopy(EliminateItemType type, EliminateItemType subType)
    {
        string name = EliminateConstant.GetFlyItemName(type, subType, FlyType.Target);
        return name.Length == 0 ? null : manager.GetEffect(name);
    }

    private SceneObject? TakePlainCopy(Sprite? look)
    {
        if (look is null || manager.GetEffect(EliminateConstant.FLY_PLAIN) is not { } copy) return null;
        if (copy.Find("show")?.Get<SpriteRenderer>() is { } renderer) renderer.Sprite = look;
        return copy;
    }

    /// <summary>What a flight calls in every step: the board counts as busy until the copy has landed and is back in the pool.</summary>
    private Action<bool> Flight(SceneObject copy, Action onLanded) => isComplete =>
    {
        somethingFlying = true;
        if (!isComplete) return;
        manager.ReleaseEffect(copy);
        onLanded();
    };
}
