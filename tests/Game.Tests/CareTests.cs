/*
 * Plays the care game through the real user interface and checks the cub's skin and clip, and
 * whether the board accepts moves. Begin goes from the start to a running level; the tests then
 * send things to the cub through the manager, the care game or a touch. Results are read after a
 * fixed number of steps, so longer flights or clips can make these tests fail. The caller of Begin
 * has to dispose the player.
 */
using System.Numerics;
using EliminateModule;
using static EliminateModule.BabySkeleton.BabyExpression;
using static EliminateModule.EliminateItemType;

namespace MatchGame.Tests;

public sealed class CareTests
{
    private static DemoPlayer Begin()
    {
        var player = new DemoPlayer();
        player.Demo.Close();
        player.Step(30);
        // The toggle is pressed before the level is opened, so that the level starts with a care
        // game; the tests rely on CareGame not being null.
        player.Press(player.Demo.careToggle);
        player.Press(player.Demo.levelButton);
        player.Press(player.Demo.preOKButton);
        player.Step(240);
        return player;
    }

    [Fact]
    public void The_board_waits_while_the_cub_is_washed_and_each_thing_flies_once()
    {
        using var player = Begin();
        var (manager, cells) = (player.Board.GetManager(), player.Board.GetManager().GetCurrentGrids()!.OfType<EliminateGrid>().Take(3).ToArray());
        var game = player.Board.GetManager().CareGame!;
        Assert.Equal(("stain", "nervous"), (game.babySkeleton.Skin, game.babySkeleton.Current(0)));

        manager.MiniGameGenerateAndFly(MiniGameSoap, Vector3.Zero, cells, 0.01f);
        // Two steps are enough for the board to be locked. The same two steps after the second
        // call therefore show that the soap, already used, doesn't lock it again.
        player.Step(2);
        Assert.True(game.IsBusy());
        Assert.False(manager.enableInteraction);
        player.Step(400);
        Assert.Equal(("clean", "idle_normal1"), (game.babySkeleton.Skin, game.babySkeleton.Current(0)));
        Assert.False(game.IsBusy());
        Assert.True(manager.enableInteraction);

        manager.MiniGameGenerateAndFly(MiniGameSoap, Vector3.Zero, cells, 0.01f);
        player.Step(2);
        Assert.True(manager.enableInteraction);
    }

    [Fact]
    public void A_thing_cleared_on_the_board_goes_to_the_cub()
    {
        using var player = Begin();
        var manager = player.Board.GetManager();
        // Throws if no cell holds soap, so the test depends on what the level puts on its board.
        var soap = manager.GetCurrentGrids()!.OfType<EliminateGrid>().First(cell => cell.GetMatchItem()?.GetItemType() == MiniGameSoap);
        manager.gamingUI!.OnHammerClicked();
        // Input is given in screen coordinates, so the cell's place goes through the board's
        // camera.
        var place = manager.baseCamera!.WorldToScreen(soap.Object.Position);
        player.Scene.Input.PointerDown(0, place);
        player.Step(2);
        player.Scene.Input.PointerUp(0, place);
        player.Step(600);
        Assert.Equal("clean", manager.CareGame!.babySkeleton.Skin);
    }

    /// <summary>
    /// The cub begins with the skin "stain", which the toy car leaves as it is: it only changes the
    /// clip.
    /// </summary>
    [Theory]
    [InlineData(MiniGameCloth, "clothing", "happy2")]
    [InlineData(MiniGameDiaper, "clean", "bear_applaud")]
    [InlineData(MiniGameClothBearHat, "bear3", "bear_happy1")]
    [InlineData(MiniGameToyCar, "stain", "bear_applaud")]
    public void Each_thing_dresses_or_pleases_the_cub(EliminateItemType thing, string skin, string clip)
    {
        using var player = Begin();
        var game = player.Board.GetManager().CareGame!;
        game.GenerateAndFly(thing, Vector3.Zero, [], 0);
        // Chosen to fall within the reaction, as the cub goes back to an idle clip later.
        player.Step(150);
        Assert.Equal((skin, clip), (game.babySkeleton.Skin, game.babySkeleton.Current(0)));
    }

    [Fact]
    public void A_touch_dresses_the_cub_in_the_next_clothes_until_the_game_dresses_it()
    {
        using var player = Begin();
        var manager = player.Board.GetManager();
        var cub = manager.CareGame!.babySkeleton;
        // Kept from before the touch: the piece has no sprite at first, so what is found later
        // must come from the touch.
        var before = cub.Attachment("Clothing_01")!.Sprite;
        player.Scene.Input.PointerDown(0, manager.baseCamera!.WorldToScreen(cub.Object.Position));
        player.Step(2);
        Assert.Null(before);
        Assert.Equal("art/nursery/outfits/sailor#Clothing_01", cub.Attachment("Clothing_01")!.Sprite!.Name);
        Assert.Null(cub.Attachment("Wing_L_01")!.Sprite);
        // Dressing by the game removes the touched-on clothes, and the piece is empty again.
        manager.CareGame.ChangeSkin("clothing");
        Assert.Null(cub.Attachment("Clothing_01")!.Sprite);
    }

    [Fact]
    public void Expressions_follow_each_other_by_their_lengths()
    {
        using var player = Begin();
        var cub = player.Board.GetManager().CareGame!.babySkeleton.Get<BabySkeleton>()!;
        // The values serve as indexes into the list of lengths as well, after a cast to int.
        BabySkeleton.BabyExpression[] expressions = [DozeOffStart, DozeOffContinue, DozeOffEnd];
        cub.Play([.. expressions.Select(expression => (int)expression)], [false, true, false]);
        foreach (var expression in expressions)
        {
            // The cast drops part of a step for each clip. Looking 3 steps after the start and 3
            // before the end leaves room for that to add up over three clips. Each round still
            // moves on by the clip's whole length: 3, then steps - 6, then 3.
            int steps = (int)(cub.GetAnimateDelays()[(int)expression] * 60);
            player.Step(3);
            Assert.True(cub.IsPlaying(expression), $"{expression}");
            player.Step(steps - 6);
            Assert.True(cub.IsPlaying(expression), $"{expression}");
            player.Step(3);
        }
    }
}
