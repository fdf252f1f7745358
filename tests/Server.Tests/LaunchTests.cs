/*
 * Checks what a launch returns and how the leaderboards behave, through the client library and the
 * fixture's server. Invented players fill the boards around the real ones, and their levels depend
 * on time, so the tests move Clock and ask again. A board is kept until its refresh time has
 * passed, except for the asking player's own row.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Nimbrel.entry;
using static Nimbrel.NimbrelSdk;

namespace ServerTests;

public sealed class LaunchTests : ServerFixture
{
    private static string Digest(string user) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(user)));

    /// <summary>
    /// A row without a level counts as level 1.
    /// </summary>
    private static int Level(TopInfo row) => (int?)JsonNode.Parse(row.topData!)!["PlayerLevel"] ?? 1;

    [Fact]
    public async Task A_launch_brings_every_section()
    {
        string user = await Register();
        // Each key asks for one section, here in no particular order. Of the six boards asked for,
        // 1 to 3 come back as player boards and 4 and 5 as team boards, while 6 appears in
        // neither.
        var launch = (await Launch(user, new() { keyList = [8, 7, 6, 5, 4, 3, 2, 1, 9], topCategoryList = [1, 2, 3, 4, 5, 6], configMd5Dict = new() { [1] = "5" } }))!;

        Assert.Equal((200, Clock.Now.ToUnixTimeMilliseconds()), (launch.code, launch.serverTime));
        Assert.Equal([1, 2, 3], launch.topInfoDictionary!.Keys);
        Assert.Equal(100, launch.topInfoDictionary[1].Count);
        Assert.Equal([4, 5], launch.teamTopInfoDictionary!.Keys);
        Assert.Equal(user, launch.serverUserInfo!.userId);
        Assert.Null(launch.userTeamId);

        var strategy = Assert.Single(launch.userStrategyList!);
        Assert.Equal("""{"_id":"PassCheck","content":{"level":8}}""", Assert.Single(strategy.strategyInfoList!));
        var end = Clock.Now.AddMilliseconds(strategy.remainingTime);
        Assert.InRange(end, Clock.Now, Clock.Now.AddDays(28));

        // The next season ends four weeks after this one.
        Clock.Now = end;
        var next = (await Launch(user, new() { keyList = [4] }))!;
        Assert.Equal((TimeSpan.FromDays(28).TotalMilliseconds, end.ToUnixTimeMilliseconds()), (next.userStrategyList![0].remainingTime, next.serverTime));

        // A launch that asks for no section still brings the time.
        Assert.Equal(Clock.Now.ToUnixTimeMilliseconds(), (await Launch(user, new()))!.serverTime);
        Assert.Equal(1002, (await Launch("nobody", new() { keyList = [1] }))!.code);
    }

    [Fact]
    public async Task Boards_show_the_best_and_the_player_among_them()
    {
        string user = await Register();
        string rival = await Register();
        var fresh = await Board(1);
        Assert.Equal(100, fresh.Select(row => row.encryptUserId).Distinct().Count());
        // Compares levels only, since players of equal level may stand in either order.
        Assert.Equal(fresh.OrderByDescending(Level).Select(Level), fresh.Select(Level));
        Assert.Contains(fresh, row => row.encryptUserId == Digest(user)); // from the first moment

        // Nobody has come far in a day, and whoever is in the country's list stands in the world's too, in the same order.
        Assert.InRange(Level(fresh[0]), 10, 32);
        var country = await Board(2);
        Assert.InRange(country.Count, 20, 50);
        // Intersect keeps the order of its first list: a world of a, b, c, d and a country of b, d
        // give b, d. Equality therefore proves both that the country's players are all in the
        // world's list and that their order agrees.
        Assert.Equal(fresh.Select(row => row.encryptUserId).Intersect(country.Select(row => row.encryptUserId)), country.Select(row => row.encryptUserId));
        var card = JsonNode.Parse(fresh[0].topData!)!;
        Assert.Matches("^[A-Za-z0-9 ]{3,12}$", Encoding.UTF8.GetString(Convert.FromBase64String((string)card["UserNickName"]!)));
        Assert.Matches("^head[1-8]$", (string?)card["HeadName"]);
        // Rows without a pass give null, which OfType drops, so only real end times are checked
        // below.
        var passes = fresh.Select(row => (string?)JsonNode.Parse(row.topData!)!["PassCheckVip"]).OfType<string>().ToArray();
        Assert.NotEmpty(passes);
        Assert.All(passes, end => Assert.True(end.EndsWith('Z') && DateTimeOffset.Parse(end) > Clock.Now));

        // The player's own row is always true; the others' is as old as the board.
        await UserSaveData(user, """{"userData":"{\"PlayerLevel\":1000,\"PlayerCoin\":5}"}""");
        await UserSaveData(rival, """{"userData":"{\"PlayerLevel\":2000}"}""");
        var board = await Board(1);
        // The rival's 2000 isn't on the board yet, so the player's 1000 comes first. The coins are
        // not shown to others.
        Assert.Equal((Digest(user), """{"PlayerLevel":1000}"""), (board[0].encryptUserId, board[0].topData));

        // An empty list of boards still tells the seconds until the next refresh. Moving the clock
        // by just that much must bring the rival in.
        var refresh = (await QueryTopInfo(user, []))!.refreshSecond;
        Assert.InRange(refresh, 1, 600);
        Clock.Now = Clock.Now.AddSeconds(refresh);
        Assert.Equal([Digest(rival), Digest(user)], (await Board(2)).Take(2).Select(row => row.encryptUserId));
        Assert.DoesNotContain(await Board(3), row => row.encryptUserId == Digest(rival));

        // Invented players go on playing.
        Clock.Now = Clock.Now.AddDays(7);
        // The old board has one real player at its head and the new one two, hence the different
        // skips.
        Assert.NotEqual(board.Skip(1).Sum(Level), (await Board(1)).Skip(2).Sum(Level));

        async Task<List<TopInfo>> Board(int category) => (await QueryTopInfo(user, [category]))!.topInfoDictionary[category];
    }

    /// <summary>Whoever wins ten new levels a day after the first one.</summary>
    [Fact]
    public async Task A_keen_player_climbs_and_always_has_neighbours()
    {
        string user = await Register();
        var places = new List<int>();
        for (int day = 0; day <= 20; day += 5)
        {
            // Gives level 7 on the first day, 57 on day 5 and 207 on day 20.
            int level = 7 + 10 * day;
            await UserSaveData(user, $$"""{"userData":"{\"PlayerLevel\":{{level}}}"}""");
            var board = (await QueryTopInfo(user, [1]))!.topInfoDictionary[1];
            int place = board.FindIndex(row => row.encryptUserId == Digest(user));
            places.Add(place);
            // The next row must exist, so the player may not be last. At level 57 that neighbour
            // must have between 42 and 57, as the division rounds down.
            Assert.InRange(Level(board[place + 1]), level * 3 / 4, level);
            Clock.Now = Clock.Now.AddDays(5);
        }
        Assert.InRange(places[0], 30, 95);
        // Place 0 is the top: whoever began at 60 must end at 30 or better.
        Assert.InRange(places[^1], 0, places[0] / 2);
    }

    [Fact]
    public async Task The_time_can_be_asked_alone() => Assert.Equal(Clock.Now.ToUnixTimeMilliseconds(), (await QueryServerTime())!.curServerTime);
}
