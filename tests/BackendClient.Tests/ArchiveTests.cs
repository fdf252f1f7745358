/*
 * Checks how the client uploads and downloads a save archive, against a Peer that records requests
 * and gives a prepared answer. Files live in a temporary folder, which xUnit makes anew for each
 * test by constructing the class again and which Dispose removes.
 */
using System.Text;
using static Nimbrel.NimbrelSdk;

namespace BackendClientTests;

public sealed class ArchiveTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task An_upload_is_a_form_with_the_file_in_front()
    {
        File.WriteAllText($"{folder}/save", "archive");
        // Only the part between # and the line break is the upload code; "more" on the second line
        // must not leak into it.
        using var peer = new Peer { Answer = Peer.Reply(200, "200#new\nmore"u8.ToArray()) };

        var answer = await UploadArchive("U", folder, "/save", "old");

        Assert.Equal((200, "new"), (answer!.code, answer.uploadCode));
        var (head, body) = peer.Requests[0];
        Assert.StartsWith("POST /nimbrelServer/v1/uploadArchive ", head);
        // The boundary is taken from the request itself, since the expected body can't be written
        // without it.
        string boundary = head.Split("Content-Type: multipart/form-data; boundary=")[1].Split('\r')[0];
        Assert.Matches("^[0-9a-f]+$", boundary);
        // Form parts are separated by CRLF, whatever line endings this source has. The text ends
        // right behind the closing dashes, so a trailing line break would fail.
        Assert.Equal(
            $"""
            --{boundary}
            Content-Disposition: form-data; name="file"; filename="/save"

            archive
            --{boundary}
            Content-Disposition: form-data; name="userId"

            U
            --{boundary}
            Content-Disposition: form-data; name="projectId"

            P
            --{boundary}
            Content-Disposition: form-data; name="uploadCode"

            old
            --{boundary}--
            """.ReplaceLineEndings("\r\n"),
            Encoding.UTF8.GetString(body));
    }

    /// <summary>
    /// A new upload code counts only with 200, hence null for "1004#new". A first line without a
    /// number gives 100, and so does HTTP status 500 even though its text says 200.
    /// </summary>
    [Theory]
    [InlineData(200, "200", 100, null)]
    [InlineData(200, "1004#new", 1004, null)]
    [InlineData(200, "<html>", 100, null)]
    [InlineData(200, "\n", 100, null)]
    [InlineData(500, "200#new", 100, null)]
    public async Task An_upload_ends_with_the_code_in_the_first_line(int status, string reply, int code, string? uploadCode)
    {
        File.WriteAllText($"{folder}/save", "archive");
        using var peer = new Peer { Answer = Peer.Reply(status, Encoding.UTF8.GetBytes(reply)) };
        var answer = await UploadArchive("U", folder, "/save", "old");
        Assert.Equal((code, uploadCode), (answer!.code, answer.uploadCode));
    }

    [Fact]
    public async Task What_cannot_be_sent_fails_the_upload()
    {
        using var peer = new Peer();
        await Assert.ThrowsAsync<FileNotFoundException>(() => UploadArchive("U", folder, "/none", ""));
        File.WriteAllText($"{folder}/a\"b", "archive");
        // The file exists, so it is the quote in its name that is refused; the name stands between
        // quotes in the form's header.
        await Assert.ThrowsAsync<ArgumentException>(() => UploadArchive("U", folder, "/a\"b", ""));
        Assert.Empty(peer.Requests);
    }

    [Fact]
    public async Task A_download_replaces_the_file_only_with_an_archive()
    {
        string file = $"{folder}/save";
        File.WriteAllText(file, "a longer, older archive");
        // The result code comes from the "code" header, even with HTTP status 500.
        using var peer = new Peer { Answer = Peer.Reply(500, "text"u8.ToArray(), "code: 1004\r\n") };
        var answer = await DownloadArchive("U", folder, "/save");
        Assert.Equal((1004, null), (answer!.code, answer.uploadCode));

        // Status 200 without a "code" header is no archive: the call throws and the old file stays
        // whole.
        peer.Answer = Peer.Reply(200, "text"u8.ToArray());
        await Assert.ThrowsAnyAsync<Exception>(() => DownloadArchive("U", folder, "/save"));
        Assert.Equal("a longer, older archive", File.ReadAllText(file));

        // The new text is shorter than the old one, so a file written over without being cut would
        // show the old tail.
        peer.Answer = Peer.Reply(200, "archive"u8.ToArray(), "code: 200\r\nuploadCode: new\r\n");
        answer = await DownloadArchive("U", folder, "/save");
        Assert.Equal((200, "new", "archive"), (answer!.code, answer.uploadCode, File.ReadAllText(file)));
        Assert.Equal("""{"projectId":"P","userId":"U"}""", Encoding.UTF8.GetString(peer.Requests[^1].Body));
    }
}
