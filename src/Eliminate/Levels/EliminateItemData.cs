namespace EliminateModule;

/// <summary>An item of a cell, or one that spans several cells of a page.</summary>
public sealed class EliminateItemData
{
    private const int MaxLifeCount = 1000;

    /// <summary>The item is a random basic piece.</summary>
    public bool isRandomItem;

    public EliminateItemType itemType = EliminateItemType.Match1;
    public int gridH;
    public int gridW;
    public bool isFilthy;

    /// <summary>The type of the item that drives this one.</summary>
    public EliminateItemType controllerType;

    /// <summary>The cells of an item that spans several.</summary>
    public EliminateItemData[] itemListeners = [];

    /// <summary>What follows the item, such as the wagons of a train.</summary>
    public EliminateItemData[] tails = [];

    public int[] pathH = [];
    public int[] pathW = [];
    public EliminateCollectData collectData = new();

    /// <summary>Weights of the six outcomes of a slot machine.</summary>
    public int[] slotRates = new int[6];

    /// <summary>−1 keeps the lives of the template.</summary>
    public int lifeCount = -1;

    /// <summary>Packed by the item's type: flavours, colours.</summary>
    public long typeState = EliminateConstant.ICECREAM_DEFAULT_STATE;

    public static EliminateItemData ToItemData(string itemString, int symbolIndex)
    {
        if (itemString.Length <= 1)
            return new() { itemType = EliminateItemType.None };

        var fields = new LevelFields(nameof(EliminateItemData), itemString, symbolIndex, required: 8);
        var flags = fields.Text(1);
        if (flags.Length < 4)
            throw fields.Refuse("no place");
        var item = new EliminateItemData
        {
            itemType = fields.ItemType(0, nameof(itemType)),
            isRandomItem = flags[0] == '1',
            gridH = fields.Row(flags[1], nameof(gridH)),
            gridW = fields.Column(flags[2], nameof(gridW)),
            isFilthy = flags[3] == '1',
            controllerType = fields.ItemType(2, nameof(controllerType)),
            itemListeners = fields.Text(3).Length > 1 ? fields.Records(3, nameof(itemListeners), ToItemData) : [],
            tails = fields.Text(4).Length > 1 ? fields.Records(4, nameof(tails), ToItemData) : [],
            collectData = fields.Text(7).Length > 1
                ? fields.Child(fields.Text(7), nameof(collectData), EliminateCollectData.ToCollectData)
                : new(),
            slotRates = fields.FixedInts(8, nameof(slotRates), 6),
            lifeCount = fields.Int(9, nameof(lifeCount), -1),
            typeState = fields.Long(10, nameof(typeState), EliminateConstant.ICECREAM_DEFAULT_STATE),
        };
        if (item.lifeCount > MaxLifeCount && !Obstacles.Of(item.itemType).MayBeEndless)
            throw fields.Refuse($"{item.lifeCount} lives");
        if (fields.Text(5).Length > 0)
        {
            item.pathH = fields.Rows(5, nameof(pathH));
            item.pathW = fields.Columns(6, nameof(pathW));
            if (item.pathW.Length < item.pathH.Length) // columns left over lead nowhere
                throw fields.Refuse($"a path of {item.pathH.Length} rows and {item.pathW.Length} columns");
        }
        return item;
    }

    public static string ToItemString(EliminateItemData itemData, int symbolIndex) =>
        itemData.itemType == EliminateItemType.None
            ? ""
            : LevelText.Record(symbolIndex,
                ((int)itemData.itemType).ToString(),
                LevelText.Flag(itemData.isRandomItem) + LevelText.Letters([itemData.gridH, itemData.gridW]) + LevelText.Flag(itemData.isFilthy),
                ((int)itemData.controllerType).ToString(),
                Items(itemData.itemListeners, symbolIndex),
                Items(itemData.tails, symbolIndex),
                LevelText.Letters(itemData.pathH),
                LevelText.Letters(itemData.pathW),
                itemData.collectData.collectType == EliminateItemType.None
                    ? ""
                    : EliminateCollectData.ToCollectString(itemData.collectData, symbolIndex + 2),
                LevelText.Ints(symbolIndex, itemData.slotRates),
                itemData.lifeCount > 0 ? itemData.lifeCount.ToString() : "",
                itemData.typeState.ToString());

    // The deepest items that the separators allow have no list of their own to write.
    private static string Items(EliminateItemData[] items, int symbolIndex) =>
        items.Length == 0 ? "" : LevelText.List(symbolIndex, items, ToItemString);
}
