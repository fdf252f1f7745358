/*
 * Keeps the page's running totals and passes events on to its cells. Item counts and targets each
 * translate a type before using it, so several item types can share one total. Targets are copied
 * when the page is built, then changed by FreshTarget and read by IsTarget and
 * IsPageTargetFinished. The Spread methods, the wind and the stopping of routines reach the cells
 * through ForEachGrid or the wind component.
 */
namespace EliminateModule;

/// <summary>What the page counts: its pieces by type and its own targets. It also tells its cells of hits and of the events of a move.</summary>
public sealed partial class EliminatePage
{
    private readonly Dictionary<EliminateItemType, int> itemsCounts = [];
    private EliminateTargetData[] pageTargets = [];
    private bool isPageTargetFinished;
    private Action<int, int>? OnGridDestroyedListener;

    /// <summary>Some phonograph was hit in this move.</summary>
    internal bool isSomePhonographDestroyed;

    /// <summary>
    /// Makes new objects because FreshTarget changes Count, which must not alter the level's data.
    /// Types are translated here once, so later comparisons need to translate only the type asked
    /// for.
    /// </summary>
    private void InitialPageTarget(EliminateTargetData[] targets) => pageTargets = Array.ConvertAll(targets, target => new EliminateTargetData
    {
        targetType = Obstacles.CountedAs(target.targetType),
        Count = target.Count,
    });

    public void AddItemCount(EliminateItemType itemType) => itemsCounts[CountedType(itemType)] = GetItemCount(itemType) + 1;

    /// <summary>
    /// Stops at zero: taking one from a type never counted leaves 0, not -1.
    /// </summary>
    public void MinusItemCount(EliminateItemType itemType) => itemsCounts[CountedType(itemType)] = Math.Max(0, GetItemCount(itemType) - 1);

    public int GetItemCount(EliminateItemType itemType) => itemsCounts.GetValueOrDefault(CountedType(itemType));

    /// <summary>
    /// A type that stands for another is counted as that one; the rest count as themselves.
    /// </summary>
    private static EliminateItemType CountedType(EliminateItemType type) => Obstacles.Of(type).StandsFor is not EliminateItemType.None and var main ? main : type;

    /// <summary>
    /// The count is added, so progress is reported as a negative number: 5 with -2 leaves 3. It may
    /// fall below zero, which still reads as finished.
    /// </summary>
    public void FreshTarget(EliminateItemType itemType, int count)
    {
        var type = Obstacles.CountedAs(itemType);
        foreach (var target in pageTargets)
            if (target.targetType == type) target.Count += count;
    }

    public bool IsTarget(EliminateItemType itemType)
    {
        var type = Obstacles.CountedAs(itemType);
        return Array.Exists(pageTargets, target => target.targetType == type && target.Count > 0);
    }

    /// <summary>Once true it stays true.</summary>
    public bool IsPageTargetFinished() => isPageTargetFinished = isPageTargetFinished || Array.TrueForAll(pageTargets, target => target.Count <= 0);

    public void AddOnGridDestroyListener(Action<int, int> listener) => OnGridDestroyedListener += listener;

    public void RemoveOnGridDestroyListener(Action<int, int> listener) => OnGridDestroyedListener -= listener;

    public void OnGridDestroy(int h, int w) => OnGridDestroyedListener?.Invoke(h, w);

    public void SpreadOneInteractionDoneBeforeReactionEvent() => ForEachGrid(grid => grid.OnOneInteractionDoneBeforeReaction());

    public void SpreadOneInteractionDoneAfterReactionEvent() => ForEachGrid(grid => grid.OnOneInteractionDoneAfterReaction());

    public void SpreadOneInteractionReactionDoneEvent() => ForEachGrid(grid => grid.OnOneInteractionReactionDone());

    public void SpreadOneInteractionDoneEvent()
    {
        // The cells are told first, so they can still read the phonograph flag before it is
        // cleared for the next move.
        ForEachGrid(grid => grid.OnOneInteractionDone());
        isSomePhonographDestroyed = false;
    }

    /// <summary>True when the wind has just turned.</summary>
    public bool WindWave()
    {
        // Without wind this is false. ShowWind runs whether or not the direction changed.
        bool turned = wind?.WindChangeDirection() ?? false;
        wind?.ShowWind();
        return turned;
    }

    public void StopTimedSequences()
    {
        // Page, wind and cells are each stopped separately.
        StopAllRoutines();
        wind?.StopAllRoutines();
        ForEachGrid(grid => grid.StopTimedSequences());
    }
}
