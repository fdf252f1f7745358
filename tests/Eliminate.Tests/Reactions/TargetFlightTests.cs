/*
 * Plays a level in which a match breaks a chest, and follows the chest's copy on its flight to the
 * target, whose count may drop only on landing.
 */
using Engine;
using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class TargetFlightTests
{
    /// <summary>Chests have no copy of their own.</summary>
    [Fact]
    public void What_breaks_flies_to_its_target_as_it_looked_and_counts_when_it_lands()
    {
        using var game = new LevelInPlay(new LevelBuilder(9).Target(ObstacleColor, 2).Page("34243\nr1121", page => page.Legend('r', [ObstacleColorRed1])).ToText(), 3);
        game.Settle();
        var chest = game.CellAt(0, 0)!.GetMatchItem()!;
        var look = chest.showGO!.Get<SpriteRenderer>()!.Sprite;
        // The swap makes 111 at columns 1 to 3, right beside the chest at column 0.
        game.Manager.TrySwitch(game.CellAt(0, 3)!, game.CellAt(0, 4)!, false);
        for (int i = 0; i < 120 && !chest.dying; i++) game.Step(1);
        game.Step(2);
        // The chest is already dying, but its copy is still in the air.
        Assert.Equal(2, game.Manager.State.Targets![0].Count);
        Assert.Contains(game.Manager.effectRoot!.Children, copy => copy.ActiveSelf && copy.Find("show")?.Get<SpriteRenderer>()?.Sprite == look);
        game.Step(120);
        Assert.Equal(1, game.Manager.State.Targets[0].Count);
    }
}
