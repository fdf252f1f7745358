/*
 * Plays the demo from the home screen to the windows after a win or a loss, by pressing its
 * buttons through DemoPlayer. Levels are not really solved: ClearTargets takes the targets down to
 * win, and AddSteps with a negative number uses up the moves to lose. The windows open only some
 * steps later, so WaitFor stands between ending a level and pressing anything. Specials counts
 * pieces on the board to see whether a prop or gift has arrived.
 */
using EliminateModule;
using Engine;

namespace MatchGame.Tests;

public sealed class EliminateDemoTests
{
    [Fact]
    public void A_level_is_chosen_played_and_left()
    {
        using var player = new DemoPlayer(level: 2);
        var demo = player.Demo;
        demo.Close();
        player.Step(30);
        // The demo was opened at level 2, and one press down leads to level 1.
        player.Press(demo.levelDownButton);
        demo.playTimesText.Content = "2"; // the first time begins with a lesson
        player.Press(demo.levelButton);
        Assert.True(demo.preWindow.IsOpen);
        Assert.Equal("Level 1", demo.preWindow.title.Content);
        player.Press(demo.prePropMissle);
        player.Press(demo.prePropBomb);
        // A second press takes the choice back, so only the first prop stays marked.
        player.Press(demo.prePropBomb);
        Assert.True(demo.prePropMissleOK.ActiveSelf);
        Assert.False(demo.prePropBombOK.ActiveSelf);
        Assert.False(demo.prePropExchangeOK.ActiveSelf);

        player.Press(demo.preOKButton);
        Assert.False(demo.home.ActiveSelf);
        Assert.True(player.Board.GetCurrentStepCount() > 0);
        player.Step(600);
        // The one chosen prop puts two Missle pieces on the board. The bomb that was chosen and
        // dropped puts none.
        Assert.Equal([2, 0, 0], Specials(player, EliminateItemType.Missle, EliminateItemType.Bomb, EliminateItemType.Exchange));

        player.Board.GetManager().BackButtonClicked();
        player.Step(60);
        Assert.True(demo.drawer.IsOpen);
        Assert.False(player.Board.GetManager().isShowing);
    }

    [Fact]
    public void A_player_from_Japan_meets_no_English()
    {
        using var player = new DemoPlayer(language: "ja");
        player.Demo.Close();
        player.Step(30);
        player.Press(player.Demo.levelButton);
        Assert.Equal("レベル1", player.Demo.preWindow.title.Content);
        Read("the window before the level");
        player.Press(player.Demo.preOKButton);
        player.Step(120);
        Read("the lesson");
        // Uses up the moves left, whatever their number, which loses the level.
        player.Board.AddSteps(-player.Board.GetCurrentStepCount());
        player.WaitFor(player.Demo.loseWindow);
        Read("the window after a loss");
        // The bought steps bring the lost level back to life, so the same run can go on to the
        // banner and the win.
        player.Press(player.Demo.loseBuyStepButton);
        ClearTargets(player.Board);
        player.Step(30);
        Read("the banner");
        player.WaitFor(player.Demo.winInfo);
        Read("the window after a win");

        // Looks only at texts that are visible. Two Latin letters are allowed, as in "OK", but
        // three mean an untranslated text, and a brace means a placeholder that was never filled.
        void Read(string place) => Assert.All(player.Scene.Root.GetAll<Text>().Where(text => text.Object.ActiveInHierarchy),
            text => Assert.False(text.Content.Count(char.IsAsciiLetter) > 2 || text.Content.Contains('{'), $"'{text.Content}' on {place}"));
    }

    [Fact]
    public void A_win_opens_the_next_level()
    {
        using var player = new DemoPlayer(level: 1);
        ClearTargets(player.Board);
        player.WaitFor(player.Demo.winInfo);

        player.Press(player.Demo.nextButton);
        player.WaitFor(player.Demo.preWindow);
        Assert.Equal("Level 2", player.Demo.preWindow.title.Content);
        Assert.False(player.Board.GetManager().isShowing);
    }

    [Fact]
    public void A_hard_level_won_with_six_stars_fills_three()
    {
        using var player = new DemoPlayer(level: 20);
        player.Board.AddSteps(50); // each is worth points
        ClearTargets(player.Board);
        player.WaitFor(player.Demo.winInfo);

        player.Board.Score(out _, out _, out int stars);
        // Gives the window time to light its stars before they are counted.
        player.Step(180);
        Assert.Equal((6, 3), (stars, player.Demo.winStars.Count(star => star.Find("star")!.ActiveSelf)));
    }

    [Fact]
    public void After_a_loss_the_eye_shows_the_board()
    {
        using var player = new DemoPlayer(level: 2);
        player.Board.AddSteps(-player.Board.GetCurrentStepCount());
        var window = player.Demo.loseWindow;
        player.WaitFor(window);
        var eye = window.Object.Find("panel/front/look")!;

        // A short press of 3 steps leaves the window hidden but open, until the next touch.
        player.Press(eye);
        Assert.Equal(0, window.group.Alpha);
        player.Press(player.Demo.loseRetryButton); // unseen: the touch only brings the window back
        Assert.True(window.IsOpen);
        Assert.Equal(1, window.group.Alpha);

        // A press of 60 steps counts as holding: the window is back as soon as the finger is
        // lifted, without a second touch.
        player.Press(eye, steps: 60);
        Assert.Equal(1, window.group.Alpha); // it was held, and let go
    }

    [Fact]
    public void A_loss_leads_back_into_the_level()
    {
        using var player = new DemoPlayer(level: 2);
        // Kept to tell the two ways back apart: buying goes on with 5 steps from zero, while a
        // retry starts with the full number.
        int moves = player.Board.GetCurrentStepCount();

        player.Board.AddSteps(-moves);
        player.WaitFor(player.Demo.loseWindow);
        player.Press(player.Demo.loseBuyStepButton);
        Assert.False(player.Demo.loseWindow.IsOpen);
        Assert.Equal(5, player.Board.GetCurrentStepCount());

        player.Board.AddSteps(-5);
        player.WaitFor(player.Demo.loseWindow);
        player.Press(player.Demo.loseRetryButton);
        Assert.False(player.Demo.loseWindow.IsOpen);
        Assert.Equal(moves, player.Board.GetCurrentStepCount());

        player.Board.AddSteps(-moves);
        player.WaitFor(player.Demo.loseWindow);
        player.Press(player.Demo.loseGiveUpButton);
        Assert.True(player.Demo.drawer.IsOpen);
    }

    [Fact]
    public void A_board_that_reshuffles_for_ever_is_laid_out_anew()
    {
        using var player = new DemoPlayer(level: 2);
        // Sets the count by hand, as waiting for real reshuffles would depend on the board.
        player.Board.GetManager().refreshCount = 5;
        player.WaitFor(player.Demo.stuckWindow);
        Assert.False(player.Board.GetManager().isShowing);

        player.Press(player.Demo.stuckAgainButton);
        Assert.True(player.Board.GetManager().isShowing);
        Assert.False(player.Demo.home.ActiveSelf);
    }

    [Fact]
    public void Sound_switches_last_until_the_next_level()
    {
        using var player = new DemoPlayer(level: 2);
        // The same manager is asked again after the next level has started, so a reset at the
        // start of a level would show here.
        var manager = player.Board.GetManager();
        manager.SetMusicAndSound(shouldPlaySound: false, shouldPlayMusic: true);
        manager.NotifyMusicAndSoundChanged();
        player.Demo.Close();
        player.Step(30);
        player.Press(player.Demo.levelButton);
        player.Press(player.Demo.preOKButton);

        Assert.Equal((true, false), (manager.IsSoundMuted(), manager.IsMusicMuted()));
    }

    [Fact]
    public void A_gift_comes_again_only_after_five_minutes()
    {
        using var player = new DemoPlayer(level: 2);
        var gift = player.Demo.videoPropChestGO;
        player.Demo.OpenVideoPropChest(new(540, 960));
        // Long enough for the chest's flight to end; the gift is pressed only after that.
        player.Step(70);
        Assert.False(player.Demo.videoPropChestMoveGO.ActiveSelf);
        player.Press(gift);
        Assert.False(gift.ActiveSelf);
        player.Step(200);
        Assert.Equal([1], Specials(player, EliminateItemType.Bomb));

        // Steps are a sixtieth of a second here. With the 230 since the press this makes about 294
        // seconds, just short of five minutes; the 600 steps below bring it to about 304.
        player.Step(290 * 60);
        player.Demo.OpenVideoPropChest(new(540, 960));
        Assert.False(gift.ActiveSelf);
        player.Step(10 * 60);
        player.Demo.OpenVideoPropChest(new(540, 960));
        Assert.True(gift.ActiveSelf);
    }

    /// <summary>
    /// Counts come in the order of the types given. Cells without a grid or without a piece match
    /// none of them.
    /// </summary>
    private static int[] Specials(DemoPlayer player, params EliminateItemType[] types) =>
        [.. types.Select(type => player.Board.GetManager().GetCurrentGrids()!.Cast<EliminateGrid?>().Count(grid => grid?.GetMatchItem()?.GetItemType() == type))];

    private static void ClearTargets(Eliminate board)
    {
        var manager = board.GetManager();
        // Lowers each target by its whole count. The win itself follows only in later steps, so
        // callers must let the scene run.
        foreach (var target in manager.currentLevelData!.targets) manager.FreshTarget(target.targetType, -target.Count, false);
    }
}
