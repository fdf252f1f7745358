/*
 * Tests the count of targets and moves that decides whether a level is won or lost, without a
 * board. Start builds a state and notes in done the type of each target reported as finished.
 * Promise stands for pieces on their way and Count for those that have landed; a landing calls
 * both, so that no piece is counted twice.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class LevelStateTests
{
    private readonly List<EliminateItemType> done = [];

    private LevelState Start(int moves, params (EliminateItemType Type, int Count)[] targets)
    {
        var state = new LevelState([.. targets.Select(target => new EliminateTargetData { targetType = target.Type, Count = target.Count })], moves);
        state.Counted += target =>
        {
            if (target.Done) done.Add(target.Type);
        };
        return state;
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
    public void Kinds_that_count_as_one_target(EliminateItemType type, EliminateItemType countedAs) => Assert.Equal(countedAs, Obstacles.CountedAs(type));

    [Fact]
    public void Pieces_on_their_way_are_as_good_as_collected_but_win_only_when_they_land()
    {
        // Promises lower Needed but not Left: one of two Match1 on its way gives 2 left and 1
        // needed. The promised Cookie3 already covers the target given as Cookie1, so it adds
        // nothing to NeededCount.
        var state = Start(5, (Cookie1, 1), (Match1, 2));
        state.Promise(Cookie3, 1);
        state.Promise(Match1, 1);
        Assert.Equal((2, 1, 1), (state.Left(Match1), state.Needed(Match1), state.NeededCount));
        state.Promise(Match1, 1);
        Assert.True(state.IsAsGoodAsWon);
        Land(Match1);
        Land(Match1);
        Assert.False(state.IsWon);
        Land(Cookie2);
        Assert.True(state.IsWon);
        // The target was given as Cookie1 but is reported as Cookie2, the kind under which cookies
        // are counted.
        Assert.Equal([Match1, Cookie2], done);

        void Land(EliminateItemType type)
        {
            state.Promise(type, -1);
            state.Count(type, -1);
        }
    }

    [Fact]
    public void A_done_target_that_grows_is_open_again()
    {
        var state = Start(5, (Virus, 1));
        // The first -1 finishes the target, and the surplus one brings no second report. Growing
        // by 2 opens it again, so it can finish once more.
        foreach (int count in (int[])[-1, -1, 2, -1, -1]) state.Count(Virus, count);
        Assert.Equal([Virus, Virus], done);
        Assert.False(state.IsTarget(Virus));
    }

    [Fact]
    public void Coins_are_counted_up_until_the_moves_run_out()
    {
        // A coin target starts at 0 and is no goal to reach: each -1 adds one to Bonus. With the
        // moves gone the level is won, not lost.
        var state = Start(5, (Coin, 0));
        state.Count(Coin, -1);
        state.Count(Coin, -1);
        Assert.False(state.IsWon);
        state.Moves = 0;
        Assert.Equal((true, false, 2), (state.IsWon, state.IsLost, state.Bonus));
    }

    [Fact]
    public void A_level_is_lost_with_its_last_move_until_more_are_added()
    {
        var state = Start(1, (Match1, 2));
        state.Moves--;
        Assert.True(state.IsLost);
        // The loss is not final: it follows from the moves at hand and goes away when they grow.
        state.Moves += 3;
        Assert.False(state.IsLost);
    }
}
