using Levels.Playing;

namespace EliminateModule.Tests;

/// <summary>What the host may ask at any moment, without harm to the level in play.</summary>
public class HostTests
{
    private static readonly string level = new LevelBuilder(9).Target(EliminateItemType.Match1, 30).Page("11234\n22341\n33412\n44123").ToText();

    [Fact]
    public void A_look_at_another_level_leaves_the_running_one_alone()
    {
        using var game = new LevelInPlay(level, 1);
        game.Settle();
        var data = game.Manager.currentLevelData;
        game.Board.SetLoadLevelABData(null);
        Assert.True(game.Board.GetPreShowInfo(2, 1, out _, out int[] counts, out _));
        Assert.NotEmpty(counts);
        Assert.Equal((1, data), (game.Manager.GetCurrentLevel(), game.Manager.currentLevelData));
        Assert.Equal(0, game.Manager.subLevelIndex);
    }

    [Theory]
    [InlineData(false, false, false)]
    [InlineData(false, true, false)]
    [InlineData(false, false, true)]
    [InlineData(true, true, true)]
    public void A_basket_may_bring_any_of_its_specials(bool missile, bool bomb, bool ball)
    {
        using var game = new LevelInPlay(level, 1);
        game.Settle();
        var cover = game.Manager.uiCover!.Get<EliminateCoverUI>()!;
        cover.ShowBasket(game.Manager, false, missile ? game.CellAt(0, 0) : null, bomb ? game.CellAt(1, 2) : null, ball ? game.CellAt(3, 4) : null);
        cover.OnBasketShowDone();
        game.Step(120);
        game.Settle();
        Assert.Equal(new[] { missile, bomb, ball }.Count(given => given), game.Cells.Count(cell => cell.GetMatchItem()!.itemType.IsSpecial()));
        Assert.False(cover.basketGO!.ActiveSelf);
    }
}
