/*
 * Plays the server's groups through the client library: a player joins with a category, a level
 * and a time window, the server fills the group with invented rivals, and GroupQuery tells how far
 * each member has come. Category 2 counts crowns among 20 members, category 3 is a race of 5 that
 * counts balloon levels. Tests move the fixture's Clock instead of waiting, and Joining takes its
 * window from that clock, so the order of moving and joining matters.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;
using Nimbrel.entry;
using Nimbrel.response;
using static Nimbrel.NimbrelSdk;

namespace ServerTests;

public sealed class GroupTests : ServerFixture
{
    /// <summary>
    /// The window opened a day ago and closes in two days, so the group is already running when the
    /// player joins. While the clock stands still, two calls give the same window.
    /// </summary>
    private JoinGroupParams Joining(string user, int category, string data) => new()
    {
        userId = user, category = category, level = 2, data = data,
        startTime = Clock.Now.AddDays(-1).ToUnixTimeMilliseconds(), endTime = Clock.Now.AddDays(2).ToUnixTimeMilliseconds(),
    };

    /// <summary>
    /// Groups list their members under the lower-case hex MD5 of the user id, so a test needs this
    /// to find a player it knows by id.
    /// </summary>
    private static string Digest(string user) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(user)));

    /// <summary>
    /// A member whose JSON lacks the counter counts as 0. The numbers come in the order of the
    /// dictionary, which lets callers compare two queries place by place.
    /// </summary>
    private static int[] Counts(Res_GroupInfo group, string name) => [.. group.memberInfoDict!.Values.Select(data => (int?)JsonNode.Parse(data!)![name] ?? 0)];

    [Theory]
    [InlineData(2, 20, "crown", 1, 10)]
    [InlineData(3, 5, "HotAirBalloonLevel", 0, 0)]
    public async Task Rivals_begin_near_the_player_and_advance_until_the_end(int category, int members, string count, int leastLead, int mostLead)
    {
        var joined = (await GroupJoin(Joining(await Register(), category, "{}")))!;
        Assert.Equal((200, 2, members), (joined.code, joined.level, joined.memberInfoDict!.Count));
        Assert.InRange(Counts(joined, count).Max(), leastLead, mostLead);

        int[] before = Counts(joined, count);
        // Sixteen steps of three hours lead exactly to the end of the window, 48 hours after
        // joining. No count may fall between two steps.
        for (int hour = 3; hour <= 48; hour += 3)
        {
            Clock.Now = Clock.Now.AddHours(3);
            int[] now = Counts((await GroupQuery(joined.groupId, category))!, count);
            Assert.All(now.Zip(before), pair => Assert.True(pair.First >= pair.Second));
            before = now;
        }
        Assert.Equal(0, before[0]); // the player, who did nothing
        Assert.All(before.Skip(1), value => Assert.InRange(value, 0, 25));
        // The player's 0 is one value, so the rivals must show at least two others: they may not
        // all advance alike.
        Assert.True(before.Distinct().Count() > 2);

        Clock.Now = Clock.Now.AddDays(1);
        // A day after the end the counts are still those of the last step.
        Assert.Equal(before, Counts((await GroupQuery(joined.groupId, category))!, count));
    }

    /// <summary>It runs on the computer's clock, which may be wrong for one start.</summary>
    [Theory]
    [InlineData(400)]
    [InlineData(-2500)]
    public async Task A_group_outlives_a_start_with_a_wrong_clock(int days)
    {
        string user = await Register();
        var joined = (await GroupJoin(Joining(user, 3, "{}")))!;
        var now = Clock.Now;
        Clock.Now = now.AddDays(days);
        await Restart();
        // Joining reads the wrong clock too, so this window lies around the wrong time. The server
        // must accept it and still keep the older group.
        Assert.Equal(200, (await GroupJoin(Joining(user, 3, "{}")))!.code);
        Clock.Now = now;
        await Restart();
        // Compares the whole data of each member, so the rivals must come back unchanged and not
        // merely in the same number.
        Assert.Equal(joined.memberInfoDict!, (await GroupQuery(joined.groupId, 3))!.memberInfoDict!);
    }

    [Fact]
    public async Task A_running_group_outlives_a_start_however_many_others_play()
    {
        var joined = (await GroupJoin(Joining(await Register(), 3, "{}")))!;
        using (var file = new SqliteConnection($"Data Source={DataFile}"))
        {
            file.Open();
            using var others = file.CreateCommand();
            // Adds 5000 memberships in as many groups, spread over 1000 users: user1, for example,
            // is in groups 1, 1001, 2001, 3001 and 4001. They are written before the restart, so
            // that the start finds them in the file.
            others.CommandText = "WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 5000) INSERT INTO members (team, user, data) SELECT i, 'user' || i % 1000, '{}' FROM n";
            others.ExecuteNonQuery();
        }
        await Restart();
        Assert.Equal(200, (await GroupQuery(joined.groupId, 3))!.code);
    }

    /// <summary>Few levels are new, so three a day must be enough for a week's first place, and seven in a row for a race.</summary>
    [Theory]
    [InlineData(2, "crown", 7 * 24 * 60, 21)]
    [InlineData(3, "HotAirBalloonLevel", 90, 7)]
    public async Task A_good_player_can_win(int category, string count, int minutes, int wins)
    {
        // Rivals are drawn anew in each run. About one group in eight is lost, and in one race of a hundred nobody has won a level yet.
        const int groups = 200;
        var start = Clock.Now;
        int lost = 0, asleep = 0;
        for (int i = 0; i < groups; i++)
        {
            // Back to the same moment in each round, otherwise the shared end of the window would
            // come nearer with each group.
            Clock.Now = start;
            // The start time i differs in each round. With equal windows, players of category 2
            // would land in one group, and the rounds would not be separate samples.
            var joining = Joining(await Register(), category, "{}");
            (joining.startTime, joining.endTime) = (i, start.AddDays(7).ToUnixTimeMilliseconds());
            var group = (await GroupJoin(joining))!;
            Clock.Now = start.AddMinutes(minutes);
            int[] rivals = Counts((await GroupQuery(group.groupId, category))!, count);
            if (rivals.Max() == 0) asleep++;
            // A tie counts as lost: a rival with 21 crowns beats a player who has 21.
            if (rivals.Max() >= wins) lost++;
        }
        // At most 50 of the 200 groups may be lost and 10 without any progress. One in eight would
        // be 25 lost, so chance has room on both sides.
        Assert.InRange(lost, 0, groups / 4);
        Assert.InRange(asleep, 0, groups / 20);
    }

    /// <summary>
    /// The level sets how many wins end the race: 3, 5 or 7 for levels 0, 1 and 2.
    /// </summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(1, 5)]
    [InlineData(2, 7)]
    public async Task A_race_is_over_when_its_first_rival_arrives(int level, int target)
    {
        int won = 0;
        for (int i = 0; i < 30; i++)
        {
            var joining = Joining(await Register(), 3, "{}");
            (joining.startTime, joining.level) = (i, level);
            var race = (await GroupJoin(joining))!;
            Clock.Now = Clock.Now.AddDays(1);
            int[] wins = Counts((await GroupQuery(race.groupId, 3))!, "HotAirBalloonLevel");
            int winners = wins.Count(count => count >= target);
            // The player does nothing, so a winner is a rival. Once one has reached the target the
            // others must stop short of it, even if hours remain.
            Assert.InRange(winners, 0, 1);
            won += winners;
        }
        // Without this, races that nobody ever finishes would pass the check above.
        Assert.True(won > 10);
    }

    [Fact]
    public async Task Whoever_has_just_lost_stands_before_rivals_without_a_win()
    {
        string user = await Register();
        var race = (await GroupJoin(Joining(user, 3, "{}")))!;
        race.memberInfoDict!.Remove(Digest(user));
        // A player who loses within the next hour notes an earlier time than this, so each rival's
        // time must be later to place the player before them.
        var lost = Clock.Now.AddHours(1).UtcDateTime;
        Assert.All(race.memberInfoDict.Values, data => Assert.True((DateTime)JsonNode.Parse(data!)!["HotAirBalloonDateTime"]! > lost));
    }

    [Fact]
    public async Task Rivals_in_a_race_have_a_picture_each_and_keep_it_whatever_the_user_chooses()
    {
        string user = await Register();
        var race = (await GroupJoin(Joining(user, 3, "{}")))!;
        string?[] first = await Pictures();
        // Five members less the player leave four rivals, and no two may share a picture.
        Assert.Equal(4, first.Distinct().Count());
        // The user takes eight pictures in turn. The rivals' pictures are compared in order each
        // time, so a swap between two rivals would fail as well.
        for (int picture = 1; picture <= 8; picture++)
        {
            await UserSaveData(user, $$$"""{"userData":{"HeadName":"head{{{picture}}}"}}""");
            Assert.Equal(first, await Pictures());
        }

        async Task<string?[]> Pictures() =>
            [.. (await GroupQuery(race.groupId, 3))!.memberInfoDict!.Where(member => member.Key != Digest(user)).Select(member => (string?)JsonNode.Parse(member.Value!)!["HeadName"])];
    }

    [Fact]
    public async Task What_a_member_writes_harms_nobody()
    {
        string user = await Register();
        string name = Convert.ToBase64String("<size=900>Eve"u8), endless = new('a', 300);
        await UserSaveData(user, $$$"""{"userData":{"UserNickName":"{{{name}}}","HeadName":"../../secret","PassCheckVip":"soon","PlayerLevel":-5}}""");
        var group = (await GroupJoin(Joining(user, 3, $$$"""{"HotAirBalloonLevel":2,"x":"{{{endless}}}","y":{"z":[1]},"HeadName":"head9","name":"<b>"}""")))!;
        // Only the counter gets through. The long text, the nested value, the name and the picture
        // sent with the joining are dropped, and so are the nickname with markup and the picture
        // path from the saved profile.
        Assert.Equal("""{"HotAirBalloonLevel":2}""", group.memberInfoDict![Digest(user)]);
    }

    [Fact]
    public async Task Members_see_what_each_of_them_saved()
    {
        string first = await Register(), second = await Register(), outsider = await Register();
        var group = (await GroupJoin(Joining(first, 2, """{"crown":0}""")))!;
        // Same category, level and window, so the second player enters the first one's group
        // instead of a new one.
        Assert.Equal(group.groupId, (await GroupJoin(Joining(second, 2, """{"crown":0}""")))!.groupId);
        Assert.Equal(200, (await GroupSaveData(first, group.groupId, """{"crown":3}""", 2))!.code);
        // Code 1001 answers both somebody who isn't a member and a member who names the group
        // under the wrong category. Text that is no JSON object gets no reply object at all.
        Assert.Equal(1001, (await GroupSaveData(outsider, group.groupId, """{"crown":99}""", 2))!.code);
        Assert.Equal(1001, (await GroupSaveData(first, group.groupId, """{"crown":99}""", 3))!.code);
        Assert.Null(await GroupSaveData(first, group.groupId, "no object", 2));

        var seen = (await GroupQuery(group.groupId, 2))!.memberInfoDict!;
        // Two real players, still 20 members. The refused 99 has left no trace, and the second
        // player's data is untouched by what the first saved.
        Assert.Equal((20, """{"crown":3}""", """{"crown":0}"""), (seen.Count, seen[Digest(first)], seen[Digest(second)]));
        Assert.Equal(1001, (await GroupQuery(group.groupId, 3))!.code);

        // Who asks again for the same time gets the same group.
        var joining = Joining(first, 2, "{}");
        Assert.Equal(group.groupId, (await GroupJoin(joining))!.groupId);
        var window = new QueryGroupByCodeParams { userId = first, category = 2, level = 2, startTime = joining.startTime, endTime = joining.endTime };
        Assert.Equal(group.groupId, (await GroupQueryByCode(window))!.groupId);
        // The window alone isn't enough to find a group: the user asking must belong to it.
        window.userId = outsider;
        Assert.Equal(1001, (await GroupQueryByCode(window))!.code);
    }

    [Fact]
    public async Task A_race_shows_names_and_begins_anew_with_each_joining()
    {
        string user = await Register();
        await UserSaveData(user, """{"userData":{"UserNickName":"QmVu","HeadName":"head2","PlayerCoin":5}}""");
        var joining = Joining(user, 3, "{}");
        var race = (await GroupJoin(joining))!;
        Assert.All(race.memberInfoDict!.Values, data => Assert.NotNull(JsonNode.Parse(data!)!["UserNickName"]));
        await GroupSaveData(user, race.groupId, """{"HotAirBalloonLevel":1}""", 3);
        // The player saved only the counter. The server adds the nickname and picture from the
        // user's record and leaves out the coins.
        Assert.Equal("""{"HotAirBalloonLevel":1,"UserNickName":"QmVu","HeadName":"head2"}""", (await GroupQuery(race.groupId, 3))!.memberInfoDict![Digest(user)]);
        // Category 3 opens a new group even for the same window, whereas category 2 returns the
        // one the player is in.
        Assert.NotEqual(race.groupId, (await GroupJoin(joining))!.groupId);
    }
}
