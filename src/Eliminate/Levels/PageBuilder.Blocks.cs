using static EliminateModule.EliminateItemType;

namespace EliminateModule;

// Items of several cells.
public sealed partial class PageBuilder
{
    // What stands for each in its cells, and how many cells it is wide and high.
    private static readonly Dictionary<EliminateItemType, (EliminateItemType Listener, int Width, int Height)> Blocks = new()
    {
        [Bottles] = (BottlesListener, 2, 2),
        [HardBottles] = (HardBottleListener, 2, 2),
    };

    /// <summary>An item whose picture has a size of its own, by its upper left cell. Nothing else stands in the middle of its cells.</summary>
    public PageBuilder Block(EliminateItemType type, int row, int column, Action<EliminateItemData>? design = null)
    {
        var (listener, width, height) = Blocks[type];
        Controller(type, listener, row, column,
            [.. from down in Enumerable.Range(0, height) from right in Enumerable.Range(0, width) select (row - down, column + right)]);
        design?.Invoke(itemControllers[^1]);
        return this;
    }

    /// <summary>A blanket over pieces, by its upper left cell. It goes when it has taken so many of that type.</summary>
    public PageBuilder Collector(EliminateItemType collected, int count, int row, int column, int width = 2, int height = 2) =>
        Cell(row, column, grid => grid.items =
        [
            .. grid.items,
            new() { itemType = EliminateItemType.Collector, gridH = row, gridW = column, collectData = new() { collectType = collected, count = count, width = width, height = height } },
        ]);
}
