using EliminateModule;
using Engine;
using Levels;
using Levels.Playing;
using SkiaSharp;

namespace MatchGame.Tests;

/// <summary>Real levels from the first move to the last, through real touches. tools/Levels plays many more of them.</summary>
public sealed class WholeLevelTests
{
    /// <summary>All that the board can do stands in these. `tools/Levels judge` plays each of the others before it gets its place.</summary>
    [Fact]
    public void Every_level_with_something_new_ends_and_its_board_keeps_its_promises()
    {
        var (_, faults) = Commands.Run(LevelBook.WithSomethingNew.SelectMany(static level => (Game[])[new(level, level, good: true), new(level, level, good: false)]));
        Assert.Empty(faults);
    }

    [Fact]
    public void The_same_seed_gives_the_same_game_whether_anybody_looks_or_not()
    {
        using var painter = new Painter();
        using var surface = SKSurface.Create(new SKImageInfo(90, 160));
        var unseen = new Game(9, 4, good: true).Play();
        var seen = new Game(9, 4, good: true).Play(
            begun: game => game.Stepped = () =>
            {
                if (game.Scene.Clock.Steps % 60 == 0) painter.Paint(game.Scene, surface.Canvas, 90, 160);
            },
            prepare: scene => painter.Attach(scene, null, 90, 160));

        Assert.True(unseen.Digests.Count > 3);
        Assert.Equal(unseen.Digests, seen.Digests);
        Assert.Equal((unseen.Score, unseen.Steps), (seen.Score, seen.Steps));
        Assert.NotEqual(unseen.Digests, new Game(9, 5, good: true).Play().Digests);
    }

    [Fact]
    public void A_lost_level_goes_on_with_more_moves()
    {
        using var game = new LevelInPlay(20, 1);
        var player = new RandomPlayer(1);
        for (int losses = 1; losses <= 3; losses++)
        {
            game.Board.AddSteps(2 - game.Board.GetCurrentStepCount());
            while (game.Board.GetCurrentStepCount() > 0)
            {
                game.Settle();
                game.Play(player.Choose(game)!);
            }
            for (int steps = 0; game.Heard.Losses < losses && steps < 1200; steps++) game.Step(); // the last move may set off a lot
            Assert.Equal((losses, 0), (game.Heard.Losses, game.Heard.Wins));
            game.Board.ContinueAfterFailled(5);
            game.Step(2);
        }
        game.Board.GetLevelBasicInfor(out _, out _, out int continued, out _);
        Assert.Equal(3, continued);
    }

    /// <summary>The host may close or restart the level from whatever it hears.</summary>
    [Theory]
    [InlineData("end of a move")]
    [InlineData("special by a swap")]
    [InlineData("gift")]
    [InlineData("bonus time")]
    [InlineData("win")]
    [InlineData("loss")]
    [InlineData("too many reshuffles")]
    public void A_level_may_be_restarted_and_closed_from_its_own_callbacks(string callback)
    {
        using var game = new LevelInPlay(2, 3);
        var (board, player, heard) = (game.Board, new GoodPlayer(1), 0);
        board.AddOnPropGenerateBySwitch((_, _) => Hear("special by a swap"));
        board.AddOpenVideoPropChestEvent(_ => Hear("gift"));
        board.AddBonusTimeEvent(() => Hear("bonus time"));
        board.AddGameWinnedEvent(_ => Hear("win"));
        board.AddGameLosedEvent((_, _) => Hear("loss"));
        board.AddRefreshTooManyEvent(() => Hear("too many reshuffles"));

        for (int round = 0; round < 50 && heard < 2; round++)
        {
            board.Retry(2, 2, LevelDifficulty.Normal);
            Begin();
            for (int moves = 0; moves < 20 && heard < 2; moves++)
            {
                for (int wait = 0; wait < 7200 && heard < 2 && !game.IsWaiting; wait++) game.Step();
                if (heard == 2) break;
                if (callback == "too many reshuffles") game.Manager.refreshCount = 5;
                game.Touch(player.Choose(game)!);
                game.Step(90);
            }
        }
        Assert.Equal(2, heard);
        game.Step(60);
        Assert.False(game.Manager.isShowing);
        game.Show(3);
        game.Settle();

        void Hear(string what)
        {
            if (what != callback || ++heard > 2) return;
            if (heard == 2)
            {
                board.Close();
                return;
            }
            Assert.Equal(LoadingState.OK, board.Retry(2, 2, LevelDifficulty.Normal));
            Begin();
        }

        void Begin()
        {
            board.AddOnOneInteractionDoneListener(() => Hear("end of a move"));
            if (callback is "loss" or "gift") board.AddSteps((callback == "loss" ? 1 : 9) - board.GetCurrentStepCount());
        }
    }
}
