using static EliminateModule.EliminateItemType;

namespace EliminateModule;

// Items of several cells. Nothing else may stand in the middle of theirs.
public sealed partial class PageBuilder
{
    /// <summary>How many cells it is wide and high.</summary>
    public static (int Width, int Height) SizeOf(EliminateItemType type) => (Obstacles.Of(type).Cells.Width, Obstacles.Of(type).Cells.Height);

    /// <summary>An item whose picture has a size of its own, by its upper left cell.</summary>
    public PageBuilder Block(EliminateItemType type, int row, int column, Action<EliminateItemData>? design = null)
    {
        var (listener, width, height) = Obstacles.Of(type).Cells;
        Controller(type, listener, row, column,
            [.. from down in Enumerable.Range(0, height) from right in Enumerable.Range(0, width) select (row - down, column + right)]);
        design?.Invoke(itemControllers[^1]);
        return this;
    }

    /// <summary>Cups on one cloth, or one wafer, over the cells that a second drawing marks.</summary>
    public PageBuilder Shape(EliminateItemType type, string marks)
    {
        (int Row, int Column)[] cells = [.. Marked(marks).Order()];
        return Controller(type, type == Linker ? LinkListener2 : WaferBiscuitsListener, cells[0].Row, cells[0].Column, cells);
    }

    /// <summary>A picture that jigsaw boxes complete, by its upper left cell. It covers what stands there. Of several the one with the highest rank comes first.</summary>
    public PageBuilder Jigsaw(int row, int column, int width = 3, int height = 3, int rank = 1)
    {
        itemControllers.Add(new()
        {
            itemType = EliminateItemType.Jigsaw,
            gridH = row,
            gridW = column,
            collectData = new() { collectType = EliminateItemType.Jigsaw, count = rank, width = width, height = height },
        });
        return this;
    }

    /// <summary>A phonograph in place of a piece; it holds the pieces of so many cells from the start.</summary>
    public PageBuilder Phonograph(EliminateDirection way, int row, int column, int held) => Cell(row, column, grid => grid.items =
    [
        .. grid.items.Where(item => item.itemType != EliminateItemType.Random),
        new()
        {
            itemType = way switch
            {
                EliminateDirection.Left => PhonographLeft,
                EliminateDirection.Up => PhonographUp,
                EliminateDirection.Down => PhonographDown,
                _ => EliminateItemType.Phonograph,
            },
            gridH = row,
            gridW = column,
            pathH = [.. Enumerable.Range(1, held).Select(step => row + step * Steps[(int)way].Row)],
            pathW = [.. Enumerable.Range(1, held).Select(step => column + step * Steps[(int)way].Column)],
        },
    ]);

    /// <summary>A blanket over pieces, by its upper left cell. It goes when it has taken so many of that type.</summary>
    public PageBuilder Collector(EliminateItemType collected, int count, int row, int column, int width = 2, int height = 2) =>
        Item(row, column, new() { itemType = EliminateItemType.Collector, collectData = new() { collectType = collected, count = count, width = width, height = height } });

    /// <summary>A rocket that flies off when it has taken so many pieces of its colour. It stands in this cell and the one below it or, lying, to the right.</summary>
    public PageBuilder Rocket(EliminateItemType rocket, int count, int row, int column) =>
        Item(row, column, new() { itemType = rocket, collectData = new() { collectType = (EliminateItemType)((rocket - CollectRocketRedUp) / 4 + 1), count = count } });

    /// <summary>Sweets in a row: so many beyond this cell, to the side that the type says.</summary>
    public PageBuilder CandyStripe(EliminateItemType stripe, int length, int row, int column) =>
        Item(row, column, new() { itemType = stripe, lifeCount = length });

    /// <summary>A train and its way, from its first step on.</summary>
    public PageBuilder Train(int row, int column, params (int Row, int Column)[] path) =>
        Item(row, column, new() { itemType = EliminateItemType.Train, pathH = [.. path.Reverse().Select(cell => cell.Row)], pathW = [.. path.Reverse().Select(cell => cell.Column)] });

    private PageBuilder Item(int row, int column, EliminateItemData item) => Cell(row, column, grid =>
    {
        (item.gridH, item.gridW) = (row, column);
        grid.items = [.. grid.items, item];
    });
}
