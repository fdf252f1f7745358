using MatchGame;
using ShopRow = MatchGame.Tables.Shop.Sheet1;

/// <summary>Which offers the player sees.</summary>
public sealed partial class ShopUIForm
{
    /// <summary>By group: the offers that can be bought once and weren't yet, in the order in which they take each other's place.</summary>
    private readonly Dictionary<int, List<ShopDate>> _ReplaceID = [];

    public IReadOnlyList<ShopRow> _ShopExcelDataList = [];

    /// <summary>
    /// Places in the table, in its order. Of a group's offers that can be bought once, only the next is shown; one that stays for good waits
    /// until those before it are bought.
    /// </summary>
    public List<int> GiftPackageDisplay =>
        [.. Enumerable.Range(0, _ShopExcelDataList.Count).Where(i => !IsBought(_ShopExcelDataList[i]) && IsItsTurn(_ShopExcelDataList[i]))];

    public void Analysis()
    {
        _ReplaceID.Clear();
        foreach (var group in _ShopExcelDataList.Where(static row => row is { ReplaceID: > 0, Sort: not 0 }).GroupBy(static row => row.ReplaceID))
            _ReplaceID[group.Key] = [.. group.Where(static row => row.Disposable && !IsBought(row)).OrderBy(static row => row.Sort).Select(static row => new ShopDate(row.id))];
    }

    private static bool IsBought(ShopRow row) => row.Disposable && ShopOffer.IsBought(row.id);

    private bool IsItsTurn(ShopRow row)
    {
        if (row.ReplaceID <= 0 || !_ReplaceID.TryGetValue(row.ReplaceID, out var waiting)) return true;
        if (waiting.Count == 0) return !row.Disposable;
        int next = _ShopExcelDataList.First(first => first.id == waiting[0].id).Sort;
        return row.Disposable ? row.Sort == next : row.Sort <= next;
    }
}
