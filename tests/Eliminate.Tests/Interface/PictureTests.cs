/*
 * Plays small levels in a LevelInPlay and reads the names of the sprites that come out. One test
 * asks the manager for its goal icons, the other swaps two pieces and searches the scene. Names
 * are compared by a part or by their ending, so the rest of the name may change.
 */
using Engine;
using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

/// <summary>Pictures that the board chooses, with those of the game.</summary>
public class PictureTests
{
    [Theory]
    [InlineData("11212\nrrr21\n11211", "box_red")]
    [InlineData("11212\nrbr21\n11211", "box_any")]
    public void Chests_of_one_colour_show_it_as_a_goal(string drawing, string picture)
    {
        // Three r chests agree on red and give box_red; with a b in the middle the colours differ
        // and the goal shows box_any.
        string level = new LevelBuilder(9).Target(ObstacleColor, 3).Page(drawing, page => page.Legend('r', [ObstacleColorRed1]).Legend('b', [ObstacleColorCyan1])).ToText();
        using var game = new LevelInPlay(level, 1);
        Assert.True(game.Manager.GetTargetOriginInfo(out var icons, out _, out _));
        Assert.Contains(picture, icons[0]!.Get<Image>()!.Sprite!.Name);
        Assert.True(game.Manager.GetTargetCurrentInfo(out icons, out _));
        Assert.Contains(picture, icons[0]!.Get<Image>()!.Sprite!.Name);
    }

    [Theory]
    [InlineData('h', "row")]
    [InlineData('v', "column")]
    [InlineData('b', "bomb")]
    public void A_rocket_carries_what_it_was_swapped_with(char special, string picture)
    {
        using var game = new LevelInPlay(new LevelBuilder(9).Target(Match1, 30).Page($"12341\n23m{special}2\n34123\n41234").ToText(), 1);
        game.Settle();
        var grids = game.Manager.GetCurrentGrids()!;
        // Row 2 counts from the bottom, so these two cells are m and the special to its right.
        game.Manager.TrySwitch(grids[2, 2]!, grids[2, 3]!, false);
        game.Step(40);
        var loads = game.Scene.Root.GetAll<SpriteRenderer>(includeInactive: false).Where(renderer => renderer.Object.Name == "load");
        Assert.EndsWith(picture, Assert.Single(loads).Sprite!.Name);
    }
}
