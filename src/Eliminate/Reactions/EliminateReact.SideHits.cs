/*
 * Finds the cells next to cleared ones, gathers the items there that react to this kind of
 * clearing, and hits them. SideHit turns the reaction into a hit type and says whether it counts
 * as a match or as a special, which decides the question put to each cell. Gathering ends before
 * the first hit, so hits cannot alter the choice.
 */
namespace EliminateModule;

/// <summary>Obstacles beside cleared cells.</summary>
public sealed partial class EliminateReact
{
    /// <summary>
    /// Reused by each call, which clears it first; it holds nothing of use between calls.
    /// </summary>
    private readonly bool[,] isDestroyInfluenceGrids = new bool[EliminateConstant.MAX_GRID_HEIGHT, EliminateConstant.MAX_GRID_WIDTH];

    /// <summary>Hits what reacts beside the cleared cells.</summary>
    /// <param name="destroyGrids">The cleared cells.</param>
    /// <param name="reactInfo">What cleared them.</param>
    /// <param name="lockDelay">Seconds for which the hit cells' falls are held; 0 releases them.</param>
    /// <param name="reactItemType">The colour of a match.</param>
    public void DestroyInfluenceItems(EliminateGrid[] destroyGrids, EliminateReactInfo reactInfo, float lockDelay, EliminateItemType reactItemType)
    {
        Array.Clear(isDestroyInfluenceGrids);
        foreach (var cell in destroyGrids)
            foreach (var side in EliminateGrid.Sides)
                if (cell.Neighbor(side) is { } beside) isDestroyInfluenceGrids.At(beside) = true;
        // Needs a pass of its own after the marking. Of two cleared neighbours each marks the
        // other, and only now are both unmarked.
        foreach (var cell in destroyGrids) isDestroyInfluenceGrids.At(cell) = false;

        var (type, byMatch) = SideHit(reactInfo, reactItemType);
        var controllers = new HashSet<EliminateItem>();
        var reached = new List<EliminateItem>();
        foreach (var cell in manager.Cells)
        {
            if (!isDestroyInfluenceGrids.At(cell)) continue;
            // An item of several cells may turn up once per cell. If it is hit once from beside,
            // its controller enters the set the first time only, so later parts are left out.
            foreach (var item in byMatch ? cell.TryEliminateInfluenceDestroy(type) : cell.TryPropInfluenceDestroy(type))
                if (!Obstacles.Of(item.itemType).IsHitOnceFromBeside || item.GetItemController() is not { } controller || controllers.Add(controller)) reached.Add(item);
        }

        int index = ReactionCount();
        var flights = new List<FlyInfo>();
        foreach (var item in reached)
        {
            // Read before the hit, since a destroyed item may no longer have a cell.
            var cell = item.GetContainGrid()!;
            // A refused hit leaves the fall lock of the cell as it is.
            if (!NormalDestroyItem(item, type, -1, flights, index)) continue;
            if (lockDelay > 0) cell.FallLockCountDown(lockDelay);
            else cell.ForceSetFallLockCountDown(lockDelay);
        }
        TargetFlyReaction(flights);
    }

    /// <summary>
    /// A ball counts as a match of the colour it was exchanged with, not of the colour passed in.
    /// Reactions not listed give None and are asked as specials.
    /// </summary>
    private static (EliminateItemType Type, bool ByMatch) SideHit(EliminateReactInfo react, EliminateItemType colour) => react.reactType switch
    {
        EliminateReactType.synthetic => (colour, true),
        EliminateReactType.exchangeBall => (react.exchangeType, true),
        EliminateReactType.missle or EliminateReactType.trippleMissle => (EliminateItemType.Missle, false),
        EliminateReactType.horizon => (EliminateItemType.Horizon, false),
        EliminateReactType.vertical => (EliminateItemType.Vertical, false),
        EliminateReactType.bomb or EliminateReactType.bigBomb => (EliminateItemType.Bomb, false),
        _ => (EliminateItemType.None, false),
    };

    /// <summary>
    /// The row comes first, as in the array above; an index equal to the height or width is already
    /// outside.
    /// </summary>
    private static bool IsOnPage(int h, int w) => h is >= 0 and < EliminateConstant.MAX_GRID_HEIGHT && w is >= 0 and < EliminateConstant.MAX_GRID_WIDTH;
}
