using Engine;
using Levels.Playing;

namespace MatchGame.Tests;

/// <summary>Weighs the memory of the whole process, so no other test may run beside it.</summary>
[Collection(nameof(LeftoverTests))]
[CollectionDefinition(nameof(LeftoverTests), DisableParallelization = true)]
public sealed class LeftoverTests
{
    /// <summary>In mid-fall, in a blast, during a page change or bonus time: the next level finds a clean table.</summary>
    [Fact]
    public void Levels_closed_at_any_moment_leave_nothing_behind()
    {
        using var game = new LevelInPlay(1, 1);
        var player = new GoodPlayer(1);
        var dice = new RandomSource(1);
        var left = new List<(int Objects, long Bytes)>();
        for (int round = 0; round <= 60; round++)
        {
            for (int moves = dice.Below(4); moves > 0 && !game.HasEnded; moves--)
            {
                game.Settle();
                if (!game.HasEnded) game.Play(player.Choose(game)!);
            }
            game.Settle();
            if (!game.HasEnded && player.Choose(game) is { } last) game.Touch(last);
            game.Step(dice.Below(200));
            game.Board.Close();
            game.Step(5);
            left.Add((game.Scene.Root.Walk().Count(), round is 20 or 60 ? GC.GetTotalMemory(true) : 0));
            game.Show(round % 20 * 3 + 1); // the same twenty again and again: what they load stays
        }
        Assert.Equal(left[10].Objects, left[^1].Objects);
        Assert.InRange(left[60].Bytes - left[20].Bytes, long.MinValue, 3_000_000);
    }
}
