/*
 * Holds one board of a level with everything that is set up on it, and converts it to and from a
 * text record of nine fields. Reading hands each nested part to that part's own converter and then
 * checks that no two cells share a place. Writing calls the matching converters in the same field
 * order.
 */
namespace EliminateModule;

public sealed class EliminatePageData
{
    public int width;
    public int height;

    /// <summary>Only the cells that exist.</summary>
    public EliminateGridData[] grids = [];

    /// <summary>Items that span several cells, with the cells they listen to.</summary>
    public EliminateItemData[] itemControllers = [];

    /// <summary>
    /// Written and read without a check for emptiness, unlike the random pieces and the tutorial,
    /// which become an empty field when they hold nothing.
    /// </summary>
    public EliminateWindData wind = new();
    public EliminateRandomItemData randomItem = new();
    public EliminateTutoralData tutoralData = new();

    /// <summary>What this page asks for before the next one comes.</summary>
    public EliminateTargetData[] targets = [];

    /// <summary>1 when the pieces of the previous page come along.</summary>
    public int connectToPrePage;

    /// <summary>Where the board moves to reach this page.</summary>
    public EliminateDirection moveDirection;

    /// <summary>
    /// The symbol index selects the separators of the page's own fields; nested records use deeper
    /// ones, so that their text does not break up the page's.
    /// </summary>
    public static EliminatePageData ToPageData(string pageString, int symbolIndex)
    {
        var fields = new LevelFields(nameof(EliminatePageData), pageString, symbolIndex, required: 9);
        var size = fields.Text(0);
        if (size.Length < 2)
            throw fields.Refuse("no size");
        // The tutorial is parsed only when its field has more than one character. The random
        // pieces need no such test here, because ToRandomItemData returns an empty object for a
        // text that short.
        var page = new EliminatePageData
        {
            width = EliminateUtility.WordToNumber(size[0]),
            height = EliminateUtility.WordToNumber(size[1]),
            grids = fields.Records(1, nameof(grids), EliminateGridData.ToGridData),
            itemControllers = fields.Records(2, nameof(itemControllers), EliminateItemData.ToItemData),
            wind = fields.Child(fields.Text(3), nameof(wind), EliminateWindData.ToWindData),
            randomItem = fields.Child(fields.Text(4), nameof(randomItem), EliminateRandomItemData.ToRandomItemData),
            tutoralData = fields.Text(5).Length > 1
                ? fields.Child(fields.Text(5), nameof(tutoralData), EliminateTutoralData.ToTutoralData)
                : new(),
            targets = fields.Records(6, nameof(targets), EliminateTargetData.ToTargetData),
            connectToPrePage = fields.Int(7, nameof(connectToPrePage), 0),
            moveDirection = fields.Direction(8, nameof(moveDirection), EliminateDirection.Up),
        };
        // Add returns false for a pair that is already in the set. With two cells at row 3, column
        // 5, the second one makes the whole page be refused.
        var taken = new HashSet<(int, int)>();
        foreach (var grid in page.grids)
            if (!taken.Add((grid.hIndex, grid.wIndex)))
                throw fields.Refuse($"two cells at row {grid.hIndex}, column {grid.wIndex}");
        return page;
    }

    /// <summary>
    /// Parts written directly as a field get the index raised by 2, while lists get the page's own
    /// index. A page at index 4 thus writes its wind at 6, which leaves 5 for separating the
    /// entries of lists. Controllers of type None are dropped, since ToItemString would give an
    /// empty text for them.
    /// </summary>
    public static string ToPageString(EliminatePageData pageData, int symbolIndex) => LevelText.Record(symbolIndex,
        LevelText.Letters([pageData.width, pageData.height]),
        LevelText.List(symbolIndex, pageData.grids, EliminateGridData.ToGridString),
        LevelText.List(symbolIndex, pageData.itemControllers.Where(item => item.itemType != EliminateItemType.None), EliminateItemData.ToItemString),
        EliminateWindData.ToWindString(pageData.wind, symbolIndex + 2),
        pageData.randomItem.randomTypes.Length == 0 ? "" : EliminateRandomItemData.ToRandomItemString(pageData.randomItem, symbolIndex + 2),
        pageData.tutoralData.waves.Length == 0 ? "" : EliminateTutoralData.ToTutoralString(pageData.tutoralData, symbolIndex + 2),
        LevelText.List(symbolIndex, pageData.targets, EliminateTargetData.ToTargetString),
        pageData.connectToPrePage.ToString(),
        ((int)pageData.moveDirection).ToString());
}
