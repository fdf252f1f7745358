/*
 * Covers the time after a win, when the remaining moves turn into specials that fire and pay. Some
 * tests set isWin on a bare board and call SetInteractionToProps themselves, in batches. The
 * others run a whole level through BonusTime, which brings it to the start of the bonus, and watch
 * what the host hears, with or without a tap.
 */
using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class WinBonusTests
{
    /// <summary>
    /// No three equal pieces stand in a line, so nothing matches by itself and a change must come
    /// from the bonus.
    /// </summary>
    private const string Field = "1212\n3434\n1212\n3434";

    /// <summary>What cannot be placed without overlaps waits for the next batch when it is ten or more.</summary>
    [Fact]
    public void Every_move_becomes_a_special_until_none_is_left()
    {
        var firstLeft = new HashSet<bool>();
        Seeds.Try(0..60, seed =>
        {
            var board = new TestBoard(Field, seed: seed);
            board.GiveMoves(12);
            board.Manager.isWin = true;
            for (int batch = 1; board.Manager.GetInteractionCountDown() > 0; batch++)
            {
                board.Manager.reactions!.SetInteractionToProps(board.Rules.GetCanGenerateGrids()!);
                board.Step(60 * 12);
                int left = board.Manager.GetInteractionCountDown();
                // Of 12 moves a batch may leave 10 or more waiting; a smaller rest has to be used
                // up in the same batch.
                Assert.True(left is 0 or >= 10, $"{left} moves left");
                if (batch == 1) firstLeft.Add(left > 0);
                Assert.DoesNotContain(board.Cells, cell => cell.GetMatchItem()?.itemType is >= Missle and <= Exchange);
                board.AssertAtRest();
            }
        });
        // Both outcomes of the first batch must occur among the 60 seeds, or one of the two
        // branches would go untested.
        Assert.Equal(2, firstLeft.Count);
    }

    /// <summary>A tap ends it at once: all that was still to come is paid. The player may tap before, between and while the specials fire.</summary>
    [Fact]
    public void Whoever_taps_through_it_gets_what_whoever_watches_it_gets()
    {
        var watched = Win(tapAfter: null);
        Assert.True(watched.Coins > 9);
        // The taps come at different moments of the bonus, and coins and score must equal those of
        // the run without a tap.
        Assert.All([110, 150, 220, 300, 400], steps => Assert.Equal(watched, Win(steps)));
    }

    /// <summary>The host's window keeps a picture of what it covers.</summary>
    [Fact]
    public void Nobody_is_asked_to_tap_any_more_when_the_host_hears_of_the_win()
    {
        using var game = BonusTime();
        var cover = game.Manager.uiCover!.Get<EliminateCoverUI>()!;
        bool? asks = null;
        // The state is taken inside the event, as the host would see it. Should the event never
        // come, asks stays null and the final assertion fails.
        game.Manager.OnGameWinned += _ => asks = cover.tapToContinueGO!.ActiveSelf;
        game.Step(200); // the banner has gone
        cover.AskForTap();
        game.Settle();
        Assert.False(asks);
    }

    [Fact]
    public void Where_the_host_asks_for_a_tap_from_the_start_the_prompt_outlives_the_banner()
    {
        using var game = BonusTime(asksForTap: true);
        var cover = game.Manager.uiCover!.Get<EliminateCoverUI>()!;
        while (cover.levelCompleteGO!.ActiveSelf) game.Step();
        Assert.Equal((0, true), (game.Heard.Wins, cover.tapToContinueGO!.ActiveSelf));
    }

    /// <summary>
    /// Brings a level to the start of its bonus without playing it: taking 30 off a target of 30
    /// wins it. The caller owns the returned game and has to dispose of it.
    /// </summary>
    private static LevelInPlay BonusTime(bool asksForTap = false)
    {
        var game = new LevelInPlay(new LevelBuilder(9).Target(Match1, 30).Page("1123412\n2234123\n3341234\n4412341\n1123412\n2234123").ToText(), 3);
        game.Settle();
        game.Manager.SetTapToContinue(true, asksForTap);
        game.Manager.FreshTarget(Match1, -30, false);
        while (game.Heard.BonusTimes == 0) game.Step();
        return game;
    }

    private static (int Coins, int Score) Win(int? tapAfter)
    {
        using var game = BonusTime();
        if (tapAfter is { } steps)
        {
            game.Step(steps);
            // The win must not have been reported before the tap and must be reported right after
            // it, with no step between.
            Assert.Equal(0, game.Heard.Wins);
            game.Touch(new(game.CellAt(2, 2)!, null));
            Assert.Equal(1, game.Heard.Wins);
        }
        game.Settle();
        game.Board.Score(out _, out int score, out _);
        return (game.Heard.Coins, score);
    }

    [Fact]
    public void Once_it_has_ended_nothing_more_appears()
    {
        var board = new TestBoard(Field);
        board.GiveMoves(5);
        board.Manager.isWin = true;
        board.Manager.reactions!.SetInteractionToProps(board.Rules.GetCanGenerateGrids()!);
        while (board.Manager.GetInteractionCountDown() == 5) board.Step(); // now the first is in the air
        // The first special has used its move but has not landed. It must not land any more, and
        // the four other moves stay unspent.
        board.Manager.isWinBonusTimeEnd = true;
        board.Step(300);
        Assert.Equal(4, board.Manager.GetInteractionCountDown());
        board.AssertShows(Field);
    }

    /// <summary>
    /// A bomb and a column may reach the same coin, which still counts once. In the last case the
    /// bomb is in the upper row: the lower coins and the one to its left are already passed, so
    /// just the coin to its right counts.
    /// </summary>
    [Theory]
    [InlineData("$$$\nbhv", 3)]
    [InlineData("$$$\n1m$", 2)]
    [InlineData("$b$\n$$$", 1)] // the count goes up row by row and does not look back
    public void Coins_that_specials_would_reach_count_once(string drawing, int expected) =>
        Assert.Equal(expected, new TestBoard(drawing, page => page.Legend('$', Coin)).Manager.reactions!.PropCoveredCoinCount());
}
