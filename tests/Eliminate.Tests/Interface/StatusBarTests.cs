/*
 * Covers the bar of the game UI: moves, settings, the bear, and the stars. Start builds a tiny
 * level and fills the manager and scene fields, so a test that uses them has to call it first; the
 * bear's swap tests build boards of their own. Most checks change the state or make a move, step
 * the scene, and read what is then shown. Step counts matter, since several of these displays
 * change over time.
 */
using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class StatusBarTests
{
    private EliminateManager manager = null!;
    private Scene scene = null!;

    private EliminateGamingUI Start(params (EliminateItemType Type, int Count)[] targets)
    {
        // No two neighbours on this page are alike, so nothing matches by itself while a test
        // steps the scene.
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
        // The label is read before each step, so 1 has to be there at once, and the old 0 must not
        // be seen.
        for (int i = 0; i < 30; i++)
        {
            if (!shown.Contains(number.Content)) shown.Add(number.Content);
            scene.Step();
        }
        Assert.Equal(["1", "2", "3"], shown);
    }

    [Fact]
    public void Whoever_leaves_while_the_settings_fold_does_not_open_them_again()
    {
        var bar = Start((Match1, 2));
        int opened = 0;
        manager.OnSetButtonClicked = () => opened++;
        for (int i = 0; i < 70; i++) scene.Step(); // the bar slides in
        // Two presses raise the callback once, and leaving right after the second must not raise
        // it again, so the count stays at 1.
        bar.SettingButtonClicked();
        bar.SettingButtonClicked();
        bar.BackButtonClicked();
        Assert.Equal((1, true), (opened, manager.enableInteraction));
    }

    /// <summary>Two specials are swapped, or a piece that makes a match.</summary>
    [Theory]
    [InlineData("bb", 9, "idle smile victory idle")]
    [InlineData("bb", 3, "nervous_1 smile victory nervous_2")]
    [InlineData("hv", 9, "idle smile idle")]
    [InlineData("12", 9, "idle")]
    public void The_bear_enjoys_what_a_move_clears(string swapped, int moves, string moods)
    {
        // Neighbours differ by one place along a row and by two along a column, modulo 4, so the
        // background holds no match of its own.
        var rows = Enumerable.Range(0, 9).Select(h => string.Concat(Enumerable.Range(0, 9).Select(w => "3456"[(w + 2 * h) % 4]))).ToArray();
        rows[4] = rows[4][..3] + swapped + rows[4][5..];
        // Column 3 now reads 1, the first swapped piece, 2, 2 downwards. With "12" the swap brings
        // the 2 into that column and makes three in a line, while "bb" and "hv" swap two specials.
        rows[3] = rows[3][..3] + "1" + rows[3][4..];
        rows[5] = rows[5][..3] + "2" + rows[5][4..];
        rows[6] = rows[6][..3] + "2" + rows[6][4..];
        var board = new TestBoard(new LevelBuilder(moves + 1).Target(Match1, 99).Page(string.Join('\n', rows)).Build());
        var bear = board.Manager.gamingUI!.bearRootGO!.Find("scale/skeleton")!.Get<Skeleton>()!;
        board.Manager.TrySwitch(board[4, 3], board[4, 4], false);
        var seen = new List<string>();
        for (int i = 0; i < 400; i++)
        {
            board.Step();
            // A mood is noted when it differs from the last one noted, so the list holds the
            // changes and not the 400 steps.
            if (seen.LastOrDefault() != bear.Current(0)) seen.Add(bear.Current(0)!);
        }
        Assert.Equal(moods, string.Join(' ', seen));
    }

    [Fact]
    public void The_bear_cheers_for_a_colour_ball()
    {
        var board = new TestBoard(new LevelBuilder(9).Target(Match1, 99).Page("11211\n34143").Build());
        var bear = board.Manager.gamingUI!.bearRootGO!.Find("scale/skeleton")!.Get<Skeleton>()!;
        // The 1 from the lower row takes the place of the 2 above it, which makes five in a row.
        board.Manager.TrySwitch(board[0, 2], board[1, 2], false);
        // The loop ends at the first animation that is not idle, so a smile before the victory
        // would fail the test.
        for (int i = 0; i < 60 && bear.Current(0) == "idle"; i++) board.Step();
        Assert.Equal("victory", bear.Current(0));
    }

    /// <summary>The last target is ticked while the board still moves, so the level isn't won yet.</summary>
    [Theory]
    [InlineData(2, "nervous_2")]
    [InlineData(0, "fail2")]
    public void The_bear_cheers_when_the_last_target_is_ticked(int moves, string worried)
    {
        var bar = Start((Match1, 1), (Match2, 1));
        var bear = bar.bearRootGO!.Find("scale/skeleton")!.Get<Skeleton>()!;
        var state = manager.State;
        state.Moves = moves;
        state.Count(Match1, -1);
        Assert.NotEqual("victory", bear.Current(0));
        state.Count(Match2, -1);
        // Setting the moves again, even to 0, must not take the victory away while both targets
        // are done.
        state.Moves = moves;
        Assert.Equal("victory", bear.Current(0));
        // One piece is wanted again, so the mood follows the moves once more: nervous_2 with 2
        // left, fail2 with none.
        state.Count(Match2, 1);
        Assert.Equal(worried, bear.Current(0));
    }

    /// <summary>
    /// Halfway to the first star is 0.145 and halfway between the first two is 0.5. When the bar
    /// fills twice, stars four to six repeat this on top of 1: 3500 lies halfway between 3000 and
    /// 4000 and gives 1.145. Scores past the last star stop at 2.
    /// </summary>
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
        // After 55 steps the third star is still unlit. Ten steps later it is lit, and a drop to
        // 50 points with no star puts none of the three out.
        Assert.Equal("star11 star21 star30", Shown());
        for (int i = 0; i < 10; i++) scene.Step();
        bar.OnScoreChanged(scores, 50, 0);
        Assert.Equal("star11 star21 star31", Shown());

        string Shown() => string.Join(' ', bar.starRootGO!.Children.Where(part => part.Name.StartsWith("star") && part.ActiveSelf).Select(part => part.Name).Order());
    }
}
