using System.Numerics;

namespace EliminateModule;

/// <summary>Single hits by specials and boosters.</summary>
public sealed partial class EliminateReact
{
    /// <summary>One hit on one cell: a landed missile, the hammer, a booster's line. Specials fire there.</summary>
    public void DestroyOneGridOneLife(EliminateGrid grid, EliminateItemType destroyType, int reactionIndex, bool shouldSpreadGrass)
    {
        var reached = grid.TryNormalDestroy(destroyType);
        if (shouldSpreadGrass && grid.CanSpreadGrass()) grid.SpreadGrass();
        var flights = new List<FlyInfo>();
        foreach (var item in reached)
            if (!FireInPlace(grid, item)) PropDestroyItem(item, destroyType, -1, flights, reactionIndex);
        if (reached.Count > 0) grid.FallLockCountDown(EliminateMoveConfig.Instance.itemDestroyLockGridFall);
        else if (UncoveredDyeBag(grid) is { } bag) ReactionDyeItem(bag, ReactionCount());
        TargetFlyReaction(flights);
        manager.GetCurrentPage()?.OnGridDestroy(grid.hIndex, grid.wIndex);
    }

    /// <summary>Fires a special where it stands. It goes first: its own blast would find it and fire it again.</summary>
    private bool FireInPlace(EliminateGrid grid, EliminateItem item)
    {
        var (h, w, position) = (grid.hIndex, grid.wIndex, grid.Object.Position);
        switch (item.GetItemType())
        {
            case EliminateItemType.Missle:
                Remove(1);
                MissleReaction(grid, EliminateReactType.missle, false, null);
                return true;
            case EliminateItemType.Vertical:
                Remove(1);
                VerticalReaction(h, w, true, null);
                return true;
            case EliminateItemType.Horizon:
                Remove(1);
                HorizonReaction(h, w, true, null);
                return true;
            case EliminateItemType.Bomb:
                Remove(2);
                BombReaction(h, w, position.AsVector2(), true, -1, null);
                return true;
            case EliminateItemType.Exchange:
                if (manager.Combine(item, null) is { reactType: EliminateReactType.exchangeBall } ball)
                    StartRoutine(ExchangeBallReaction(ball)); // takes the ball off itself
                Remove(2);
                return true;
            default:
                return false;
        }

        void Remove(int bonus)
        {
            if (item.ForceDestroy()) AddBonusCountAfterPropReact(bonus, position);
        }
    }

    /// <summary>A special's hit on one piece. Target copies go into <paramref name="flyList"/> for the caller to fly.</summary>
    public bool PropDestroyItem(EliminateItem destroyItem, EliminateItemType destroyType, int targetAddCount, List<FlyInfo> flyList, int reactionIndex)
    {
        var hit = new Hit(this, destroyItem);
        if (!destroyItem.PropDestroy(hit.Counts, reactionIndex, destroyType)) return false;
        ShowHit(hit, TakeCount(hit, flyList, targetAddCount), atFullStrength: true);
        HitBeneath(hit, false, reactionIndex);
        return true;
    }

    /// <summary>Takes the special that fires off the board. One that is a target is counted at once and never flies.</summary>
    public bool DestroyPropItem(EliminateItem propItem, int reactionIndex, bool destroyDirectly = true, float destroyDelay = 0.1f)
    {
        var hit = new Hit(this, propItem);
        if (!propItem.NormalDestroy(hit.Counts, reactionIndex, destroyDirectly, EliminateItemType.None, destroyDelay)) return false;
        if (hit.Collector is { } collector) CollectFlyReaction(hit.Flight!, collector);
        else if (hit.IsTarget) manager.FreshTarget(hit.TargetType, -1);
        else if (hit.StepAdd > 0) StepAddFlyReaction(hit.Grid.Object.Position, hit.Type, hit.StepAdd);
        SoundHit(hit);
        hit.Grid.ShowGridEffect();
        HitBeneath(hit, false, reactionIndex);
        return true;
    }

    /// <summary>Shows one count for each destroyed type that the level lets show one.</summary>
    public void PropDestroyItemPop(List<EliminateItemType> destroyItemList, Vector2 position)
    {
        foreach (var group in destroyItemList.Where(manager.EnableSyntheticPop).GroupBy(type => type))
            ShowBaseParticle(EliminateConstant.PARTICLE_MATCH_POP, new Vector3(position, 0), syntheticCount: group.Count(), syntheticType: group.Key);
    }
}
