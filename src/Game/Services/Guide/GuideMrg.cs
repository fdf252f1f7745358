using UIFramework;

namespace MatchGame;

/// <summary>
/// Knows which lesson is due over which form and starts it. A lesson that has begun counts as given, also when the player leaves in the
/// middle.
/// </summary>
public sealed class GuideMrg
{
    /// <summary>Rows with another trigger are started by their feature alone.</summary>
    private const int AskedByForm = 1;

    private const int AnyLevel = -1;

    private readonly Dictionary<string, Action> _ActionDic = [];
    private IReadOnlyDictionary<int, Tables.Guide.Sheet1> _GuideDic = new Dictionary<int, Tables.Guide.Sheet1>();

    public void Init() => _GuideDic = ExcelMgr.GetInstance().GetIntDic<Tables.Guide.Sheet1>() ?? new Dictionary<int, Tables.Guide.Sheet1>();

    /// <summary>What the next lesson over that form passes on to at its end. It replaces what was given before.</summary>
    public void AddActionDic(string str, Action action) => _ActionDic[str] = action;

    /// <summary>A lesson waits for that form.</summary>
    public bool IsGuide(string WndName) => FindPending(WndName, Started) is not null;

    /// <summary>The level whose lesson unlocks that; 0 if none does.</summary>
    public int GetUnlockLevel(string unlock) => _GuideDic.Values.FirstOrDefault(row => row.Unlock == unlock)?.level ?? 0;

    /// <summary>"Level" and its number, to stand below a lock.</summary>
    public string GetUnlockText(string unlock) => string.Format(LanguageMgr.GetInstance().GetLanguageStr(113), GetUnlockLevel(unlock));

    /// <summary>Starts the first lesson that waits for that form.</summary>
    public void IsStartGuide(string WndName)
    {
        var started = Started;
        if (FindPending(WndName, started) is not { } row) return;
        using (DataMgr.Together())
        {
            DataMgr.SaveObjectData(ProConst.GUIDE_STEP, (List<int>)[.. started, row.id]);
            if (row.Unlock.Length > 0) DataMgr.SaveObjectData(row.Unlock, true);
            StartGuide(row.id, row);
        }
    }

    public void StartGuide(int key, Tables.Guide.Sheet1 sheet) => StartGuide(key, sheet, _ActionDic.GetValueOrDefault(sheet.WindowName));

    /// <summary>Whoever calls this decides whether the lesson may be given again: it is not marked as given.</summary>
    public void StartGuide(int key, Tables.Guide.Sheet1 sheet, Action? action)
    {
        // It points at the map, and the player may have turned to another page meanwhile.
        if (sheet.WindowName == ProConst.MAIN_UI_FROMS) MessageCenter.SendMessage(ProConst.MESSAGE_MAP_HOME);
        if (sheet.Gift != 0) ServiceMgr.Get<GiftConfigureData>().ReceiveGift(sheet.Gift, nameof(GuideMrg), true);
        UIMgr.GetInstance().ShowUIForms<GuideWindow>($"Guide{key}")?.Init(sheet, action);
    }

    private static List<int> Started => DataMgr.GetObjectData<List<int>>(ProConst.GUIDE_STEP) ?? [];

    private Tables.Guide.Sheet1? FindPending(string form, List<int> started)
    {
        int level = ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;
        foreach (var row in _GuideDic.Values)
            if (row.trigger == AskedByForm && row.WindowName == form && (row.level == AnyLevel || row.level <= level) && !started.Contains(row.id)) return row;
        return null;
    }
}
