using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class StatusBarTests
{
    private EliminateManager manager = null!;
    private Scene scene = null!;

    private EliminateGamingUI Start(params (EliminateItemType Type, int Count)[] targets)
    {
        var level = new LevelBuilder(5).Page("12\n21");
        foreach (var (type, count) in targets) level.Target(type, count);
        var board = new TestBoard(level.Build());
        (manager, scene) = (board.Manager, board.Scene);
        return manager.gamingUI!;
    }

    [Fact]
    public void Added_moves_are_counted_up_for_the_eye()
    {
        var bar = Start((Match1, 2));
        manager.State.Moves = 0;
        manager.State.Moves += 3;
        var shown = new List<string>();
        var number = bar.Object.Find("top/fit/moves/interactionCount/normal")!.Get<Text>()!;
        for (int i = 0; i < 30; i++)
        {
            if (!shown.Contains(number.Content)) shown.Add(number.Content);
            scene.Step();
        }
        Assert.Equal(["1", "2", "3"], shown);
    }

    [Theory]
    [InlineData(500, 0, false, 0.145f)]
    [InlineData(1500, 1, false, 0.5f)]
    [InlineData(3500, 3, false, 1)]
    [InlineData(3500, 3, true, 1.145f)]
    [InlineData(5500, 5, true, 1.855f)]
    [InlineData(9000, 6, true, 2)]
    public void Stars_share_the_bar_as_they_are_drawn(int score, int star, bool fillsTwice, float rate) =>
        Assert.Equal(rate, EliminateGamingUI.StarRate([1000, 2000, 3000, 4000, 5000, 6000], score, star, fillsTwice), 0.001f);

    [Fact]
    public void The_last_star_lights_when_the_bar_is_full_and_stays()
    {
        var bar = Start((Match1, 2));
        int[] scores = [100, 200, 300, 400, 500, 600];
        bar.OnScoreChanged(scores, 300, 3);
        for (int i = 0; i < 55; i++) scene.Step();
        Assert.Equal("star11 star21 star30", Shown());
        for (int i = 0; i < 10; i++) scene.Step();
        bar.OnScoreChanged(scores, 50, 0);
        Assert.Equal("star11 star21 star31", Shown());

        string Shown() => string.Join(' ', bar.starRootGO!.Children.Where(part => part.Name.StartsWith("star") && part.ActiveSelf).Select(part => part.Name).Order());
    }
}
