using System.Text;
using static Nimbrel.NimbrelSdk;

namespace Nimbrel;

public static partial class HttpTools
{
    private static readonly TimeSpan uploadTimeOut = TimeSpan.FromSeconds(30);

    // Archives have connections of their own, so that a slow one holds up no call.
    private static readonly Lazy<HttpClient> archives = new(static () => ClientOf(new SocketsHttpHandler { Proxy = new DirectHome() }));

    /// <summary>
    /// Returns the first line of the reply, null when there is none, and an empty text when the transfer broke off. A file that
    /// can't be read is an error.
    /// </summary>
    public static async Task<string?> Upload_Request(string url, string filePath, string fileName, string userId, string projectId, string uploadCode)
    {
        Log("### UploadArchive start reading archive file...");
        await using var archive = File.OpenRead(filePath + fileName);
        using var request = new HttpRequestMessage(HttpMethod.Post, url) { Content = new ArchiveForm(archive, fileName, userId, projectId, uploadCode) };
        try
        {
            using var timeOut = new CancellationTokenSource(uploadTimeOut, Session.Time);
            Log("### UploadArchive start send request...");
            using var response = await (Session.Client ?? archives.Value).SendAsync(request, timeOut.Token);
            Log("### UploadArchive start parse response...");
            response.EnsureSuccessStatusCode();
            using var text = new StringReader(await response.Content.ReadAsStringAsync(timeOut.Token));
            return text.ReadLine();
        }
        catch (Exception failure)
        {
            Log($"### UploadArchive error...{failure}");
            return "";
        }
        finally
        {
            Log("### UploadArchive close steam...");
        }
    }

    /// <summary>Returns the reply whatever its status, with the archive still to be read from it.</summary>
    public static Task<HttpResponseMessage> Download_Archive(string url, OrderedDictionary<string, string> param, CancellationToken timeOut)
    {
        var body = new ByteArrayContent(FormatPostParameters(param, Encoding.UTF8, jsonType)) { Headers = { ContentType = new(jsonType) } };
        return (Session.Client ?? archives.Value).SendAsync(new(HttpMethod.Post, url) { Content = body }, HttpCompletionOption.ResponseHeadersRead, timeOut);
    }
}
