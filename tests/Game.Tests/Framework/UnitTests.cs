using Engine;
using MatchGame;

namespace UIFramework.Tests;

public class UnitTests
{
    private readonly Text text = SceneObject.Template("text").Add<Text>();

    [Theory]
    [InlineData(-1, "--", "--", "--", "--")]
    [InlineData(0, "0M:0S", "00:00", "0s", "00:00")]
    [InlineData(61, "1M:1S", "01:01", "1m 1s", "01:01")]
    [InlineData(3599, "59M:59S", "59:59", "59m 59s", "59:59")]
    [InlineData(3600, "1H:0M:0S", "1h 0m", "1h 0m", "60:00")]
    [InlineData(90061, "1D:1H:1M", "1d 1h", "1d 1h", "1501:01")]
    public void Durations(int seconds, string full, string countdown, string chat, string front)
    {
        Assert.Equal([full, countdown, chat, front], new Action<Text, int>[] { Unit.ShowTime, Unit.ShowTime2, Unit.ShowTimeChat, Unit.ShowFrontTime }.Select(show =>
        {
            show(text, seconds);
            return text.Content;
        }));
    }

    [Theory]
    [InlineData(GameDataEnum.CION, 100, "X100", "100")]
    [InlineData(GameDataEnum.HAMMER, 5, "X5", "X5")]
    [InlineData(GameDataEnum.UNLIMITEDLIFE, 90000, "25h", "25h")]
    [InlineData(GameDataEnum.UNLIMITEDBOMB, 3599, "59m", "59m")]
    [InlineData(GameDataEnum.COLLECT_DOUBLE, 59, "59s", "59s")]
    [InlineData(GameDataEnum.UNLIMITEDLIFE, 0, "old", "old")]
    [InlineData(GameDataEnum.LINE, 5, "old", "old")]
    public void Amounts(GameDataEnum kind, int number, string shop, string pack)
    {
        text.Content = "old";
        Unit.ShopItemUnit(text, kind, number);
        Assert.Equal(shop, text.Content);
        text.Content = "old";
        Unit.BeginnerPackItemUnit(text, kind, number);
        Assert.Equal(pack, text.Content);
    }

    /// <summary>What each cell shows: a = text, b = its second text, u = the unlimited badge, = the banner.</summary>
    [Theory]
    [InlineData(GameDataEnum.CION, "a7 =", "a7", "a7", "b7 =")]
    [InlineData(GameDataEnum.DICE, "aX7", "aX7", "bX7", "aX7")]
    [InlineData(GameDataEnum.UNLIMITEDCUBE, "u7s =", "u7s =", "u7s =", "u7s =")]
    [InlineData(GameDataEnum.COLLECT_DOUBLE, "a7s =", "a7s =", "a7s =", "a7s =")]
    public void Cells(GameDataEnum kind, string college, string racing, string passCheck, string regimental)
    {
        var second = SceneObject.Template("second").Add<Text>();
        var badge = SceneObject.Template("badge").Add<Text>();
        var banner = SceneObject.Template("banner");
        second.Object.SetActive(false);
        Unit.CollegeItemUnit(text, badge.Object, badge, kind, 7, [banner]);
        Assert.Equal(college, Shown());
        Unit.RacingItemUnit(text, badge.Object, badge, kind, 7, [banner]);
        Assert.Equal(racing, Shown());
        Unit.PassCheckItemUnit(text, second, badge.Object, badge, kind, 7, [banner]);
        Assert.Equal(passCheck, Shown());
        Unit.RegimentalWarfareItemUnit(text, second, badge.Object, badge, kind, 7, [banner]);
        Assert.Equal(regimental, Shown());
        Unit.RegimentalWarfareItemUnit(text, second, badge.Object, badge, GameDataEnum.NORMAL, 9);
        Assert.Equal(regimental, Shown());

        string Shown() => Seen("a", text) + Seen("b", second) + Seen("u", badge) + (banner.ActiveSelf ? " =" : "");

        static string Seen(string mark, Text text) => text.Object.ActiveSelf ? mark + text.Content : "";
    }
}
