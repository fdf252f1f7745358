using Engine;
using Nimbrel;
using Nimbrel.response;

namespace MatchGame;

/// <summary>
/// Whole files on the server. Each transfer hands out a code that the next upload has to bring.
/// The player's record doesn't go this way: see <see cref="CloudArchiveService"/>.
/// </summary>
public sealed partial class ServerService
{
    private const string UploadCodeKey = "NimbrelSDKArchiveUploadCode#";
    private const int UploadCodeExpired = 1004;
    private const int NewerArchive = 1005;

    /// <summary>Empty when there was no transfer yet.</summary>
    public static string GetUploadCode(string userId) => DataMgr.GetGlobalObjectData(UploadCodeKey + userId, "")!;

    public static void SaveUploadCode(string userId, string code)
    {
        Log.Info($"更新 {userId} old -> {GetUploadCode(userId)}, new -> {code}");
        DataMgr.SaveGlobalObjectData(UploadCodeKey + userId, code);
    }

    public void UploadArchive(string filePath, string fileName, Action<int>? onCompleted)
    {
        if (userInfo?.Userid is not { Length: > 0 } userId)
        {
            Log.Error("用户未注册，上传存档失败");
            onCompleted?.Invoke(-1);
            return;
        }
        string file = Path.Combine(filePath, fileName).Replace('\\', '/');
        if (!File.Exists(file))
        {
            Log.Error($"上传存档失败！无法找到存档文件 -> {file}");
            onCompleted?.Invoke(-2);
            return;
        }
        string known = GetUploadCode(userId);
        Ask(() => NimbrelSdk.UploadArchive(userId, filePath, "/" + fileName, known), reply =>
        {
            string codes = $"{userId}, old upload code -> {known}, new upload code -> {reply?.uploadCode}";
            switch (reply?.code)
            {
                case null: Log.Warning("上传存档失败！连接服务器失败"); break;
                case NewerArchive: Log.Info($"需要重新下载存档，后台修改上传了新存档。！ userid -> {codes}"); break;
                case UploadCodeExpired: Log.Info($"需要重新下载存档，当前授权码失效。！ userid -> {codes}"); break;
                case Constants.code_200:
                    Log.Info($"上传存档成功！userid -> {codes}");
                    SaveUploadCode(userId, reply.uploadCode ?? "");
                    break;
                default: Log.Error($"上传存档失败！错误码 -> {reply.code}"); break;
            }
            onCompleted?.Invoke(reply?.code ?? -3);
        });
    }

    /// <param name="onCompleted">Gets the code and, with 200, the file's path.</param>
    public void DownloadArchive(string downloadPath, string fileName, Action<int, string?>? onCompleted, bool saveUploadCodeOnSucceed)
    {
        if (userInfo?.Userid is not { Length: > 0 } userId)
        {
            Log.Error("用户未注册，下传存档失败");
            onCompleted?.Invoke(-1, null);
            return;
        }
        Directory.CreateDirectory(downloadPath);
        Exception? failure = null;
        Ask(Download, reply =>
        {
            var (code, text) = failure is null ? Finish(reply) : (-4, $"{failure.Message}\n{failure.StackTrace}");
            onCompleted?.Invoke(code, text);
        });

        async Task<Res_DownloadArchive?> Download()
        {
            try
            {
                return await NimbrelSdk.DownloadArchive(userId, downloadPath, "/" + fileName).ConfigureAwait(false);
            }
            catch (Exception fault)
            {
                failure = fault;
                return null;
            }
        }

        (int, string?) Finish(Res_DownloadArchive? reply)
        {
            switch (reply?.code)
            {
                case null:
                    Log.Warning("下载存档失败！连接服务器失败");
                    return (-2, null);
                case UploadCodeExpired:
                    return (reply.code, null);
                case Constants.code_200:
                    Log.Info($"下载存档成功！upload code -> {reply.uploadCode}");
                    if (saveUploadCodeOnSucceed) SaveUploadCode(userId, reply.uploadCode ?? "");
                    string file = Path.Combine(downloadPath, fileName);
                    return File.Exists(file) ? (reply.code, file) : (-3, reply.uploadCode);
                default:
                    Log.Error($"下载存档失败！错误码 -> {reply.code}");
                    return (reply.code, null);
            }
        }
    }
}
