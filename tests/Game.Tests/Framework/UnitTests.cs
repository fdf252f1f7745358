using Engine;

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
}
