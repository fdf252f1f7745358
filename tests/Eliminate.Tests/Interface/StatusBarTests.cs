using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class StatusBarTests
{
    private readonly List<EliminateItemType> done = [];
    private EliminateManager manager = null!;
    private Scene scene = null!;

    private EliminateGamingUI Start(params (EliminateItemType Type, int Count)[] targets)
    {
        var level = new LevelBuilder(5).Page("12\n21");
        foreach (var (type, count) in targets) level.Target(type, count);
        var board = new TestBoard(level.Build());
        (manager, scene) = (board.Manager, board.Scene);
        manager.AddTargetCollectDoneListener(done.Add);
        return manager.gamingUI!;
    }

    [Theory]
    [InlineData(ObstacleOne, ObstacleFive)]
    [InlineData(Cookie3, Cookie2)]
    [InlineData(CoverIce2, CoverIce1)]
    [InlineData(Generator5, Generator5)]
    [InlineData(DyeBag, DyeOnlyBag)]
    [InlineData(GrassPackListener, GrassPackListener)]
    [InlineData(GrassPackVertical5, GrassPack)]
    [InlineData(FishBowlWithFish5, Fish)]
    [InlineData(CandyStripeHardListener, CandyStripeHardListener)]
    [InlineData(Coconut3, Coconut1)]
    public void Kinds_that_count_as_one_target(EliminateItemType type, EliminateItemType countedAs) =>
        Assert.Equal(countedAs, EliminateGamingUI.MergeNoNecessaryType(type));

    [Fact]
    public void Pieces_on_their_way_are_as_good_as_collected_but_win_only_when_they_land()
    {
        var bar = Start((Cookie1, 1), (Match1, 2));
        Fly(Cookie3);
        Fly(Match1);
        Assert.Equal((2, 1, 1), (bar.TargetCount(Match1, true), bar.TargetCount(Match1, false), bar.TargetCurrentCount()));
        Fly(Match1);
        Assert.True(bar.IsWinned(true));
        Land(Match1);
        Land(Match1);
        Assert.False(bar.IsWinned(false));
        Land(Cookie2);
        Assert.True(bar.IsWinned(false));
        Assert.Equal([Match1, Cookie2], done);

        void Fly(EliminateItemType type) => manager.FreshTarget(type, 1, true);

        void Land(EliminateItemType type)
        {
            manager.FreshTarget(type, -1, true);
            manager.FreshTarget(type, -1, false);
        }
    }

    [Fact]
    public void A_done_target_that_grows_is_open_again()
    {
        var bar = Start((Virus, 1));
        foreach (int count in (int[])[-1, -1, 2, -1, -1]) manager.FreshTarget(Virus, count, false);
        Assert.Equal([Virus, Virus], done);
        Assert.False(bar.IsTarget(Virus));
    }

    [Fact]
    public void Coins_are_counted_up_until_the_moves_run_out()
    {
        var bar = Start((Coin, 0));
        manager.FreshTarget(Coin, -1, false);
        manager.FreshTarget(Coin, -1, false);
        Assert.False(bar.IsWinned(false));
        bar.InteractionCountDown = 0;
        Assert.False(bar.IsLosed());
        Assert.True(bar.IsWinned(false));
        Assert.Equal(2, bar.BonusCount);
    }

    [Fact]
    public void Added_moves_count_at_once_and_are_counted_up_for_the_eye()
    {
        var bar = Start((Match1, 2));
        bar.InteractionCountDown = 0;
        Assert.True(bar.IsLosed());
        bar.InteractionCountDown += 3;
        Assert.False(bar.IsLosed());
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
