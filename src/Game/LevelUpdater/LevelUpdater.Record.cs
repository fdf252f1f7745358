/*
 * Keeps the record of installed levels in the device's preferences, beside the folder that holds
 * their files. AddVersion merges a manifest into the record in memory and saves the whole of it;
 * GetLevelInfos and HasVersion answer from memory alone. The static methods work on the saved copy
 * and the folder, so what they delete stays in _levelUpdateData. Each change is flushed at once.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What is installed.</summary>
public sealed partial class LevelUpdater
{
    public const string KEY_LEVEL_UPDATE_VERSION = "[LEVEL_UPDATER]-LevelUpdateVersion";
    public const string KEY_LEVEL_UPDATE_DATA = "[LEVEL_UPDATER]-LevelUpdateData";
    private const string TestServerKey = "[LEVEL_UPDATER]-UseDebugSettings";
    private const string MainBranch = "main";

    /// <summary>
    /// While this is null, nothing counts as installed; AddVersion creates it when needed.
    /// </summary>
    private LevelUpdateData? _levelUpdateData;

    public static string LevelUpdatePath => Path.Combine(Device.Current.Folder, "Level");

    /// <summary>The testers' server, from the next start on.</summary>
    public bool UseDebugSettings
    {
        get => Saved.GetInt(TestServerKey) != 0;
        set
        {
            Saved.Set(TestServerKey, value ? 1 : 0);
            Saved.Flush();
        }
    }

    private static PreferencesFile Saved => Device.Current.Preferences;

    public static string GetLevelVersion() => Saved.GetText(KEY_LEVEL_UPDATE_VERSION);

    public static void SetLevelVersion(string ver)
    {
        Saved.Set(KEY_LEVEL_UPDATE_VERSION, ver);
        Saved.Flush();
    }

    public static LevelUpdateData? GetLevelUpdateData() =>
        Json.ReadOrNull<LevelUpdateData>(Saved.GetText(KEY_LEVEL_UPDATE_DATA), "The record of downloaded levels");

    public static void SaveLevelUpdateData(LevelUpdateData? data)
    {
        // Null leaves the saved record as it is; DeleteLevelUpdateData is what removes it.
        if (data is null) return;
        Saved.Set(KEY_LEVEL_UPDATE_DATA, Json.Write(data));
        Saved.Flush();
    }

    public static void DeleteLevelUpdateData()
    {
        Saved.Delete(KEY_LEVEL_UPDATE_DATA);
        Saved.Flush();
    }

    /// <summary>This run still knows them; the next one fetches them anew.</summary>
    public static void DeleteAllLevelUpdateVersions()
    {
        DeleteFolder();
        DeleteLevelUpdateData();
        Log.Info("删除云更关卡缓存成功");
    }

    /// <summary>For the level table. In place of a level that it can't read, the game takes its own; where it has none, its levels end.</summary>
    public List<LevelInfo> GetLevelInfos()
    {
        var main = _levelUpdateData?.levelInfos.FindAll(static info => info.branch == MainBranch) ?? [];
        var unread = main.FindAll(static info => EliminateLevelLoader.Load($"Level/{MainBranch}/{info.level}.txt").Length == 0);
        // The lowest unreadable level that the game has no copy of. If 7 and 12 can't be read and
        // only 7 has a copy, end is 12: levels below 12 are returned, except 7. With no such gap,
        // end is int.MaxValue.
        int end = unread.Select(static info => info.level).Where(static level => !Scene.Current.Assets.Has<string>($"eliminate/level/{MainBranch}/{level}")).DefaultIfEmpty(int.MaxValue).Min();
        return main.FindAll(info => info.level < end && !unread.Contains(info));
    }

    public bool HasVersion(string version) => _levelUpdateData?.historyVersions.Exists(header => header.version == version) ?? false;

    public bool AddVersion(LevelUpdateHeader? header, LevelManifest? levelManifest)
    {
        if (levelManifest is null || header is null)
        {
            LogError($"Add Version失败，{(levelManifest is null ? nameof(LevelManifest) : nameof(LevelUpdateHeader))}=null");
            return false;
        }
        var data = _levelUpdateData ??= new LevelUpdateData();
        data.version = levelManifest.Version;
        data.historyVersions.Add(header);
        // Without the override, the count set by an earlier manifest stays in force.
        if (levelManifest.overrideMaxLevelCount) data.maxLevelCount = levelManifest.maxLevelCount;
        foreach (var info in levelManifest.levelInfos)
        {
            // Branch and level together identify an entry. A known one is replaced where it
            // stands, so a later manifest wins and the list keeps one entry for each level.
            int known = data.levelInfos.FindIndex(old => old.branch == info.branch && old.level == info.level);
            if (known >= 0) data.levelInfos[known] = info;
            else data.levelInfos.Add(info);
        }
        SaveLevelUpdateData(data);
        LogInfo("Add Version成功");
        return true;
    }

    /// <summary>A new version of the game brings its own levels: what was downloaded for the old one goes.</summary>
    private static void DropLevelsOfOldGame()
    {
        string now = Scene.Current.Application.Version;
        if (Version.TryParse(GetLevelVersion(), out var before) && Version.Parse(now) <= before) return;
        LogInfo("覆盖安装case");
        DeleteFolder();
        SetLevelVersion(now);
        DeleteLevelUpdateData();
    }

    private static void DeleteFolder()
    {
        try
        {
            if (Directory.Exists(LevelUpdatePath)) Directory.Delete(LevelUpdatePath, recursive: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // The failure ends here, so callers still go on to clear the record.
            LogError($"Cannot delete {LevelUpdatePath}: {fault.Message}");
        }
    }
}
