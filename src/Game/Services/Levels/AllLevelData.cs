using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// The player's way through the levels: a record for each one reached, from 1 on without gaps, so that their count is the highest
/// level open. Every change is saved at once.
/// </summary>
public sealed class AllLevelData
{
    private Dictionary<int, LevelData> _LevelDic = [];

    public Dictionary<int, LevelData> LevelDic
    {
        get
        {
            if (_LevelDic.Count == 0) _LevelDic = LoadLevelDict();
            if (_LevelDic.Count == 0)
            {
                _LevelDic[1] = new LevelData { Type = LevelBtnType.Unlock };
                SaveLevelDict(_LevelDic);
            }
            return _LevelDic;
        }
    }

    public int CurrentMaxLevel => LevelDic.Count;

    /// <summary>Levels that were never won.</summary>
    public int Left => Math.Max(ExcelMgr.GetInstance().GetCount<Tables.Level.Sheet1>() + 1 - CurrentMaxLevel, 0);

    public bool AllDone => Left == 0;

    public void Init()
    {
        CompatibleDataIfNeed();
        _LevelDic = LoadLevelDict();
    }

    public LevelData? GetLevelDic(int level) => LevelDic.GetValueOrDefault(level);

    public void SetLevel(int level, LevelData data)
    {
        LevelDic[level] = data;
        SaveLevelDict(LevelDic);
    }

    public void SetLevel(IReadOnlyDictionary<int, LevelData> levels)
    {
        foreach (var (level, data) in levels)
        {
            LevelDic[level] = data;
            MessageCenter.SendMessage(ProConst.MESSAGE_MAP_REFRESH_BYTTEN + level, level);
        }
        SaveLevelDict(LevelDic);
    }

    /// <summary>For testers: that level is open and not won, those before it are, those behind it were never reached.</summary>
    public void OpenUpTo(int level)
    {
        using var together = DataMgr.Together();
        int before = CurrentMaxLevel;
        var levels = new Dictionary<int, LevelData>();
        for (int i = 1; i <= level; i++)
        {
            var record = GetLevelDic(i) ?? new LevelData();
            if (i == level) (record.Score, record.Star, record.Type) = (0, 0, LevelBtnType.Unlock);
            else if (record.Type != LevelBtnType.Pass) (record.Star, record.Type, record.RemainingSteps) = (3, LevelBtnType.Pass, -1);
            levels[i] = record;
        }
        SetLevel(levels);
        for (int i = before; i > level; i--) RmoveLevel(i);
        for (int i = level + 1; i <= before; i++) MessageCenter.SendMessage(ProConst.MESSAGE_MAP_REFRESH_BYTTEN + i, i);
    }

    public void RmoveLevel(int level)
    {
        // Once it is empty, the property would bring the saved records back.
        var levels = LevelDic;
        levels.Remove(level);
        SaveLevelDict(levels);
    }

    /// <summary>Reads anew at the next question; for when the saved records have changed below.</summary>
    public void ClearAll() => _LevelDic.Clear();

    /// <summary>Gold levels bring coins, not stars.</summary>
    public int GetTotalStars() =>
        LevelDic.Sum(level => ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(level.Key) is { Type: not (int)LevelBtnEnum.GoldLevels } ? level.Value.Star : 0);

    public int GetSteps(int level) => GetLevelDic(level)?.Steps ?? 0;

    /// <summary>Once for a level: a player's second try is no harder than the first.</summary>
    public void SetSteps(int level, int steps)
    {
        if (GetLevelDic(level) is not { Steps: 0 } data) return;
        data.Steps = steps;
        SaveLevelDict(LevelDic);
    }

    /// <summary>Records are "level#Score#Star#Steps#Type#EnterNum#RemainingSteps#WinNum", joined by semicolons.</summary>
    public static string Dictionary2String(IReadOnlyDictionary<int, LevelData> levels) => string.Join(';', levels.Select(level =>
    {
        var data = level.Value;
        return $"{level.Key}#{data.Score}#{data.Star}#{data.Steps}#{(int)data.Type}#{data.EnterNum}#{data.RemainingSteps}#{data.WinNum}";
    }));

    public static Dictionary<int, LevelData> String2Dictionary(string? text)
    {
        var levels = new Dictionary<int, LevelData>();
        if (string.IsNullOrEmpty(text)) return levels;
        try
        {
            foreach (string record in text.Split(';'))
            {
                int[] values = [.. record.Split('#').Select(int.Parse)];
                levels.Add(values[0], new LevelData
                {
                    Score = values[1], Star = values[2], Steps = values[3], Type = (LevelBtnType)values[4],
                    EnterNum = values[5], RemainingSteps = values[6], WinNum = values[7],
                });
            }
            return levels;
        }
        catch (Exception fault) when (fault is FormatException or OverflowException or IndexOutOfRangeException or ArgumentException)
        {
            Log.Error($"String2Dictionary异常，dataString->{text}");
            return [];
        }
    }

    /// <summary>Levels were once saved in another form, under another name.</summary>
    private static void CompatibleDataIfNeed()
    {
        if (!DataMgr.ContainsKey(ProConst.ALL_LEVEL_DATA)) return;
        var old = DataMgr.GetObjectData<Dictionary<int, LevelData>>(ProConst.ALL_LEVEL_DATA) ?? [];
        if (LoadLevelDict().Count >= old.Count) return;
        SaveLevelDict(old);
        Log.Info("兼容数据完毕");
    }

    private static Dictionary<int, LevelData> LoadLevelDict()
    {
        string text = DataMgr.GetObjectData(ProConst.ALL_LEVEL_DATA_NEW, "")!;
        var levels = String2Dictionary(text);
        // Level 1 is about to be written in its place.
        if (levels.Count == 0 && text.Length > 0) DataMgr.GetPreferences().SetAside(ProConst.ALL_LEVEL_DATA_NEW);
        return levels;
    }

    private static void SaveLevelDict(IReadOnlyDictionary<int, LevelData> levels) =>
        DataMgr.SaveObjectData(ProConst.ALL_LEVEL_DATA_NEW, Dictionary2String(levels));
}
