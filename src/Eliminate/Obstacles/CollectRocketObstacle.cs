/*
 * Two-cell rockets count down as pieces are handed to them and, when full, sweep a line of the
 * board. Collect dresses the item from its level record and lays listeners over both cells;
 * TakePiece then runs for a piece taken, and either shakes the rocket or marks it dying and starts
 * the launch. The launch is a routine in EliminateReact, reached through EliminateManager, which
 * locks the cells in its path, moves a picture along them and clears them as it comes near. The
 * item type carries the direction, so both halves read it through DirectionOf.
 */
using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A rocket that flies off when it has taken enough pieces of its colour.</summary>
internal sealed class CollectRocketObstacle : Obstacle
{
    /// <summary>
    /// One shared kind serves all twenty coloured types; what sets them apart is read from the item
    /// type when the record is collected.
    /// </summary>
    private static readonly ItemKind collectRocket = new() { Template = ITEM_COLLECT_ROCKET, Behaviour = () => new CollectRocketObstacle(), StandsInNoCell = true };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [CollectRocket] = new() { Behaviour = () => new CollectRocketObstacle() },
        [CollectRocketRedUp] = collectRocket,
        [CollectRocketRedDown] = collectRocket,
        [CollectRocketRedLeft] = collectRocket,
        [CollectRocketRedRight] = collectRocket,
        [CollectRocketGreenUp] = collectRocket,
        [CollectRocketGreenDown] = collectRocket,
        [CollectRocketGreenLeft] = collectRocket,
        [CollectRocketGreenRight] = collectRocket,
        [CollectRocketBlueUp] = collectRocket,
        [CollectRocketBlueDown] = collectRocket,
        [CollectRocketBlueLeft] = collectRocket,
        [CollectRocketBlueRight] = collectRocket,
        [CollectRocketYellowUp] = collectRocket,
        [CollectRocketYellowDown] = collectRocket,
        [CollectRocketYellowLeft] = collectRocket,
        [CollectRocketYellowRight] = collectRocket,
        [CollectRocketPuppleUp] = collectRocket,
        [CollectRocketPuppleDown] = collectRocket,
        [CollectRocketPuppleLeft] = collectRocket,
        [CollectRocketPuppleRight] = collectRocket,
        [CollectRocketListener] = new() { Template = ITEM_COLLECT_ROCKET_LISTENER, TakesHammer = _ => false },
    };

    /// <summary>
    /// Null until Collect has run, and still null if the item has no child named after its type, so
    /// each use allows for null.
    /// </summary>
    private SceneObject? collectRocketGO;
    private List<ParticleSystem> collectRocketCollectParticles = [];

    /// <summary>Where a rocket flies. The four directions follow one another for each colour.</summary>
    internal static EliminateDirection DirectionOf(EliminateItemType type) =>
        type is >= CollectRocketRedUp and <= CollectRocketPuppleRight ? (EliminateDirection)((type - CollectRocketRedUp) % 4) : EliminateDirection.None;

    public override void Collect(EliminateItemData record) => SetCollectRocket(record);

    public override bool TakePiece(bool isTarget) => DestroyCollectRocket(isTarget);

    private void SetCollectRocket(EliminateItemData record)
    {
        // Written first because the launch later works out its direction from the item's own type.
        Item.itemType = record.itemType;
        collectRocketGO = Item.showGO?.Find($"{record.itemType}");
        collectRocketGO?.SetActive(true);
        var count = collectRocketGO?.Find("rotate/anima/count");
        Item.lifeText = count?.Get<TextRenderer>();
        collectRocketCollectParticles = count?.GetAll<ParticleSystem>() ?? [];
        Item.CollectInto(record.collectData);

        var own = Cell;
        // The second cell is one lower in h for a vertical rocket and one higher in w for a
        // horizontal one, so Up and Down cover the same pair. From h 4, w 2 that is h 3, w 2 or h
        // 4, w 3. The launch counts on this same layout.
        var (dh, dw) = DirectionOf(record.itemType) is EliminateDirection.Up or EliminateDirection.Down ? (-1, 0) : (0, 1);
        Item.Cover(CollectRocketListener, [own, own.Neighbor(dh, dw)]);
        // The object stands midway between its two cells.
        Item.Object.Position = (own.Object.Position + own.GetParentPage().GetGridPosition(own.hIndex + dh, own.wIndex + dw)) / 2;
        collectRocketGO?.Get<Animator>()?.Play("shake", 1);
    }

    public override void OnClicked() => collectRocketGO?.Get<Animator>()?.Play("shake");

    private bool DestroyCollectRocket(bool isTarget)
    {
        // At zero no piece is wanted any more and the rocket leaves; above zero it stays on the
        // board and just shows the hit.
        if (Item.lifeIndex > 0)
        {
            OnClicked();
            foreach (var particles in collectRocketCollectParticles) particles.Play();
            Manager.PlaySound(Sound.CollectRocketCollect, Position);
        }
        else
        {
            Item.dying = true;
            Manager.CollectRocketLaunch(Item);
            Manager.PlaySound(Sound.CollectRocketLaunch, Position);
        }
        Item.StartItemDestroy(isTarget, false, EliminateItem.StandardDelay);
        return Item.dying;
    }
}

public sealed partial class EliminateReact
{
    /// <summary>
    /// Used three times: before the shot, between the shot and the first clearing, and as the fall
    /// lock left on a cleared cell.
    /// </summary>
    private const float RocketDelay = 0.1f;

    /// <summary>A rocket clears a cell when its picture is still that far away.</summary>
    private const float RocketReach = 1.9f;
    /// <summary>
    /// The routine lasts at least until the picture has covered this distance, even when no cells
    /// are left ahead.
    /// </summary>
    private const float RocketFlight = 18;

    /// <summary>A full rocket flies off and takes the topmost item of every cell before it.</summary>
    public IEnumerator<Wait> CollectRocketLaunch(EliminateItem rocketItem)
    {
        // Everything needed from the item is read before the first wait, because the item is being
        // destroyed while the rocket flies.
        var (direction, type, position, cell) = (CollectRocketObstacle.DirectionOf(rocketItem.itemType), rocketItem.itemType, rocketItem.Object.Position, rocketItem.GetContainGrid()!);
        yield return Wait.Seconds(RocketDelay);
        if (manager.GetCurrentGrids() is not { } grids || direction == EliminateDirection.None) yield break;

        // Its tail stands below or to the right of its own cell.
        var (dh, dw) = EliminateGrid.Offset(direction);
        // The path begins at the rear one of the two covered cells. With dh 1 and hIndex 4 it runs
        // 3, 4, 5 and on; with dh -1 it starts at 4 itself.
        int h = cell.hIndex - Math.Max(dh, 0), w = cell.wIndex - Math.Min(dw, 0);
        var start = manager.GetGridPosition(h, w);
        var ahead = new List<EliminateGrid>();
        for (; IsOnPage(h, w); h += dh, w += dw)
        {
            if (grids[h, w] is not { } next) continue;
            // Holds the cell until ClearTop shortens the lock, so a cell put in this list must
            // also be cleared. Gaps in the board are passed over and do not end the path.
            next.FallLockCountDown(float.MaxValue);
            ahead.Add(next);
        }
        manager.ShakeScreen(ScreenShakeArea.Rocket);

        var effect = manager.GetEffect(PARTICLE_COLLECT_ROCKET, shouldActive: true);
        if (effect is not null) effect.Position = position;
        var picture = effect?.Find($"{type}");
        picture?.SetActive(true);
        picture?.Get<Animator>()?.Play("shoot");
        var rocket = picture?.Find("rotate/anima");
        yield return Wait.Seconds(RocketDelay);

        while (ahead.Count > 0 || Travelled() < RocketFlight)
        {
            // A rocket 3 away from the start clears cells up to 4.9 away. The value is kept for
            // both passes below, so the cells removed are the ones just cleared.
            float reached = Travelled() + RocketReach;
            foreach (var next in ahead.FindAll(next => Vector3.Distance(start, next.Object.Position) <= reached)) ClearTop(next);
            ahead.RemoveAll(next => Vector3.Distance(start, next.Object.Position) <= reached);
            isReactionForDynamicStrategy = true;
            yield return Wait.Step;
        }
        // Hidden before the effect is given back, or a later rocket of another type using it would
        // show two pictures.
        picture?.SetActive(false);
        manager.ReleaseEffect(effect);
        isReactionForDynamicStrategy = true;

        // Without a picture it is everywhere at once.
        float Travelled() => rocket is null ? RocketFlight : Vector3.Distance(start, rocket.Position);
    }

    private void ClearTop(EliminateGrid cell)
    {
        var flights = new List<FlyInfo>();
        // The search runs from the end of the array, where the top layer is, and yields null for
        // an empty cell. The call fills the flight list, so it must come before TargetFlyReaction.
        DestroyOneItemDefinitely(Array.FindLast(cell.items, item => item is not null), flights, true, ReactionCount());
        cell.ForceSetFallLockCountDown(RocketDelay);
        TargetFlyReaction(flights);
    }
}

public sealed partial class EliminateManager
{
    public void CollectRocketLaunch(EliminateItem rocketItem) => StartRoutine(reactions!.CollectRocketLaunch(rocketItem));
}

public static partial class EliminateConstant
{
    public const string ITEM_COLLECT_ROCKET = "e_crocket";
    public const string ITEM_COLLECT_ROCKET_LISTENER = "e_crocketl";
    public const string PARTICLE_COLLECT_ROCKET = "ef_crocket";
}
