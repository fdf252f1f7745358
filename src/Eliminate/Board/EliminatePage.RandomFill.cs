namespace EliminateModule;

/// <summary>Random pieces at the start, and the pieces that come along from the page before.</summary>
public sealed partial class EliminatePage
{
    private void FillRandomItems(EliminateGridData[] gridsData, EliminateRandomItemData randomItem)
    {
        foreach (var record in gridsData)
            foreach (var item in record.items)
                if (item.itemType == EliminateItemType.Random) FillRandomItem(grids[record.hIndex, record.wIndex]!, randomItem);
    }

    /// <summary>Any type but those that would complete a match with what stands there already.</summary>
    private void FillRandomItem(EliminateGrid grid, EliminateRandomItemData randomItem)
    {
        var excluded = new Dictionary<EliminateItemType, bool>();
        foreach (var type in Completions.TypesAround((h, w) => grid.Neighbor(h, w)?.GetMatchItem()?.GetItemType() ?? EliminateItemType.None)) excluded[type] = true;
        var drawn = randomItem.GetRandomType(excluded, Scene.Random);
        if (drawn == EliminateItemType.None) return;
        grid.ReplaceItem(manager.TakeItem(drawn), shouldReset: true);
    }

    /// <summary>Takes over the falling pieces of the page that was left: rows through spawners at the sides, columns through those above or below.</summary>
    public void AddPrePageItems(EliminateGrid?[,] prePageGrids)
    {
        if (!connectToPrePage) return;
        const int height = EliminateConstant.MAX_GRID_HEIGHT, width = EliminateConstant.MAX_GRID_WIDTH;
        var (rowsDone, columnsDone) = (new bool[height], new bool[width]);
        ForEachGrid(grid =>
        {
            var (h, w) = (grid.hIndex, grid.wIndex);
            rowsDone[h] = rowsDone[h]
                || HandOver(grid, EliminateDirection.Left, Enumerable.Range(0, width).Select(i => prePageGrids[h, i]))
                || HandOver(grid, EliminateDirection.Right, Enumerable.Range(0, width).Select(i => prePageGrids[h, width - 1 - i]));
            columnsDone[w] = columnsDone[w]
                || HandOver(grid, EliminateDirection.Up, Enumerable.Range(0, height).Select(i => prePageGrids[height - 1 - i, w]))
                || HandOver(grid, EliminateDirection.Down, Enumerable.Range(0, height).Select(i => prePageGrids[i, w]));
        });
    }

    private static bool HandOver(EliminateGrid grid, EliminateDirection side, IEnumerable<EliminateGrid?> from)
    {
        if (!grid.ExistSpawner(side)) return false;
        var pieces = from.OfType<EliminateGrid>().Select(GetOneGridItems).Where(record => record.middleLayerItem is not null).ToList();
        if (pieces.Count > 0) grid.AddPrePageItems(pieces, side);
        return true;
    }

    /// <summary>Takes the falling piece out of a cell, and the cover that falls with it. Items of several cells stay behind.</summary>
    private static EliminateSpawn.OneGridItems GetOneGridItems(EliminateGrid grid)
    {
        var record = new EliminateSpawn.OneGridItems { middleLayerItem = TakeOut(EliminateLayer.Middle) };
        if (record.middleLayerItem is not null) record.upLayerItem = TakeOut(EliminateLayer.Up1);
        return record;

        EliminateItem? TakeOut(EliminateLayer layer)
        {
            if (grid.GetItemInLayer(layer) is not { enableFall: true, dying: false, itemController: null } item) return null;
            grid.RemoveItem(item, false);
            return item;
        }
    }
}
