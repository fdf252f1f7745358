namespace EliminateModule;

/// <summary>
/// One page of a level, drawn as text: a line for each row, the lowest last, a character for each cell as
/// <see cref="BoardLegend"/> tells. Spaces between the characters mean nothing.
/// </summary>
public sealed partial class PageBuilder
{
    private static readonly EliminateItemType[] FiveColours =
        [EliminateItemType.Match1, EliminateItemType.Match2, EliminateItemType.Match3, EliminateItemType.Match4, EliminateItemType.Match5];

    private readonly Dictionary<(int Row, int Column), char> drawing;
    private readonly Dictionary<char, EliminateItemType[]> legend = new(BoardLegend.Items);
    private readonly SortedDictionary<(int Row, int Column), EliminateGridData> grids = [];
    private readonly List<(EliminateItemType Type, HashSet<(int, int)> Cells)> added = [];
    private readonly List<Action> details = [];
    private readonly List<EliminateItemData> itemControllers = [];
    private readonly List<EliminateTargetData> targets = [];
    private readonly EliminateRandomItemData randomItem = new() { randomTypes = FiveColours, randomRates = [1, 1, 1, 1, 1] };
    private readonly EliminatePageData page = new();

    internal PageBuilder(string drawing)
    {
        this.drawing = Read(drawing);
        foreach (var (place, symbol) in this.drawing)
            if (symbol != BoardLegend.Hole)
                grids[place] = new() { hIndex = place.Row, wIndex = place.Column };
    }

    /// <summary>Lets a character stand for these items on this page.</summary>
    public PageBuilder Legend(char symbol, params EliminateItemType[] items)
    {
        legend[symbol] = items;
        return this;
    }

    /// <summary>The pieces that fill the random cells; five colours unless told otherwise.</summary>
    public PageBuilder Random(params EliminateItemType[] types)
    {
        randomItem.randomTypes = types;
        randomItem.randomRates = types.Select(_ => 1).ToArray();
        return this;
    }

    /// <summary>Adds an item, such as a cover, to the cells that a second drawing marks with any character but a dot.</summary>
    public PageBuilder Put(EliminateItemType type, string marks)
    {
        added.Add((type, Marked(marks)));
        return this;
    }

    /// <summary>Changes the record of a cell after everything else about it is known.</summary>
    public PageBuilder Cell(int row, int column, Action<EliminateGridData> change)
    {
        details.Add(() => change(At(row, column)));
        return this;
    }

    /// <summary>An item over several cells; each is listened to by a record of the second type.</summary>
    public PageBuilder Controller(EliminateItemType type, EliminateItemType listener, int row, int column, params (int Row, int Column)[] cells)
    {
        itemControllers.Add(new()
        {
            itemType = type,
            controllerType = type,
            gridH = row,
            gridW = column,
            itemListeners = cells.Select(cell => new EliminateItemData { itemType = listener, controllerType = type, gridH = cell.Row, gridW = cell.Column }).ToArray(),
        });
        return this;
    }

    /// <summary>What must be done here before the next page comes.</summary>
    public PageBuilder Target(EliminateItemType type, int count)
    {
        targets.Add(new() { targetType = type, Count = count });
        return this;
    }

    /// <summary>The pieces left on the previous page fall into this one.</summary>
    public PageBuilder TakesPiecesAlong()
    {
        page.connectToPrePage = 1;
        return this;
    }

    /// <summary>Where the board moves when the page changes.</summary>
    public PageBuilder Moves(EliminateDirection direction)
    {
        page.moveDirection = direction;
        return this;
    }

    internal EliminatePageData Build()
    {
        foreach (var (place, grid) in grids)
        {
            if (!legend.TryGetValue(drawing[place], out var items))
                throw new ArgumentException($"The board shows '{drawing[place]}' at row {place.Row}, column {place.Column}, which stands for nothing.");
            grid.items = items.Concat(added.Where(item => item.Cells.Contains(place)).Select(item => item.Type))
                .Select(type => new EliminateItemData
                {
                    itemType = type,
                    isRandomItem = type == EliminateItemType.Random,
                    gridH = place.Row,
                    gridW = place.Column,
                })
                .ToArray();
            SetNextGrids(grid);
        }
        foreach (var detail in details)
            detail();
        CloseLedges();

        page.width = grids.Keys.Max(place => place.Column) + 1;
        page.height = grids.Keys.Max(place => place.Row) + 1;
        page.grids = [.. grids.Values];
        page.itemControllers = [.. itemControllers];
        page.randomItem = randomItem;
        page.tutoralData.waves = [.. waves];
        page.targets = [.. targets];
        return page;
    }

    private static Dictionary<(int Row, int Column), char> Read(string drawing)
    {
        var lines = drawing.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        var cells = new Dictionary<(int, int), char>();
        for (var i = 0; i < lines.Length; i++)
        {
            var column = 0;
            foreach (var symbol in lines[i].Where(symbol => symbol != ' '))
                cells[(lines.Length - 1 - i, column++)] = symbol;
            if (column > EliminateConstant.MAX_GRID_WIDTH || lines.Length > EliminateConstant.MAX_GRID_HEIGHT)
                throw new ArgumentException($"A board of {column} × {lines.Length} cells is too large.");
        }
        return cells;
    }

    private HashSet<(int, int)> Marked(string marks)
    {
        var marked = Read(marks).Where(cell => cell.Value is not '.' and not BoardLegend.Hole).Select(cell => cell.Key).ToHashSet();
        foreach (var place in marked)
            At(place.Item1, place.Item2);
        return marked;
    }

    private EliminateGridData At(int row, int column) =>
        grids.TryGetValue((row, column), out var grid)
            ? grid
            : throw new ArgumentException($"There is no cell at row {row}, column {column}.");
}
