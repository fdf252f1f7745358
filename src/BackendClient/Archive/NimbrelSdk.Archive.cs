using System.Globalization;
using Nimbrel.response;

namespace Nimbrel;

public static partial class NimbrelSdk
{
    private const int piece = 1024;
    private static readonly TimeSpan downloadTimeOut = TimeSpan.FromSeconds(100);

    /// <summary>
    /// Sends a file, named by path and name without anything between them. A file that can't be read is an error.
    /// </summary>
    /// <param name="uploadCode">What the last transfer returned.</param>
    public static async Task<Res_UploadArchive?> UploadArchive(string userId, string filePath, string fileName, string uploadCode)
    {
        if (!Ready()) return null;
        string url = config!.requestUrl + "v1/uploadArchive";
        return await Task.Run(async () =>
        {
            string? line = await HttpTools.Upload_Request(url, filePath, fileName, userId, config.projectId ?? "", uploadCode);
            Log($"### UploadArchive res:{line}");
            return Res_UploadArchive.Parse(line ?? throw new InvalidDataException("The server answered an upload with nothing."));
        });
    }

    /// <summary>
    /// Fetches the player's archive into a file, named by path and name without anything between them. Only a code other than
    /// 200 comes as an answer; every failure is an error.
    /// </summary>
    public static async Task<Res_DownloadArchive?> DownloadArchive(string userId, string downloadPath, string fileName)
    {
        if (!Ready()) return null;
        string url = config!.requestUrl + "v1/downloadArchive";
        OrderedDictionary<string, string> who = new() { ["projectId"] = config.projectId ?? "", ["userId"] = userId };
        return await Task.Run(async () =>
        {
            try
            {
                return await Download(url, who, downloadPath + fileName);
            }
            catch (Exception failure)
            {
                Log($"### DownloadArchive error...{failure}");
                throw;
            }
        });
    }

    private static async Task<Res_DownloadArchive> Download(string url, OrderedDictionary<string, string> who, string file)
    {
        using var timeOut = new CancellationTokenSource(downloadTimeOut, Session.Time);
        using var response = await HttpTools.Download_Archive(url, who, timeOut.Token);
        var answer = new Res_DownloadArchive { code = int.Parse(Header("code"), CultureInfo.InvariantCulture) };
        if (answer.code != Constants.code_200) return answer;
        Log("### Download archive success.");
        answer.uploadCode = Header("uploadCode");
        await using var target = new FileStream(file, FileMode.Create, FileAccess.Write, FileShare.ReadWrite);
        await using var archive = await response.Content.ReadAsStreamAsync(timeOut.Token);
        await archive.CopyToAsync(target, piece, timeOut.Token);
        return answer;

        string Header(string name) => response.Headers.TryGetValues(name, out var values)
            ? values.First()
            : throw new InvalidDataException($"The server's reply to a download has no header {name}.");
    }
}
