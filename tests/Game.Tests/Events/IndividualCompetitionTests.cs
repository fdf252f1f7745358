using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>The race for trophies from Monday to Monday; the tests begin on Wednesday at ten.</summary>
public sealed class IndividualCompetitionTests
{
    private static readonly TimeSpan week = TimeSpan.FromDays(7);

    private static IndividualCompetitionServices Race => ServiceMgr.Get<IndividualCompetitionServices>();

    private static IndividualCompetitionData Data => Race.GetIndividualCompetitionData();

    private static int Coins => GameData.GetInstance().GetData(GameDataEnum.CION);

    private static int OwnPlace => Race.GetRanking(GroupServices.OwnId);

    /// <summary>The button for the prize covers the row of the eighth.</summary>
    [Fact]
    public void Whoever_claims_a_prize_sees_the_own_row()
    {
        using var player = Join();
        (Data.individualCompetitionEnum, Data.LastUpdate, Data.crown) = (IndividualCompetitionEnum.Reward, true, 5);
        Data.fakePlayer = [.. Enumerable.Range(1, 15).Select(static place => new IndividualCompetitionPlayer { id = place == 8 ? GroupServices.OwnId : $"{place}", crown = 20 - place })];
        UIMgr.GetInstance().ShowUIForms<IndividualCompetitionUIForm>()!.Init();
        player.Play(1);
        var form = player.Form<IndividualCompetitionUIForm>()!;
        var (row, button) = (form._IndividualCompetitionItem.Object, form._PlayBG);
        Assert.True(row.ActiveInHierarchy && button.ActiveInHierarchy);
        Assert.True(row.Area!.WorldCorners()[0].Y > button.Area!.WorldCorners()[1].Y);
    }

    /// <summary>Whoever has overtaken others since the last look is first seen where they stood then.</summary>
    [Fact]
    public void The_own_row_moves_from_the_place_that_was_seen_last()
    {
        using var player = Join();
        Data.fakePlayer = [.. Enumerable.Range(1, 15).Select(static place => new IndividualCompetitionPlayer { id = place == 6 ? GroupServices.OwnId : $"{place}", crown = 20 - place })];
        Race.SeenPlace = 12;
        UIMgr.GetInstance().ShowUIForms<IndividualCompetitionUIForm>()!.Init();
        var row = player.Form<IndividualCompetitionUIForm>()!._IndividualCompetitionItem;
        Assert.Equal((true, "12"), (row.Object.ActiveSelf, row._RankTxt.Content));
        player.Play(3);
        Assert.Equal((false, 6), (row.Object.ActiveSelf, Race.SeenPlace)); // the list's own row is in view
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void The_result_does_not_begin_with_a_better_place()
    {
        using var player = Join();
        (Data.individualCompetitionEnum, Data.LastUpdate, Data.crown) = (IndividualCompetitionEnum.Reward, true, 14);
        Data.fakePlayer = [.. Enumerable.Range(1, 15).Select(static place => new IndividualCompetitionPlayer { id = place == 6 ? GroupServices.OwnId : $"{place}", crown = 20 - place })];
        Race.SeenPlace = 1;
        UIMgr.GetInstance().ShowUIForms<IndividualCompetitionUIForm>()!.Init();
        Assert.Equal("6", player.Form<IndividualCompetitionUIForm>()!._IndividualCompetitionItem._RankTxt.Content);
    }

    /// <summary>The prize of the first place has 1500 coins. It comes once, wherever the program is killed or the falling box closed.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Who_has_most_trophies_at_the_end_gets_the_prize_once(bool killed, bool closed)
    {
        using var player = Join();
        Win(LevelBtnEnum.Hard, times: 50);
        Assert.Equal((100, 1, 2), (Data.crown, OwnPlace, Race.CrownNum));
        player.Sleep(TimeSpan.FromDays(5));
        player.Until(() => Race.IsFinal);
        Assert.True(Race.IsEndOfActivity());
        if (killed)
        {
            player.Kill();
            player.OpenHome();
            player.Until(() => Race.IsFinal);
        }

        int coins = Coins;
        player.Press("IndividualCompetitionEntrance/tile");
        player.WaitFor<IndividualCompetitionUIForm>();
        player.BackKey();
        Assert.Equal(nameof(IndividualCompetitionUIForm), player.Top); // nobody leaves without the prize
        player.Press("IndividualCompetitionUIForm/claim/button");
        Assert.Equal((coins + 1500, IndividualCompetitionEnum.None), (Coins, Data.individualCompetitionEnum));
        if (killed)
        {
            player.Kill();
            player.OpenHome();
        }
        else
        {
            player.WaitFor<RewardUIForm2>();
            if (closed) UIMgr.GetInstance().CloseUIForms(nameof(RewardUIForm2));
            else
            {
                player.Play(2);
                player.BackKey();
            }
            player.Until(() => player.Top == nameof(MainUIForm));
        }
        Assert.Equal(coins + 1500, Coins);
        Assert.False(Race.IsEndOfActivity());
        Assert.Empty(player.Errors);
    }

    /// <summary>Replays count until the player has joined, then new levels only.</summary>
    [Fact]
    public void Wins_count_by_the_state_of_the_race()
    {
        using var player = HomeScreen.Open(11);
        Assert.False(Race.IsOpenActivity());
        Win(LevelBtnEnum.Normal);
        Assert.Equal(0, Data.crown);
        player.Server.Online = false;
        ServiceMgr.Get<AllLevelData>().SetLevel(12, new LevelData());
        Assert.True(Race.IsOpenActivity());
        Race.OpenActivity();
        Win(LevelBtnEnum.Normal, isNew: false);
        Assert.Equal((1, IndividualCompetitionEnum.Introduce), (Data.crown, Data.individualCompetitionEnum));
        player.Server.Online = true;
        player.Until(() => Data.individualCompetitionEnum == IndividualCompetitionEnum.Open);
        Assert.Equal(1, Data.fakePlayer[OwnPlace - 1].crown); // the others hear of what was won before
        Win(LevelBtnEnum.Normal, isNew: false);
        Assert.Equal((1, 0), (Data.crown, Race.CrownNum));
        GameData.GetInstance().AddData(GameDataEnum.COLLECT_DOUBLE, 60, "test");
        Win(LevelBtnEnum.Hard);
        Assert.Equal((5, 4, true), (Data.crown, Race.CrownNum, Race.ItemCollectNumDouble));
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_FAIL, true);
        Assert.Equal((5, 0), (Data.crown, Race.CrownNum));
        Assert.Empty(player.Errors);
    }

    /// <summary>A win without a network reaches the others later. One member whom nobody can read hides no other, and stops no question.</summary>
    [Fact]
    public void The_standings_go_on_whatever_the_server_says()
    {
        using var player = Join();
        player.Server.Online = false;
        Win(LevelBtnEnum.Normal, times: 3);
        player.Play(50);
        player.Server.Online = true;
        player.Play(45);
        Assert.Equal(3, Data.fakePlayer[OwnPlace - 1].crown);

        int members = Data.fakePlayer.Count;
        ServiceMgr.Get<GroupServices>().GroupSaveData(Data.groupId!, """{"crown":"many"}""", 2, null);
        player.Play(25);
        Assert.Equal((members - 1, -1), (Data.fakePlayer.Count, OwnPlace));
        Win(LevelBtnEnum.Normal);
        player.Play(25);
        Assert.Equal((members, 4), (Data.fakePlayer.Count, Data.fakePlayer[OwnPlace - 1].crown));

        int before = Asked(player);
        ServiceMgr.Get<IndividualCompetitionServices>().Init();
        player.Play(100);
        Assert.InRange(Asked(player) - before, 5, 6); // at once and every twenty seconds, not twice as often
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void A_race_without_trophies_ends_in_silence_and_one_without_a_group_begins_anew()
    {
        using var player = Join();
        player.Sleep(week);
        player.Until(() => Data.individualCompetitionEnum == IndividualCompetitionEnum.None);
        Assert.False(Race.IsEndOfActivity());

        player.Server.Online = false;
        Race.OpenActivity();
        Win(LevelBtnEnum.Normal);
        player.Sleep(week + week);
        player.Play(1);
        Assert.False(Race.IsEndOfActivity());
        Assert.Equal((IndividualCompetitionEnum.Introduce, 0), (Data.individualCompetitionEnum, Data.crown));
        Assert.Empty(player.Errors);
    }

    /// <summary>Rivals win levels while the player looks at the standings, and then scrolls through them.</summary>
    [Fact]
    public void Standings_that_stay_open_show_everybody_once()
    {
        using var player = Join();
        Win(LevelBtnEnum.Normal);
        player.Press("IndividualCompetitionEntrance/tile");
        var form = player.WaitFor<IndividualCompetitionUIForm>();
        string[] before = Names();
        player.Sleep(TimeSpan.FromHours(30));
        player.Play(25);
        Assert.NotEqual(before, Names());
        form._SlideList.AnchoredPosition += new System.Numerics.Vector2(0, 3 * IndividualCompetitionItem.Pitch);
        player.Step();
        Assert.Equal(Names().Distinct(), Names());
        Assert.Equal(OwnPlace, Race.SeenPlace);

        string[] Names() => [.. form._SlideList.Object.Children.Select(static row => row.Get<IndividualCompetitionItem>())
            .Where(static row => row is { Show: true }).Select(static row => row!._Name.Get<Text>()!.Content)];
    }

    /// <summary>The end comes while the standings are open: they turn into the result as soon as the last ones are there.</summary>
    [Fact]
    public void The_race_ends_under_the_players_eyes()
    {
        using var player = Join();
        Win(LevelBtnEnum.Normal, times: 60);
        player.Press("IndividualCompetitionEntrance/tile");
        var form = player.WaitFor<IndividualCompetitionUIForm>();
        Assert.True(form._BG1.ActiveSelf && !form._PlayBG.ActiveSelf);
        player.Server.Online = false;
        player.Sleep(TimeSpan.FromDays(5));
        player.Play(1);
        Assert.True(form._BG2.ActiveSelf && !form._PlayBG.ActiveSelf);
        player.Server.Online = true;
        player.Until(() => form._PlayBG.ActiveSelf);
        Assert.Equal("#1", form._CrownText.Content);
        Assert.Empty(player.Errors);
    }

    /// <summary>Also when the server answers only after all other windows of the start have closed.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_comes_back_after_the_end_sees_the_result_and_then_the_next_race(bool late)
    {
        using var player = Join();
        Win(LevelBtnEnum.Normal, times: 60);
        player.Play(25);
        player.Sleep(TimeSpan.FromDays(5));
        player.Server.Online = !late;
        player.Kill();
        if (late) player.CloseOthers(nameof(MainUIForm));
        player.Server.Online = true;
        player.CloseOthers(nameof(IndividualCompetitionUIForm));
        var form = player.Form<IndividualCompetitionUIForm>()!;
        player.Until(() => form._PlayBG.ActiveSelf);
        player.Press("IndividualCompetitionUIForm/claim/button");
        player.CloseOthers(nameof(IndividualCompetitionStartUIForm));
        Assert.Empty(player.Errors);
    }

    /// <summary>The trophies of one level fly onto the entrance; those of a level that outlasts the race count no more, and the result opens by itself.</summary>
    [Fact]
    public void Levels_are_won_while_the_race_runs_and_after_it()
    {
        using var player = Join();
        player.PlayLevel(static () => { });
        player.WaitForNextLevel();
        Assert.Equal(1, Data.crown);
        player.BackKey();
        player.PlayLevel(() => player.Sleep(TimeSpan.FromDays(5)));
        player.CloseOthers(nameof(IndividualCompetitionUIForm));
        Assert.Equal(1, Data.crown);
        Assert.DoesNotContain(player.LogLines, static line => line.Contains("hand on"));
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void A_prize_comes_out_of_its_box()
    {
        using var player = HomeScreen.Open(9);
        int done = 0;
        foreach (string skin in new[] { "gift1", "gift3" })
        {
            var form = UIMgr.GetInstance().ShowUIForms<RewardIndividualCompetitionUIForm>()!;
            form.Giftbox(541, skin, () => done++);
            player.Play(2);
            Assert.EndsWith(skin, form._Box.Sprite!.Name, StringComparison.Ordinal);
            player.BackKey();
            player.Until(() => player.Top == nameof(MainUIForm));
        }
        Assert.Equal(2, done);
        Assert.Empty(player.Errors);
    }

    private static int Asked(GamePlayer player) => player.Server.Calls.Count(static call => call.EndsWith("queryGroup", StringComparison.Ordinal));

    private static GamePlayer Join()
    {
        var player = HomeScreen.Open(12);
        if (Race.IsOpenActivity()) Race.OpenActivity();
        player.Until(() => Data.individualCompetitionEnum == IndividualCompetitionEnum.Open);
        return player;
    }

    private static void Win(LevelBtnEnum type, bool isNew = true, int times = 1)
    {
        for (int i = 0; i < times; i++) MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_VICTORY, new EliminateData { Level = 12, ClearanceNewLevel = isNew, Type = type });
    }
}
