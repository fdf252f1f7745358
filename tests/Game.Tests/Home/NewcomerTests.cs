using EliminateModule;
using UIFramework;

namespace MatchGame.Tests;

public sealed class NewcomerTests
{
    /// <summary>At every moment there is one thing to press, and it leads on.</summary>
    [Fact]
    public void The_first_start_leads_through_the_first_levels_to_the_map_and_its_first_lesson()
    {
        using var player = new GamePlayer();
        for (int level = 1; level <= 5; level++)
        {
            if (level > 1)
            {
                player.WaitFor<LevelFrontUIForm>();
                Assert.Equal(level, player.Form<MainUIForm>()!._LogonUIForm._Map.Level);
                player.Press("LevelFrontUIForm/play");
            }
            player.Until(() => TemporaryData.Current.IsInLevel && TemporaryData.Current.InLevel == level, $"level {level}");
            player.Play(4);
            player.WinLevel();
            player.WaitFor<LevelWinUIForm>();
            player.Press("LevelWinUIForm/btn");
            if (level == 3)
            {
                player.WaitFor<RewardUIForm2>(); // the first daily bonus
                player.Play(2);
                player.Press("RewardUIForm2/noThanks");
            }
            else if (level == 4)
            {
                player.WaitFor<CollectIntroduceUIForm>();
                player.Play(1);
                player.BackKey();
            }
        }
        player.WaitFor<LevelArrowUIForm>(); // the hammer
        Assert.Equal(6, player.Form<MainUIForm>()!._LogonUIForm._Map.Level);
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void A_lesson_hands_out_its_prop_once_and_leads_into_the_level()
    {
        using var player = new GamePlayer(level: 6);
        DataMgr.SaveObjectData(ProConst.GUIDE_STEP, new List<int> { 2 });
        player.WaitFor<CollectIntroduceUIForm>(); // since level 5
        player.Play(1);
        player.BackKey();
        player.WaitFor<LevelArrowUIForm>();
        Assert.Equal(2, GameData.GetInstance().GetData(GameDataEnum.HAMMER));
        Assert.True(DataMgr.GetObjectData<bool>("HammerUnlock"));

        player.Press("LevelArrowUIForm/close");
        player.Until(() => player.Top == "Guide1");
        player.Play(1);
        Assert.Throws<InvalidOperationException>(() => player.Press("settings"));
        player.Press("playButton");
        player.WaitFor<LevelFrontUIForm>();
        Assert.Null(player.Form<GuideWindow>());

        player.Kill();
        player.WaitFor<MainUIForm>();
        player.Play(2);
        Assert.Equal("MainUIForm", player.Top);
        Assert.Equal(2, GameData.GetInstance().GetData(GameDataEnum.HAMMER));
    }

    /// <summary>In a level with a lesson of its own they would come when that is over.</summary>
    [Fact]
    public void Boosters_are_explained_where_they_are_chosen_and_lie_ready_in_that_level()
    {
        using var player = new GamePlayer(level: 9);
        player.OpenHome();
        DataMgr.SaveObjectData(ProConst.GUIDE_STEP, new List<int> { 1, 3 });
        player.Press("playButton");
        player.Until(() => player.Top == "Guide2");
        player.Play(1);
        Assert.Throws<InvalidOperationException>(() => player.Press("LevelFrontUIForm/play"));
        player.Press("LevelFrontUIForm/cube");
        Assert.Equal("LevelFrontUIForm", player.Top);
        player.Press("LevelFrontUIForm/play");
        player.Until(() => player.Board.GetManager().GetCurrentGrids()?.OfType<EliminateGrid>().Any(cell => cell.GetMatchItem()?.itemType == EliminateItemType.Exchange) == true, "the colour ball", seconds: 6);
    }

    [Fact]
    public void Lessons_of_one_form_come_one_at_a_time_in_the_table_s_order()
    {
        using var player = new GamePlayer(level: 9);
        player.OpenHome();
        DataMgr.SaveObjectData(ProConst.GUIDE_STEP, new List<int>());
        var guide = ServiceMgr.Get<GuideMrg>();
        guide.IsStartGuide("MainUIForm");
        Assert.Equal([1], DataMgr.GetObjectData<List<int>>(ProConst.GUIDE_STEP)!);
        Assert.True(guide.IsGuide("MainUIForm"));
        guide.IsStartGuide("MainUIForm");
        Assert.Equal([1, 3], DataMgr.GetObjectData<List<int>>(ProConst.GUIDE_STEP)!); // 2 belongs to another form, 4 waits for level 10
        Assert.False(guide.IsGuide("MainUIForm"));
    }

    /// <summary>While the present flies, and before the lesson begins, the player may be anywhere.</summary>
    [Fact]
    public void A_lesson_finds_what_it_points_at_whatever_the_player_has_just_opened()
    {
        using var player = new GamePlayer(level: 9);
        player.OpenHome();
        player.Press("MainUIForm/coins");
        player.Play(1);
        DataMgr.SaveObjectData(ProConst.GUIDE_STEP, new List<int> { 1, 2 });
        ServiceMgr.Get<GuideMrg>().IsStartGuide("MainUIForm");
        player.Play(1);
        player.Press("LevelArrowUIForm/collect");
        player.Play(1);
        player.Press("RewardUIForm2/mask");
        player.Step(10);
        Assert.Throws<InvalidOperationException>(() => player.Press("PassCheckEntrance/tile"));
        player.Until(() => player.Top == "Guide3");
        player.Play(2);
        player.Press("playButton");
        player.WaitFor<LevelFrontUIForm>();
    }

    /// <summary>A window that lets something fly keeps touches away for a moment. It lies over the map all the same.</summary>
    [Fact]
    public void No_lesson_begins_over_a_window_that_the_player_has_opened_meanwhile()
    {
        using var player = new GamePlayer(level: 9);
        player.OpenHome();
        DataMgr.SaveObjectData(ProConst.GUIDE_STEP, new List<int> { 1, 2 });
        UIMgr.GetInstance().ShowUIForms<LanguageUIForm>();
        OccludeUIForm.Show("test");
        MessageCenter.SendMessage(ProConst.MESSAGE_MAP_MOVE_AVATAR);
        player.Play(3);
        OccludeUIForm.Close("test");
        Assert.Equal(nameof(LanguageUIForm), player.Top);
    }
}
