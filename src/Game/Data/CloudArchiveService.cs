using System.Text.Json;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// The copy of the player's record on the server, and what is known here about each player's copy.
/// Which of two copies holds is decided at a login, in <see cref="Account"/>.
/// </summary>
public sealed class CloudArchiveService
{
    public const int ArchiveVerifyState_None = 0;

    /// <summary>The server's copy took the place of the record on this device.</summary>
    public const int ArchiveVerifyState_Overrided = 1;

    /// <summary>The two were compared, and the record on this device stayed.</summary>
    public const int ArchiveVerifyState_Verified = 2;

    private const int Allowed = 200;
    private const int Refused = -1;
    private const string LevelKey = "PlayerLevel";

    private int uploadTimer;

    /// <summary>Below this level there is nothing to lose yet.</summary>
    public int OpenLevel { get; private set; } = 5;

    /// <summary>Seconds.</summary>
    public float UploadInterval { get; private set; } = 60;

    private static Dictionary<string, int> States =>
        DataMgr.GetGlobalObjectData<Dictionary<string, int>>(ProConst.DATA_GLOBAL_VERIFIED_USER_DICT) ?? [];

    public void Init()
    {
        OpenLevel = CommonTable.Consume("CloudArchiveOpenLevel", OpenLevel);
        UploadInterval = CommonTable.Consume("CloudArchiveUploadInterval", (int)UploadInterval);
    }

    /// <summary>200 when an upload is allowed now.</summary>
    public int CheckUploadArchive()
    {
        if (ServiceMgr.Get<AllLevelData>() is not { } levels || levels.CurrentMaxLevel < OpenLevel)
        {
            Log.Info("用户等级太低，上传用户存档失败。");
            return Refused;
        }
        if (!Account.IsServerLogin())
        {
            Log.Info("服务器未登录，上传用户存档失败。");
            return Refused;
        }
        return Allowed;
    }

    /// <summary>Sends the whole record as it is at this moment.</summary>
    public void UploadArchive(Action<bool>? onUploadCompleted)
    {
        if (CheckUploadArchive() != Allowed)
        {
            onUploadCompleted?.Invoke(false);
            return;
        }
        // By the time of the answer another player's record may be open.
        var record = DataMgr.GetPreferences();
        bool uploadedBefore = DataMgr.GetObjectData<bool>(ProConst.DATA_CLOUD_ARCHIVE_UPLOADED_FLAG);
        using (DataMgr.Together())
        {
            DataMgr.SaveObjectData(ProConst.DATA_CLOUD_ARCHIVE_UPLOADED_FLAG, true);
            // A copy without it is never taken back, and levels won before there was a user have not left it here.
            DataMgr.SaveObjectData(LevelKey, ServiceMgr.Get<AllLevelData>().CurrentMaxLevel);
        }
        var values = DataMgr.GetCurrentUserData().ToDictionary(value => value.Key, value => (object)value.Value);
        ServiceMgr.Get<ServerService>().UserSaveData(values, isUserData: true, SaveObjectData: true, saved =>
        {
            if (saved)
            {
                Log.Info("云存档上传成功");
            }
            else
            {
                Log.Info("云存档上传失败");
                if (!uploadedBefore)
                {
                    record.SetObject(ProConst.DATA_CLOUD_ARCHIVE_UPLOADED_FLAG, false);
                    record.Save();
                }
            }
            onUploadCompleted?.Invoke(saved);
        });
    }

    public void UploadArchive(int num) => UploadArchive(null);

    /// <summary>Uploads again and again from now on, once after a long sleep. Called once more, it begins anew.</summary>
    public void StartUploadWork()
    {
        TimeMgr.GetInstance().ClearTimer(uploadTimer);
        uploadTimer = TimeMgr.GetInstance().SetInterval(UploadInterval, left =>
        {
            StartUploadWork();
            UploadArchive(left);
        }, times: 1);
    }

    /// <summary>Whether the server's copy is further than the record on this device.</summary>
    public bool NeedOverrideLocalArchive(IReadOnlyDictionary<string, JsonElement>? userData)
    {
        if (userData is null) return false;
        if (!userData.TryGetValue(LevelKey, out var told))
        {
            Log.Info("云存档没有关卡数据，不覆盖");
            return false;
        }
        if (!userData.ContainsKey(ProConst.DATA_CLOUD_ARCHIVE_UPLOADED_FLAG))
        {
            Log.Info("云存档没有上传过数据，不覆盖");
            return false;
        }
        if (told.ValueKind != JsonValueKind.Number || !told.TryGetInt64(out long level))
        {
            Log.Info("云存档校验异常，不覆盖");
            return false;
        }
        int own = ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;
        if (level > own) return true;
        Log.Info($"云存档等级[{level}], 本地存档等级[{own}]，不覆盖");
        return false;
    }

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
