using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>What a match would do for the level's targets.</summary>
public sealed partial class EliminateRule
{
    /// <summary>More than any match gains.</summary>
    private const int Won = 1000;

    /// <summary>How many hits on what the level still wants; <see cref="Won"/> when nothing is left to do after them.</summary>
    /// <param name="colour">Of the pieces that match.</param>
    /// <param name="matched">Where they lie then.</param>
    /// <param name="grids">The board before the swap.</param>
    private int Gain(EliminateItemType colour, UInt128 matched, EliminateGrid?[,] grids)
    {
        int hits = 0;
        var met = new Dictionary<EliminateItemType, int>();
        UInt128 beside = 0;
        bool growsLawn = false;
        for (var rest = matched; rest != 0;)
        {
            var cell = grids.At(rest.TakeFirst())!;
            Count(colour, colour);
            foreach (var item in cell.TryNormalDestroy(colour))
                if (item.layer != EliminateLayer.Middle) Hit(item);
            foreach (var side in EliminateGrid.Sides)
                if (cell.Neighbor(side) is { } neighbor) beside |= CellSet.Of(neighbor);
            growsLawn |= cell.ExistGrass();
        }
        for (var rest = matched; growsLawn && rest != 0;)
            if (!grids.At(rest.TakeFirst())!.ExistGrass()) Count(Grass, Grass);

        var seen = new HashSet<EliminateItem>();
        for (beside &= ~matched; beside != 0;)
            foreach (var item in grids.At(beside.TakeFirst())!.TryEliminateInfluenceDestroy(colour))
                if (!Obstacles.Of(item.itemType).IsHitOnceFromBeside || seen.Add(item.GetItemController() ?? item)) Hit(item);

        var state = manager.State;
        return state is { Targets: { } targets, CollectsCoins: false } && Array.TrueForAll(targets, target => target.Needed <= met.GetValueOrDefault(target.Type)) ? Won : hits;

        void Hit(EliminateItem item) => Count(item.TargetType(), (item.GetItemController() ?? item).TargetTypeOnDestroy());

        // One hit may count at once, or bring nearer what counts with its last life.
        void Count(EliminateItemType now, EliminateItemType later)
        {
            if (manager.IsTarget(now))
            {
                now = Obstacles.CountedAs(now);
                met[now] = met.GetValueOrDefault(now) + 1;
            }
            else if (!manager.IsTarget(later)) return;
            hits++;
        }
    }
}
