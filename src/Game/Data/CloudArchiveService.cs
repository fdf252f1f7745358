using System.Text.Json;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The copy of the player's record on the server, and what is known here about each player's copy.</summary>
public sealed class CloudArchiveService
{
    public const int ArchiveVerifyState_None = 0;
    public const int ArchiveVerifyState_Overrided = 1;
    public const int ArchiveVerifyState_Verified = 2;

    private static Dictionary<string, int> States =>
        DataMgr.GetGlobalObjectData<Dictionary<string, int>>(ProConst.DATA_GLOBAL_VERIFIED_USER_DICT) ?? [];

    public void Init() { }

    public static bool OverrideLocalArchive(IReadOnlyDictionary<string, JsonElement>? userData)
    {
        Log.Info("覆盖本地存档");
        if (!DataMgr.SetUserData(userData)) return false;
        SetUserArchiveVerifyState(DataMgr.GetUserId(), ArchiveVerifyState_Overrided);
        return true;
    }

    public static int GetUserArchiveVerifyState(string userId) => States.GetValueOrDefault(userId, ArchiveVerifyState_None);

    public static void SetUserArchiveVerifyState(string userId, int value) =>
        DataMgr.SaveGlobalObjectData(ProConst.DATA_GLOBAL_VERIFIED_USER_DICT, new Dictionary<string, int>(States) { [userId] = value });
}
