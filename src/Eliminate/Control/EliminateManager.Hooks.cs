/*
 * Turns what pieces and cells report into work for the reactions, the mover, the rules, the status
 * bar and the current page. A destroyed item first goes through bookkeeping and generation, then
 * may start an exit move, and only then are falling and new reactions checked. Changes of grass,
 * virus and plasticine merely raise a flag here. Questions about the page or the rules mostly get
 * null, zero or a default when there is none, while calls marked with "!" need a level to be set
 * up.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>What pieces and cells report, and what they ask of the page, the rules and the reactions.</summary>
public sealed partial class EliminateManager
{
    public void OnOneItemDestroy(EliminateItem? item)
    {
        // Reports without reactions are dropped whole. The level data, status bar and mover used
        // below are not tested, so they must be set whenever the reactions are.
        if (reactions is null || item is null) return;
        if (GetCurrentGrids() is { } grids) dynamicStrategyGeneratePropInfor.ClearDestroyedItemID(item, grids);
        reactions.GenerateItemController(item);
        reactions.GenerateItemsOnDestroy(item, currentLevelData!.generateDatas);
        destroyedTypes[item.itemType] = true;
        // The count goes up before it is handed on, so it includes this item: after 4 cleared
        // items the fifth reports 5.
        gamingUI!.BearFollow(++clearedCount);
        if (item.GetContainGrid() is { } grid) mover!.TryExitMove(grid);
        CheckFall();
        // An item in the middle layer or below asks for a fall check only.
        if (item.layer > EliminateLayer.Middle) CheckReactionsAndHint();
    }

    /// <summary>An item that refills its lives has lost them all once more.</summary>
    public IEnumerator<Wait> LoopItemDestroyOneRound(EliminateItem item, float delay)
    {
        // Without a delay the routine goes on at once. The reactions are looked up only after the
        // wait, because they may be gone by then.
        if (delay > 0) yield return Wait.Seconds(delay);
        item.AnimationDone();
        reactions?.GenerateItemsOnDestroy(item, currentLevelData!.generateDatas);
    }

    public void GridDye(EliminateItem item) => reactions!.GridDye(item);

    public void OnItemControllerDestroy(EliminateItem item, EliminateItemType targetType, EliminateItemType subType, EliminateFlyType flyType, int lifeCount) =>
        reactions!.OnItemControllerDestroy(item, targetType, subType, flyType, lifeCount);

    public void GenerateBubbleTargetFly(EliminateItem bubbleItem) => reactions!.GenerateBubbleTargetFly(bubbleItem.Object.Position);

    /// <summary>The level does not end while something waits to be generated.</summary>
    public void SomeItemWaitToGenerate() => waitToGenerateCount++;

    public void ItemGenerateTarget(EliminateItem item, EliminateItemType targetType, int count)
    {
        // Taken off before the target test, so that items which are no target release the end of
        // the level too. A count of 3 balances three calls of SomeItemWaitToGenerate.
        waitToGenerateCount -= count;
        if (IsTarget(targetType)) reactions!.ItemGenerateTarget(item, targetType);
    }

    /// <summary>
    /// Several changes before the flag is read count as one.
    /// </summary>
    public void OnGrassChanged() => shouldRefreshGrassShow = true;

    public void OnVirusChanged() => shouldRefreshVirusShow = true;

    public void OnPlasticineChanged() => shouldRefreshPlasticineShow = true;

    public void OnOneItemGenerateDone() => CheckReactionsAndHint();

    public void OnOneItemDyeChanged() => CheckReactionsAndHint();

    public void OnBubbleChangeItem(EliminateItem item)
    {
        // An item that lies in no cell has nothing to offer, but the reactions are checked all the
        // same.
        if (item.GetContainGrid() is { } grid) OfferToDye(grid);
        CheckReactionsAndHint();
    }

    public void CollectOneJigsawPiece(EliminateItem item) => currentPage?.CollectOneJigsawPiece(item);

    public void TryExitMove(EliminateGrid grid) => mover!.TryExitMove(grid);

    /// <summary>The current page's cells, row 0 at the bottom; none when no page is shown.</summary>
    public EliminateGrid?[,]? GetCurrentGrids() => currentPage?.GetGrids();

    /// <summary>The same without the holes, each row from the left.</summary>
    internal IEnumerable<EliminateGrid> Cells => GetCurrentGrids()?.OfType<EliminateGrid>() ?? [];

    public EliminateItem?[,]? GetCollectors() => currentPage?.GetCollectors();

    public EliminatePage? GetCurrentPage() => currentPage;

    public Vector3 GetGridPosition(int h, int w) => currentPage?.GetGridPosition(h, w) ?? default;

    public int GetItemCount(EliminateItemType itemType) => currentPage?.GetItemCount(itemType) ?? 0;

    public Vector3 GetScreenCornerPosition(EliminateSceneCorner corner) => gamingUI?.GetCornerPosition(corner) ?? default;

    public List<EliminateReactInfo> MatchSynthetic(EliminateGrid grid) => rules!.MatchSynthetic(grid);

    public EliminateGrid? FindMostDestroyGrid(bool ignoreUnderGrass, out int priority, EliminateItemType missleType)
    {
        // Set beforehand because the call is skipped without rules; the answer is then null with
        // priority 0.
        priority = 0;
        return rules?.FindMostDestroyGrid(ignoreUnderGrass, out priority, missleType);
    }

    public int CountOneGridPriority(EliminateGrid grid, bool ignoreUnderGrass, EliminateItemType missleType) =>
        rules?.CountOneGridPriority(grid, ignoreUnderGrass, missleType) ?? 0;

    public bool IsMiniGameItemType(EliminateItemType itemType) => rules?.IsMiniGameItemType(itemType) ?? false;
}
