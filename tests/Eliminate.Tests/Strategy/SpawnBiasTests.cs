using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

/// <summary>How often spawners repeat their last colour.</summary>
public class SpawnBiasTests
{
    private static readonly EliminateDynamicStrategy data = new()
    {
        easy =
        [
            new() { name = "every third move", segments = [new() { stepGap = 2, rate = 0.3f }] },
            new() { name = "last moves", segments = [new() { useStepLeft = true, stepLeft = 3, rate = 0.3f }] },
            new() { name = "a part of the moves", segments = [new() { useStepRate = true, stepRateStart = 0.5f, stepRateEnd = 0.25f, rate = 0.3f }] },
            new() { name = "near the last move", segments = [new() { useStepRate = true, radius = 1, rate = 0.3f }, new() { useStepRate = true, rate = 0.6f }] },
        ],
        almostWin = [new() { segments = [new() { useStepRate = true, targetRateStart = 0.02f, rate = 0.3f }, new() { useStepRate = true, targetRateStart = 0.2f, targetRateEnd = 0.1f, rate = 0.5f }] }],
    };

    [Theory]
    [InlineData(0, 0, 0, -1)] // never before the first move
    [InlineData(0, 3, 0, 0.3)]
    [InlineData(0, 4, 0, -1)]
    [InlineData(1, 16, 0, -1)]
    [InlineData(1, 17, 0, 0.3)]
    [InlineData(2, 9, 0, -1)]
    [InlineData(2, 10, 0, 0.3)]
    [InlineData(2, 15, 0, 0.3)]
    [InlineData(2, 16, 0, -1)]
    [InlineData(3, 1, 1, 0.3)]
    [InlineData(3, 1, 2, -1)] // the first one decides, also when it is too far away
    [InlineData(-1, 3, 0, -1)]
    public void The_first_segment_whose_time_has_come_decides(int level, int usedMoves, int columnsAway, double rate)
    {
        var board = new TestBoard("...\n...", page => page.Spawn(Match1, Match2));
        var manager = board.Manager;
        manager.SetDynamicStrategy(DynamicStrategy.Easy, level, data);
        (manager.interactionTotalCount, manager.interactionUsedCount, manager.interactionLeftCount) = (20, usedMoves, 20 - usedMoves);
        manager.SetInteractionIndex(0, 0);
        Assert.Equal((float)rate, manager.GetDynamicStrategySpawnSameTypeRate(board[1, columnsAway].GetSpawner()));

        manager.SetDynamicStrategy(DynamicStrategy.None, level, null);
        Assert.Equal(-1, manager.GetDynamicStrategySpawnSameTypeRate(null));
    }

    [Theory]
    [InlineData(40, -1)]
    [InlineData(5, 0.5)]
    [InlineData(2, -1)]
    [InlineData(1, 0.3)] // the very last piece is always within reach
    public void A_close_finish_goes_by_what_is_left_of_the_targets(int left, double rate)
    {
        var board = new TestBoard(new LevelBuilder(20).Target(Match1, 40).Page("...").Build());
        board.Manager.SetDynamicStrategy(DynamicStrategy.AlmostWin, 0, data);
        (board.Manager.interactionTotalCount, board.Manager.interactionLeftCount) = (20, 20);
        board.Manager.FreshTarget(Match1, left - 40, false);
        Assert.Equal((float)rate, board.Manager.GetDynamicStrategySpawnSameTypeRate(null));
    }

    [Theory]
    [InlineData(1, "1 colours")]
    [InlineData(0.000001, "no neighbours alike")]
    public void A_rate_near_0_keeps_colours_apart(double rate, string expected)
    {
        Seeds.Try(1..11, seed =>
        {
            var board = new TestBoard("0\n0\n0\n0\n0\n0", page => page.Spawn(Match1, Match2, Match3), seed);
            board.Manager.SetDynamicStrategy(DynamicStrategy.Hard, 0, new() { hard = [new() { segments = [new() { useStepRate = true, rate = (float)rate }] }] });
            (board.Manager.interactionTotalCount, board.Manager.interactionLeftCount) = (20, 20);
            board.Settle();
            string column = board.ToString().Replace("\n", "");
            Assert.Equal(expected, column.Zip(column[1..]).All(pair => pair.First != pair.Second) ? "no neighbours alike" : $"{column.Distinct().Count()} colours");
        });
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(7, 3)] // there is no such level: the last one
    [InlineData(0, 0)]
    public void A_strategy_level_beyond_the_last_becomes_the_last(int asked, int becomes)
    {
        var manager = new TestBoard("1").Manager;
        manager.SetDynamicStrategy(DynamicStrategy.Easy, asked, data);
        manager.GetDynamicStratrgyInfo(out _, out int level);
        Assert.Equal(becomes, level);

        manager.SetDynamicStrategy(DynamicStrategy.Hard, asked, null); // without any level it is as good as no strategy
        Assert.Equal(-1, manager.GetDynamicStrategySpawnSameTypeRate(null));
    }
}
