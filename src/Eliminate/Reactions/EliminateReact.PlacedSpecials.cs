/*
 * Puts given specials onto given cells, pairing the two arrays by index. They arrive in one of
 * three ways: one after another with a gap, as copies thrown together from a carrier, or as single
 * flights from a point on the screen. Each way ends in ReplaceOnePropToGrid, which has
 * DestroyOneItemDefinitely clear the cell, then looks at the cell again and sets the special only
 * if nothing living is left. Copies in flight are mere pictures; the board changes when they land.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Specials that come from outside the play: boosters chosen before the level, gifts of an event, rewards for a video.</summary>
public sealed partial class EliminateReact
{
    private const float PlacingGap = 0.2f;
    private const float CarrierDelay = 0.5f;

    private static readonly EliminateItemType[] placingOrder =
        [EliminateItemType.Exchange, EliminateItemType.Bomb, EliminateItemType.Horizon, EliminateItemType.Vertical, EliminateItemType.Missle];

    /// <summary>
    /// Needs an entry for each type placed with silence off, since the lookup in
    /// ReplaceOnePropToGrid throws on a missing key.
    /// </summary>
    private static readonly Dictionary<EliminateItemType, string> sendEffects = new()
    {
        [EliminateItemType.Missle] = EliminateConstant.PARTICLE_MISSLE_SEND,
        [EliminateItemType.Vertical] = EliminateConstant.PARTICLE_VERTICAL_SEND,
        [EliminateItemType.Horizon] = EliminateConstant.PARTICLE_HORIZON_SEND,
        [EliminateItemType.Bomb] = EliminateConstant.PARTICLE_BOMB_SEND,
        [EliminateItemType.Exchange] = EliminateConstant.PARTICLE_EXCHANGE_SEND,
    };

    /// <summary>
    /// Goes through placingOrder and picks the equal entries for each type, so duplicates survive
    /// and a type not listed there is dropped. Missle, Bomb, Missle becomes Bomb, Missle, Missle.
    /// </summary>
    public List<EliminateItemType> SortPrePropTypes(List<EliminateItemType> prePropTypes) =>
        [.. placingOrder.SelectMany(type => prePropTypes.Where(given => given == type))];

    /// <summary>Places specials one by one.</summary>
    public IEnumerator<Wait> SetPreProps(EliminateGrid[] replaceGrids, EliminateItemType[] prePropTypes, bool silence)
    {
        for (int i = 0; i < replaceGrids.Length; i++)
        {
            // The gap comes before each piece, the first included. With steps of 0.125 seconds it
            // lasts two steps: 0.2, 0.075, then below zero.
            for (float delay = PlacingGap; delay > 0; delay -= Scene.Clock.StepTime)
            {
                somethingSynthetic = true;
                yield return Wait.Step;
            }
            // Runs by the number of cells, so prePropTypes must be at least as long.
            ReplaceOnePropToGrid(replaceGrids[i], prePropTypes[i], silence);
        }
        somethingSynthetic = false;
    }

    /// <summary>Puts a special in place of what stands in the cell. What cannot be cleared stays, and no special is placed.</summary>
    public void ReplaceOnePropToGrid(EliminateGrid replaceGrid, EliminateItemType propType, bool silence)
    {
        if (replaceGrid.GetMatchItem() is { } old)
        {
            var flights = new List<FlyInfo>();
            // The result is not used: what counts is what stands in the cell afterwards, which is
            // checked below.
            DestroyOneItemDefinitely(old, flights, true, ReactionCount());
            TargetFlyReaction(flights);
        }
        // A dying item counts as gone. The cell is tested first, so that no special is taken when
        // there is no room for it.
        if (replaceGrid.GetMatchItem() is { dying: false } || TakeSpecial(propType) is not { } special) return;

        var position = replaceGrid.Object.Position;
        replaceGrid.ReplaceItem(special, shouldReset: true);
        if (silence) ShowBaseParticle(EliminateConstant.PARTICLE_SYNTHETIC_SPECIAL, position);
        else
        {
            CountAndShowSyntheticPop(propType, position);
            special.Born(isPropBorn: true, shouldLock: true, isBonusTime: false);
            var show = special.Object.Find("wave/show") ?? special.Object;
            ShowBaseParticle(sendEffects[propType], show.Position, special.Object)?.HidePropPart(special);
        }
        manager.PlaySound(EliminateSoundType.PrePropSend, position);
    }

    /// <summary>Clears an item out of the way, with as many hits as that takes; specials fire.</summary>
    /// <param name="destroyItem">The item.</param>
    /// <param name="flyList">Gathers target copies for the caller to fly.</param>
    /// <param name="shouldReact">False only asks.</param>
    /// <param name="reactionIndex">For items that are hit once.</param>
    /// <returns>Whether something else may take its place.</returns>
    public bool DestroyOneItemDefinitely(EliminateItem? destroyItem, List<FlyInfo> flyList, bool shouldReact, int reactionIndex)
    {
        // No item, a dying one or one whose object is inactive leaves nothing to clear, so the
        // place counts as free.
        if (destroyItem is not { dying: false, Object.ActiveSelf: true } item) return true;
        var type = item.GetItemType();
        if (type.IsSpecial())
        {
            // The item must still be in a cell here, because the reaction starts from that cell.
            if (shouldReact) FireInPlace(item.GetContainGrid()!, item);
            return true;
        }
        switch (Obstacles.Of(type).Clearance)
        {
            case Clearance.Stays:
                return false;
            case Clearance.GoesWithOneHit:
                return shouldReact && HitItem(type, reactionIndex);
            case Clearance.StaysWithOneHit:
                if (shouldReact && item.CanDestroy(EliminateItemType.All)) HitItem(type, reactionIndex);
                return false;
            case Clearance.Refills:
                if (!shouldReact) return false;
                // Wears the item down to its last life, stopping early if a hit is refused, so the
                // loop cannot hang. The hit after it goes through HitItem, which also passes
                // flyList on. The item keeps its cell, hence false.
                while (item.lifeIndex > 0 && item.NormalDestroy(false, reactionIndex, true, EliminateItemType.None)) { }
                HitItem(type, reactionIndex);
                return false;
        }

        // A part of a larger item is judged by its controller, unless that has enableLifeLoop;
        // then the part is treated as an item of its own.
        var controller = item.GetItemController() is { enableLifeLoop: false } whole ? whole : null;
        if (!shouldReact) return (controller ?? item).CanDestroy(EliminateItemType.Bomb);
        // Gets a single hit, as repeating until it is used up is only meant for items without
        // enableLifeLoop.
        if (controller is null && item.enableLifeLoop)
        {
            HitItem(EliminateItemType.Bomb, reactionIndex);
            return false;
        }
        bool hit = false;
        // Ends when the controller is dying, a hit is refused, or a hit leaves the controller's
        // lives as they were. Without a controller the last test compares null with 0 and is never
        // true, so only a refused hit ends the loop. Each hit takes a new ReactionCount() instead
        // of reactionIndex.
        while (controller is not { dying: true })
        {
            int lives = controller?.lifeIndex ?? 0;
            if (!HitItem(EliminateItemType.Bomb, ReactionCount())) break;
            hit = true;
            if (controller?.lifeIndex == lives) break; // its cells take more hits than it does
        }
        // True after a single successful hit, even if something is left standing.
        return hit;

        bool HitItem(EliminateItemType by, int index) => PropDestroyItem(item, by, -1, flyList, index);
    }

    /// <summary>An event's carrier brings its specials. The board takes no input until they are in place.</summary>
    public void ActivitySendProp(ActivityPropSendShowStyle showStyle, EliminateItemType[] preProps, EliminateGrid[] grids)
    {
        var carrier = manager.GetEffect(EliminateConstant.ACTIVITY_SEND_PROP, shouldActive: true);
        // Without a usable carrier the specials still fly, from the origin, so that MovePropToGrid
        // runs and input comes back.
        if (carrier?.Get<EliminateActivitySend>() is not { } send)
        {
            manager.ReleaseEffect(carrier);
            StartRoutine(MovePropToGrid(preProps, grids, Vector2.Zero));
            return;
        }
        send.StartMove(showStyle, CarrierDelay, start => StartRoutine(MovePropToGrid(preProps, grids, start)), () => manager.ReleaseEffect(carrier));
    }

    private IEnumerator<Wait> MovePropToGrid(EliminateItemType[] preProps, EliminateGrid[] targetGrids, Vector2 startPosition)
    {
        var copies = new List<(SceneObject Copy, Vector2[] Path)>();
        for (int i = 0; i < preProps.Length; i++)
        {
            var end = targetGrids[i].Object.Position;
            // The middle point lies halfway across and three cells above the start, which bends
            // the path into an arc.
            Vector2[] path = [startPosition, new((startPosition.X + end.X) / 2, startPosition.Y + 3 * CellSize), new(end.X, end.Y)];
            string name = preProps[i] == EliminateItemType.Missle ? EliminateConstant.SEND_FLY_MISSLE
                : EliminateConstant.GetFlyItemName(preProps[i], EliminateItemType.None, FlyType.Target);
            foreach (string part in (string[])[name, EliminateConstant.ACTIVITY_SEND_RPOP_TAIL])
                if (ShowAt(part, new Vector3(startPosition, 0)) is { } copy) copies.Add((copy, path));
        }
        float speed = 1;
        // All copies share one rate and land together. Speed grows by 0.06 a step, not by time: at
        // 60 steps a second the flight takes 31 steps, where a constant speed of 1 would take
        // about 60.
        for (float rate = 0; rate < 1; rate += Scene.Clock.StepTime * speed)
        {
            foreach (var (copy, path) in copies) copy.Position = new Vector3(EliminateUtility.GetBesierPoint(null, path, rate), 0);
            speed += 0.06f;
            yield return Wait.Step;
        }
        foreach (var (copy, _) in copies) manager.ReleaseEffect(copy);
        // Runs by the number of specials here, so targetGrids must be at least as long as
        // preProps.
        for (int i = 0; i < preProps.Length; i++) ReplaceOnePropToGrid(targetGrids[i], preProps[i], true);
        // Comes last, so that no swap can meet a cell whose special is still on its way.
        manager.enableInteraction = true;
    }

    /// <summary>Places as many as there are cells for.</summary>
    public void VideoPropToGrid(EliminateGrid[] replaceGrids, EliminateItemType[] prePropTypes, Vector2 startScreenPosition)
    {
        foreach (var (cell, type) in replaceGrids.Zip(prePropTypes)) OneVideoPropToGrid(cell, type, startScreenPosition);
    }

    private void OneVideoPropToGrid(EliminateGrid replaceGrid, EliminateItemType propType, Vector2 startScreenPosition)
    {
        var end = replaceGrid.Object.Position;
        // With no picture to fly, the special is placed at once.
        if (manager.GetEffect(EliminateConstant.GetFlyItemName(propType, EliminateItemType.None, FlyType.Target)) is not { } copy)
        {
            Land();
            return;
        }
        var start = manager.baseCamera!.ScreenToWorld(startScreenPosition) with { Z = 0 };
        bool below = Scene.Random.Between(-1f, 1f) < 0;
        // The corner is halfway across, either 2 under the start or 3.5 over the end, so that
        // flights to neighbouring cells differ.
        var corner = new Vector3((start.X + end.X) / 2, below ? start.Y - 2 : end.Y + 3.5f, 0);
        var onStep = Flight(copy, Land);
        manager.BesierMove(copy, start, corner, end, 4, -1, onComplete: (isComplete, _, _) => onStep(isComplete));

        void Land()
        {
            ReplaceOnePropToGrid(replaceGrid, propType, true);
            ShowBaseParticle(EliminateConstant.PARTICLE_SYNTHETIC_SPECIAL, end);
            manager.PlaySound(EliminateSoundType.Synthetic, end);
        }
    }
}
