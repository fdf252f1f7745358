using System.Text.Json;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// The one door to everything that outlives a run: a store for each player of this device, and one that they share. What is not
/// there is looked up in the saves of older versions and taken over, key by key. Every change is on disk when the call
/// returns: <see cref="PreferencesFile"/> writes it.
/// </summary>
public static class DataMgr
{
    public const string LocalUserId = "__local__";

    private static State Now => Scene.Current.Singleton<State>();

    /// <summary>Once a run, before any service starts.</summary>
    public static void Init()
    {
        var scene = Scene.Current;
        Device.Current.Preferences.SavingFails += () => scene.Post(TellThatNothingIsSaved);
        if (Scene.Current.Assets.Load<string>(CloudArchiveSettings.Path) is { } settings)
            Now.Ignored.UnionWith(Json.Read<CloudArchiveSettings>(settings)!.IgnoreFieldList);

        string lastUser = GetGlobalObjectData<LastUser>(ProConst.DATA_LAST_LOGIN_USER)?.Userid ?? "";
        SetUserId(lastUser.Length > 0 ? lastUser : LocalUserId);
        CheckArchive();
    }

    /// <summary>
    /// What is saved until this is disposed is written together: price and goods, a gift and the mark that it was taken.
    /// <c>using var together = DataMgr.Together();</c> Scopes may lie in each other; the outermost one writes.
    /// </summary>
    public static IDisposable Together() => Device.Current.Preferences.Hold();

    public static string GetUserId() => Now.User;

    public static void SetUserId(string userId)
    {
        Log.Info($"准备设置userid->{userId}，现在的userid->{Now.User}");
        if (userId.Length == 0 || userId == Now.User) return;
        Now.User = StoreOf(userId);
        Log.Info($"实际设置userid->{Now.User}");
    }

    /// <summary>Whoever logs in first on a device goes on with what was played there before.</summary>
    public static string StoreOf(string userId) => userId == GetGlobalObjectData(ProConst.DATA_FIRST_LOGIN_USER_ID, "") ? LocalUserId : userId;

    /// <param name="userId">Empty for the player of now.</param>
    public static T? GetObjectData<T>(string key, T? defaultValue = default, string userId = "")
    {
        if (userId.Length == 0) userId = Now.User;
        var store = Preferences.GetPreferences(userId);
        if (store.ContainsKey(key)) return store.GetObject(key, defaultValue);
        foreach (var version in Now.OldVersions)
            if (version.TryGetObjectData<T>(key, userId, out var value)) return TakeOver(store, key, value);
        return defaultValue;
    }

    public static void SaveObjectData<T>(string key, T? value)
    {
        GetPreferences().SetObject(key, value);
        GetPreferences().Save();
    }

    public static T? GetGlobalObjectData<T>(string key, T? defaultValue = default)
    {
        var store = GetGlobalPreferences();
        if (store.ContainsKey(key)) return store.GetObject(key, defaultValue);
        foreach (var version in Now.OldVersions)
            if (version.TryGetGlobalObjectData<T>(key, out var value)) return TakeOver(store, key, value);
        return defaultValue;
    }

    public static void SaveGlobalObjectData<T>(string key, T? value)
    {
        GetGlobalPreferences().SetObject(key, value);
        GetGlobalPreferences().Save();
    }

    /// <summary>Older saves are not asked.</summary>
    public static bool ContainsKey(string key) => GetPreferences().ContainsKey(key);

    public static bool ContainsGlobalKey(string key) =>
        GetGlobalPreferences().ContainsKey(key) || Now.OldVersions.Any(version => version.ContainsGlobalKey(key));

    public static Preferences GetPreferences() => Preferences.GetPreferences(Now.User);

    public static Preferences GetGlobalPreferences() => Preferences.GetGlobalPreferences();

    public static Dictionary<string, JsonElement> GetCurrentUserData() => GetUserData(Now.User);

    /// <summary>A player's whole record, as it is written.</summary>
    public static Dictionary<string, JsonElement> GetUserData(string userId)
    {
        string[] keys = [.. Preferences.GetPreferences(userId).GetAllKeys()];
        if (keys.Length == 0) keys = [.. Now.OldVersions.Select(version => version.GetAllKeys(userId)).FirstOrDefault(found => found.Count > 0) ?? []];
        var data = new Dictionary<string, JsonElement>();
        foreach (string key in keys)
            if (!Now.Ignored.Contains(key)) data[key] = GetObjectData(key, nothing, userId);
        return data;
    }

    /// <summary>
    /// Puts that record in the place of the player's own. The file changes once, at the end: a game that is killed meanwhile starts
    /// with the old record, whole.
    /// </summary>
    public static bool SetUserData(IReadOnlyDictionary<string, JsonElement>? userData)
    {
        if (userData is null)
        {
            Log.Error("覆盖得存档未null");
            return false;
        }
        var store = GetPreferences();
        // Where an earlier version kept the record meanwhile, and left it after a crash.
        if (Preferences.GetPreferences(store.Name + "_temp") is { } leftover && leftover.GetAllKeys().Count > 0) leftover.RemoveAll();
        var old = store.GetAllKeys().ToDictionary(key => key, key => store.GetObject(key, nothing));
        try
        {
            store.RemoveAll();
            foreach (var (key, value) in userData) store.SetObject(key, value);
            store.Save();
            Log.Info("新存档已保存");
            return true;
        }
        catch (InvalidOperationException fault)
        {
            Log.Error($"覆盖存档异常，现在回滚进度->{fault.Message}");
            foreach (var (key, value) in old) store.SetObject(key, value);
            store.Save();
            return false;
        }
    }

    public static void DeleteAll() => Preferences.DeleteAll();

    private static readonly JsonElement nothing = JsonSerializer.SerializeToElement<object?>(null);

    /// <summary>Hours of play would be lost without a word.</summary>
    private static void TellThatNothingIsSaved()
    {
        const int title = 1829, words = 1830, ok = 18113;
        if (UIMgr.GetInstance().ShowUIForms<ConfirmUIForm>() is not { } form) return;
        form.SetInfo(title, words);
        form.SetBlueButton(ok);
    }

    private static T TakeOver<T>(Preferences store, string key, T value)
    {
        store.SetObject(key, value);
        store.Save();
        return value;
    }

    /// <summary>
    /// An early version gave the first account a store of its own, and left behind what had been played without one. Copied once.
    /// </summary>
    private static void CheckArchive()
    {
        bool isChecked = GetGlobalObjectData(ProConst.DATA_ARCHIVE_CHECK_VERSION, "") != "";
        bool hadAccount = GetGlobalObjectData(ProConst.DATA_FIRST_LOGIN_USER_ID, "") != "";
        if (!isChecked && hadAccount && Now.User != LocalUserId)
        {
            string copy = $"拷贝存档{LocalUserId}->{Now.User}";
            Log.Info(copy);
            if (!CloudArchiveService.OverrideLocalArchive(GetUserData(LocalUserId)))
            {
                Log.Error(copy + "失败！");
                return;
            }
            Log.Info(copy + "成功！");
        }
        else
        {
            Log.Info("存档兼容检测完成，不需要拷贝存档");
        }
        SaveGlobalObjectData(ProConst.DATA_ARCHIVE_CHECK_VERSION, Scene.Current.Application.Version);
    }

    private sealed class State
    {
        public string User { get; set; } = LocalUserId;

        public HashSet<string> Ignored { get; } = [];

        public IOldVersion[] OldVersions { get; } = [new FileStoreOldVersion(), new BareKeyOldVersion()];
    }

    private sealed record LastUser(string? Userid);
}
