using Engine;

namespace UIFramework;

/// <summary>
/// The game's tables: the files in assets/Excel, read once. A table in which anything is wrong is absent as a whole. Everybody gets the same
/// row objects.
/// </summary>
public sealed class ExcelMgr
{
    // By row class: an ordered dictionary from the type of its key to its rows.
    private readonly Dictionary<Type, object> tables = [];

    public ExcelMgr() => LoadData();

    public static ExcelMgr GetInstance() => Scene.Current.Singleton<ExcelMgr>();

    public T? Get<T>(int key) where T : class => Find<int, T>()?.GetValueOrDefault(key);

    public T? Get<T>(string key) where T : class => Find<string, T>()?.GetValueOrDefault(key);

    /// <summary>-1 for a table that is absent.</summary>
    public int GetCount<T>() where T : class => GetList<T>()?.Count ?? -1;

    /// <summary>All rows in the order of the file.</summary>
    public IReadOnlyList<T>? GetList<T>() where T : class => Find<int, T>()?.Values ?? (IReadOnlyList<T>?)Find<string, T>()?.Values;

    public IReadOnlyDictionary<int, T>? GetIntDic<T>() where T : class => Find<int, T>();

    public IReadOnlyDictionary<string, T>? GetStrDic<T>() where T : class => Find<string, T>();

    /// <summary>Reads every table but the languages'.</summary>
    public void LoadData()
    {
        tables.Clear();
        Tables.AllTables.Load(this);
    }

    /// <summary>A language's texts by id, such as those of "LanguageEN_Sheet1". The caller keeps them.</summary>
    public IReadOnlyDictionary<int, Tables.Language.Sheet1>? LoadLanguage(string name) => Read<int, Tables.Language.Sheet1>(name, Tables.Language.Sheet1.Header);

    /// <summary>Puts downloaded levels into the level table, so that the map offers them. Rows that somebody holds change with it.</summary>
    public void PreloadResources(IEnumerable<(int Level, int Type)> downloaded)
    {
        if (Find<int, Tables.Level.Sheet1>() is not { } levels) return;
        foreach (var (level, type) in downloaded)
        {
            levels.TryAdd(level, new Tables.Level.Sheet1 { id = level });
            levels[level].Type = type;
        }
    }

    internal void Load<TKey, T>(string name, string header) where TKey : notnull where T : class, ISheetRow<TKey, T>
    {
        if (Read<TKey, T>(name, header) is { } rows) tables[typeof(T)] = rows;
    }

    private static OrderedDictionary<TKey, T>? Read<TKey, T>(string name, string header) where TKey : notnull where T : class, ISheetRow<TKey, T>
    {
        string path = $"Excel/{name}";
        if (Scene.Current.Assets.Load<string>(path) is not { } text) return null;
        var cells = new SheetReader($"assets/{path}.csv", text, header);
        var rows = new OrderedDictionary<TKey, T>();
        while (cells.NextRow())
        {
            var row = T.Read(cells, out var key);
            if (!rows.TryAdd(key, row)) cells.Report($"There is a row '{key}' already.");
        }
        return cells.Sound ? rows : null;
    }

    private OrderedDictionary<TKey, T>? Find<TKey, T>() where TKey : notnull where T : class => tables.GetValueOrDefault(typeof(T)) as OrderedDictionary<TKey, T>;
}
