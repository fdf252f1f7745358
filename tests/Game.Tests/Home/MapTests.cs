using System.Numerics;
using Engine;
using Levels;
using UIFramework;

namespace MatchGame.Tests;

public sealed class MapTests
{
    [Fact]
    public void One_tap_leads_back_from_anywhere_and_the_map_keeps_its_size()
    {
        using var player = HomeScreen.Open(level: 40);
        var map = player.Form<MainUIForm>()!._LogonUIForm._Map;
        Assert.True(IsSeen(map.avatar));
        int buttons = Buttons(player);

        for (int i = 0; i < 30; i++) player.Drag(new Vector2(540, 700), new Vector2(0, 900), 6);
        player.Play(3);
        Assert.False(IsSeen(map.avatar));
        var seen = player.Scene.Root.GetAll<MapLevelBtn>(includeInactive: false).Where(IsSeen).Select(button => button.Level).Order().ToList();
        Assert.Equal(1, seen[0]);
        Assert.Equal(Enumerable.Range(1, seen.Count), seen);
        Assert.InRange(Buttons(player), 1, buttons + 32); // a landscape of each kind may have been added, never more

        player.Press("back");
        player.Play(1);
        Assert.True(IsSeen(map.avatar));
        player.Press("mark");
        player.WaitFor<LevelFrontUIForm>();
    }

    /// <summary>That more levels are on the way is read in full, and not between the bars at the top.</summary>
    [Theory]
    [InlineData(-2, false)]
    [InlineData(-1, true)]
    [InlineData(0, true)]
    [InlineData(1, true)]
    public void The_sign_at_the_end_is_seen_whole_or_not_at_all(int fromLast, bool seen)
    {
        int last = LevelBook.Levels.Count;
        using var player = HomeScreen.Open(last + fromLast);
        var page = player.Form<MainUIForm>()!._LogonUIForm;
        var text = page._Map.end.Find("works/text")!.Area!.WorldCorners();
        float bars = page._Left.Area!.WorldCorners()[1].Y, top = Canvas.Size.Y * Canvas.Unit / 2;
        Assert.True(seen ? text[1].Y < bars : text[0].Y > top, $"The text reaches from {text[0].Y} to {text[1].Y}; below {bars} there are no bars.");
    }

    [Fact]
    public void The_mark_walks_to_a_new_level_and_its_window_opens()
    {
        using var player = HomeScreen.Open(level: 20);
        var map = player.Form<MainUIForm>()!._LogonUIForm._Map;
        Win(20);
        MessageCenter.SendMessage(ProConst.MESSAGE_MAP_MOVE_AVATAR);
        player.Play(0.5);
        Assert.True(map.Walks);
        player.WaitFor<LevelFrontUIForm>(seconds: 1);
        Assert.Equal(21, map.Level);
    }

    /// <summary>The daily bonus opens as soon as the coins of a win have landed.</summary>
    [Fact]
    public void The_mark_waits_for_a_window_that_would_hide_its_walk()
    {
        using var player = HomeScreen.Open(level: 20);
        var map = player.Form<MainUIForm>()!._LogonUIForm._Map;
        Win(20);
        MessageCenter.SendMessage(ProConst.MESSAGE_MAIN_COLLECT_ANIMATION_START);
        var window = UIMgr.GetInstance().ShowUIForms<LanguageUIForm>()!;
        player.Play(3);
        Assert.Equal(20, map.Level);
        window.CloseUIForm();
        player.Play(0.5);
        Assert.True(map.Walks);
        player.Play(2);
        Assert.Equal(21, map.Level);
    }

    /// <summary>Levels of coins bring no star.</summary>
    [Theory]
    [InlineData(45, true)]
    [InlineData(120, false)]
    public void What_opens_by_itself_after_a_win_waits_for_the_walk(int level, bool star)
    {
        using var player = HomeScreen.Open(level);
        var map = player.Form<MainUIForm>()!._LogonUIForm._Map;
        (int Level, bool Walks)? opened = null;
        bool flew = false;
        ServiceMgr.Get<PopUpServices>().AddPopUp([ProConst.LONG_MAP], 100, static _ => true, _ => opened = (map.Level, map.Walks), mustPopUp: true);
        player.Stepped = () => flew |= map.won.star.ActiveInHierarchy;
        Win(level);
        var now = TemporaryData.Current;
        (now.InLevel, now.InNewLevel, now.LevelEnum) = (level, true, star ? LevelBtnEnum.Normal : LevelBtnEnum.GoldLevels);
        ServiceMgr.Get<HomeScreenProcessServices>().UpdateMap(coinNum: 10);
        player.Until(() => opened is not null);
        Assert.Equal(((level + 1, false), star), (opened, flew));
    }

    [Fact]
    public void Nobody_waits_for_the_walk()
    {
        using var player = HomeScreen.Open(level: 45);
        Win(45);
        MessageCenter.SendMessage(ProConst.MESSAGE_MAP_MOVE_AVATAR);
        player.Press("playButton");
        Assert.Equal("LevelFrontUIForm", player.Top);
        player.Play(2);
        Assert.Equal(46, player.Form<MainUIForm>()!._LogonUIForm._Map.Level);
    }

    [Fact]
    public void A_second_click_does_not_close_the_window_that_the_first_one_opened()
    {
        using var player = HomeScreen.Open(level: 9);
        var button = player.Pressable().First(static entry => entry.Item.Name == "playButton").Place;
        player.Tap(button);
        player.Tap(button); // now beside the window
        player.Play(1);
        Assert.Equal("LevelFrontUIForm", player.Top);
        player.Tap(button);
        Assert.Equal("MainUIForm", player.Top);
    }

    [Fact]
    public void The_same_landscape_is_another_place_in_each_of_the_first_rounds()
    {
        var seen = new List<string>();
        foreach (int level in new[] { 7, 40, 73, 106 })
        {
            using var player = HomeScreen.Open(level);
            var landmarks = player.Scene.Root.GetAll<Landmark>(includeInactive: false).Where(static landmark => IsSeen(landmark.Get<Image>()!));
            seen.Add(string.Join(' ', landmarks.Select(static landmark => landmark.Get<Image>()!.Sprite!.Name)));
        }
        Assert.Equal("", seen[0]);
        Assert.Equal(4, seen.Distinct().Count());
    }

    [Fact]
    public void Levels_follow_one_another_over_all_landscapes_without_a_gap()
    {
        var way = new MapWay([[new(-50, -400), new(50, 0), new(0, 400)], [new(0, -300), new(0, 300)]], 1000);
        Assert.Equal([(1, 3), (4, 5), (6, 8), (9, 10)], Enumerable.Range(0, 4).Select(way.LevelsOn));
        Assert.Equal(new Vector2(50, 2500), way.PlaceOf(7));
        for (int level = 1; level < 1000; level++) Assert.True(way.PlaceOf(level + 1).Y > way.PlaceOf(level).Y);
        Assert.Equal((1, 2, 2), (way.PagesFor(1), way.PagesFor(3), way.PagesFor(4)));
    }

    /// <summary>What lies on the screen, as far as its middle.</summary>
    private static bool IsSeen(Component item)
    {
        var place = item.Object.Position;
        return MathF.Abs(place.Y) < 6.4f && MathF.Abs(place.X) < 3.6f;
    }

    private static int Buttons(GamePlayer player) => player.Scene.Root.GetAll<MapLevelBtn>().Count;

    private static void Win(int level) => ServiceMgr.Get<AllLevelData>().SetLevel(new Dictionary<int, LevelData>
    {
        [level] = new() { Type = LevelBtnType.Pass, Star = 1 }, [level + 1] = new() { Type = LevelBtnType.Unlock },
    });
}
