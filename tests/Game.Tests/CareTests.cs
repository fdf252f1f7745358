using System.Numerics;
using EliminateModule;
using Engine;
using static EliminateModule.EliminateItemType;

namespace MatchGame.Tests;

public sealed class CareTests
{
    private static DemoPlayer Begin()
    {
        var player = new DemoPlayer();
        player.Demo.Close();
        player.Step(30);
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
        var soap = manager.GetCurrentGrids()!.OfType<EliminateGrid>().First(cell => cell.GetMatchItem()?.GetItemType() == MiniGameSoap);
        manager.gamingUI!.OnHammerClicked();
        var place = manager.baseCamera!.WorldToScreen(soap.Object.Position);
        player.Scene.Input.PointerDown(0, place);
        player.Step(2);
        player.Scene.Input.PointerUp(0, place);
        player.Step(600);
        Assert.Equal("clean", manager.CareGame!.babySkeleton.Skin);
    }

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
        player.Step(150);
        Assert.Equal((skin, clip), (game.babySkeleton.Skin, game.babySkeleton.Current(0)));
    }
}
