/*
 * Sends save archives and an event batch through the client library to the server that the fixture
 * started, then checks the reply codes, the bytes that come back and the rows in the database
 * file. The archive lies beside that database, in the folder the fixture deletes at the end.
 */
using Microsoft.Data.Sqlite;
using Nimbrel.request;
using static Nimbrel.NimbrelSdk;

namespace ServerTests;

public sealed class ArchiveTests : ServerFixture
{
    [Fact]
    public async Task An_archive_goes_up_and_comes_down_whole()
    {
        string folder = Path.GetDirectoryName(DataFile)!, user = await Register();
        var archive = new byte[3_000_000];
        new Random(1).NextBytes(archive);
        File.WriteAllBytes($"{folder}/save", archive);

        // These two calls must come before the first accepted upload: they expect 1004 because
        // nothing is stored for the user yet.
        Assert.Equal(1004, (await DownloadArchive(user, folder, "/none"))!.code);
        Assert.Equal(1004, (await UploadArchive(user, folder, "/save", "never given"))!.code);
        var first = (await UploadArchive(user, folder, "/save", ""))!;
        // Each upload names the code of the one before it, or an empty text if there is none. Once
        // the second is accepted the first code is out of date, so using it again gives 1005.
        var second = (await UploadArchive(user, folder, "/save", first.uploadCode!))!;
        Assert.Equal((200, 200), (first.code, second.code));
        Assert.Equal(1005, (await UploadArchive(user, folder, "/save", first.uploadCode!))!.code);
        Assert.Equal(1002, (await UploadArchive("nobody", folder, "/save", ""))!.code);

        var back = (await DownloadArchive(user, folder, "/back"))!;
        Assert.Equal((200, second.uploadCode), (back.code, back.uploadCode));
        Assert.Equal(archive, File.ReadAllBytes($"{folder}/back"));
    }

    [Fact]
    public async Task Events_are_kept()
    {
        var batch = new Req_DataEvent();
        foreach (string name in new[] { "a", "b" }) batch.dataEventList.Add(new() { projectId = "matchgame", userId = "U", baseData = "{}", eventData = name });
        Assert.Equal(200, (await SendDataEvent(batch))!.code);

        // Without pooling the file is let go when the connection is disposed, before the fixture
        // deletes the folder.
        using var file = new SqliteConnection($"Data Source={DataFile};Pooling=False");
        file.Open();
        using var count = new SqliteCommand("SELECT group_concat(event) FROM events", file);
        Assert.Equal("a,b", count.ExecuteScalar());
    }
}
