/*
 * Tests the planner that chooses the colours of falling pieces, so that wished matches lie ready
 * and others do not arise. The order is fixed: ResetInfor sets the wish, Rehearsal writes plans
 * into the cells, and only then do the pieces fall. JudgeShape later compares a match found on the
 * board with these plans. The last test plays whole levels with the strategy and compares their
 * digests.
 */
using System.Numerics;
using Levels.Playing;
using static EliminateModule.EliminateDynamicStrategy;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

/// <summary>Specials that the difficulty strategy lets fall into place.</summary>
public class PlannerTests
{
    private static readonly Vector2 one = Vector2.One;

    // What is wished for, the kind of match that should lie ready (those that a swap makes come after the complete ones), and how
    // often in 20 boards. A swap can be planned only where pieces stand already.
    public static TheoryData<string, PropSegment.Generate, int, int> Wishes => new()
    {
        { "colour ball", new() { exchangeRange = one }, 0, 20 },
        { "bomb", new() { bombRange = one }, 1, 20 },
        { "row clearer", new() { horizonRange = one }, 2, 20 },
        { "column clearer", new() { verticalRange = one }, 3, 20 },
        { "missile", new() { missileRange = one }, 4, 20 },
        { "swap for a bomb", new() { interBombRange = one }, 7, 10 },
        { "swap for a missile", new() { interMissileRange = one }, 10, 15 },
    };

    [Theory]
    [MemberData(nameof(Wishes))]
    public void What_is_wished_for_lies_ready_when_all_has_fallen(string wish, PropSegment.Generate generate, int kind, int atLeast)
    {
        int ready = 0;
        Seeds.Try(1..21, seed =>
        {
            // The four upper rows are empty and have to be filled by the spawner, so the planner
            // can decide what lands there.
            var board = new TestBoard("0000000\n0000000\n0000000\n0000000\n.......\n.......\n.......", page => page.Spawn(Match1, Match2, Match3, Match4, Match5), seed);
            var planner = board.Manager.dynamicStrategyGeneratePropInfor;
            planner.ResetInfor(new() { name = wish, generate = generate }, false);
            planner.Rehearsal();
            board.Settle();
            Assert.DoesNotContain('0', board.ToString());
            var states = new int[CellSet.Height, CellSet.Width];
            // The subtraction comes before the shift: Match3 is 2 above Match1 and gives 1 << 2,
            // or 4. One bit for each cell turns the finished board into a plan that the rehearsal
            // search can read.
            foreach (var cell in board.Cells) states[cell.hIndex, cell.wIndex] = 1 << cell.GetMatchItem()!.itemType - Match1;
            // Complete matches take the indexes 0 to 5 and those one swap away 6 to 11. Kind 7 is
            // thus the swap for a bomb (6 + 1) and kind 10 that for a missile (6 + 4).
            var matches = board.Rules.RehearsalMatchSynthetic(states, false).Concat(board.Rules.RehearsalMatchSynthetic(states, true)).ToList();
            if (matches[kind].Count > 0) ready++;
        });
        // Success is counted over all seeds instead of being asserted for each, as some wishes
        // cannot be met on some boards.
        Assert.InRange(ready, atLeast, 20);
    }

    [Fact]
    public void Without_a_wish_no_new_piece_makes_a_match()
    {
        Seeds.Try(1..21, seed =>
        {
            var board = new TestBoard("0000000\n0000000\n0000000\n0000000\n.......\n.......", page => page.Spawn(Match1, Match2, Match3, Match4, Match5), seed);
            board.Manager.dynamicStrategyGeneratePropInfor.ResetInfor(new(), false);
            board.Manager.dynamicStrategyGeneratePropInfor.Rehearsal();
            board.Settle();
            // The search covers the whole board, so new pieces may not complete a match with the
            // two lower rows either.
            Assert.Empty(board.Rules.MatchSynthetic(false));
        });
    }

    /// <summary>A row of four is planned at the left; the answers are those for the first match that is found.</summary>
    [Theory]
    [InlineData("1111.", '1', 0)]
    [InlineData("111..", '1', 1)] // the fourth is still to come
    [InlineData("1112.", '1', 2)] // another came
    [InlineData("2222.", '1', 2)]
    [InlineData("11111", '1', 1)]
    [InlineData("1111.", ' ', 1)] // nothing is planned
    public void Falling_pieces_match_as_planned(string row, char planned, int answer)
    {
        var board = new TestBoard(row.Replace('.', '0'));
        var planner = board.Manager.dynamicStrategyGeneratePropInfor;
        var match = Assert.Single(board.Rules.MatchSynthetic(false));
        // Before ResetInfor the planner has no say, and the answer is 0 even for a match that it
        // would judge otherwise later.
        Assert.Equal(0, planner.JudgeShape(match, board.Page.GetGrids()));

        planner.ResetInfor(new(), false);
        if (planned != ' ')
        {
            // The four low bits of Cells are columns 0 to 3 of the lowest row, and Vertical is the
            // special of a row of four. The same plan is put into all four cells. It is met by
            // 1111. with answer 0, while 11111 is more than planned and gives 1.
            var plan = new DynamicStrategyGeneratePropInfor.MatchInfor { matchType = BoardLegend.Items[planned][0], syntheticType = Vertical, Cells = 0b1111 };
            for (int column = 0; column < 4; column++) board[0, column].SetDynamicStrategySyntheticProp([plan]);
        }
        Assert.Equal(answer, planner.JudgeShape(match, board.Page.GetGrids()));
    }

    [Fact]
    public void A_plan_goes_with_the_move_with_a_lesson_and_with_its_budget()
    {
        var board = new TestBoard("000\n000\n000\n111", page => page.Spawn(Match1, Match2, Match3));
        var planner = board.Manager.dynamicStrategyGeneratePropInfor;
        var segment = new PropSegment { generate = { missileRange = one, times = new(3) } };
        planner.ResetInfor(segment, false);
        planner.Rehearsal();
        Assert.True(IsPlanned());
        // A null segment wipes the plans that are already in the cells; it does not merely stop
        // new ones.
        planner.ResetInfor(null, false);
        Assert.False(IsPlanned());

        // The reset starts the budget anew: the rehearsal above used the same segment, yet two
        // more still leave a plan.
        planner.ResetInfor(segment, false);
        planner.Rehearsal();
        planner.Rehearsal();
        Assert.True(IsPlanned());
        planner.Rehearsal(); // a budget of three allows two
        Assert.False(IsPlanned());

        // Cells with no list and cells with an empty one both count as unplanned.
        bool IsPlanned() => board.Cells.Any(cell => cell.dynamicStrategyItemIDList is { Count: > 0 });
    }

    [Fact]
    public void Portals_in_a_ring_trap_nobody()
    {
        // In both columns a portal joins the lowest cell to the highest, so a path followed
        // through them comes back to its start. The test passes only if Rehearsal returns, and the
        // planner must still be enabled afterwards.
        var board = new TestBoard("1 0\n0 0\n0 0", page => page.Portal((0, 0), (2, 0)).Portal((0, 1), (2, 1)).Spawn(Match1));
        var planner = board.Manager.dynamicStrategyGeneratePropInfor;
        planner.ResetInfor(new() { generate = { bombRange = one } }, false);
        planner.Rehearsal();
        Assert.True(planner.IsEnabled());
    }

    /// <summary>The board's own strategy in whole levels: each move ends with a full board, or the player throws.</summary>
    [Theory]
    [InlineData(15)]
    [InlineData(20)]
    [InlineData(28)]
    public void Helped_games_keep_the_boards_promises_and_can_be_replayed(int level)
    {
        // Two games with the same arguments must give the same digests, which is what makes a
        // replay possible. The game without the strategy must differ, or the comparison would also
        // pass if the strategy did nothing.
        var games = Enumerable.Range(0, 2).Select(_ => new Game(level, 3, good: true, strategy: (DynamicStrategy.Easy, 1)).Play()).ToList();
        Assert.Equal(games[0].Digests, games[1].Digests);
        Assert.NotEqual(games[0].Digests, new Game(level, 3, good: true).Play().Digests);
    }
}
