using System.Numerics;
using UIFramework;
using Entry = Nimbrel.entry.TopInfo;

namespace MatchGame.Tests;

public sealed class LeaderboardTests : IDisposable
{
    private readonly GamePlayer player = HomeScreen.Open(level: 30);

    private static LeaderboardServices Board => ServiceMgr.Get<LeaderboardServices>();

    private string OwnKey => ServiceMgr.Get<ServerService>().GetMd5FromString(Account.GetLastLoggedInUserInfo()!.Userid!);

    public void Dispose() => player.Dispose();

    /// <summary>The player is at level 30, whatever the server thinks.</summary>
    [Theory]
    [InlineData(100, false, -1)]
    [InlineData(99, false, 69)]
    [InlineData(100, true, 70)]
    public void The_player_has_the_place_of_the_level_here_or_none(int others, bool known, int rank)
    {
        var rows = Enumerable.Range(1, others).Select(level => Row($"{level}", $$"""{"PlayerLevel":{{level}}}""")).ToList();
        if (known) rows[0] = Row(OwnKey, """{"PlayerLevel":500,"UserNickName":"b2xk"}""");
        Send(rows);
        Assert.Equal(rank, Board.GetSelfRank());
        if (rank < 0) return;
        Assert.Equal((30, Account.GetUserNickName(base64DeCode: false)), (Board.Self!.PlayerLevel, Board.Self.UserNickName));
        Assert.Equal(100, Board.LeaderboardDatas.Count);
    }

    [Fact]
    public void Equal_levels_are_ordered_by_the_crown_race_and_stars_and_what_is_unreadable_is_left_out()
    {
        Send([
            Row("a", """{"PlayerLevel":50,"PlayerStars":9}"""), Row("b", """{"PlayerLevel":50,"Competitiontrophy":2}"""), Row("c", "<html>"),
            Row("d", """{"PlayerLevel":"fifty"}"""), Row("e", """{"PlayerLevel":50,"CompetitionEndTime":"2026-03-01T00:00:00Z"}"""), Row("f", null),
            Row("g", """{"PlayerLevel":50,"PlayerStars":9}"""), Row("h", """{"PlayerLevel":51}"""),
        ]);
        Assert.Equal(["h", "e", "b", "a", "g", OwnKey], Board.LeaderboardDatas.Select(static row => row.encryptUserId));
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void Names_of_any_kind_are_plain_text_and_faces_are_faces()
    {
        string[] names = ["<size=300>Big</size>", "two\nlines", new string('W', 500), "العربية", "{0}", "🦔🦔"];
        Send([.. names.Select((name, i) => Row($"{i}", $$"""{"PlayerLevel":{{100 - i}},"HeadName":"headRect2","UserNickName":"{{Base64Helper.Base64Encode(name)}}"}"""))]);
        player.Step(2);
        string[] shown = ["<size=300>Big</", "twolines", new string('W', 15), "العربية", "{0}", "🦔🦔"];
        var rows = Rows<LeaderboardItem>();
        for (int i = 0; i < names.Length; i++)
        {
            var text = rows[i]._Name.Get<Engine.Text>()!;
            Assert.Equal((shown[i], false), (text.Content, text.Tags));
            Assert.Same(player.Scene.Assets.Load<Engine.Sprite>("Texture/Setting/Head/head6"), rows[i]._HeadPortrait._Head.Sprite);
        }
        Assert.Empty(player.Errors);
    }

    /// <summary>It is ten o'clock in UTC, and eleven here. Older servers and games say that in ways of their own.</summary>
    [Fact]
    public void Names_and_frames_are_golden_until_the_season_ends()
    {
        (string End, bool Golden)[] rivals = [("T10:30:00Z", true), ("T09:30:00Z", false), ("T10:30:00", true), ("T10:30:00+01:00", false), ("T19:30:00+09:00", true)];
        Send([.. rivals.Select(static (rival, i) => Row($"{i}", $$"""{"PlayerLevel":{{100 - i}},"PassCheckVip":"2026-03-04{{rival.End}}"}"""))]);
        player.Step(2);
        Assert.Equal(rivals.Select(static rival => (rival.Golden, rival.Golden)), Rows<LeaderboardItem>().Take(rivals.Length)
            .Select(static row => (row._HeadPortrait._HeadRect.Sprite!.Name.EndsWith("headRect2", StringComparison.Ordinal), row._Name.Get<Engine.Text>()!.Material is not null)));
    }

    [Fact]
    public void The_own_row_sticks_to_the_lower_edge_until_the_list_brings_it()
    {
        Send([.. Enumerable.Range(1, 99).Select(level => Row($"{level}", $$"""{"PlayerLevel":{{level}}}"""))]);
        player.Press("tabs/ranking");
        player.Play(1.5);
        var sticky = player.Scene.Root.GetAll<LeaderboardUIForm>()[0]._SelfItem;
        Assert.Equal((true, "70"), (sticky.Object.ActiveInHierarchy, sticky._RankTxt.Content));
        float edge = sticky.Object.Position.Y;
        player.Drag(new Vector2(540, 600), new Vector2(0, 900));
        player.Play(1);
        var list = player.Scene.Root.GetAll<LeaderboardUIForm>()[0]._SlideList;
        Assert.True(list.AnchoredPosition.Y > 500);
        for (int place = 6000; place <= 8000; place += 100)
        {
            list.AnchoredPosition = new Vector2(0, place);
            player.Step(2);
            // Either the list shows it in its place, or it sticks.
            var own = Rows<LeaderboardItem>().FirstOrDefault(static row => row.GetID() == 69);
            bool comes = place < 7000 && (own is null || own.Object.Area!.WorldCorners()[0].Y < edge);
            Assert.Equal(comes, sticky.Object.ActiveInHierarchy);
            // No strip of the list is seen below it.
            Assert.Equal(comes, sticky.Get<PinnedRow>()!.window.WorldCorners()[0].Y > edge);
        }

        // New boards come while the player looks: the list stays where it is.
        player.Play(4); // it still glides
        float before = list.AnchoredPosition.Y;
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LEADERBOARD);
        player.Play(0.5);
        Assert.Equal(before, list.AnchoredPosition.Y, 1f);
        player.Press("toggle/region");
        player.Step(2);
        Assert.Equal(0, list.AnchoredPosition.Y, 1f);
    }

    /// <summary>The server knows none: somebody else brings them, and new boards of players don't take their place.</summary>
    [Fact]
    public void Teams_have_rows_of_their_own()
    {
        Send([.. Enumerable.Range(1, 9).Select(level => Row($"{level}", $$"""{"PlayerLevel":{{level}}}"""))]);
        var own = Board.Self!;
        Board.LeaderboardDatas.Clear();
        Board.LeaderboardDatas.AddRange([new() { name = "Owls", logo = "Item3", curMemberCount = 7, maxMemberCount = 30, score = 90 }, new() { name = "Bears", logo = "lost" }, own]);
        (own.name, own.logo) = ("Foxes", "Item2");
        var page = player.Scene.Root.GetAll<LeaderboardUIForm>()[0];
        page.Team();
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LEADERBOARD);
        player.Step(2);
        var rows = Rows<LeaderboardTeamItem>();
        Assert.Equal([("Owls", "Item3", false), ("Bears", "Item1", false), ("Foxes", "Item2", true)],
            rows.Select(static row => (row._Name.Content, row._ItemImg.Sprite!.Name.Split('/')[^1], row._BG.Sprite == row._BGImg[1])));
        Assert.Equal(("7/30", "90"), (rows[0]._Num.Content, rows[0]._LevelNum.Content));
        Assert.Empty(Rows<LeaderboardItem>());

        page.UpdateLeaderboardAsync();
        player.Step(2);
        Assert.Equal((0, 10), (Rows<LeaderboardTeamItem>().Length, Board.LeaderboardDatas.Count));
        Assert.NotEmpty(Rows<LeaderboardItem>());
        Assert.Empty(player.Errors);
    }

    private T[] Rows<T>() where T : LeaderboardRow => [.. player.Scene.Root.GetAll<T>(includeInactive: false).Where(static row => row.Show).OrderBy(static row => row.GetID())];

    private static Entry Row(string key, string? data) => new() { encryptUserId = key, topData = data };

    private static void Send(List<Entry> rows)
    {
        ServiceMgr.Get<LeaderboardInterfaceService>().SetLeaderboardService(new Dictionary<int, List<Entry>> { [Nimbrel.Constants.top_category_global] = rows }, null, 60);
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LEADERBOARD);
    }
}
