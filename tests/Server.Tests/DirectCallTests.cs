/*
 * Runs the client library against a server within the test's own process, with DirectCalls as the
 * handler instead of a network. Two handlers over one database file play two devices, and Use
 * decides which of them the library's static session speaks through from then on.
 */
using MatchGame.Server;
using static Nimbrel.NimbrelSdk;

namespace ServerTests;

public sealed class DirectCallTests
{
    [Fact]
    public async Task The_game_reaches_a_server_of_its_own_without_a_network()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        using DirectCalls phone = Open(), tablet = Open();

        Use(phone);
        string user = (await UserUidRegister())!.serverUserInfo!.userId!;
        Assert.Equal(200, (await UserSaveData(user, """{"userData":{"a":1}}"""))!.code);
        Use(tablet);
        await UserLogin(user);
        Assert.Equal(200, (await UserSaveData(user, """{"userData":{"a":2}}"""))!.code);
        Use(phone); // known by its cookie as one that hasn't seen this
        // The tablet has saved 2 since the phone saved 1, so the phone gets 100 instead of 200.
        Assert.Equal(100, (await UserSaveData(user, """{"userData":{"a":3}}"""))!.code);

        File.WriteAllText($"{folder}/save", "archive");
        var sent = (await UploadArchive(user, folder, "/save", ""))!;
        var back = (await DownloadArchive(user, folder, "/back"))!;
        Assert.Equal((200, sent.uploadCode, "archive"), (back.code, back.uploadCode, File.ReadAllText($"{folder}/back")));

        phone.Dispose();
        // A call through a disposed handler ends in a null reply, not in an exception.
        Assert.Null(await UserLogin(user));
        // Both must let go of the database before the folder is deleted. The using declarations
        // dispose them once more at the end, so Dispose has to bear a second call.
        tablet.Dispose();
        Directory.Delete(folder, recursive: true);

        DirectCalls Open() => new(new($"{folder}/server.db") { Log = static fault => Assert.Fail(fault) });

        static void Use(DirectCalls device)
        {
            Session = new() { Handler = device };
            Init(new() { hostName = "localhost", port = 80, projectId = "matchgame", version = "1.0", userCategory = "A", country = "de" });
        }
    }
}
