/*
 * Puts the server in bad surroundings: a damaged database file, a file locked by somebody else,
 * and calls that come from web pages. The first test stops the fixture's server, spoils the file
 * and starts it again, the second holds a write lock from a connection of its own, and the third
 * sends raw requests with one header changed.
 */
using System.Net;
using Microsoft.Data.Sqlite;
using static Nimbrel.NimbrelSdk;

namespace ServerTests;

public sealed class TroubleTests : ServerFixture
{
    /// <summary>The old file is kept, and the users come back under their ids.</summary>
    [Theory]
    [InlineData("no database")]
    [InlineData("one page")]
    [InlineData("empty")]
    public async Task A_damaged_file_costs_no_user(string damage)
    {
        string user = await Register();
        // About 90,000 characters of records make the file long enough to have a second block of
        // 4096 bytes, which the "one page" case overwrites.
        for (int i = 0; i < 30; i++) await UserSaveData(await Register(), $$"""{"a":"{{new string('a', 3000)}}"}""");
        await Server.DisposeAsync();
        byte[] bytes = File.ReadAllBytes(DataFile);
        if (damage == "no database") bytes = "<html>"u8.ToArray();
        else if (damage == "one page") bytes.AsSpan(4096, 4096).Fill(7);
        else bytes = [];
        File.WriteAllBytes(DataFile, bytes);

        await InitializeAsync();
        var login = (await UserLogin(user))!;
        Assert.Equal((200, user), (login.code, login.serverUserInfo!.userId));
        Assert.Equal(200, (await UserSaveData(user, """{"userData":{"PlayerLevel":7}}"""))!.code);
        // An empty file counts as a new one: no copy is set aside and nothing is reported. The
        // other two cases leave a copy and exactly one report.
        Assert.Equal(damage != "empty", File.Exists(DataFile + ".damaged"));
        Assert.Equal(damage == "empty" ? 0 : 1, Failures.Count);
        // The report was expected, and the fixture would otherwise fail the test for it.
        Failures.Clear();
    }

    /// <summary>Somebody else holds the file, such as a backup: saves wait, and everybody else is served.</summary>
    [Fact]
    public async Task Saves_that_wait_hold_up_nobody_else()
    {
        string user = await Register();
        using var other = new SqliteConnection($"Data Source={DataFile}");
        other.Open();
        // Not deferred, so SQLite takes the write lock at once rather than at the first write.
        using var busy = other.BeginTransaction(deferred: false);
        var saves = Enumerable.Range(0, 200).Select(i => UserSaveData(user, $$"""{"a":{{i}}}""")).ToArray();
        // Gives the saves time to reach the server and queue before the logins try to get past
        // them.
        await Task.Delay(300);
        for (int i = 0; i < 5; i++) Assert.Equal(200, (await UserLogin(user).WaitAsync(TimeSpan.FromSeconds(10)))!.code);
        Assert.DoesNotContain(saves, static save => save.IsCompleted);
        // Releases the lock, after which each of the 200 waiting saves must still succeed.
        busy.Rollback();
        Assert.All(await Task.WhenAll(saves), static reply => Assert.Equal(200, reply!.code));
    }

    /// <summary>A page in the player's browser can send calls here, but not hide whose they are.</summary>
    [Theory]
    [InlineData("Origin", "https://evil.example")]
    [InlineData("Origin", "null")]
    [InlineData("Host", "evil.example")]
    public async Task Web_pages_are_refused(string header, string value)
    {
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        // The body is an empty MessagePack array, scrambled as usual, so the changed header is
        // what the refusal must rest on.
        using var call = new HttpRequestMessage(HttpMethod.Post, new Uri(Server.Address, "nimbrelServer/v1/dataEvent")) { Content = new ByteArrayContent(OtherDevice.Scramble([0x90])) };
        call.Headers.TryAddWithoutValidation(header, value);
        Assert.Equal(HttpStatusCode.Forbidden, (await http.SendAsync(call)).StatusCode);
    }
}
