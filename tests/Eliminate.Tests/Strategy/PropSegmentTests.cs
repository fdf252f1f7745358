using System.Numerics;
using static EliminateModule.EliminateDynamicStrategy;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

/// <summary>Which wishes for specials act, and in which moves.</summary>
public class PropSegmentTests
{
    /// <summary>The segment is for strategy 2, for helped players of branch A with any tag, and for half of them on hard levels from 10 to 20 save 15.</summary>
    [Theory]
    [InlineData(2, DynamicStrategy.Easy, PlayerType.A, 0.9, LevelDifficulty.Normal, 0.9, 10, true)]
    [InlineData(1, DynamicStrategy.Easy, PlayerType.A, 0.9, LevelDifficulty.Normal, 0.9, 10, false)]
    [InlineData(2, DynamicStrategy.None, PlayerType.A, 0.0, LevelDifficulty.Normal, 0.9, 10, false)]
    [InlineData(2, DynamicStrategy.Easy, PlayerType.None, 0.9, LevelDifficulty.Normal, 0.9, 10, false)]
    [InlineData(2, DynamicStrategy.Easy, PlayerType.A, 0.9, LevelDifficulty.Hard, 0.9, 10, false)]
    [InlineData(2, DynamicStrategy.Easy, PlayerType.A, 0.9, LevelDifficulty.Hard, 0.5, 20, true)]
    [InlineData(2, DynamicStrategy.Easy, PlayerType.A, 0.9, LevelDifficulty.Normal, 0.9, 21, false)]
    [InlineData(2, DynamicStrategy.Easy, PlayerType.A, 0.9, LevelDifficulty.Normal, 0.9, 15, false)]
    [InlineData(2, DynamicStrategy.Easy, PlayerType.A, 0.9, LevelDifficulty.Normal, 0.9, 95, true)] // 95 % of all levels
    public void A_segment_qualifies_by_strategy_player_and_level(int number, DynamicStrategy strategy, PlayerType branch, double rate,
        LevelDifficulty difficulty, double difficultyRate, int level, bool qualifies)
    {
        var segment = new PropSegment
        {
            qualification =
            {
                number = 2, strategyNormalRate = -1, strategyEasyRate = 1, branchARate = 1, playerTagDefault = 1, levelDifficultyNormalRate = 1, levelDifficultyHardRate = 0.5f,
                includeLevelNumbers = [new(10, 20)], includeLevelRates = [new(0.9f, 1)], excludeLevelNumbers = [new(15, 15)],
            },
        };
        new EliminateDynamicStrategy { props = [segment] }.ResetPropsQualification(number, (float)rate, strategy, branch, 0.5f, PlayerType.None, difficulty, (float)difficultyRate, level, 100);
        Assert.Equal(qualifies, segment.isQualified);
    }

    public static TheoryData<string, Action<PropSegment.Condition>, bool> Conditions => new()
    {
        { "nothing asked", _ => { }, true },
        { "14 of 20 done", when => when.targetRates = [new(0.65f, 0.75f)], true },
        { "less done", when => when.targetRates = [new(0, 0.6f), new(0.8f, 1)], false },
        { "6 left", when => when.targetLeftNumbers = [new(6, 6)], true },
        { "12 done in the last two moves, and two more came", when => (when.targetAdvanceStep, when.targetAdvanceNumber) = (2, [new(12, 12)]), true },
        { "10 done in the last move", when => (when.targetAdvanceStep, when.targetAdvanceRate) = (1, [new(0.5f, 0.5f)]), true },
        { "not so many moves yet", when => when.targetAdvanceStep = 5, false },
        { "a fifth of the moves used", when => when.stepRates = [new(0.2f, 0.2f)], true },
        { "every fifth move", when => when.stepGap = 4, false },
        { "every second move", when => when.stepGap = 1, true },
        { "16 moves left", when => when.stepLeft = [new(0, 15)], false },
        { "no bomb for 3 moves", when => when.bombNotGenerateStep = 3, true },
        { "no bomb for 4 moves", when => when.bombNotGenerateStep = 4, false },
        { "no missile for 2 moves", when => when.missileNotGenerateStep = 2, false },
    };

    [Theory]
    [MemberData(nameof(Conditions))]
    public void A_segment_acts_when_all_its_conditions_hold(string when, Action<PropSegment.Condition> ask, bool acts)
    {
        var board = new TestBoard(new LevelBuilder(20).Target(Match1, 12).Target(Match2, 8).Page("3").Build());
        var (manager, planner) = (board.Manager, board.Manager.dynamicStrategyGeneratePropInfor);
        planner.RecordTargetCounts(manager.State, true);
        planner.ResetInfor(null, true);
        foreach (var (one, other) in ((int, int)[])[(-4, 0), (-2, 2), (-2, -8)])
        {
            manager.FreshTarget(Match1, one, false);
            manager.FreshTarget(Match2, other, false);
            planner.RecordTargetCounts(manager.State, false);
            planner.ResetInfor(null, false);
            if (one == -2 && other == 2) planner.ChangePropCount(Missle, -1);
        }
        var segment = new PropSegment { name = when, isQualified = true };
        ask(segment.condition);
        Assert.Equal(acts ? segment : null, planner.JudgeCondition([new(), segment], 4, 20, 16));
    }

    /// <summary>The wish is one bomb and two column clearers.</summary>
    [Theory]
    [InlineData("", "None")]
    [InlineData("b", "Part")]
    [InlineData("bvv", "Whole")]
    [InlineData("bvvv", "Whole, more than wished")]
    [InlineData("x", "Part, better, more than wished")]
    [InlineData("m", "Part, less, more than wished")]
    public void A_move_reports_what_became_of_the_wish(string made, string expected)
    {
        var planner = new TestBoard("1").Manager.dynamicStrategyGeneratePropInfor;
        planner.ResetInfor(new() { name = "test", generate = { bombRange = Vector2.One, verticalRange = new(1.99f, 2) } }, false);
        foreach (char special in made) planner.ChangePropCount(BoardLegend.Items[special][0], -1);
        Assert.Equal(Math.Max(2 - made.Count(special => special == 'v'), 0), planner.GetPropCount(Vertical));

        planner.GetRoundExecuteState(out var item);
        Assert.Equal(expected, $"{item!.generateState}{(item.generateAdvanced ? ", better" : "")}{(item.generateLower ? ", less" : "")}{(item.generateExceed ? ", more than wished" : "")}");
        planner.ResetInfor(null, false);
        planner.GetRoundExecuteState(out item);
        Assert.Null(item);
    }
}
